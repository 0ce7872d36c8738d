import { isPresent } from '@/domain/basics/lists'
import { isFiniteNumber } from '@/domain/basics/unknown-values'
import { getEquipmentLoadMeta, normalizeEquipmentKey } from '@/domain/catalog/equipment-meta'
import { convertLoadSpace, type LoadModel } from '@/domain/units/load-modes'
import { loadToleranceKg } from '@/domain/units/load-value'
import {
  type LoadLadderSet,
  type LoadRoundingMode,
  lightestLoadedTotal,
  loadTieKg,
  type NeighbourLoads,
  neighbourLoads,
  roundMicro,
  snapLoadOnLadders,
} from './ladder-rounding'
import type { LoadContext } from './load-context'
import { buildLoadLadders } from './load-ladders'

type MaybeKg = number | null | undefined

export interface AdjacentLoads {
  /** Nearest first, as is `next`. */
  previous: number[]
  next: number[]
}

const quickChoiceToleranceKg = 1e-5

function laddersOf(context: LoadContext): LoadLadderSet {
  return buildLoadLadders(context.equipmentKey, context)
}

/** The total in kg that the equipment can make; null for a load not above 0 or equipment without known loads. */
export function roundToAchievableLoad(
  kg: MaybeKg,
  context: LoadContext,
  mode: LoadRoundingMode = 'nearest',
): number | null {
  return snapLoadOnLadders(kg ?? 0, laddersOf(context), mode)
}

/** As `roundToAchievableLoad`, but a result below the minimum gives way to the minimum rounded up. */
export function roundLoadAtLeast(
  kg: MaybeKg,
  minimumKg: MaybeKg,
  context: LoadContext,
  mode: LoadRoundingMode = 'nearest',
): number | null {
  const minimum = isFiniteNumber(minimumKg) ? minimumKg : 0
  const rounded = roundToAchievableLoad(Math.max(isFiniteNumber(kg) ? kg : 0, minimum), context, mode)
  return rounded !== null && rounded >= minimum - loadToleranceKg
    ? rounded
    : roundToAchievableLoad(minimum, context, 'up')
}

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

/** The achievable total nearest the target between two bounds in either order; a tie goes to the lighter. */
export function pickAchievableLoad(
  targetKg: MaybeKg,
  minimumKg: MaybeKg,
  maximumKg: MaybeKg,
  context: LoadContext,
): number | null {
  const target = targetKg ?? 0
  const { low, high } = loadWindow(minimumKg, maximumKg)
  if (![target, minimumKg ?? 0, maximumKg ?? 0].every(Number.isFinite) || high <= 0) return null

  const set = laddersOf(context)
  const candidates = [
    snapLoadOnLadders(target, set),
    snapLoadOnLadders(low, set, 'up'),
    snapLoadOnLadders(high, set, 'down'),
  ]
    .filter(isPresent)
    .filter((kg) => isWithin(kg, low, high))
    .sort((first, second) => first - second)
  const leastDistance = Math.min(...candidates.map((kg) => Math.abs(kg - target)))
  return candidates.find((kg) => Math.abs(kg - target) <= leastDistance + loadTieKg) ?? null
}

/** As `pickAchievableLoad` for effective loads; an assisted drill's is picked among the achievable assistances. */
export function pickAchievableLoadByMode(
  targetKg: MaybeKg,
  minimumKg: MaybeKg,
  maximumKg: MaybeKg,
  context: LoadContext,
  model: LoadModel | null | undefined,
): number | null {
  if (model?.mode === 'repetitions' || model?.mode === 'timed') return null
  if (model?.mode !== 'assisted') return pickAchievableLoad(targetKg, minimumKg, maximumKg, context)

  const toAssistance = (kg: MaybeKg) => convertLoadSpace(kg, 'effective', 'input', model)
  const target = toAssistance(targetKg)
  const leastAssistance = toAssistance(maximumKg)
  const mostAssistance = toAssistance(minimumKg)
  if (target === null || leastAssistance === null || mostAssistance === null) return null

  const assistance = pickAchievableLoad(target, leastAssistance, mostAssistance, context)
  const effective = convertLoadSpace(assistance, 'input', 'effective', model)
  const { low, high } = loadWindow(minimumKg, maximumKg)
  return effective !== null && isWithin(effective, low, high) ? effective : null
}

function loadWindow(first: MaybeKg, second: MaybeKg): { low: number; high: number } {
  return { low: Math.max(0, Math.min(first ?? 0, second ?? 0)), high: Math.max(first ?? 0, second ?? 0) }
}

function isWithin(kg: number, low: number, high: number): boolean {
  return kg >= low - loadToleranceKg && kg <= high + loadToleranceKg
}
