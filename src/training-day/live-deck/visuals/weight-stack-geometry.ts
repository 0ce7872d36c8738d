import { clamp } from '@/domain/basics/numbers'
import { isFiniteNumber, isNonNegativeNumber } from '@/domain/basics/unknown-values'
import type { EquipmentLoadSetup } from '@/domain/equipment/load-settings'
import { locateStackPosition } from '@/domain/equipment/stack-positions'
import { kgToLoadValue, type LoadValue, loadValueToKg, type WeightUnit } from '@/domain/units/load-value'
import { sortedUniqueWeights } from '../stages/weight/weight-choices'

export type WeightStackSize = 10 | 20

/** The holes of each drawing, in percent of its height. The larger one has 19, so two of its slots share a hole. */
export const weightStackPinPositions = {
  10: [25.676, 32.018, 38.331, 44.617, 50.902, 57.187, 63.444, 69.701, 75.958, 82.244],
  20: [
    22.604, 26.24, 29.876, 33.484, 37.063, 40.643, 44.194, 47.773, 51.325, 54.848, 58.399, 61.922, 65.417, 68.968,
    72.492, 76.015, 79.51, 83.033, 86.499,
  ],
} as const

/** How many times as high as its window each drawing is: a plate comes out the same height in both. */
const weightStackScales = { 10: 4.25, 20: 7.5 } as const

function weightStackImageSize(options: readonly number[]): WeightStackSize {
  return sortedUniqueWeights(options).length <= 10 ? 10 : 20
}

/** Of two that are as near, the first. */
function nearestIndex(values: readonly number[], weight: number): number {
  const distances = values.map((value) => Math.abs(value - weight))
  return distances.indexOf(Math.min(...distances))
}

/** The lightest option sits in the top slot and the heaviest in the bottom one, however many there are. */
function stackPinIndex(weight: number | null, options: readonly number[], slots: number): number {
  const weights = sortedUniqueWeights(options)
  if (slots <= 1 || weights.length <= 1 || !isFiniteNumber(weight)) return 0
  return Math.round((nearestIndex(weights, weight) / (weights.length - 1)) * (slots - 1))
}

/** In percent of the drawing's height. */
function weightStackPinPosition(slot: number, size: WeightStackSize): number {
  const holes = weightStackPinPositions[size]
  const share = clamp(slot, 0, size - 1) / (size - 1)
  return holes[Math.round(share * (holes.length - 1))] ?? holes[0]
}

export function kgAndLb(weight: number | null | undefined, unit: WeightUnit): { kg: number; lb: number } | null {
  if (!isNonNegativeNumber(weight)) return null
  const kg = loadValueToKg({ value: weight, unit })
  const pounds = kgToLoadValue(kg, 'lb')
  return kg === null || pounds === null ? null : { kg, lb: pounds.value }
}

export interface WeightStackLoad {
  selectedWeight: number | null
  weightUnit: WeightUnit
  weightOptions: readonly number[]
  loadSetup: EquipmentLoadSetup | null
  /** What is printed at the pin, when that is known. */
  exactWeightMarkings: readonly LoadValue[] | null
}

interface WeightStackMark {
  kg: number
  lb: number
  /** In percent of the window's height. */
  top: number
  isSelected: boolean
}

export interface WeightStackView {
  size: WeightStackSize
  /** In percent of the drawing's height. */
  pinPosition: number
  /** The drawing's box in percent of the window's height, placed so that the pin's hole is in the middle. */
  top: number
  height: number
  /** At the pin, and at the holes above and below it. */
  marks: WeightStackMark[]
}

/** What the machine has printed wins over a conversion: its two scales are rounded each on its own. */
function markedWeights(option: number, isSelected: boolean, load: WeightStackLoad) {
  const { loadSetup, weightUnit: unit } = load
  const converted = kgAndLb(option, unit)
  const position =
    loadSetup?.kind === 'fixed_increment' ? locateStackPosition(loadSetup, { value: option, unit }) : null
  const markings = isSelected ? load.exactWeightMarkings : position?.markings
  const printedIn = (wanted: WeightUnit) => markings?.find((marking) => marking.unit === wanted)?.value
  return converted && { kg: printedIn('kg') ?? converted.kg, lb: printedIn('lb') ?? converted.lb }
}

export function layOutWeightStack(load: WeightStackLoad): WeightStackView {
  const options = sortedUniqueWeights(load.weightOptions)
  const size = weightStackImageSize(options)
  const scale = weightStackScales[size]
  const holes: readonly number[] = weightStackPinPositions[size]
  const pinPosition = weightStackPinPosition(stackPinIndex(load.selectedWeight, options, size), size)
  const pinnedOption = nearestIndex(options, load.selectedWeight ?? 0)

  const marks = [-1, 0, 1].flatMap((offset) => {
    const hole = holes[holes.indexOf(pinPosition) + offset]
    const option = options[pinnedOption + offset]
    if (hole === undefined || option === undefined) return []
    const weights = markedWeights(option, offset === 0, load)
    return weights ? [{ ...weights, top: 50 + (hole - pinPosition) * scale, isSelected: offset === 0 }] : []
  })
  return { size, pinPosition, top: 50 - pinPosition * scale, height: scale * 100, marks }
}
