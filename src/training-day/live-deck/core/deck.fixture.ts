import { shallowReactive } from 'vue'
import type { SetDraftValues } from '@/training-day/set-logger/drafts/draft-types'
import type { LiveDeckProps } from './deck-props'
import type { LiveDeckCard, LiveDeckCompletedSet } from './deck-types'
import { liveDeckContextKey } from './view-state'

export const testDeckKey = liveDeckContextKey({
  dayId: 'day-1',
  drillId: 7,
  sourceExerciseInstanceId: 'day-1:free:7',
  sourceRevision: 'manual:1',
})

export function buildDeckCard(overrides: Partial<LiveDeckCard> = {}): LiveDeckCard {
  return {
    key: 'card-1',
    label: '1',
    warmup: false,
    weight: null,
    repetitions: null,
    minute: null,
    second: null,
    meter: null,
    durationTimerStartedAtMs: null,
    durationTimerElapsedSeconds: 0,
    durationTimerPaused: false,
    rir: null,
    stopReason: null,
    painMuscleGroupIds: [],
    note: '',
    suggestedWeight: null,
    suggestedWeightMin: null,
    suggestedWeightMax: null,
    suggestedRepetitionsMin: null,
    suggestedRepetitionsMax: null,
    repetitionSuggestionState: 'original',
    suggestedRirMin: null,
    suggestedRirMax: null,
    targetRir: null,
    repetitionProjection: null,
    confirmedFields: [],
    ...overrides,
  }
}

export function buildCompletedSet(overrides: Partial<LiveDeckCompletedSet> = {}): LiveDeckCompletedSet {
  return {
    key: 'set-1',
    setLabel: '1',
    label: '80 kg × 8',
    warmup: false,
    rir: 2,
    note: '',
    syncState: 'synced',
    ...overrides,
  }
}

/** A started exercise of weight, repetitions and RIR with one empty card. Its callbacks do nothing. */
function buildDeckProps(overrides: Partial<LiveDeckProps> = {}): Required<LiveDeckProps> {
  return {
    contextKey: testDeckKey,
    startActive: true,
    showStartAction: false,
    setupExerciseLabel: 'Bench press',
    cards: [buildDeckCard()],
    completedSets: [],
    completedSetCount: overrides.completedSets?.length ?? 0,
    editingSetKey: null,
    errorMessage: '',
    supersetActive: false,
    supersetPartnerComplete: false,
    supersetRest: false,
    supersetBusy: false,
    supersetNextLabel: '',
    advanceSummaryOnStart: false,
    supportsLoad: true,
    manualWeightEntry: false,
    supportsRir: true,
    requiresDuration: false,
    allowNoTime: true,
    distanceBased: false,
    timeOnlyBased: false,
    roundBased: false,
    guidedRoundProtocol: null,
    previousRoundDurationSeconds: null,
    plannedRoundDurationSeconds: null,
    plannedRoundDistanceMeters: null,
    loadField: 'weight',
    loadMode: 'external_load',
    weightUnit: 'kg',
    weightUnitLabel: 'kg',
    profileWeightUnit: 'kg',
    equipmentLoadSetup: null,
    requiresEquipmentSetupBeforeStart: false,
    weightOptions: [],
    weightQuickChoices: Array.from({ length: 45 }, (_, index) => 25 + index * 2.5),
    loadVisualKind: null,
    inputItemCount: 1,
    physicalEquipmentCount: 1,
    previousWorkSetWeight: null,
    hasHistory: true,
    capacityRepLoadOptions: [],
    plateGuide: null,
    canOpenPlateGuide: false,
    machinePlateGuide: null,
    settingsLabel: '',
    settingsPrimaryLabel: '',
    settingsDetail: '',
    settingsEmptyIcon: null,
    settingsActionable: false,
    equipmentImageUrl: null,
    bodyweightAddonEquipmentImageUrl: null,
    bodyweightAddonPlateSettings: null,
    bodyweightAddonPlateVisualAsset: null,
    suggestionsActive: true,
    guidanceMode: 'suggested',
    guidanceSaving: false,
    setupControlsOverride: null,
    warmupAvailable: false,
    rirGuidanceKey: null,
    techniqueCue: null,
    showVariantSetup: false,
    showTrend: false,
    trendDirection: null,
    trendLabel: '',
    unknownRirEstimatePrompt: '',
    unknownRirSuggestedValue: null,
    unknownRirSuggestionLabel: '',
    unknownRirLowerValue: null,
    unknownRirHigherValue: null,
    ensureActiveDraft: () => true,
    updateActiveField: () => {},
    startDurationTimer: () => true,
    pauseDurationTimer: () => true,
    finishDurationTimer: () => true,
    registerActive: async () => true,
    editCompletedSet: () => {},
    addSet: async () => {},
    openSettings: () => {},
    ...overrides,
  }
}

/** The least that a set logger does for the deck: its callbacks change its own reactive `props`. */
export function createDeckHost(overrides: Partial<LiveDeckProps> = {}) {
  let extraCardCount = 0

  function changeCard(changes: Partial<LiveDeckCard>): boolean {
    const [card, ...others] = props.cards
    if (card) props.cards = [{ ...card, ...changes }, ...others]
    return card !== undefined
  }

  function updateActiveField<Field extends keyof SetDraftValues>(field: Field, value: SetDraftValues[Field]) {
    const others = props.cards[0]?.confirmedFields.filter((confirmed) => confirmed !== field) ?? []
    const confirmedFields = value === null ? others : [...others, field]
    changeCard({ [field === 'addonWeight' ? 'weight' : field]: value, confirmedFields })
  }

  function finishDurationTimer(seconds: number): boolean {
    updateActiveField('minute', Math.floor(seconds / 60))
    updateActiveField('second', seconds % 60)
    return changeCard({ durationTimerStartedAtMs: null, durationTimerElapsedSeconds: 0, durationTimerPaused: false })
  }

  async function registerActive(): Promise<boolean> {
    const [card, ...others] = props.cards
    if (!card) return false
    const { label: setLabel, warmup, rir, note } = card
    props.completedSets = [
      ...props.completedSets,
      buildCompletedSet({ key: `logged-${card.key}`, setLabel, warmup, rir, note }),
    ]
    props.completedSetCount = props.completedSets.length
    props.cards = others
    return true
  }

  async function addSet() {
    props.cards = [...props.cards, buildDeckCard({ key: `extra-${++extraCardCount}`, label: '+' })]
  }

  const props: Required<LiveDeckProps> = shallowReactive(
    buildDeckProps({
      ensureActiveDraft: () => props.cards.length > 0,
      startDurationTimer: () => changeCard({ durationTimerStartedAtMs: Date.now(), durationTimerPaused: false }),
      pauseDurationTimer: (seconds) =>
        changeCard({ durationTimerStartedAtMs: null, durationTimerElapsedSeconds: seconds, durationTimerPaused: true }),
      updateActiveField,
      finishDurationTimer,
      registerActive,
      addSet,
      ...overrides,
    }),
  )

  return { props, registerActive }
}
