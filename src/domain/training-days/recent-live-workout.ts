import { millisecondsPerHour } from '../basics/calendar-dates'
import type { LoggedSet } from '../sets/logged-set'
import { toEpochMs } from '../time/timestamps'
import { dayHasContent } from './day-content'
import type { TrainingDay } from './training-day'

const recentWorkoutWindowMs = 8 * millisecondsPerHour

/**
 * The live workout that ended last, when it is dated today or ended less than eight hours ago.
 * A loaded day whose sets all pass `excludeSet` is no workout.
 */
export function latestRecentLiveWorkout(
  days: Iterable<TrainingDay>,
  nowMs: number,
  today: string,
  setsOf: (day: TrainingDay) => readonly LoggedSet[] = (day) => day.exercises,
  excludeSet?: (set: LoggedSet) => boolean,
): TrainingDay | null {
  let latest: TrainingDay | null = null
  let latestEndMs = -Infinity
  for (const day of days) {
    const endMs = day.entryMode === 'live' && day.closedAt ? toEpochMs(day.endedAt) : null
    if (endMs === null || endMs <= latestEndMs) continue
    const sets = setsOf(day)
    const isExcluded = excludeSet && day.detailLoaded && sets.length > 0 && sets.every((set) => excludeSet(set))
    if (isExcluded || !dayHasContent(day, sets)) continue
    latest = day
    latestEndMs = endMs
  }
  return latest && (nowMs - latestEndMs < recentWorkoutWindowMs || today <= latest.date) ? latest : null
}
