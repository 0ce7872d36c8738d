import type { FreeSessionSegment, PlannedExerciseIdentity } from '@/domain/plans/planned-exercise-types'
import type { TrainingDay } from '@/domain/training-days/training-day'

type SegmentIdentity = Omit<
  PlannedExerciseIdentity,
  'plannedSourceExerciseInstanceId' | 'continuedFromSourceExerciseInstanceId'
>

/** The first segment of a freely logged drill, with the targets that the day's suggestion had for it. */
export function openFreeSegment(
  day: Pick<TrainingDay, 'freeSessionSuggestion'>,
  identity: SegmentIdentity,
): FreeSessionSegment {
  const suggested = day.freeSessionSuggestion?.exercises.find(({ drillId }) => drillId === identity.plannedDrillId)
  const sets = suggested?.sets ?? null
  return {
    ...identity,
    plannedSourceExerciseInstanceId: identity.sourceExerciseInstanceId,
    continuedFromSourceExerciseInstanceId: null,
    plannedSets: sets,
    sets,
    repMin: suggested?.repMin ?? null,
    repMax: suggested?.repMax ?? null,
    targetRir: suggested?.targetRir ?? null,
  }
}
