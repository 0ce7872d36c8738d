import { addCount } from '../basics/lists'
import { sumOf } from '../basics/numbers'
import { isPositiveNumber, positiveOrZero } from '../basics/unknown-values'
import type { DrillRecord } from '../catalog/drill-record'
import { isWarmupSet } from '../sets/rir-scale'
import type { StatsDay } from './day-muscle-scores'

export interface MuscleContributor {
  drill: DrillRecord
  hss: number
}

const shownContributors = 2

/** The score of all work sets of these days, by drill id. */
export function workScoreByDrillId(days: readonly Pick<StatsDay, 'exercises'>[]): ReadonlyMap<number, number> {
  const scores = new Map<number, number>()
  for (const set of days.flatMap(({ exercises }) => exercises)) {
    if (isPositiveNumber(set.hss) && !isWarmupSet(set)) addCount(scores, set.drillId, set.hss)
  }
  return scores
}

/** The two drills that gave the muscle group the most of their score. */
export function pickTopContributors(
  scoreByDrillId: ReadonlyMap<number, number>,
  muscleGroupId: number,
  findDrill: (drillId: number) => DrillRecord | null,
): MuscleContributor[] {
  return [...scoreByDrillId]
    .flatMap(([drillId, score]): MuscleContributor[] => {
      const drill = findDrill(drillId)
      if (!drill) return []
      const rows = drill.muscleGroups.filter((row) => row.muscleGroupId === muscleGroupId)
      return [{ drill, hss: score * sumOf(rows, ({ stimulusFactor }) => positiveOrZero(stimulusFactor)) }]
    })
    .filter(({ hss }) => hss > 0)
    .sort((first, second) => second.hss - first.hss)
    .slice(0, shownContributors)
}
