import { computed, watch } from 'vue'
import { clamp } from '@/domain/basics/numbers'
import { inactivityCloseAt, isPastInactivityClose } from '@/domain/training-days/lifecycle/day-windows'
import { useTimer } from '@/services/scoped-effects'
import { serverNowMs } from '@/services/server-clock'
import type { DeviceReplica } from '@/training-log/sync/device-replica'

/** A longer delay overflows the platform's timer, which then fires at once. */
const longestTimerMs = 2_147_483_647
const timerSlackMs = 50

/** Closes the workouts that were left open. Gives the check, for when the app has slept through its timer. */
export function useInactivityAutoClose(replica: DeviceReplica): () => void {
  const { trainingLog: log } = replica.stores
  const timer = useTimer()
  // Not before the queues are read: they may hold later sets of the day. Closing a program day needs the history.
  const openDays = computed(() =>
    replica.isMounted.value && replica.isAccountReady.value && !log.isReadingHistory
      ? log.days.filter((day) => inactivityCloseAt(day) !== null)
      : [],
  )

  function close(dayId: string): void {
    log.apiCompleteDay({ dayId, reason: 'inactive_timeout' }).catch((error: unknown) => {
      console.warn('[TrainingRoot] Automatic workout close failed', { dayId, error })
    })
  }

  function scheduleInactivityAutoClose(): void {
    timer.cancel()
    // The lifter may have trained on in another tab.
    if (!replica.cache.keeper.isKeeper()) return
    const now = serverNowMs()
    const days = openDays.value
    const dueDays = days.filter((day) => isPastInactivityClose(day, now))
    for (const day of dueDays) close(day.dayId)
    if (dueDays.length > 0 || days.length === 0) return
    const earliest = Math.min(...days.map((day) => inactivityCloseAt(day) ?? Infinity))
    timer.start(clamp(earliest - now + timerSlackMs, 0, longestTimerMs), scheduleInactivityAutoClose)
  }

  watch(() => openDays.value.map((day) => `${day.dayId}:${inactivityCloseAt(day)}`).join(), scheduleInactivityAutoClose)
  return scheduleInactivityAutoClose
}
