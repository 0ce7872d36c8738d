import { isWholeNumber } from '@/domain/basics/unknown-values'
import type { PlannedExerciseIdentity, PlannedExerciseInstance } from '@/domain/plans/planned-exercise-types'

type PlannedExerciseEditError =
  | 'source_not_found'
  | 'source_drill_mismatch'
  | 'duplicate_replacement_drill'
  | 'invalid_completed_set_count'
  | 'no_remaining_sets'

/** The new list with the instances that the edit touched, or the conflict that prevented it. */
type PlannedExerciseEditResult<Exercise, Made> =
  ({ ok: true; exercises: Exercise[]; source: Exercise } & Made) | { ok: false; error: PlannedExerciseEditError }

export type PlannedExerciseSwapResult<Exercise> = PlannedExerciseEditResult<Exercise, { replacement: Exercise }>
export type PlannedExerciseSplitResult<Exercise> = PlannedExerciseEditResult<Exercise, { continuation: Exercise }>

/** Who a new continuation is. */
export type ContinuationIdentity = Pick<
  PlannedExerciseIdentity,
  'sourceExerciseInstanceId' | 'continuedFromSourceExerciseInstanceId'
>

interface SwapInput<Exercise> {
  exercises: readonly Exercise[]
  sourceExerciseInstanceId: string
  sourceDrillId: number
  replacementDrillId: number
  replace: (source: Exercise) => Exercise
}

interface DivideInput<Exercise> {
  exercises: readonly Exercise[]
  sourceExerciseInstanceId: string
  completedWorkSetCount: number
  replacementDrillId: number
}

interface SplitInput<Exercise> extends DivideInput<Exercise> {
  freezeSource?: (source: Exercise, doneSets: number) => Exercise
  buildContinuation: (source: Exercise, identity: ContinuationIdentity, remainingSets: number) => Exercise
}

/** The first continuation id of a slot that the list does not use yet. */
function replacementInstanceId(
  exercises: readonly Pick<PlannedExerciseIdentity, 'sourceExerciseInstanceId'>[],
  plannedId: string,
): string {
  const usedIds = new Set(exercises.map((exercise) => exercise.sourceExerciseInstanceId))
  for (let number = 1; ; number++) {
    const instanceId = `${plannedId}:replacement:${number}`
    if (!usedIds.has(instanceId)) return instanceId
  }
}

/** The slot's instances stand in one line, so one that was continued before hands on behind its last continuation. */
function nextInLine(
  exercises: readonly PlannedExerciseIdentity[],
  source: PlannedExerciseIdentity,
): ContinuationIdentity {
  const slotId = source.plannedSourceExerciseInstanceId
  const line = exercises.filter((exercise) => exercise.plannedSourceExerciseInstanceId === slotId)
  const continuedIds = new Set(line.map((exercise) => exercise.continuedFromSourceExerciseInstanceId))
  const last = line.find((exercise) => !continuedIds.has(exercise.sourceExerciseInstanceId)) ?? source
  return {
    sourceExerciseInstanceId: replacementInstanceId(exercises, slotId),
    continuedFromSourceExerciseInstanceId: last.sourceExerciseInstanceId,
  }
}

/** Gives one instance another drill, in its place. */
export function swapPlannedExerciseDrill<Exercise extends PlannedExerciseIdentity>(
  input: SwapInput<Exercise>,
): PlannedExerciseSwapResult<Exercise> {
  const { exercises, replacementDrillId } = input
  const source = exercises.find((exercise) => exercise.sourceExerciseInstanceId === input.sourceExerciseInstanceId)
  if (!source) return { ok: false, error: 'source_not_found' }
  if (source.drillId !== input.sourceDrillId) return { ok: false, error: 'source_drill_mismatch' }
  if (exercises.some((exercise) => exercise !== source && exercise.drillId === replacementDrillId)) {
    return { ok: false, error: 'duplicate_replacement_drill' }
  }
  const replacement = input.replace(source)
  return {
    ok: true,
    exercises: exercises.map((exercise) => (exercise === source ? replacement : exercise)),
    source,
    replacement,
  }
}

/** Ends an instance at the sets that are done, the carried ones included, and hands the rest to a continuation. */
export function splitPlannedExercise<Exercise extends PlannedExerciseInstance>(
  input: SplitInput<Exercise>,
): PlannedExerciseSplitResult<Exercise> {
  const { freezeSource = (source, sets) => ({ ...source, sets }), buildContinuation } = input
  return dividePlannedExercise(input, (source, identity) => {
    const doneSets = source.carriedCompletedWorkSetCount + input.completedWorkSetCount
    if (doneSets >= source.sets) return null
    return [freezeSource(source, doneSets), buildContinuation(source, identity, source.sets - doneSets)]
  })
}

/** Puts the two halves that `divide` makes in the place of an instance. `divide` answers null when no set is left. */
export function dividePlannedExercise<Exercise extends PlannedExerciseIdentity>(
  { exercises, sourceExerciseInstanceId, completedWorkSetCount, replacementDrillId }: DivideInput<Exercise>,
  divide: (source: Exercise, identity: ContinuationIdentity) => [frozen: Exercise, continuation: Exercise] | null,
): PlannedExerciseSplitResult<Exercise> {
  const source = exercises.find((exercise) => exercise.sourceExerciseInstanceId === sourceExerciseInstanceId)
  if (!source) return { ok: false, error: 'source_not_found' }
  if (!isWholeNumber(completedWorkSetCount) || completedWorkSetCount < 0)
    return { ok: false, error: 'invalid_completed_set_count' }
  if (exercises.some((exercise) => exercise.drillId === replacementDrillId))
    return { ok: false, error: 'duplicate_replacement_drill' }

  const halves = divide(source, nextInLine(exercises, source))
  if (!halves) return { ok: false, error: 'no_remaining_sets' }
  const [frozen, continuation] = halves
  return {
    ok: true,
    exercises: exercises.flatMap((exercise) => (exercise === source ? halves : [exercise])),
    source: frozen,
    continuation,
  }
}
