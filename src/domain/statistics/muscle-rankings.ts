import { addCount } from '../basics/lists'
import { sumOf } from '../basics/numbers'
import type { DrillRecord } from '../catalog/drill-record'
import type { MuscleGroupRecord } from '../catalog/muscle-group-record'
import { countedHss, type StatsDay } from './day-muscle-scores'
import { liftedKgByDrillId, muscleShareOf } from './muscle-volume'

export interface RankedMuscleGroup {
  group: MuscleGroupRecord
  total: number
}

const lastPlace = Number.MAX_SAFE_INTEGER

function rankByTotal(
  groups: readonly MuscleGroupRecord[],
  totalOf: (group: MuscleGroupRecord) => number,
): RankedMuscleGroup[] {
  return groups
    .map((group) => ({ group, total: totalOf(group) }))
    .filter(({ total }) => total > 0)
    .sort(
      (first, second) =>
        second.total - first.total ||
        (first.group.sortOrder ?? lastPlace) - (second.group.sortOrder ?? lastPlace) ||
        first.group.id - second.group.id,
    )
}

/** The muscle groups by their score on these days, highest first. One without a score is left out. */
export function rankMuscleGroupsByMuscleScore(
  days: readonly Pick<StatsDay, 'muscleScoresV2'>[],
  groups: readonly MuscleGroupRecord[],
): RankedMuscleGroup[] {
  const totals = new Map<string, number>()
  for (const day of days) {
    for (const [key, score] of Object.entries(day.muscleScoresV2)) {
      addCount(totals, key, countedHss(score))
    }
  }
  // A score may go by the group's id as well.
  return rankByTotal(groups, ({ id, muscleKey }) =>
    sumOf([muscleKey, String(id)], (key) => (key && totals.get(key)) || 0),
  )
}

/** The muscle groups by what was lifted with them on these days, most first. */
export function rankMuscleGroupsByLiftedKg(
  days: readonly Pick<StatsDay, 'exercises'>[],
  groups: readonly MuscleGroupRecord[],
  findDrill: (drillId: number) => DrillRecord | null,
): RankedMuscleGroup[] {
  const lifted = new Map<number, number>()
  for (const { exercises } of days) {
    for (const [drillId, kg] of liftedKgByDrillId(exercises)) addCount(lifted, drillId, kg)
  }
  return rankByTotal(groups, ({ id }) =>
    sumOf(lifted, ([drillId, kg]) => {
      const drill = findDrill(drillId)
      return drill ? kg * muscleShareOf(drill, id) : 0
    }),
  )
}
