import { countLeading } from '../../basics/lists'
import { roundTo } from '../../basics/numbers'
import { loadToleranceKg } from '../../units/load-value'

interface ListLadder {
  kind: 'list'
  /** Ascending. */
  valuesKg: readonly number[]
}

interface SteppedLadder {
  kind: 'shifted_step'
  minimumKg: number
  stepKg: number
  /** The last load, which need not be a whole step above the others. */
  top?: { kg: number; index: number }
}

/** One family of loads that a setup can make. */
export type LoadLadder = ListLadder | SteppedLadder

/** An achievable total is `baseLoad` + a load of one of the ladders × `perUnitCount`. */
export interface LoadLadderSet {
  ladders: readonly LoadLadder[]
  /** How many items are used together, such as a pair of dumbbells. */
  perUnitCount: number
  /** The body-weight share of a calisthenics drill in kg, else 0. */
  baseLoad: number
}

export type LoadRoundingMode = 'nearest' | 'up' | 'down'

/** Loads are kept to six decimals, so distances that differ by no more than this are a tie. */
export const loadTieKg = 2e-6

export function roundMicro(kg: number): number {
  return roundTo(kg, 6)
}

/**
 * Rounds onto ascending values. Beyond either end the outermost value is the answer, so "down" can give
 * more than was asked and "up" less. A tie goes to the heavier.
 */
function snapToSorted(kg: number, values: readonly number[], mode: LoadRoundingMode): number {
  if (mode === 'up') return values[countBelow(values, kg - loadToleranceKg)] ?? values.at(-1) ?? 0
  if (mode === 'down') return values[countBelow(values, kg + loadToleranceKg) - 1] ?? values[0] ?? 0
  const index = countBelow(values, kg)
  const lighter = values[index - 1]
  const heavier = values[index]
  if (lighter === undefined || heavier === undefined) return lighter ?? heavier ?? 0
  return heavier - kg <= kg - lighter + loadTieKg ? heavier : lighter
}

function countBelow(values: readonly number[], kg: number): number {
  return countLeading(values, (value) => value < kg)
}

function snapToListValue(kg: number, ascendingValuesKg: readonly number[], mode: LoadRoundingMode): number {
  return kg > 0 ? snapToSorted(kg, ascendingValuesKg, mode) : 0
}

function snapToSingleLadder(kg: number, ladder: LoadLadder, mode: LoadRoundingMode): number {
  if (ladder.kind === 'list') return snapToListValue(kg, ladder.valuesKg, mode)
  const { minimumKg, stepKg, top = { kg: Infinity, index: Infinity } } = ladder
  if (stepKg <= 0 || kg <= minimumKg + loadToleranceKg) return minimumKg
  if (kg >= top.kg - loadToleranceKg) return top.kg
  const rungBelow = Math.min(Math.floor((kg - minimumKg) / stepKg), top.index - 1)
  const rungs = [rungBelow, rungBelow + 1].map((index) => (index === top.index ? top.kg : minimumKg + index * stepKg))
  return snapToSorted(kg, rungs, mode)
}

/** Rounds the load of one item onto any of the ladders; 0 when there are none. */
function snapToLadders(kg: number, ladders: readonly LoadLadder[], mode: LoadRoundingMode = 'nearest'): number {
  const results = ladders
    .map((ladder) => snapToSingleLadder(kg, ladder, mode))
    .filter((result) => Number.isFinite(result) && result >= 0)
    .sort((first, second) => first - second)
  return snapToSorted(kg, results, mode)
}

/** Rounds a total; null when it is not above 0 or there are no ladders. */
export function snapLoadOnLadders(kg: number, set: LoadLadderSet, mode: LoadRoundingMode = 'nearest'): number | null {
  const { ladders, perUnitCount, baseLoad } = set
  if (!Number.isFinite(kg) || kg <= 0 || ladders.length === 0) return null
  if (baseLoad > 0 && kg <= baseLoad + loadToleranceKg) return baseLoad
  const loaded = totalOf(set, snapToLadders((kg - baseLoad) / perUnitCount, ladders, mode))
  // The body alone is a load too, also where the lightest weight to add is heavy.
  return baseLoad > 0 ? snapToSorted(kg, [baseLoad, loaded], mode) : loaded
}

export function totalOf({ baseLoad, perUnitCount }: LoadLadderSet, itemKg: number): number {
  return roundMicro(baseLoad + itemKg * perUnitCount)
}
