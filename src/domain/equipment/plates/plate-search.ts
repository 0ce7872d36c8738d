import { loadToleranceKg, type WeightUnit } from '../../units/load-value'
import type { AvailablePlate } from './available-plates'
import { greatestCommonDivisor, ticksPerKg, toTicks } from './plate-weights'

const maxPlateCombinations = 3

/** One way to load one end: how many there are of each available plate, in the order of that list. */
export interface PlateCounts {
  counts: number[]
  plateCount: number
}

/** What one end is to hold; weights in ticks. */
export interface EndTarget {
  total: number
  tolerance: number
  maxPlates: number
}

const equallyNearTicks = loadToleranceKg * ticksPerKg

/** Fewer plates first, then more of the heavier ones. */
function comparePlateCombinations(first: PlateCounts, second: PlateCounts): number {
  return first.plateCount - second.plateCount || compareHeavierFirst(first.counts, second.counts)
}

function compareHeavierFirst(first: readonly number[], second: readonly number[]): number {
  for (let index = 0; index < first.length; index++) {
    const difference = (second[index] ?? 0) - (first[index] ?? 0)
    if (difference !== 0) return difference
  }
  return 0
}

/** The best ways to load one end within the tolerance: nearest first, then by `comparePlateCombinations`. */
export function searchPlateCombinations(plates: readonly AvailablePlate[], target: EndTarget): PlateCounts[] {
  // Kilogram and pound plates hardly ever share a total, so one table of both would be the product of these two.
  const kgTotals = reachableTotals(plates, 'kg', target)
  const lbTotals = reachableTotals(plates, 'lb', target)
  const found: (PlateCounts & { distance: number })[] = []
  for (const kg of kgTotals) {
    for (const lb of lbTotals) {
      const distance = Math.abs(kg.total + lb.total - target.total)
      if (distance > target.tolerance) continue
      found.push(...kg.best.flatMap((kgPart) => lb.best.map((lbPart) => ({ ...combine(kgPart, lbPart), distance }))))
    }
  }
  const fitting = found.filter((combination) => combination.plateCount <= target.maxPlates)
  return nearestFirst(fitting, comparePlateCombinations, maxPlateCombinations)
}

/** The first `count` by distance in ticks, where a tenth of a gram makes no difference and `compare` decides. */
export function nearestFirst<T extends { distance: number }>(
  candidates: readonly T[],
  compare: (first: T, second: T) => number,
  count: number,
): T[] {
  const ranked: T[] = []
  let rest = candidates
  while (rest.length > 0 && ranked.length < count) {
    const reach = rest.reduce((least, { distance }) => Math.min(least, distance), Infinity) + equallyNearTicks
    ranked.push(...rest.filter(({ distance }) => distance <= reach).sort(compare))
    rest = rest.filter(({ distance }) => distance > reach)
  }
  return ranked.slice(0, count)
}

function combine(first: PlateCounts, second: PlateCounts): PlateCounts {
  return {
    counts: first.counts.map((count, index) => count + (second.counts[index] ?? 0)),
    plateCount: first.plateCount + second.plateCount,
  }
}

/** Every total that the plates of one unit make up to the target, each with its best combinations. */
function reachableTotals(
  plates: readonly AvailablePlate[],
  unit: WeightUnit,
  target: EndTarget,
): { total: number; best: PlateCounts[] }[] {
  const sizes = plates.flatMap(({ markedWeight, maxCountPerEnd }, index) =>
    markedWeight.unit === unit ? [{ index, weight: toTicks(markedWeight), available: maxCountPerEnd ?? Infinity }] : [],
  )
  // Counting in the plates' common measure keeps the table's keys small integers.
  const measure = sizes.map((size) => size.weight).reduce(greatestCommonDivisor, 0) || 1
  const ceiling = (target.total + target.tolerance) / measure
  const table = new Map<number, PlateCounts[]>([[0, [{ counts: plates.map(() => 0), plateCount: 0 }]]])
  for (const size of sizes) addPlateSize(table, { ...size, weight: size.weight / measure }, ceiling, target.maxPlates)
  return [...table].map(([total, best]) => ({ total: total * measure, best }))
}

/**
 * Extends the table by one size of plate. Going from the largest total down means that only combinations without
 * this size are extended, and that one which loses at a total would lose at every later one too.
 */
function addPlateSize(
  table: Map<number, PlateCounts[]>,
  size: { index: number; weight: number; available: number },
  ceiling: number,
  maxPlates: number,
): void {
  for (const start of [...table.keys()].sort((first, second) => second - first)) {
    const room = Math.min(size.available, (ceiling - start) / size.weight)
    for (const base of table.get(start) ?? []) {
      const most = Math.min(room, maxPlates - base.plateCount)
      for (let count = 1; count <= most; count++) {
        if (!keepBestPlateCombinations(table, start + count * size.weight, base, size.index, count)) break
      }
    }
  }
}

/** Files `base` with `count` plates of one more size under its total when it is among the best there. */
function keepBestPlateCombinations(
  table: Map<number, PlateCounts[]>,
  total: number,
  base: PlateCounts,
  index: number,
  count: number,
): boolean {
  const best = table.get(total) ?? []
  const plateCount = base.plateCount + count
  // Two ways to one total differ in a heavier size already, so the base can be compared before anything is copied.
  let rank = 0
  for (const kept of best) {
    if ((plateCount - kept.plateCount || compareHeavierFirst(base.counts, kept.counts)) < 0) break
    rank++
  }
  if (rank >= maxPlateCombinations) return false

  const counts = base.counts.slice()
  counts[index] = count
  if (best.length === 0) table.set(total, best)
  if (best.length === maxPlateCombinations) best.pop()
  if (rank === best.length) best.push({ counts, plateCount })
  else best.splice(rank, 0, { counts, plateCount })
  return true
}
