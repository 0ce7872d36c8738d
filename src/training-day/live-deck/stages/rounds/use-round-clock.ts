/*
 * Runs the clock of a round: it samples the time while the clock runs, derives the elapsed time
 * from the card, and finishes the round at its limit. Ticks only refresh nowMs and count nothing,
 * so a late or skipped tick loses no time. When the limit is reached, endedRoundKey becomes a
 * string and its watcher stores the result. The count-in starts the same clock once it has run
 * down.
 */
import { computed, nextTick, onWatcherCleanup, ref, watch } from 'vue'
import { maxDurationSeconds } from '@/training-day/set-logger/drafts/draft-values'
import { restAlerts } from '@/training-log/rest/rest-alerts'
import type { DeckCore } from '../../core/use-deck-core'
import { alertToleranceMs, playRoundEndAlert } from './round-end-alert'
import { countdownTargetSeconds, guidedRoundTiming, roundElapsedMs } from './round-rules'
import { useRoundCountIn } from './use-round-count-in'

const tickMs = 250
/** The time of the round as it passes, its count-in, and its ending by itself. */
export function useRoundClock(core: DeckCore) {
  const { activeCard, guidedRoundProtocol, roundMode, clockRunning } = core
  const nowMs = ref(Date.now())
  const elapsedMs = computed(() => roundElapsedMs(activeCard.value, nowMs.value))

  const targetSeconds = computed(() =>
    countdownTargetSeconds({ ...core.viewState.value, guidedRoundProtocol: core.guidedRoundProtocol.value }),
  )

  const guidedTiming = computed(() => {
    const { guidedHoldSeconds } = core.viewState.value
    return (
      guidedRoundProtocol.value &&
      guidedRoundTiming({
        guidedRoundProtocol: guidedRoundProtocol.value,
        guidedHoldSeconds,
        elapsedMs: elapsedMs.value,
      })
    )
  })

  /** From the start to the end, so with the gaps of a guided round. */
  function countdownLengthSeconds(): number | null {
    if (roundMode.value !== 'countdown') return null
    return guidedTiming.value ? guidedTiming.value.durationMs / 1000 : targetSeconds.value
  }

  function readClock() {
    nowMs.value = Date.now()
  }

  watch(
    clockRunning,
    (isRunning) => {
      if (!isRunning) return
      // Read at once, because nowMs may be old and the interval brings its first value only after
      // 250 ms.
      readClock()
      const timer = setInterval(readClock, tickMs)
      // Runs when clockRunning changes and when the watcher stops, so no interval outlives its
      // run.
      onWatcherCleanup(() => clearInterval(timer))
    },
    { immediate: true },
  )

  // The key includes the mode and the target, so a change of either during the count-in cancels
  // it, as does leaving the duration stage.
  const countIn = useRoundCountIn(
    () =>
      core.isActive.value && core.stage.value === 'duration' && core.cardKey.value !== null
        ? JSON.stringify([core.liveDeckContextKey.value, core.cardKey.value, roundMode.value, targetSeconds.value])
        : null,
    () => !core.deckBusy.value && !clockRunning.value && core.startDurationTimer(countdownLengthSeconds()),
  )

  /** When the clock ends by itself, and the time that it stores then. */
  function automaticEnd(): { atMs: number; seconds: number } | null {
    if (!core.isActive.value || !clockRunning.value) return null
    if (roundMode.value === 'stopwatch') return { atMs: maxDurationSeconds * 1000, seconds: maxDurationSeconds }
    const [seconds, lengthSeconds] = [targetSeconds.value, countdownLengthSeconds()]
    // The moment of ending and the stored time can differ. If a guided round has a target of 60
    // seconds and lasts 80 with its gaps, it ends at 80000 ms and stores 60.
    return seconds === null || lengthSeconds === null ? null : { atMs: lengthSeconds * 1000, seconds }
  }

  // A key instead of a boolean, so that going straight from one ended round to another still
  // changes the value and fires the watcher.
  const endedRoundKey = computed(() => {
    const end = automaticEnd()
    return end && elapsedMs.value >= end.atMs
      ? JSON.stringify([core.liveDeckContextKey.value, core.cardKey.value])
      : null
  })

  async function finishEndedRound(key: string | null) {
    if (key === null) return
    await nextTick()
    // Worked out again after the tick, because the clock may have stopped or the card changed
    // meanwhile; then nothing is stored.
    const end = automaticEnd()
    if (!end || endedRoundKey.value !== key) return
    // A countdown noticed late, say at 75 seconds instead of 60, is still stored with its planned
    // time. Only the alert depends on the 15000 ms of delay, and a stopwatch ends without one.
    const lateMs = roundElapsedMs(activeCard.value, Date.now()) - end.atMs
    const isAlertDue = roundMode.value === 'countdown' && lateMs <= alertToleranceMs
    if (core.finishDurationTimer(end.seconds) && isAlertDue) playRoundEndAlert(restAlerts.mode)
  }

  watch(endedRoundKey, finishEndedRound, { immediate: true })

  return {
    countIn,
    targetSeconds,
    guidedTiming,
    /** What the running clock shows: time left of a countdown, or time gone. */
    clockSeconds: computed(() => {
      // Rounded down, so a countdown from 30 still shows 30 after 400 ms and reaches 0 only when
      // the full time has passed.
      const elapsed = Math.floor(elapsedMs.value / 1000)
      return roundMode.value === 'countdown' ? Math.max(0, (targetSeconds.value ?? 0) - elapsed) : elapsed
    }),
  }
}
