import { type LoadValue, loadValueToKg, type WeightUnit } from '../../units/load-value'
import type { EquipmentLoadSettings } from '../load-settings'
import { type AvailablePlate, listAvailablePlates } from './available-plates'
import { nearestFirst } from './plate-search'
import { plateToleranceMicroKg } from './plate-solver'
import { microUnitsPerKg, ticksPerMicroKg, toTicks } from './plate-weights'

export interface FewestPlates {
  /** Heaviest first. */
  plates: { weightKg: number; markedWeight: LoadValue; count: number }[]
  plateCount: number
}

/** The fewest single plates that make up an added weight; null when no plates come near enough. */
export function findFewestPlates({
  targetWeightKg,
  settings,
}: {
  targetWeightKg: number
  settings: EquipmentLoadSettings | null | undefined
}): FewestPlates | null {
  const targetMicroKg = targetWeightKg * microUnitsPerKg
  if (!Number.isFinite(targetMicroKg) || targetMicroKg < 0) return null
  if (targetMicroKg < 1) return { plates: [], plateCount: 0 }

  const target = Math.round(targetMicroKg) * ticksPerMicroKg
  const tolerance = plateToleranceMicroKg * ticksPerMicroKg
  const table = new Map<number, FewestPlates>([[0, { plates: [], plateCount: 0 }]])
  for (const plate of listAvailablePlates(true, settings)) addPlateSize(table, plate, target + tolerance)

  const near = [...table]
    .map(([total, stack]) => ({ stack, distance: Math.abs(total - target) }))
    .filter(({ stack, distance }) => stack.plateCount > 0 && distance <= tolerance)
  const [best] = nearestFirst(near, (first, second) => first.stack.plateCount - second.stack.plateCount, 1)
  return best?.stack ?? null
}

/** Plates of these weights lie in almost every gym. */
export const plateSteps: Record<WeightUnit, number> = { kg: 2.5, lb: 5 }

/** A plate more on the body; null where such plates are missing, and for what is no sum of them, as a kettlebell. */
export function withPlateMore(
  { value, unit }: LoadValue,
  settings: EquipmentLoadSettings | null | undefined,
): LoadValue | null {
  const heavier = { value: value + plateSteps[unit], unit }
  const targetWeightKg = loadValueToKg(heavier) ?? 0
  return value % plateSteps[unit] === 0 && findFewestPlates({ targetWeightKg, settings }) ? heavier : null
}

/** Among stacks of equally many plates the first one found stays, which favours stacks without light plates. */
function addPlateSize(
  table: Map<number, FewestPlates>,
  { weightKg, markedWeight, maxCountPerEnd }: AvailablePlate,
  ceiling: number,
): void {
  const weight = toTicks(markedWeight)
  const before = new Map(table)
  for (const [start, base] of before) {
    const most = Math.min(maxCountPerEnd ?? Infinity, (ceiling - start) / weight)
    for (let count = 1; count <= most; count++) {
      const total = start + count * weight
      const plateCount = base.plateCount + count
      // A smaller stack of heavier plates gets here too, and is the better one to go on from.
      if ((before.get(total)?.plateCount ?? Infinity) < plateCount) break
      if (plateCount < (table.get(total)?.plateCount ?? Infinity)) {
        table.set(total, { plates: [...base.plates, { weightKg, markedWeight, count }], plateCount })
      }
    }
  }
}
