/*
 * Builds cards, completed sets and a stand-alone host on which the deck can run in a test. One
 * shallowly reactive `host` holds the state; the session and the page read from it through
 * computed values and getters, so a test can assign a field midway and the deck follows. Entries,
 * clock changes and logging write back to the same `host`, while page actions and the opening of
 * settings are only noted in `calls`.
 */
import { computed, ref, shallowReactive } from 'vue'
import { buildTestDrill } from '@/domain/catalog/catalog.fixture'
import type { GuidedRoundProtocol } from '@/domain/catalog/drill-record'
import type { TrainingMode } from '@/domain/plans/day-plan-types'
import type { LoadMode } from '@/domain/units/load-modes'
import type { WeightUnit } from '@/domain/units/load-value'
import { type TrackingMode, trackedFieldsOf } from '@/domain/units/tracking-types'
import { useDeckRecord } from '@/training-day/set-logger/core/use-deck-record'
import type { EntryState } from '@/training-day/set-logger/core/use-entry-state'
import type { LoggerDrill } from '@/training-day/set-logger/core/use-logger-drill'
import { liveDeckContextKey } from '@/training-day/set-logger/core/view-state'
import type { DraftLoadField, SetDraftValues } from '@/training-day/set-logger/drafts/draft-types'
import type { SetRegistration } from '@/training-day/set-logger/entry/use-set-registration'
import type { LoggerPlateGuide } from '@/training-day/set-logger/equipment/build-plate-guide'
import { useWeightRegistrationMenu } from '@/training-day/set-logger/equipment/setups/use-weight-registration-menu'
import type { SetLogger } from '@/training-day/set-logger/use-set-logger'
import type { LiveDeckCard, LiveDeckCompletedSet } from '../../set-logger/suggestions/card-types'
import type { DeckPage } from './use-deck-core'

/**
 * Built with the real key function, so tests keep finding the stored view state if the format of
 * the key changes.
 */
export const testDeckKey = liveDeckContextKey({
  dayId: 'day-1',
  drillId: 7,
  sourceExerciseInstanceId: 'day-1:free:7',
})

/**
 * An empty card. A value alone doesn't count as entered: `{ weight: 80 }` also needs
 * `confirmedFields: ['weight']`. Tests with several cards have to give each its own key, as the
 * default is the same on every call.
 */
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

type GuidanceMode = SetLogger['loggerRows']['guidanceMode']

/**
 * Tests choose a tracking mode, but `trackedFieldsOf` takes a unit id. Each id has to yield the
 * fields of its mode, or the flags for repetitions, distance and time would contradict
 * `trackingMode`. The Record type demands an entry for every mode.
 */
const unitIdOf: Record<TrackingMode, number> = {
  weight_reps: 1,
  time_distance: 2,
  weight_distance_time: 3,
  reps_only: 4,
  time_only: 5,
  reps_time: 6,
}

/** What a test decides about the exercise on the deck. */
interface TestExercise {
  contextKey: string
  startActive: boolean
  isResumed: boolean
  cards: readonly LiveDeckCard[]
  completedSets: readonly LiveDeckCompletedSet[]
  supportsLoad: boolean
  supportsRir: boolean
  trackingMode: TrackingMode
  guidedRoundProtocol: GuidedRoundProtocol | null
  previousRoundDurationSeconds: number | null
  loadField: DraftLoadField
  loadMode: LoadMode
  manualOptionalLoad: boolean
  weightUnit: WeightUnit
  weightQuickChoices: readonly number[]
  inputItemCount: number
  physicalEquipmentCount: number
  loadVisualKind: string | null
  previousWorkSetWeight: number | null
  hasHistory: boolean
  capacityRepLoadOptions: { repetitions: number; loadLabel: string }[]
  techniqueCue: string
  barGuide: LoggerPlateGuide | null
  requiresEquipmentSetupBeforeStart: boolean
  suggestionsActive: boolean
  guidanceMode: TrainingMode
  warmupAvailable: boolean
  supersetActive: boolean
  supersetPartnerComplete: boolean
  supersetPartnerDue: boolean
  supersetNextLabel: string
  isSupersetEntry: boolean
  /**
   * Replaceable, so that a test can play a refusal, for example with `() => false`.
   */
  startDurationTimer(): boolean
  registerActive(): Promise<boolean>
}

