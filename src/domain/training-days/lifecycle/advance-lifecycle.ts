import { latestText } from '../../basics/lists'
import type { LoggedSet } from '../../sets/logged-set'
import { timeZoneOrDefault } from '../../time/time-zones'
import { toEpochMs } from '../../time/timestamps'
import {
  type DayLifecycle,
  extractDayLifecycle,
  getDayLifecycleState,
  requireLifecycleTimestamp,
} from './day-lifecycle'
import { applyDayTimingEvent } from './lifecycle-events'

type TimedSet = Pick<LoggedSet, 'id' | 'registered'>

/** A set's time may come in any form that `toEpochMs` reads, while an event takes only ISO text. */
function registeredAtOf(set: TimedSet): string {
  if (!set.registered) throw new Error(`Exercise ${set.id} has no registeredAt`)
  const time = toEpochMs(set.registered)
  return requireLifecycleTimestamp(time === null ? null : new Date(time).toJSON(), 'exercise registeredAt')
}

/** The lifecycle of a day after its sets changed. */
export function advanceDayLifecycle(change: {
  day: DayLifecycle
  exercises: readonly TimedSet[]
  /** Whether `exercises` holds all sets of the day. If not, start and end stay: a missing set could move them. */
  complete: boolean
  activityAt: string
  timeZone?: string | null
  /** Queued changes that are laid over the backend's data again leave a closed day alone. */
  replaying?: boolean
}): DayLifecycle {
  const { day, activityAt } = change
  if (change.replaying && day.closedAt) return extractDayLifecycle(day)
  if (!change.complete) return applyDayTimingEvent(day, { type: 'activity', activityAt })
  return applyDayTimingEvent(day, {
    type: 'exercise_mutation',
    activityAt,
    registeredAts: change.exercises.map(registeredAtOf),
    timeZone: timeZoneOrDefault(change.timeZone),
  })
}

/**
 * For a day that is closed: a live workout ends with its last set, though that was entered while it was a past one. An open one
 * doesn't, as who only looks at live mode keeps the times of a past workout.
 */
export function endedByLastSet(timing: DayLifecycle, exercises: readonly TimedSet[]): DayLifecycle {
  const lastSetAt = latestText(exercises.map((set) => set.registered))
  const isLonger = getDayLifecycleState(timing) === 'live_active' && lastSetAt && lastSetAt > (timing.endedAt ?? '')
  return isLonger ? { ...timing, endedAt: lastSetAt } : timing
}

/**
 * A workout may have its timing locked before its sets reach the backend: it was finished and reopened offline, or finished
 * while the backend refused them. This gives it the start and end that those sets gave it on the device.
 */
export function timingBeforeLock(
  day: DayLifecycle,
  exercises: readonly TimedSet[],
  timeZone?: string | null,
): Partial<DayLifecycle> {
  const { timingLockedAt, lastActivityAt } = day
  if (!timingLockedAt || day.startTimeSource === 'manual') return {}
  const { date, startedAt, endedAt } = advanceDayLifecycle({
    day: { ...day, entryMode: 'live', timingLockedAt: null, closedAt: null, closedReason: null },
    exercises: exercises.filter((set) => (set.registered ?? '') <= timingLockedAt),
    complete: true,
    activityAt: lastActivityAt,
    timeZone,
  })
  const widensWorkout =
    startedAt && endedAt && startedAt <= (day.startedAt ?? startedAt) && endedAt >= (day.endedAt ?? endedAt)
  // A live workout that has yet to begin takes the date of its first set.
  return widensWorkout && (date === day.date || day.entryMode === 'live') ? { date, startedAt, endedAt } : {}
}
