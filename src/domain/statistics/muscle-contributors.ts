import { addCount, groupBy } from '../basics/lists'
import { sumOf } from '../basics/numbers'
import { isPositiveNumber, positiveOrZero } from '../basics/unknown-values'
import type { DrillRecord } from '../catalog/drill-record'
import { isWarmupSet } from '../sets/rir-scale'
import { dayMuscleHss, type StatsDay } from './day-muscle-scores'

export interface MuscleContributor {
  drill: DrillRecord
  hss: number
}

const shownContributors = 2

/** What the work sets of one day gave a muscle group, by drill. */
function sharesOf(
  { exercises }: Pick<StatsDay, 'exercises'>,
  muscleGroupId: number,
  findDrill: (drillId: number) => DrillRecord | null,
): MuscleContributor[] {
  const workSets = exercises.filter((set) => isPositiveNumber(set.hss) && !isWarmupSet(set))
  return [...groupBy(workSets, ({ drillId }) => drillId)].flatMap(([drillId, sets]): MuscleContributor[] => {
    const drill = findDrill(drillId)
    if (!drill) return []
    const rows = drill.muscleGroups.filter((row) => row.muscleGroupId === muscleGroupId)
    const stimulus = sumOf(rows, ({ stimulusFactor }) => positiveOrZero(stimulusFactor))
    return stimulus > 0 ? [{ drill, hss: stimulus * sumOf(sets, ({ hss }) => positiveOrZero(hss)) }] : []
  })
}

/**
 * The two drills that gave the muscle group the most of its score. They share out what each day counts for it: summed up
 * on their own, the sets of its only drill would come to more or less than the muscle has.
 */
export function pickTopContributors(
  days: readonly Pick<StatsDay, 'exercises' | 'muscleScoresV2'>[],
  muscle: { id: number; muscleKey: string },
  findDrill: (drillId: number) => DrillRecord | null,
): MuscleContributor[] {
  const hssByDrill = new Map<DrillRecord, number>()
  for (const day of days) {
    const shares = sharesOf(day, muscle.id, findDrill)
    const whole = sumOf(shares, ({ hss }) => hss)
    for (const { drill, hss } of shares) {
      addCount(hssByDrill, drill, (hss / whole) * dayMuscleHss(day, muscle.muscleKey))
    }
  }
  return [...hssByDrill]
    .map(([drill, hss]) => ({ drill, hss }))
    .filter(({ hss }) => hss > 0)
    .sort((first, second) => second.hss - first.hss)
    .slice(0, shownContributors)
}
