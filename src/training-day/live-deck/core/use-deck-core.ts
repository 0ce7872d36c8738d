import { computed, nextTick, type Ref, ref, shallowRef, watch } from 'vue'
import type { LiveDeckProps } from './deck-props'
import type { DeckEmit, DeckStage, LiveDeckCard } from './deck-types'
import { effectiveRoundMode } from './round-mode'
import {
  activeSuggestionSnapshot,
  type CardSuggestionSnapshot,
  cardSuggestionSnapshot,
  carrySuggestionSnapshot,
} from './suggestion-snapshot'
import { deckCardChoices, isDurationConfirmed } from './value-rules'
import {
  closedDeck,
  type LiveDeckViewState,
  persistLiveDeckViewState,
  readLiveDeckViewState,
  summaryStageView,
} from './view-state'

type Props = Readonly<Required<LiveDeckProps>>
type ActiveCard = Readonly<Ref<LiveDeckCard | null>>

function createSignal() {
  const listeners: (() => void)[] = []
  return {
    listen: (listener: () => void) => void listeners.push(listener),
    send() {
      for (const listener of listeners) listener()
    },
  }
}

function useViewState(props: Props) {
  const read = () =>
    readLiveDeckViewState(props.contextKey, { plannedDurationSeconds: props.plannedRoundDurationSeconds })
  const storedViewState = shallowRef(read())
  const isSummaryPending = ref(false)
  const lastView = shallowRef<LiveDeckViewState | null>(null)
  const viewState = computed(
    () => lastView.value ?? (isSummaryPending.value ? summaryStageView(storedViewState.value) : storedViewState.value),
  )
  const weightStagePatched = createSignal()

  function patchViewState(changes: Partial<LiveDeckViewState>) {
    if (changes.stage === 'weight') weightStagePatched.send()
    storedViewState.value = { ...storedViewState.value, ...changes, savedAt: Date.now() }
    persistLiveDeckViewState(storedViewState.value)
  }

  /** The view stays as it is until the host takes the deck away, which waits for a save or for the next page. */
  function closeDeck() {
    lastView.value = viewState.value
    patchViewState(closedDeck)
  }

  watch(
    [() => props.contextKey, () => props.startActive],
    () => {
      lastView.value = null
    },
    { flush: 'sync' },
  )
  // Synchronous, so that no other watcher of the deck writes into the exercise just left.
  watch(
    () => props.contextKey,
    () => {
      isSummaryPending.value = false
      storedViewState.value = read()
    },
    { flush: 'sync' },
  )
  watch(
    () => props.plannedRoundDurationSeconds,
    () => {
      if (!storedViewState.value.started) storedViewState.value = read()
    },
    { flush: 'sync' },
  )

  return {
    /** What is on screen. */
    viewState,
    /** What a reload comes back to. It differs only while a set is being saved, and once the deck is closed. */
    storedViewState,
    /** The summary is shown ahead of the save. It lies over the stored state and is never written. */
    isSummaryPending,
    /** A refused write leaves the change in memory. */
    patchViewState,
    closeDeck,
    onWeightStagePatched: weightStagePatched.listen,
  }
}

function useChoiceFlags(props: Props, activeCard: ActiveCard) {
  const cardChoices = computed(() =>
    deckCardChoices({ card: activeCard.value, loadField: props.loadField, supportsLoad: props.supportsLoad }),
  )
  const weightStepDone = ref(!props.supportsLoad)
  const weightChosen = ref(false)
  const repetitionsStepDone = ref(false)
  const repetitionsChosen = ref(false)
  const choicesReset = createSignal()

  function resetChoiceFlags() {
    weightStepDone.value = !props.supportsLoad
    weightChosen.value = cardChoices.value.weightChoiceMade
    repetitionsStepDone.value = false
    repetitionsChosen.value = cardChoices.value.repetitionChoiceMade
    choicesReset.send()
  }

  function clearChoiceFlags() {
    for (const flag of [weightStepDone, weightChosen, repetitionsStepDone, repetitionsChosen]) flag.value = false
    choicesReset.send()
  }

  return {
    cardChoices,
    weightStepDone,
    weightChosen,
    repetitionsStepDone,
    repetitionsChosen,
    resetChoiceFlags,
    clearChoiceFlags,
    /** For a stage to forget what it remembered of the last card. */
    onChoicesReset: choicesReset.listen,
  }
}

