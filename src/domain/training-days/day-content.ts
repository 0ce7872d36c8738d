import type { LoggedSet } from '../sets/logged-set'
import type { DaySummary } from '../summary/day-summary-types'
import { summaryMetric } from '../summary/summary-metric'
import type { DayCardMetrics, TrainingDay } from './training-day'

function countsWork(counts: DayCardMetrics | null): counts is DayCardMetrics {
  return counts !== null && (counts.workSetCount > 0 || counts.warmupSetCount > 0 || counts.exerciseCount > 0)
}

/** The counts that a day keeps of what the backend sends. Where they count nothing, its summary may. */
export function toDayCounts(
  cardMetrics: DayCardMetrics | null = null,
  summary: DaySummary | null = null,
): DayCardMetrics | null {
  if (!Array.isArray(summary?.metrics)) return cardMetrics
  const counts = countsWork(cardMetrics)
    ? cardMetrics
    : {
        durationMinutes: summaryMetric(summary, 'duration_minutes'),
        exerciseCount: summaryMetric(summary, 'exercise_count') ?? 0,
        workSetCount: summaryMetric(summary, 'work_set_count') ?? 0,
        warmupSetCount: summaryMetric(summary, 'warmup_set_count') ?? 0,
      }
  const totalLoadKg = summaryMetric(summary, 'total_load_kg')
  return totalLoadKg === null ? counts : { ...counts, totalLoadKg }
}

/** Whether a day holds logged work: a summary copy by its counts, a loaded day by its sets. */
export function dayHasContent(day: TrainingDay, sets: readonly LoggedSet[] = day.exercises): boolean {
  return sets.length > 0 || day.v2Sets.length > 0 || countsWork(day.cardMetrics)
}

/** Whether the device holds something of the day that is worth keeping while the backend doesn't know it. */
export function hasLocalDayContent(day: TrainingDay | null | undefined): boolean {
  return !!day && (day.sessionMode !== 'free' || dayHasContent(day))
}

/** The number of exercises of a day, of which the device may hold none. */
export function dayExerciseCount({ cardMetrics }: TrainingDay, heldCount: number): number {
  return Math.max(cardMetrics?.exerciseCount ?? 0, heldCount)
}

/** The number of sets of a day. The backend's counts lag behind sets logged offline, so the larger figure holds. */
export function daySetCount(day: TrainingDay, sets: readonly LoggedSet[] = day.exercises): number {
  const { cardMetrics } = day
  const counted = cardMetrics ? cardMetrics.workSetCount + cardMetrics.warmupSetCount : 0
  return Math.max(counted, sets.length) || (cardMetrics ? 0 : day.v2Sets.length)
}
