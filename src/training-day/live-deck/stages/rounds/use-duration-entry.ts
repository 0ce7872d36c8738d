/*
 * Lets the lifter type minutes and seconds on the deck's keypad and sends each value either to the
 * active card or to the countdown target in the stored view state. One computed, editsCountdown,
 * picks the side for reading and for writing, from the round mode, the confirmed flag and the
 * current correction. On the card's side, an offered time is shown in place of the card's own
 * until a write or an explicit take moves it there. A change of stage, card or deck context closes
 * the pad and ends the correction.
 */
import { computed, ref, shallowRef, watch } from 'vue'
import { type EnteredTime, timeWithSeconds } from '@/domain/time/entered-time'
import { maxCountdownMinutes, maxCountdownSeconds } from '@/training-day/set-logger/core/view-state'
import { maxDurationSeconds } from '@/training-day/set-logger/drafts/draft-values'
import { secondsEntry } from '@/training-day/set-logger/entry/keypad-fields'
import type { DeckCore } from '../../core/use-deck-core'
import { useDeckPad } from '../use-deck-pad'

export type DurationField = 'minute' | 'second'

/** The keypad for minutes and seconds: of the round's time, or of the countdown before it starts. */
export function useDurationEntry(core: DeckCore) {
  const { activeCard, roundMode, clockInUse, durationConfirmed, deckBusy } = core
  const durationPadOpen = ref(false)
  // While set, it overrides the confirmed flag: 'actual' sends the keys to the card,
  // 'countdown-target' to the target. Closing the pad sets it back to null.
  const correction = ref<'actual' | 'countdown-target' | null>(null)
  const isCountdown = computed(() => roundMode.value === 'countdown')
  /** A time to start typing from. It is on the card only once the lifter changes it or goes on with it. */
  const offeredTime = shallowRef<EnteredTime | null>(null)

  function takeOfferedTime() {
    const time = offeredTime.value
    if (!time) return
    // Cleared before the card is written, so an offer is used once; a second call stops at the
    // check above and can't overwrite later typing.
    offeredTime.value = null
    core.updateActiveField('minute', time.minute)
    core.updateActiveField('second', time.second)
  }

  const editsCountdown = computed(() => {
    if (!isCountdown.value || core.guidedRoundProtocol.value) return false
    return correction.value ? correction.value === 'countdown-target' : !durationConfirmed.value
  })

  function partOf(field: DurationField) {
    return computed({
      get: () => {
        if (!editsCountdown.value) return (offeredTime.value ?? activeCard.value)?.[field] ?? null
        return core.viewState.value[field === 'minute' ? 'countdownMinutes' : 'countdownSeconds']
      },
      set(value) {
        if (deckBusy.value) return
        if (!editsCountdown.value) {
          // The whole offer goes to the card first, because only one field is being typed. With
          // 1:30 on offer, typing 45 seconds has to keep the minute and give 1:45.
          takeOfferedTime()
          core.updateActiveField(field, value)
          return
        }
        const { countdownMinutes: minute, countdownSeconds: second } = core.viewState.value
        // Both halves are patched together, because timeWithSeconds returns a minute as well as a
        // second.
        const time =
          field === 'minute'
            ? { minute: value, second }
            : timeWithSeconds({ minute, second }, value, maxCountdownSeconds)
        core.logger.deckRecord.patch({ countdownMinutes: time.minute, countdownSeconds: time.second })
      },
    })
  }

  const parts = { minute: partOf('minute'), second: partOf('second') }
  // This follows the round mode and not editsCountdown, so the minutes of a countdown round's
  // measured time also stay under the countdown limit.
  const maxMinutes = () => (isCountdown.value ? maxCountdownMinutes : maxDurationSeconds / 60)

  function defaultField(): DurationField {
    // A minute that is already settled moves typing on to the seconds. On the card a value alone
    // isn't enough: the minute must be among the confirmed fields, unless there is an offer.
    const hasMinutes = isCountdown.value
      ? core.viewState.value.countdownMinutes !== null
      : offeredTime.value || activeCard.value?.confirmedFields.includes('minute')
    return hasMinutes ? 'second' : 'minute'
  }

  const durationPad = useDeckPad(core, {
    isOpen: computed(() => {
      // A stopwatch round takes keys only during a correction; the other two modes named here take
      // them without one.
      const takesTyping = roundMode.value === 'manual' || isCountdown.value || correction.value !== null
      return core.isOnStage('duration') && durationPadOpen.value && takesTyping && !clockInUse.value
    }),
    defaultField,
    fields: (['minute', 'second'] as const).map((id) => ({
      id,
      value: parts[id],
      placeholder: '00',
      emptyAdvanceValue: 0,
      ...(id === 'minute' ? { max: maxMinutes } : secondsEntry),
      // A typed 2000 is stored as 1440, and the next key must build on what the lifter sees.
      syncDraftFromModel: true,
    })),
  })

  function openDurationPad(field = defaultField()) {
    if (deckBusy.value) return
    durationPadOpen.value = true
    void durationPad.focus(field)
  }

  function closeDurationPad() {
    durationPadOpen.value = false
    correction.value = null
  }

  function advanceDurationPad() {
    if (deckBusy.value) return
    // Read before advancing, since that can change the active field. From the minutes the pad
    // stays open for the seconds; from the seconds it closes.
    const isLastField = durationPad.activeField.value === 'second'
    durationPad.advanceField()
    if (isLastField) closeDurationPad()
  }

  function correct(subject: NonNullable<typeof correction.value>, field: DurationField) {
    if (deckBusy.value || clockInUse.value) return
    // Must be set by the next tick, when focus checks that the pad is open: without a correction a
    // stopwatch round's pad counts as closed.
    correction.value = subject
    openDurationPad(field)
  }

  function editCountdownTarget(field: DurationField = 'minute') {
    if (isCountdown.value) correct('countdown-target', field)
  }

  function editMeasuredDuration(field: DurationField = 'minute') {
    const isClocked = isCountdown.value || roundMode.value === 'stopwatch'
    // A correction of the measured time that is under way may switch fields even if the duration
    // no longer counts as confirmed.
    if (isClocked && (durationConfirmed.value || correction.value === 'actual')) correct('actual', field)
  }

  watch([core.stage, core.cardKey, core.liveDeckContextKey], closeDurationPad)

  return {
    offeredTime,
    takeOfferedTime,
    durationPad,
    durationPadOpen,
    durationParts: parts,
    editsCountdown,
    correctingDuration: computed(() => correction.value !== null),
    openDurationPad,
    closeDurationPad,
    advanceDurationPad,
    editCountdownTarget,
    editMeasuredDuration,
  }
}
