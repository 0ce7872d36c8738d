import { computed, type Ref, ref, shallowRef, watch } from 'vue'
import { keepIfSame } from '@/domain/basics/lists'
import { relativeLoadKindOf } from '@/domain/units/bodyweight-load-labels'
import {
  type DeckStage,
  type EntryStage,
  type LiveDeckViewState,
  summaryStageView,
} from '@/training-day/set-logger/core/view-state'
import type { SetLogger } from '@/training-day/set-logger/use-set-logger'
import type { LiveDeckCard } from '../../set-logger/suggestions/card-types'
import { type DeckEvent, type DeckFacts, type DeckPlace, deckStageSteps, isStageAvailable, step } from './deck-machine'
import { effectiveRoundMode } from './round-mode'
import {
  activeSuggestionSnapshot,
  type CardSuggestionSnapshot,
  cardSuggestionSnapshot,
  carrySuggestionSnapshot,
} from './suggestion-snapshot'
import { deckCardChoices, isDurationConfirmed } from './value-rules'

/** What the deck asks of the exercise page. Its values are read anew each time. */
export interface DeckPage {
  /** The lifter comes back from a look at another tab, and not to do the next set. */
  readonly isResumed: boolean
  readonly supersetActive: boolean
  readonly supersetPartnerComplete: boolean
  /** Rest, and not the partner, follows the latest set. */
  readonly supersetRest: boolean
  /** The pair's latest set is this exercise's. */
  readonly supersetPartnerDue: boolean
  readonly supersetBusy: boolean
  readonly supersetNextLabel: string
  /** True once, when the lifter comes from the partner: a deck found on its summary starts over. */
  takeSupersetEntry(): boolean
  start(): void
  finish(scope: 'exercise' | 'superset'): void
  goToSupersetPartner(): void
  /** A warm-up of the partner would fall into the middle of a round. */
  skipPartnerWarmups(): void
}

type ActiveCard = Readonly<Ref<LiveDeckCard | null>>

/** What is on screen, which differs from the stored place while a set is being saved and once the deck is closed. */
function useView({ deckRecord, loggerDrill }: SetLogger, isActive: Readonly<Ref<boolean>>) {
  const stored = deckRecord.state
  const isSummaryPending = ref(false)
  const lastView = shallowRef<LiveDeckViewState | null>(null)
  const viewState = computed<LiveDeckViewState>(
    () => lastView.value ?? (isSummaryPending.value ? summaryStageView(stored.value) : stored.value),
  )

  // Synchronous, so that no other watcher of the deck takes them for the next exercise's.
  watch(
    [loggerDrill.liveDeckContextKey, isActive],
    () => {
      lastView.value = null
    },
    { flush: 'sync' },
  )
  watch(
    loggerDrill.liveDeckContextKey,
    () => {
      isSummaryPending.value = false
    },
    { flush: 'sync' },
  )

  return {
    viewState,
    /** The summary is shown ahead of the save. It lies over the stored state and is never written. */
    isSummaryPending,
    /** The view stays as it is until the deck is taken away, which waits for a save or for the next page. */
    holdView(): void {
      lastView.value = viewState.value
    },
  }
}

function useSuggestionSnapshot(logger: SetLogger, activeCard: ActiveCard) {
  const { liveDeckContextKey, inputItemCount } = logger.loggerDrill
  const { weightUnit, setupInUse } = logger.loadSetups
  const { suggestionsActive } = logger.loggerRows
  const frozen = shallowRef<CardSuggestionSnapshot | null>(null)

  // The snapshot holds bare numbers, which mean another load on other equipment.
  watch(
    [
      liveDeckContextKey,
      weightUnit,
      inputItemCount,
      () => setupInUse.value?.id,
      () => setupInUse.value?.revision,
      logger.deckRecord.warmupSkipped,
    ],
    () => {
      frozen.value = null
    },
    { flush: 'sync' },
  )

  return {
    suggestionSnapshot: computed(() =>
      activeSuggestionSnapshot(activeCard.value, frozen.value, suggestionsActive.value),
    ),
    freezeSuggestionSnapshot(): void {
      frozen.value = suggestionsActive.value ? cardSuggestionSnapshot(activeCard.value) : null
    },
    /** Lets the expected repetitions follow the card's load. */
    updateSuggestionSnapshot(): void {
      if (suggestionsActive.value) frozen.value = carrySuggestionSnapshot(activeCard.value, frozen.value)
    },
  }
}

function useRoundFacts(
  { loggerDrill }: SetLogger,
  activeCard: ActiveCard,
  viewState: Readonly<Ref<LiveDeckViewState>>,
) {
  const { drill, hasTimedFields, supportsDistance, supportsRepetitions, supportsLoad } = loggerDrill
  const guidedRoundProtocol = computed(() => drill.value?.guidedRoundProtocol ?? null)
  const timeOnly = computed(() => hasTimedFields.value && !supportsDistance.value && !supportsRepetitions.value)
  const roundMode = computed(() =>
    effectiveRoundMode({
      roundLoggingMode: viewState.value.roundLoggingMode,
      guidedRoundProtocol: guidedRoundProtocol.value,
      trackingMode: loggerDrill.trackingMode.value,
    }),
  )
  const clockRunning = computed(() => (activeCard.value?.durationTimerStartedAtMs ?? null) !== null)
  const clockPaused = computed(() => activeCard.value?.durationTimerPaused ?? false)

  return {
    guidedRoundProtocol,
    timeOnly,
    roundMode,
    weightedTimedRepetitions: computed(() => supportsLoad.value && hasTimedFields.value && supportsRepetitions.value),
    clockRunning,
    clockPaused,
    /** Running or paused. */
    clockInUse: computed(() => clockRunning.value || clockPaused.value),
    durationConfirmed: computed(() => isDurationConfirmed(activeCard.value)),
  }
}

