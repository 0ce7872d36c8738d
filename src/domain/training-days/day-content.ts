import type { LoggedSet } from '../sets/logged-set'
import { summaryMetric } from '../summary/summary-metric'
import type { TrainingDay } from './training-day'

/** Whether the device holds something of the day that is worth keeping while the backend doesn't know it. */
export function hasLocalDayContent(day: TrainingDay | null | undefined): boolean {
  if (!day) return false
  return day.exercises.length > 0 || day.v2Sets.length > 0 || day.drillProgress !== null || day.daySummary !== null
}

/** Whether a day holds logged work: a summary copy by its counts, a loaded day by its sets. */
export function dayHasContent(day: TrainingDay, sets: readonly LoggedSet[] = day.exercises): boolean {
  if (sets.length > 0 || day.v2Sets.length > 0) return true
  const { cardMetrics, daySummary } = day
  if (cardMetrics && (cardMetrics.workSetCount > 0 || cardMetrics.warmupSetCount > 0 || cardMetrics.exerciseCount > 0))
    return true
  return (['work_set_count', 'warmup_set_count', 'exercise_count'] as const).some(
    (key) => (summaryMetric(daySummary, key) ?? 0) > 0,
  )
}

/** The number of exercises of a day, of which the device may hold none. */
export function dayExerciseCount({ cardMetrics, daySummary }: TrainingDay, heldCount: number): number {
  return Math.max(cardMetrics?.exerciseCount ?? summaryMetric(daySummary, 'exercise_count') ?? 0, heldCount)
}

/** The number of sets of a day. The backend's counts lag behind sets logged offline, so the larger figure holds. */
export function daySetCount(day: TrainingDay, sets: readonly LoggedSet[] = day.exercises): number {
  const { cardMetrics, daySummary } = day
  const counted = cardMetrics
    ? cardMetrics.workSetCount + cardMetrics.warmupSetCount
    : (summaryMetric(daySummary, 'work_set_count') ?? 0) + (summaryMetric(daySummary, 'warmup_set_count') ?? 0)
  return Math.max(counted, sets.length) || (cardMetrics ? 0 : day.v2Sets.length)
}
