import { groupBy } from '../basics/lists'
import { sumOf } from '../basics/numbers'
import { resolveSetHss } from '../muscles/hard-set-score'
import type { LoggedSet } from '../sets/logged-set'
import { isWarmupSet } from '../sets/rir-scale'
import { setLiftedKg } from '../sets/volume/lifted-volume'

/** One day's work on one drill. Its volumes add up to the day's, which counts the warm-ups too. */
export interface DrillTotals {
  workSetCount: number
  warmupSetCount: number
  totalSetCount: number
  hss: number
  volumeKg: number | null
  bestOneRm: number | null
}

/** Load times repetitions, over the sets that have both. */
export function totalVolumeKg(sets: readonly LoggedSet[]): number {
  return sumOf(sets, setLiftedKg)
}

export function totalHss(sets: readonly LoggedSet[]): number {
  return sumOf(sets, (set) => resolveSetHss(set))
}

export function drillTotalsOf(sets: readonly LoggedSet[]): DrillTotals {
  const workSets = sets.filter((set) => !isWarmupSet(set))
  return {
    workSetCount: workSets.length,
    warmupSetCount: sets.length - workSets.length,
    totalSetCount: sets.length,
    hss: totalHss(sets),
    volumeKg: totalVolumeKg(sets) || null,
    bestOneRm: Math.max(0, ...workSets.map((set) => set.performedOneRm || 0)) || null,
  }
}

/** The totals of each drill, in the order of their first sets. Sets without a drill are left out. */
export function totalsByDrill(sets: readonly LoggedSet[]): Map<number, DrillTotals> {
  const totals = new Map<number, DrillTotals>()
  for (const [drillId, drillSets] of groupBy(sets, (set) => set.drillId)) {
    if (drillId) totals.set(drillId, drillTotalsOf(drillSets))
  }
  return totals
}
