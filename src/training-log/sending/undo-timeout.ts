import { normalizeIsoTimestamp } from '@/domain/time/timestamps'
import { pendingDrillsOnReopen } from '@/domain/training-days/lifecycle/pending-drills'
import { errorDataOf } from '@/services/api/api-error'
import { noteServerTime } from '@/services/server-clock'
import type { PendingDayCompletion } from '../queues/queue-entries'
import { applyDayPatch } from '../store/day-edits'
import { getDayById } from '../store/day-lookups'
import { type DayAttempt, storeAndClear } from './day-attempt'

/** This device's clock is fast: by the backend's, the workout that it has closed for inactivity is still going on. */
export function isWorkoutInUse(error: unknown): boolean {
  return errorDataOf(error).code === 'workout_in_use'
}

/** Opens the device's copy again. It is read anew later, as other devices may have trained on. */
export async function undoTimeout(attempt: DayAttempt, entry: PendingDayCompletion, refusal: unknown): Promise<void> {
  const { serverTime, lastActivityAt } = errorDataOf(refusal)
  const now = normalizeIsoTimestamp(serverTime)
  if (now) noteServerTime(now)
  const day = getDayById(attempt.state, entry.dayId)
  if (day) {
    applyDayPatch(attempt.state, day.dayId, {
      closedAt: null,
      closedReason: null,
      timingLockedAt: null,
      lastActivityAt: normalizeIsoTimestamp(lastActivityAt) ?? day.lastActivityAt,
      ...pendingDrillsOnReopen(day.pendingDrillIds, day.reopenPendingDrillIds),
      detailRevision: 0,
    })
  }
  // While the entry is stored, a restart would only close the day and be refused again.
  await storeAndClear(attempt, entry)
}
