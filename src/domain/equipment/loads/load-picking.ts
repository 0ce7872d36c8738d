import { isPresent } from '../../basics/lists'
import { isFiniteNumber } from '../../basics/unknown-values'
import { convertLoadSpace, type LoadModel } from '../../units/load-modes'
import { loadToleranceKg } from '../../units/load-value'
import { laddersOf, type MaybeKg, roundToAchievableLoad } from './achievable-loads'
import { type LoadRoundingMode, loadTieKg, snapLoadOnLadders } from './ladder-rounding'
import type { LoadContext } from './load-context'

/**
 * Assisted loads are rounded to tenths in either direction, so a pound stack's load that lies on a bound can seem
 * to lie beyond it, and one beyond it on it.
 */
const assistedRoundingKg = 0.1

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

  // Who needs none gets the least that there is: no load at all can't be rounded.
  const wanted = Math.max(target, loadToleranceKg)
  const { low, high } = loadWindow(minimumKg, maximumKg)
  for (const slack of [assistedRoundingKg, 0, -assistedRoundingKg]) {
    const assistance = pickAchievableLoad(wanted, leastAssistance - slack, mostAssistance + slack, context)
    const effective = convertLoadSpace(assistance, 'input', 'effective', model)
    if (effective !== null && isWithin(effective, low, high)) return effective
  }
  return null
}

function loadWindow(first: MaybeKg, second: MaybeKg): { low: number; high: number } {
  return { low: Math.max(0, Math.min(first ?? 0, second ?? 0)), high: Math.max(first ?? 0, second ?? 0) }
}

function isWithin(kg: number, low: number, high: number): boolean {
  return kg >= low - loadToleranceKg && kg <= high + loadToleranceKg
}
