import type { PlannedExerciseIdentity } from '@/domain/plans/planned-exercise-types'

interface ReturnInput<Exercise> {
  exercises: readonly Exercise[]
  /** The drill in hand, and the one of the same slot that is taken up again. */
  drillId: number
  earlierDrillId: number
  /** Without any set, warm-ups included, the drill leaves the plan. */
  isBegun: boolean
  completedWorkSetsOf: (sourceExerciseInstanceId: string) => number
  revise?: (exercise: Exercise) => Exercise
}

type CountedExercise = PlannedExerciseIdentity & { sets: number | null; carriedCompletedWorkSetCount?: number }

/** Hands what is left of an exercise back to a drill that it was begun with. Null when it wasn't, or when nothing is left. */
export function returnPlannedSets<Exercise extends CountedExercise>({
  exercises,
  drillId,
  earlierDrillId,
  isBegun,
  completedWorkSetsOf,
  revise = (exercise) => exercise,
}: ReturnInput<Exercise>): Exercise[] | null {
  const source = exercises.find((exercise) => exercise.drillId === drillId)
  const earlier = exercises.find((exercise) => exercise.drillId === earlierDrillId)
  if (!source || !earlier || source === earlier) return null
  if (source.plannedSourceExerciseInstanceId !== earlier.plannedSourceExerciseInstanceId) return null
  const { sourceExerciseInstanceId, continuedFromSourceExerciseInstanceId, carriedCompletedWorkSetCount = 0 } = source
  const doneSets = carriedCompletedWorkSetCount + completedWorkSetsOf(sourceExerciseInstanceId)
  const staysInPlan = isBegun || doneSets > 0
  // The line of a slot can't lose its beginning.
  if (!staysInPlan && continuedFromSourceExerciseInstanceId === null) return null
  const isOpenEnded = source.sets === null || earlier.sets === null
  const remainingSets = (source.sets ?? 0) - doneSets
  if (!isOpenEnded && remainingSets <= 0) return null

  return exercises
    .filter((exercise) => staysInPlan || exercise !== source)
    .map((exercise) => {
      const followsSource = exercise.continuedFromSourceExerciseInstanceId === sourceExerciseInstanceId
      const kept = followsSource && !staysInPlan ? { ...exercise, continuedFromSourceExerciseInstanceId } : exercise
      if (isOpenEnded || (exercise !== source && exercise !== earlier)) return kept
      const sets = exercise === source ? doneSets : (exercise.sets ?? 0) + remainingSets
      return revise({ ...kept, sets })
    })
}
