import { isFiniteNumber } from '../../basics/unknown-values'
import { getEquipmentLoadMeta, normalizeEquipmentKey } from '../../catalog/equipment-meta'
import { laddersOf, type MaybeKg } from './achievable-loads'
import { lightestLoadedTotal, type NeighbourLoads, neighbourLoads } from './ladder-neighbours'
import { roundMicro, snapLoadOnLadders } from './ladder-rounding'
import type { LoadContext } from './load-context'
import { buildLoadLadders } from './load-ladders'

export interface AdjacentLoads {
  /** Nearest first, as is `next`. */
  previous: number[]
  next: number[]
}

const quickChoiceToleranceKg = 1e-5

export function minimumAchievableLoad(context: LoadContext): number | null {
  const set = laddersOf(context)
  return set.ladders.length > 0 && set.baseLoad > 0 ? roundMicro(set.baseLoad) : lightestLoadedTotal(set)
}

/** The next lighter and the next heavier total that the equipment can make. */
export function findNeighbourLoads(kg: MaybeKg, context: LoadContext): NeighbourLoads {
  return isFiniteNumber(kg) && kg >= 0 ? neighbourLoads(kg, laddersOf(context)) : { previous: null, next: null }
}

/** Up to `count` lighter and `count` heavier totals. */
export function listAdjacentLoads(kg: MaybeKg, context: LoadContext, count = 2): AdjacentLoads {
  if (!isFiniteNumber(kg) || kg < 0) return { previous: [], next: [] }
  const set = laddersOf(context)
  const walk = (direction: keyof NeighbourLoads) => {
    const loads: number[] = []
    while (loads.length + 1 <= count) {
      const neighbour = neighbourLoads(loads.at(-1) ?? kg, set)[direction]
      if (neighbour === null) break
      loads.push(neighbour)
    }
    return loads
  }
  return { previous: walk('previous'), next: walk('next') }
}

/** On plate-loaded equipment, only the loads that take few small plates; on any other, all of them. */
export function filterAchievableLoads(loadsKg: readonly number[], context: LoadContext): number[] {
  const load = getEquipmentLoadMeta(normalizeEquipmentKey(context.equipmentKey), context.equipmentCatalog)
  if (!load?.plateLoadingGeometry) return [...loadsKg]
  const set = buildLoadLadders(context.equipmentKey, context, true)
  return loadsKg.filter(
    (kg) => kg === 0 || Math.abs((snapLoadOnLadders(kg, set) ?? Infinity) - kg) <= quickChoiceToleranceKg,
  )
}
