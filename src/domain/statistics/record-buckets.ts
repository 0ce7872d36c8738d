import type { DrillRecord } from '../catalog/drill-record'
import type { MuscleGroupRecord } from '../catalog/muscle-group-record'

const recordBuckets = ['push', 'pull', 'legs'] as const
export type RecordBucket = (typeof recordBuckets)[number]

const movementPatterns: Readonly<Record<RecordBucket, readonly string[]>> = {
  push: ['horizontal_push', 'vertical_push'],
  pull: ['horizontal_pull', 'vertical_pull', 'carry'],
  legs: ['squat', 'hinge', 'jump', 'bound', 'single_leg_hop'],
}

const muscleKeys: Readonly<Record<RecordBucket, readonly string[]>> = {
  push: ['bryst', 'skulder', 'triceps'],
  pull: ['ovreRygg', 'lats', 'biceps', 'underarmer', 'nakke'],
  legs: ['fremreLar', 'bakreLar', 'legger', 'tibialis', 'rompe', 'adduktorer', 'abduktorer'],
}

/** The muscle with the largest share; null when the lifter is told nothing of it. */
function mainMuscleKey({ muscleGroups }: DrillRecord, groups: readonly MuscleGroupRecord[]): string | null {
  const [main] = muscleGroups.toSorted((first, second) => second.percentage - first.percentage)
  const group = groups.find(({ id }) => id === main?.muscleGroupId)
  return group?.visibleInMainFeedback === false ? null : (group?.muscleKey ?? null)
}

/** The list of records that a drill stands in: its movement decides, else its main muscle. */
export function recordBucketOf(drill: DrillRecord, groups: readonly MuscleGroupRecord[]): RecordBucket | null {
  const findBucket = (table: Readonly<Record<RecordBucket, readonly string[]>>, value: string | null) =>
    value === null ? undefined : recordBuckets.find((bucket) => table[bucket].includes(value))
  return (
    findBucket(movementPatterns, drill.movementPattern) ?? findBucket(muscleKeys, mainMuscleKey(drill, groups)) ?? null
  )
}
