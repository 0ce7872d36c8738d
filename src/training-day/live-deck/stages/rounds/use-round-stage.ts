import { computed, type Ref } from 'vue'
import type { DeckFlowCalls } from '../../core/stage-controls'
import type { DeckCore } from '../../core/use-deck-core'
import { cardDurationSeconds } from '../../core/value-rules'
import { isDistanceRoundComplete, isTimedRepetitionsComplete, type RoundEntry, roundTimeText } from './round-rules'
import { useClockControls } from './use-clock-controls'
import { useDistanceEntry } from './use-distance-entry'
import { useDurationEntry } from './use-duration-entry'
import { useRoundClock } from './use-round-clock'

/** The stages of a round, its time and its distance, and when it may be logged. */
export function useRoundStage(core: DeckCore, flow: DeckFlowCalls, repetitionsValid: Readonly<Ref<boolean>>) {
  const { props, activeCard, deckBusy } = core
  const clock = useRoundClock(core)
  const duration = useDurationEntry(core)
  const distance = useDistanceEntry(core)
  const durationSeconds = computed(() => cardDurationSeconds(activeCard.value))

  const roundDurationValid = computed(() => {
    const isFullTime = !props.guidedRoundProtocol || durationSeconds.value >= (clock.targetSeconds.value ?? 0)
    return core.cardChoices.value.durationChoiceMade && isFullTime
  })

  // No added weight is a load too: the body's own.
  const isLoadValid = () =>
    core.cardChoices.value.weightChoiceMade &&
    ((activeCard.value?.weight ?? 0) > 0 || props.loadField === 'addonWeight')

  const entry = computed<RoundEntry>(() => ({
    supportsLoad: props.supportsLoad,
    loadValid: isLoadValid(),
    repetitionsValid: repetitionsValid.value,
    distanceValid: distance.distanceValid.value,
    needsTime: core.roundMode.value !== 'none',
    durationValid: roundDurationValid.value,
  }))

  const isAtRest = computed(() => !core.clockInUse.value && !deckBusy.value)
  const timedRepetitionsEntryValid = computed(
    () =>
      props.requiresDuration &&
      isAtRest.value &&
      isTimedRepetitionsComplete(entry.value, core.weightedTimedRepetitions.value),
  )
  const distanceEntryValid = computed(
    () => props.distanceBased && isAtRest.value && isDistanceRoundComplete(entry.value),
  )
  const canRegisterTimeOnlyRound = computed(() => props.timeOnlyBased && isAtRest.value && roundDurationValid.value)

  function continueRoundRepetitions() {
    if (deckBusy.value) return
    duration.closeDurationPad()
    if (props.distanceBased) return core.patchViewState({ stage: 'distance' })
    core.repetitionsStepDone.value = true
    core.freezeSuggestionSnapshot()
    core.patchViewState({ stage: 'repetitions' })
  }

  function registerTimedRound() {
    if (!(props.distanceBased ? distanceEntryValid : timedRepetitionsEntryValid).value) return
    if (!props.distanceBased) core.repetitionsStepDone.value = true
    void flow.registerActiveWithSummary()
  }

  function registerTimeOnlyRound() {
    if (canRegisterTimeOnlyRound.value) void flow.registerActiveWithSummary()
  }

  return {
    ...clock,
    ...duration,
    ...distance,
    ...useClockControls(core, clock, duration),
    /** Counting in, running or paused: the clock has the card to itself. */
    isClockUp: computed(() => clock.countIn.active.value || core.clockInUse.value),
    actualTime: computed(() => roundTimeText(durationSeconds.value)),
    roundDurationValid,
    timedRepetitionsEntryValid,
    distanceEntryValid,
    canRegisterTimeOnlyRound,
    continueRoundRepetitions,
    registerTimedRound,
    registerTimeOnlyRound,
  }
}

export type RoundStage = ReturnType<typeof useRoundStage>
