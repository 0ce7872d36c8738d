import { distinct } from '../../basics/lists'
import { roundTo } from '../../basics/numbers'
import type { LoadValue, WeightUnit } from '../../units/load-value'
import { type MaybeSettings, plateLoadingModeFor } from '../load-settings'
import type { AvailablePlate } from './available-plates'
import { greatestCommonDivisor, kgOrZero, ticksPerKg, toTicks } from './plate-weights'

/** The largest sum of counted plates that is enumerated. */
const maxLoadKg = 2000

/** The sums `offsetKg`, `offsetKg` + `stepKg` and so on. */
export interface PlateProgression {
  offsetKg: number
  stepKg: number
}

const millionths = 1_000_000

/** Every sum of any number of these plates on each end; none unless the plates share one unit. */
export function unlimitedPlateProgressions(plateWeights: readonly LoadValue[], ends: number): PlateProgression[] {
  const [unit, otherUnit] = distinct(plateWeights.map((plate) => plate.unit))
  const values = distinct(plateWeights.map((plate) => Math.round(plate.value * millionths))).filter(
    (value) => Number.isSafeInteger(value) && value > 0,
  )
  if (!unit || otherUnit || values.length === 0) return []

  const measure = values.reduce(greatestCommonDivisor)
  const sizes = values.map((value) => value / measure)
  const smallest = Math.min(...sizes)
  const toKg = (sum: number) => kgOrZero({ value: (sum * measure * ends) / millionths, unit })
  return smallestSumsByRemainder(sizes, smallest).map((sum) => ({ offsetKg: toKg(sum), stepKg: toKg(smallest) }))
}

/** The smallest sum of the sizes for each remainder modulo `modulus`, in the order the remainders are reached. */
function smallestSumsByRemainder(sizes: readonly number[], modulus: number): number[] {
  const smallestSums = new Map([[0, 0]])
  const queue = [0]
  for (const sum of queue) {
    if (smallestSums.get(sum % modulus) !== sum) continue
    for (const size of sizes) {
      const extended = sum + size
      if (extended >= (smallestSums.get(extended % modulus) ?? Infinity)) continue
      smallestSums.set(extended % modulus, extended)
      queue.push(extended)
    }
  }
  return [...smallestSums.values()]
}

/** Every sum in kg, ascending, of the counted plates loaded in pairs. */
export function limitedPairLoads(settings: MaybeSettings, unit?: WeightUnit | null): number[] {
  return countedPlateSums(settings, unit, 2)
}

/** Every sum in kg, ascending, of the counted plates loaded one by one. */
export function limitedSingleLoads(settings: MaybeSettings, unit?: WeightUnit | null): number[] {
  return countedPlateSums(settings, unit, 1)
}

function countedPlateSums(settings: MaybeSettings, unit: WeightUnit | null | undefined, ends: number): number[] {
  const sums = new Set([0])
  for (const { weight, quantity } of settings?.plateInventory ?? []) {
    const step = toTicks(weight) * ends
    if (step <= 0 || (unit && weight.unit !== unit) || plateLoadingModeFor(settings, weight.unit) !== 'limited')
      continue
    const before = new Set(sums)
    for (const start of before) {
      for (let count = 1; count <= quantity / ends; count++) {
        const sum = start + count * step
        // A sum that was there already has a run of its own, which reaches further than this one.
        if (sum > maxLoadKg * ticksPerKg || before.has(sum)) break
        sums.add(sum)
      }
    }
  }
  return [...sums].sort((first, second) => first - second).map((sum) => roundTo(sum / ticksPerKg, 6))
}

/** Every sum in kg, over all ends, of at most `maxPerEnd` of these plates on each end. */
export function fewPlateSums(plates: readonly AvailablePlate[], maxPerEnd: number, ends: number): number[] {
  const fewestBySum = new Map([[0, 0]])
  for (const plate of plates) {
    for (const [start, used] of [...fewestBySum]) {
      const most = Math.min(plate.maxCountPerEnd ?? Infinity, maxPerEnd - used)
      for (let count = 1; count <= most; count++) {
        const sum = start + count * toTicks(plate.markedWeight)
        fewestBySum.set(sum, Math.min(used + count, fewestBySum.get(sum) ?? Infinity))
      }
    }
  }
  return [...fewestBySum.keys()].map((sum) => (sum * ends) / ticksPerKg)
}
