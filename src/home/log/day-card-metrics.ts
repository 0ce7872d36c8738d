import { type ActivityCategoryKey, activityCategoryUnitIds } from '@/domain/activity/activity-categories'
import { sumOf } from '@/domain/basics/numbers'
import { isPositiveNumber } from '@/domain/basics/unknown-values'
import { durationSecondsOf, type LoggedSet } from '@/domain/sets/logged-set'
import { getOptimisticSyncStatus } from '@/domain/sets/optimistic-sync'
import { setLiftedKg } from '@/domain/sets/volume/lifted-volume'
import { summarizeDayActivity } from '@/domain/summary/day-figures'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { weightReps } from '@/domain/units/unit-ids'
import { activityCategoryKeys } from '@/widgets/activity/model/activity-row-kinds'

export interface DayCardMetricSummary {
  /** Null for a workout without weights. */
  strength: { exerciseCount: number; setCount: number } | null
  /** All sets, whatever they count. */
  setCount: number
  liftedKg: number | null
  /** The kinds of activity that have any time, in the order in which they are shown. */
  activities: { category: ActivityCategoryKey; seconds: number }[]
}

function ownSetsOf(day: TrainingDay): LoggedSet[] {
  return day.detailLoaded ? day.exercises.filter((set) => getOptimisticSyncStatus(set) !== 'failed') : []
}

function storedSetCount({ cardMetrics }: TrainingDay): number {
  return cardMetrics ? cardMetrics.workSetCount + cardMetrics.warmupSetCount : 0
}

/** A set that has a time shows in the tile of its kind, and so neither it nor its exercise is counted here. */
function strengthCountsOf(sets: readonly LoggedSet[]): { exerciseCount: number; setCount: number } {
  const counted = sets.filter((set) => set.unitId === weightReps || durationSecondsOf(set) === 0)
  return { exerciseCount: new Set(counted.map(({ drillId }) => drillId)).size, setCount: counted.length }
}

/** The backend's figures lack the sets that are still queued, so they speak only for a day without its sets. */
export function dayCardMetricSummary(day: TrainingDay): DayCardMetricSummary {
  const sets = ownSetsOf(day)
  const figures = day.detailLoaded ? summarizeDayActivity(sets) : day.cardMetrics
  const setCount = day.detailLoaded ? sets.length : storedSetCount(day)
  const strength = day.detailLoaded
    ? strengthCountsOf(sets)
    : { exerciseCount: day.cardMetrics?.exerciseCount ?? 0, setCount }
  return {
    strength: figures?.strengthExerciseCount ? strength : null,
    setCount,
    liftedKg: day.detailLoaded ? sumOf(sets, setLiftedKg) : (day.cardMetrics?.totalLoadKg ?? null),
    activities: activityCategoryKeys
      .map((category) => ({
        category,
        seconds: figures?.activityDurationSeconds?.[activityCategoryUnitIds[category]] ?? 0,
      }))
      .filter(({ seconds }) => isPositiveNumber(seconds)),
  }
}