function useSuggestionSnapshot(props: Props, activeCard: ActiveCard) {
  const frozen = shallowRef<CardSuggestionSnapshot | null>(null)

  function updateSuggestionSnapshot() {
    if (props.suggestionsActive) frozen.value = carrySuggestionSnapshot(activeCard.value, frozen.value)
  }

  function dropSuggestionSnapshot() {
    frozen.value = null
  }

  // The snapshot holds bare numbers, which mean another load on other equipment.
  watch(
    [
      () => props.contextKey,
      () => props.weightUnit,
      () => props.inputItemCount,
      () => props.equipmentLoadSetup?.id,
      () => props.equipmentLoadSetup?.revision,
    ],
    dropSuggestionSnapshot,
  )

  return {
    suggestionSnapshot: computed(() =>
      activeSuggestionSnapshot(activeCard.value, frozen.value, props.suggestionsActive),
    ),
    freezeSuggestionSnapshot() {
      frozen.value = props.suggestionsActive ? cardSuggestionSnapshot(activeCard.value) : null
    },
    /** Lets the expected repetitions follow the card's load. Call it a render after writing the load. */
    updateSuggestionSnapshot,
    dropSuggestionSnapshot,
  }
}

function useRoundFacts(props: Props, activeCard: ActiveCard, viewState: Readonly<Ref<LiveDeckViewState>>) {
  const timedRound = computed(() => props.requiresDuration || props.distanceBased || props.timeOnlyBased)
  const roundMode = computed(() =>
    effectiveRoundMode({
      roundLoggingMode: viewState.value.roundLoggingMode,
      guidedRoundProtocol: props.guidedRoundProtocol,
      timeOnlyBased: props.timeOnlyBased,
      allowNoTime: props.allowNoTime,
    }),
  )
  const clockRunning = computed(() => (activeCard.value?.durationTimerStartedAtMs ?? null) !== null)
  const clockPaused = computed(() => activeCard.value?.durationTimerPaused ?? false)

  return {
    timedRound,
    roundMode,
    durationStageRequired: computed(() => timedRound.value && roundMode.value !== 'none'),
    weightedTimedRepetitions: computed(
      () => props.supportsLoad && props.requiresDuration && !props.distanceBased && !props.timeOnlyBased,
    ),
    clockRunning,
    clockPaused,
    /** Running or paused. */
    clockInUse: computed(() => clockRunning.value || clockPaused.value),
    durationConfirmed: computed(() => isDurationConfirmed(activeCard.value)),
  }
}

/** The state that the deck's flow and all its stages share. */
export function useDeckCore(props: Props, emit: DeckEmit) {
  const view = useViewState(props)
  const activeCard = computed(() => props.cards[0] ?? null)
  const cardKey = computed(() => activeCard.value?.key ?? null)
  const stage = computed(() => view.viewState.value.stage)
  const started = computed(() => view.viewState.value.started)

  return {
    props,
    emit,
    activeCard,
    cardKey,
    stage,
    started,
    /** From the press that logs a set until it is saved or refused. */
    deckBusy: ref(false),
    /** The deck is active and started, and shows this stage. */
    isOnStage: (wanted: DeckStage) => props.startActive && started.value && stage.value === wanted,
    /** Waits for `work` and then a render; false when the deck shows another exercise by then. */
    async renderedInSameContext(work?: Promise<unknown>): Promise<boolean> {
      const { contextKey } = props
      if (work !== undefined) await work
      await nextTick()
      return props.contextKey === contextKey
    },
    ...view,
    ...useChoiceFlags(props, activeCard),
    ...useSuggestionSnapshot(props, activeCard),
    ...useRoundFacts(props, activeCard, view.viewState),
  }
}

export type DeckCore = ReturnType<typeof useDeckCore>