export type TestExerciseFields = Partial<TestExercise>

/**
 * An exercise in hand without its drafts, equipment and day: a started one of weight, repetitions and RIR with one empty
 * card, unless told otherwise. What the deck writes changes the reactive `host`.
 */
export function createDeckHost(fields: TestExerciseFields = {}) {
  let extraCardCount = 0
  // Holds the noted actions in the order in which they were called.
  const calls: string[] = []
  const report = (name: string) => () => void calls.push(name)

  // Changes the first card, which is the active one. Card and array are replaced rather than
  // mutated, because the shallow `host` notices only assignments to its own fields. False means
  // that there was no card to change.
  function changeCard(changes: Partial<LiveDeckCard>): boolean {
    const [card, ...others] = host.cards
    if (card) host.cards = [{ ...card, ...changes }, ...others]
    return card !== undefined
  }

  // Takes the field out of the confirmed ones and adds it again at the end unless the value is
  // null, so it never stands there twice: ['weight', 'repetitions'] becomes ['repetitions',
  // 'weight'] after a new weight, and ['repetitions'] after null. Zero confirms like any other
  // value.
  function updateActiveField<Field extends keyof SetDraftValues>(field: Field, value: SetDraftValues[Field]) {
    const others = host.cards[0]?.confirmedFields.filter((confirmed) => confirmed !== field) ?? []
    const confirmedFields = value === null ? others : [...others, field]
    // A card has one place for its load, so an added weight is stored as `weight`, yet it is
    // confirmed under its own name.
    changeCard({ [field === 'addonWeight' ? 'weight' : field]: value, confirmedFields })
  }

  // Moves the first card to the end of the completed sets, which makes the next card the active
  // one. It doesn't check what has been confirmed, and it answers false when no card is left.
  async function logFirstCard(): Promise<boolean> {
    const [card, ...others] = host.cards
    if (!card) return false
    const { label: setLabel, warmup, rir, note } = card
    // The key changes from 'card-1' to 'logged-card-1'. The label is the builder's default
    // whatever the card held, so the logged weight can't be read from it.
    const logged = buildCompletedSet({ key: `logged-${card.key}`, setLabel, warmup, rir, note })
    host.completedSets = [...host.completedSets, logged]
    host.cards = others
    return true
  }

  // Only assigning a field is noticed; `host.cards.push()` would leave the deck as it was. The
  // quick choices run from 25 to 25 + 44 × 2.5 = 135. The given fields come last and so win over
  // the defaults.
  const host = shallowReactive<TestExercise>({
    contextKey: testDeckKey,
    startActive: true,
    isResumed: false,
    cards: [buildDeckCard()],
    completedSets: [],
    supportsLoad: true,
    supportsRir: true,
    trackingMode: 'weight_reps',
    guidedRoundProtocol: null,
    previousRoundDurationSeconds: null,
    loadField: 'weight',
    loadMode: 'weight',
    manualOptionalLoad: false,
    weightUnit: 'kg',
    weightQuickChoices: Array.from({ length: 45 }, (_, index) => 25 + index * 2.5),
    inputItemCount: 1,
    physicalEquipmentCount: 1,
    loadVisualKind: null,
    previousWorkSetWeight: null,
    hasHistory: true,
    capacityRepLoadOptions: [],
    techniqueCue: '',
    barGuide: null,
    requiresEquipmentSetupBeforeStart: false,
    suggestionsActive: true,
    guidanceMode: 'suggested',
    warmupAvailable: false,
    supersetActive: false,
    supersetPartnerComplete: false,
    supersetPartnerDue: false,
    supersetNextLabel: '',
    isSupersetEntry: false,
    // Leaves the elapsed seconds alone, so a paused clock goes on from what it had gathered.
    startDurationTimer: () => changeCard({ durationTimerStartedAtMs: Date.now(), durationTimerPaused: false }),
    registerActive: logFirstCard,
    ...fields,
  })

  // Wraps a field in a computed value, so that readers see later assignments and not just the
  // value at creation.
  const of = <Key extends keyof TestExercise>(key: Key) => computed(() => host[key])
  const tracked = computed(() => trackedFieldsOf(unitIdOf[host.trackingMode]))
  // The cast hides what is left out: a member not listed here is undefined at run time without a
  // type error. RIR needs both the test's flag and a mode that tracks it. `supportsLoad` doesn't
  // follow the mode, so a test of repetitions alone has to switch it off itself.
  const loggerDrill = {
    liveDeckContextKey: of('contextKey'),
    drill: computed(() => ({ ...buildTestDrill(), guidedRoundProtocol: host.guidedRoundProtocol })),
    trackingMode: of('trackingMode'),
    isOnDeck: ref(true),
    supportsLoad: of('supportsLoad'),
    supportsRir: computed(() => host.supportsRir && tracked.value.rir),
    supportsRepetitions: computed(() => tracked.value.repetitions),
    supportsDistance: computed(() => tracked.value.distance),
    hasTimedFields: computed(() => tracked.value.time),
    loadField: of('loadField'),
    loadMode: of('loadMode'),
    inputItemCount: of('inputItemCount'),
    physicalEquipmentCount: of('physicalEquipmentCount'),
    profileWeightUnit: ref('kg'),
    techniqueCue: of('techniqueCue'),
  } as Partial<LoggerDrill> as LoggerDrill

  // `useDeckRecord` and `useWeightRegistrationMenu` are the real ones and run on the drill above;
  // the rest is reduced to fixed answers or views of `host`. Cards and completed sets are handed
  // out as copies of their arrays, so a reader can't reorder those of the host.
  const session = {
    hand: host,
    loggerDrill,
    deckRecord: useDeckRecord(loggerDrill),
    entryState: { loggerMessage: ref(''), clearActiveDraft() {} } as Partial<EntryState> as EntryState,
    loadSetups: {
      menu: useWeightRegistrationMenu(),
      setupInUse: ref(null),
      weightUnit: of('weightUnit'),
      weightUnitLabel: of('weightUnit'),
      loadVisualKind: of('loadVisualKind'),
      requiresEquipmentSetupBeforeStart: of('requiresEquipmentSetupBeforeStart'),
      settingsActionable: ref(false),
      equipmentImageUrl: ref(null),
      equipmentSummary: ref(''),
      equipmentDetail: ref(''),
    } as Partial<SetLogger['loadSetups']> as SetLogger['loadSetups'],
    loggerRows: {
      suggestionsActive: of('suggestionsActive'),
      prescriptionInUse: computed(() => null),
      guidanceMode: { mode: of('guidanceMode') } as Partial<GuidanceMode> as GuidanceMode,
      warmupAvailable: of('warmupAvailable'),
      completedSetCount: computed(() => host.completedSets.length),
    } as Partial<SetLogger['loggerRows']> as SetLogger['loggerRows'],
    suggestionValues: {
      liveDeckCards: computed(() => [...host.cards]),
      completedSets: computed(() => [...host.completedSets]),
      weightOptions: computed(() => ({ all: [], quickChoices: [...host.weightQuickChoices] })),
      previousWorkSetWeight: of('previousWorkSetWeight'),
      previousRoundDurationSeconds: of('previousRoundDurationSeconds'),
      capacityRepLoadOptions: of('capacityRepLoadOptions'),
      hasHistory: of('hasHistory'),
      plannedRoundTarget: computed(() => null),
    } as Partial<SetLogger['suggestionValues']> as SetLogger['suggestionValues'],
    cardEntry: {
      ensureActiveDraft: () => host.cards.length > 0,
      updateActiveField,
      // Looked up on each call, so a test can still swap the function on `host` after the session
      // is built. The same goes for `registerActive`.
      startDurationTimer: () => host.startDurationTimer(),
      // The seconds replace those gathered before and aren't added to them: after 40 gathered and
      // 20 more, the caller has to pass 60.
      pauseDurationTimer: (seconds) =>
        changeCard({ durationTimerStartedAtMs: null, durationTimerElapsedSeconds: seconds, durationTimerPaused: true }),
      // Splits the total into two confirmed fields: 95 seconds become minute 1 and second 35, and
      // 60 become 1 and 0, with the zero confirmed as well. The clock is then emptied, and false
      // comes back if there is no card.
      finishDurationTimer(seconds) {
        updateActiveField('minute', Math.floor(seconds / 60))
        updateActiveField('second', seconds % 60)
        return changeCard({
          durationTimerStartedAtMs: null,
          durationTimerElapsedSeconds: 0,
          durationTimerPaused: false,
        })
      },
    },
    setRegistration: {
      acceptsLoad: () => true,
      registerActiveSet: () => host.registerActive(),
    } as Partial<SetRegistration> as SetRegistration,
    rowActions: {
      guidanceSaving: ref(false),
      setupControlsOverride: ref(null),
      // The new card goes to the end, so it becomes active only once the cards before it are
      // logged. The counter keeps the keys apart: 'extra-1', 'extra-2'.
      addSet() {
        host.cards = [...host.cards, buildDeckCard({ key: `extra-${++extraCardCount}`, label: '+' })]
      },
    } as Partial<SetLogger['rowActions']> as SetLogger['rowActions'],
    effortPrompts: {
      unknownRirOffer: ref({
        prompt: '',
        suggestedValue: null,
        suggestionLabel: '',
        lowerValue: null,
        higherValue: null,
      }),
    } as Partial<SetLogger['effortPrompts']> as SetLogger['effortPrompts'],
    setupMenu: { openSettingsFromDeck: report('settings') } as Partial<
      SetLogger['setupMenu']
    > as SetLogger['setupMenu'],
    presetOffer: { leaveLoadField: (goOn) => goOn() } as Partial<SetLogger['presetOffer']> as SetLogger['presetOffer'],
    guidanceCard: { dismissCelebration() {} } as Partial<SetLogger['guidanceCard']> as SetLogger['guidanceCard'],
    plateGuide: {
      barGuideFor: () => host.barGuide,
      machineGuideFor: () => null,
    } as Partial<SetLogger['plateGuide']> as SetLogger['plateGuide'],
    surfaces: {
      hasTypedSets: computed(() => false),
      touchPadHeightChanged() {},
      touchPadDragged() {},
    } as Partial<SetLogger['surfaces']> as SetLogger['surfaces'],
  } as Partial<SetLogger> as SetLogger

  // Getters read `host` at the time of access. Spreading this object would freeze them at their
  // current values. The two plain flags don't follow `host` at all.
  const page: DeckPage = {
    get isResumed() {
      return host.isResumed
    },
    get supersetActive() {
      return host.supersetActive
    },
    get supersetPartnerComplete() {
      return host.supersetPartnerComplete
    },
    supersetRest: false,
    get supersetPartnerDue() {
      return host.supersetPartnerDue
    },
    supersetBusy: false,
    get supersetNextLabel() {
      return host.supersetNextLabel
    },
    // Asking doesn't use the entry up: the answer stays the same until a test changes
    // `isSupersetEntry`.
    takeSupersetEntry: () => host.isSupersetEntry,
    start: report('start'),
    finish: (scope) => void calls.push(`finish ${scope}`),
    goToSupersetPartner: report('partner'),
    skipPartnerWarmups: report('skip partner'),
  }

  // `logFirstCard` is handed out too, so that a test with its own `registerActive` can delay or
  // refuse first and then log as usual.
  return { host, session, page, calls, logFirstCard }
}
