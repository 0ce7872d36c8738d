import { millisecondsPerHour } from '../../basics/calendar-dates'
import { type Instant, instantToMs, toEpochMs } from '../../time/timestamps'
import { type DayLifecycle, isLiveDraft } from './day-lifecycle'

/** How long after its start a workout can still be logged live. */
const liveWindowMs = 18 * millisecondsPerHour
/** How long an open day may lie untouched before it is closed for the lifter. */
const inactivityWindowMs = 18 * millisecondsPerHour

type ClosableDay = Pick<DayLifecycle, 'closedAt' | 'entryMode' | 'startedAt' | 'lastActivityAt'>

export function isWithinLiveWindow(day: Pick<DayLifecycle, 'startedAt'>, now: Instant): boolean {
  if (!day.startedAt) return false
  const elapsed = instantToMs(now) - instantToMs(day.startedAt)
  return elapsed >= 0 && elapsed < liveWindowMs
}

/** Whether no other day started later. A day without a start is never the latest. */
export function isLatestWorkoutDay(
  dayId: string,
  days: readonly { dayId: string; startedAt: string | null }[],
): boolean {
  const start = toEpochMs(days.find((day) => day.dayId === dayId)?.startedAt)
  return start !== null && days.every((day) => (toEpochMs(day.startedAt) ?? start) <= start)
}

export function lastActivityMs(day: Pick<DayLifecycle, 'lastActivityAt'> | null | undefined): number | null {
  return toEpochMs(day?.lastActivityAt)
}

/** When the day closes by itself, in epoch milliseconds. A closed day and a live draft never do. */
export function inactivityCloseAt(day: ClosableDay): number | null {
  const lastActivity = day.closedAt || isLiveDraft(day) ? null : lastActivityMs(day)
  return lastActivity === null ? null : lastActivity + inactivityWindowMs
}

export function isPastInactivityClose(day: ClosableDay, now: Instant): boolean {
  const closeAt = inactivityCloseAt(day)
  return closeAt !== null && instantToMs(now) >= closeAt
}
