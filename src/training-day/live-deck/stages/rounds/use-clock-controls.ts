import { computed } from 'vue'
import { maxDurationSeconds } from '@/training-day/set-logger/drafts/draft-values'
import { restAlerts } from '@/training-log/rest/rest-alerts'
import type { DeckCore } from '../../core/use-deck-core'
import { prepareRoundEndAlert } from './round-end-alert'
import { isGuidedHoldAllowed, roundElapsedMs } from './round-rules'
import type { useDurationEntry } from './use-duration-entry'
import type { useRoundClock } from './use-round-clock'

/** The buttons of the clock. The timer itself is kept on the card by the set logger, which may refuse. */
export function useClockControls(
  core: DeckCore,
  { countIn, targetSeconds }: ReturnType<typeof useRoundClock>,
  entry: ReturnType<typeof useDurationEntry>,
) {
  const { roundMode, clockInUse, deckBusy } = core
  const isIdle = () => !deckBusy.value && !clockInUse.value
  const elapsedSeconds = () => roundElapsedMs(core.activeCard.value, Date.now()) / 1000

  const countdownTargetValid = computed(
    () => targetSeconds.value !== null && targetSeconds.value > 0 && targetSeconds.value <= maxDurationSeconds,
  )

  function beginCountIn() {
    if (roundMode.value === 'countdown') prepareRoundEndAlert(restAlerts.mode)
    countIn.begin()
  }

  function startStopwatch() {
    if (!isIdle() || roundMode.value !== 'stopwatch') return
    entry.closeDurationPad()
    beginCountIn()
  }

  function startCountdown() {
    const isEditing = entry.durationPadOpen.value || entry.correctingDuration.value
    if (isIdle() && roundMode.value === 'countdown' && countdownTargetValid.value && !isEditing) beginCountIn()
  }

  function pauseClock() {
    if (!deckBusy.value && core.clockRunning.value) core.pauseDurationTimer(elapsedSeconds())
  }

  function continueClock() {
    if (!deckBusy.value && core.clockPaused.value) beginCountIn()
  }

  function stopClock() {
    if (deckBusy.value || !clockInUse.value) return
    const limit = (roundMode.value === 'countdown' ? targetSeconds.value : null) ?? maxDurationSeconds
    if (core.finishDurationTimer(Math.min(Math.floor(elapsedSeconds()), limit))) entry.closeDurationPad()
  }

  function resetClock() {
    if (deckBusy.value || (roundMode.value !== 'stopwatch' && roundMode.value !== 'countdown')) return
    if (clockInUse.value && !core.finishDurationTimer(0)) return
    entry.closeDurationPad()
    core.updateActiveField('minute', null)
    core.updateActiveField('second', null)
  }

  function chooseGuidedHold(guidedHoldSeconds: number) {
    const protocol = core.guidedRoundProtocol.value
    if (isIdle() && protocol && isGuidedHoldAllowed(protocol, guidedHoldSeconds)) {
      core.logger.deckRecord.patch({ guidedHoldSeconds })
    }
  }

  return {
    countdownTargetValid,
    startStopwatch,
    startCountdown,
    pauseClock,
    continueClock,
    stopClock,
    resetClock,
    chooseGuidedHold,
  }
}
