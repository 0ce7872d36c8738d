import { addCount } from '../basics/lists'
import { sumOf } from '../basics/numbers'
import { positiveOrZero } from '../basics/unknown-values'
import type { DrillRecord } from '../catalog/drill-record'
import { setLiftedKg } from '../sets/volume/lifted-volume'
import { keepBySets } from './kept-by-sets'

/** The kilograms that were moved with each drill, by its id. Warm-ups count. */
export const liftedKgByDrillId = keepBySets((sets) => {
  const lifted = new Map<number, number>()
  for (const set of sets) addCount(lifted, set.drillId, positiveOrZero(setLiftedKg(set)))
  return lifted
})

/** How much of a drill's kilograms counts for the muscle group, from 0 to 1. The shares of its groups may exceed 1. */
export function muscleShareOf({ muscleGroups }: Pick<DrillRecord, 'muscleGroups'>, muscleGroupId: number): number {
  const rows = muscleGroups.filter((row) => row.muscleGroupId === muscleGroupId)
  return Math.min(
    1,
    sumOf(rows, ({ percentage }) => positiveOrZero(percentage) / 100),
  )
}
