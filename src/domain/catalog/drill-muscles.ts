import type { MuscleShare } from './drill-record'

/** Whether the drill puts any load on one of these muscle groups. */
export function drillHitsMuscleGroups(
  drill: { muscleGroups: readonly Pick<MuscleShare, 'muscleGroupId' | 'percentage'>[] },
  muscleGroupIds: Iterable<number> | null | undefined,
): boolean {
  const ids = [...(muscleGroupIds ?? [])].filter((id) => Number.isInteger(id) && id > 0)
  return drill.muscleGroups.some((row) => row.percentage > 0 && ids.includes(row.muscleGroupId))
}