/** Where the lifter stands, which only `move` changes. */
function usePlace(
  { deckRecord, loggerDrill }: SetLogger,
  activeCard: ActiveCard,
  { roundMode, clockInUse, weightedTimedRepetitions }: ReturnType<typeof useRoundFacts>,
) {
  const cardChoices = computed(() =>
    deckCardChoices({
      card: activeCard.value,
      loadField: loggerDrill.loadField.value,
      supportsLoad: loggerDrill.supportsLoad.value,
      weightedTimedRepetitions: weightedTimedRepetitions.value,
    }),
  )
  const stepsDone = shallowRef({ weightStepDone: false, repetitionsStepDone: false })
  const place = computed<DeckPlace>(() => {
    const { started, activeCardKey, stage } = deckRecord.state.value
    return { started, activeCardKey, stage, ...stepsDone.value }
  })

  const stages = computed(() =>
    deckStageSteps({
      load: loggerDrill.supportsLoad.value,
      time: loggerDrill.hasTimedFields.value && roundMode.value !== 'none',
      distance: loggerDrill.supportsDistance.value,
      repetitions: loggerDrill.supportsRepetitions.value,
      rir: loggerDrill.supportsRir.value,
    }),
  )
  const facts = computed<DeckFacts>(() => {
    const key = activeCard.value?.key
    const card = key === undefined ? null : { key, choices: cardChoices.value, isClockInUse: clockInUse.value }
    return { stages: stages.value, card }
  })

  // The same list until it changes, so that a key on a pad doesn't draw the steps anew.
  const openStages = computed<EntryStage[]>((former) =>
    keepIfSame(
      stages.value.filter((stage) => isStageAvailable(stage, place.value, facts.value)),
      former,
    ),
  )

  /** `changes` are those that come with the event; they are made first. */
  function move(event: DeckEvent, changes: Partial<LiveDeckViewState> = {}): void {
    const hasChanges = Object.keys(changes).length > 0
    if (hasChanges) deckRecord.patch(changes)
    const { weightStepDone, repetitionsStepDone, ...moved } = step(place.value, event, facts.value)
    const { started, activeCardKey, stage } = place.value
    const done = stepsDone.value
    if (weightStepDone !== done.weightStepDone || repetitionsStepDone !== done.repetitionsStepDone)
      stepsDone.value = { weightStepDone, repetitionsStepDone }
    // Every key on a pad is an event too, and must not write to the device once more.
    const isSamePlace = moved.started === started && moved.activeCardKey === activeCardKey && moved.stage === stage
    if (!isSamePlace) deckRecord.patch(moved)
  }

  return {
    stages,
    cardChoices,
    weightChosen: computed(() => cardChoices.value.weightChoiceMade),
    repetitionsChosen: computed(() => cardChoices.value.repetitionChoiceMade),
    isStageOpen: (stage: EntryStage) => openStages.value.includes(stage),
    move,
  }
}

/** The exercise as the deck's flow and all its stages read it, and the place on the deck that they share. */
export function useDeckCore(logger: SetLogger, page: DeckPage) {
  const { hand, loggerDrill, suggestionValues, deckRecord } = logger
  const isActive = computed(() => hand.startActive === true)
  const activeCard = computed(() => suggestionValues.liveDeckCards.value[0] ?? null)
  const view = useView(logger, isActive)
  const rounds = useRoundFacts(logger, activeCard, view.viewState)
  const stage = computed(() => view.viewState.value.stage)
  const started = computed(() => view.viewState.value.started)

  watch(
    [loggerDrill.liveDeckContextKey, () => suggestionValues.plannedRoundTarget.value?.durationSeconds ?? null],
    ([, seconds]) => deckRecord.followPlannedDuration(seconds),
    { immediate: true, flush: 'sync' },
  )

  return {
    logger,
    page,
    ...loggerDrill,
    ...logger.loadSetups,
    ...logger.loggerRows,
    ...suggestionValues,
    ...logger.cardEntry,
    /** The weight is typed, since there is no equipment that it could be chosen from. */
    manualWeightEntry: computed(() => !!hand.manualOptionalLoad),
    relativeLoad: computed(() => relativeLoadKindOf(loggerDrill.loadMode.value)),
    isActive,
    activeCard,
    cardKey: computed(() => activeCard.value?.key ?? null),
    stage,
    started,
    /** From the press that logs a set until it is saved or refused. */
    deckBusy: ref(false),
    /** The deck is active and started, and shows this stage. */
    isOnStage: (wanted: DeckStage) => isActive.value && started.value && stage.value === wanted,
    ...view,
    ...rounds,
    ...usePlace(logger, activeCard, rounds),
    ...useSuggestionSnapshot(logger, activeCard),
  }
}

export type DeckCore = ReturnType<typeof useDeckCore>
