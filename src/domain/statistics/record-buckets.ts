import type { DrillRecord } from '../catalog/drill-record'
import type { MuscleGroupRecord } from '../catalog/muscle-group-record'

/** In the order in which they are offered. */
export const recordBuckets = ['push', 'pull', 'legs'] as const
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

function findBucket(table: Readonly<Record<RecordBucket, readonly string[]>>, value: string | null) {
  return recordBuckets.find((bucket) => value !== null && table[bucket].includes(value)) ?? null
}

/** Face pulls and reverse flyes are led by the shoulders too. The share of the upper back tells them from raises. */
const upperBackShareOfPulls = 25

/** By the muscle with the largest share; null when the lifter is told nothing of it. */
function bucketOfMuscles({ muscleGroups }: DrillRecord, groups: readonly MuscleGroupRecord[]): RecordBucket | null {
  const [main, ...others] = muscleGroups
    .toSorted((first, second) => second.percentage - first.percentage)
    .map(({ muscleGroupId, percentage }) => ({ percentage, group: groups.find(({ id }) => id === muscleGroupId) }))
  if (!main?.group?.muscleKey || main.group.visibleInMainFeedback === false) return null
  const isPullOfShoulders =
    main.group.muscleKey === 'skulder' &&
    others.some(({ group, percentage }) => group?.muscleKey === 'ovreRygg' && percentage >= upperBackShareOfPulls)
  return isPullOfShoulders ? 'pull' : findBucket(muscleKeys, main.group.muscleKey)
}

/** The list of records that a drill stands in: its movement decides, else its muscles. */
export function recordBucketOf(drill: DrillRecord, groups: readonly MuscleGroupRecord[]): RecordBucket | null {
  return findBucket(movementPatterns, drill.movementPattern) ?? bucketOfMuscles(drill, groups)
}
