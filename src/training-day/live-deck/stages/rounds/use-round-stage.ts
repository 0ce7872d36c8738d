/*
 * Joins the clock, the time keypad and the distance entry of a round into one stage and decides
 * when the round may be logged. The validity of the parts is gathered into one entry that the
 * round rules judge, while a round with only a time has a shorter test of its own. An offered time
 * already counts as valid before it is on the card, so going on to the next stage or logging a
 * time-only round first writes it there.
 */
import { computed, type Ref } from 'vue'
import type { DeckCore } from '../../core/use-deck-core'
import { durationSecondsIn } from '../../core/value-rules'
import type { Registration } from '../../flow/use-registration'
import { isDistanceRoundComplete, isTimedRepetitionsComplete, type RoundEntry, roundTimeText } from './round-rules'
import { useClockControls } from './use-clock-controls'
import { useDistanceEntry } from './use-distance-entry'
import { useDurationEntry } from './use-duration-entry'
import { useRoundClock } from './use-round-clock'

/** The stages of a round, its time and its distance, and when it may be logged. */
export function useRoundStage(
  core: DeckCore,
  { registerActiveWithSummary }: Registration,
  repetitionsValid: Readonly<Ref<boolean>>,
) {
  const { activeCard, deckBusy } = core
  const clock = useRoundClock(core)
  const duration = useDurationEntry(core)
  const distance = useDistanceEntry(core)
  const { offeredTime, takeOfferedTime } = duration
  // The offer goes before the card here, as it does for the keypad's own values, so the time that
  // is judged is the one on show.
  const durationSeconds = computed(() => durationSecondsIn(offeredTime.value ?? activeCard.value))

  const roundDurationValid = computed(() => {
    // A guided round must reach its target: with a target of 60, a time of 45 seconds fails here,
    // while without a protocol it passes. A missing target counts as 0.
    const isFullTime = !core.guidedRoundProtocol.value || durationSeconds.value >= (clock.targetSeconds.value ?? 0)
    return (offeredTime.value !== null || core.cardChoices.value.durationChoiceMade) && isFullTime
  })

  const entry = computed<RoundEntry>(() => ({
    loadValid: core.cardChoices.value.weightChoiceMade,
    repetitionsValid: repetitionsValid.value,
    distanceValid: distance.distanceValid.value,
    needsTime: core.roundMode.value !== 'none',
    durationValid: roundDurationValid.value,
  }))

  // A running or paused clock and a busy deck both block logging, however complete the values are.
  const isAtRest = computed(() => !core.clockInUse.value && !deckBusy.value)
  /** With a distance, or with repetitions beside its time. */
  const canRegisterTimedRound = computed(() => {
    if (!isAtRest.value) return false
    if (core.supportsDistance.value) return isDistanceRoundComplete(entry.value)
    return core.hasTimedFields.value && isTimedRepetitionsComplete(entry.value, core.weightedTimedRepetitions.value)
  })
  const canRegisterTimeOnlyRound = computed(() => core.timeOnly.value && isAtRest.value && roundDurationValid.value)

  function continueRoundRepetitions() {
    if (deckBusy.value) return
    // The offer has to reach the card here, because registerTimedRound, which can follow on a
    // later stage, doesn't take it.
    takeOfferedTime()
    duration.closeDurationPad()
    core.freezeSuggestionSnapshot()
    core.move('clock-done')
  }

  function registerTimedRound() {
    if (canRegisterTimedRound.value) void registerActiveWithSummary()
  }

  function registerTimeOnlyRound() {
    if (!canRegisterTimeOnlyRound.value) return
    // Comes after the check, so a refused press leaves the offer standing, and before
    // registration, so the card already holds the time.
    takeOfferedTime()
    void registerActiveWithSummary()
  }

  // The parts are flattened into one object, where a later member replaces an earlier one of the
  // same name. Names must therefore stay distinct across the parts.
  return {
    ...clock,
    ...duration,
    ...distance,
    ...useClockControls(core, clock, duration),
    /** Counting in, running or paused: the clock has the card to itself. */
    isClockUp: computed(() => clock.countIn.active.value || core.clockInUse.value),
    actualTime: computed(() => roundTimeText(durationSeconds.value)),
    roundDurationValid,
    canRegisterTimedRound,
    canRegisterTimeOnlyRound,
    continueRoundRepetitions,
    registerTimedRound,
    registerTimeOnlyRound,
  }
}

export type RoundStage = ReturnType<typeof useRoundStage>
