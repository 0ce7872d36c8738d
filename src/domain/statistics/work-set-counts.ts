import { addCount } from '../basics/lists'
import { isPositiveNumber } from '../basics/unknown-values'
import type { DrillRecord } from '../catalog/drill-record'
import { isWarmupSet } from '../sets/rir-scale'
import type { StatsDay } from './day-muscle-scores'
import { keepBySets } from './kept-by-sets'

export interface DrillWorkCount {
  drill: DrillRecord
  /** Sets with repetitions that are no warm-ups. */
  setCount: number
  /** The days with such a set. */
  sessionCount: number
}

const workSetsByDrillId = keepBySets((sets) => {
  const counts = new Map<number, number>()
  for (const set of sets) if (isPositiveNumber(set.repetitions) && !isWarmupSet(set)) addCount(counts, set.drillId)
  return counts
})

/** How much these drills were trained on these days, in the order of the drills. One without any work is left out. */
export function countWorkSetsByDrill(
  days: readonly Pick<StatsDay, 'exercises'>[],
  drills: readonly DrillRecord[],
): DrillWorkCount[] {
  const setCounts = new Map<number, number>()
  const sessionCounts = new Map<number, number>()
  for (const { exercises } of days) {
    for (const [drillId, count] of workSetsByDrillId(exercises)) {
      addCount(setCounts, drillId, count)
      addCount(sessionCounts, drillId)
    }
  }
  return drills.flatMap((drill) => {
    const setCount = setCounts.get(drill.id)
    return setCount ? { drill, setCount, sessionCount: sessionCounts.get(drill.id) ?? 0 } : []
  })
}
