import { millisecondsPerDay } from '@/domain/basics/calendar-dates'
import { recoveryWindowFor } from '@/domain/muscles/recovery'
import { workGuidanceHistoryDays } from '@/domain/muscles/work-guidance'
import type { TrainingDay } from '@/domain/training-days/training-day'

export interface CachedDayIds {
  /** The days that a start reads before it shows the home screen. */
  leadingDayIds: readonly string[]
  /** The other days, which follow after the paint. */
  olderDayIds: readonly string[]
}

/** A month of the log, or the longest span that a figure of the home screen looks back; and a day for the time zones. */
const recentSpanMs = (Math.max(31, workGuidanceHistoryDays) + 1) * millisecondsPerDay
/** However long ago they were: the usual location and the own weight come from the latest workouts. */
const latestDayCount = 10

/**
 * Tells the days that the home screen and the log's latest month are drawn from apart from the rest: the latest and the
 * recent ones, those that are still open, and the last one of each muscle, which its recovery is counted from. `days`
 * are latest first.
 */
export function splitLeadingDays(days: readonly TrainingDay[], nowMs: number): CachedDayIds {
  const firstRecentDate = new Date(nowMs - recentSpanMs).toISOString().slice(0, 10)
  const metMuscles = new Set<string>()
  const leadingDayIds: string[] = []
  const olderDayIds: string[] = []
  for (const [position, day] of days.entries()) {
    const metBefore = metMuscles.size
    // This runs over the whole diary at each save, and the latest few days have met nearly all muscles.
    for (const muscle in day.muscleScoresV2)
      if (!metMuscles.has(muscle) && recoveryWindowFor(day.muscleScoresV2[muscle])) metMuscles.add(muscle)
    const isLeading =
      position < latestDayCount || day.date >= firstRecentDate || !day.closedAt || metMuscles.size > metBefore
    if (isLeading) leadingDayIds.push(day.dayId)
    else olderDayIds.push(day.dayId)
  }
  return { leadingDayIds, olderDayIds }
}
