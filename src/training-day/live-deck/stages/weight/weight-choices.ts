import { distinct } from '@/domain/basics/lists'
import { clamp } from '@/domain/basics/numbers'
import { isFiniteNumber, isNonNegativeNumber } from '@/domain/basics/unknown-values'
import type { DraftLoadField } from '@/training-day/set-logger/drafts/draft-types'

const weightTolerance = 1e-6

type Weights = readonly (number | null | undefined)[]

const isSortedUnique = (values: Weights): values is readonly number[] =>
  values.every((value, index) => isNonNegativeNumber(value) && value > (values[index - 1] ?? -1))

/** The list itself when it is so already: every page turn asks this of the same hundreds of weights. */
export function sortedUniqueWeights(values: Weights): readonly number[] {
  if (isSortedUnique(values)) return values
  return distinct(values.filter(isNonNegativeNumber)).sort((a, b) => a - b)
}

const wholePageSize = (size: number) => Math.max(1, Math.floor(size))

/** The first index of the page that holds `index`, among `count` choices. */
export function weightPageStart(count: number, index: number, size: number): number {
  const pageSize = wholePageSize(size)
  return Math.floor(clamp(index, 0, Math.max(0, count - 1)) / pageSize) * pageSize
}

export function weightChoicePage(values: readonly number[], start: number, size = 3): number[] {
  const weights = sortedUniqueWeights(values)
  const first = weightPageStart(weights.length, start, size)
  return weights.slice(first, first + wholePageSize(size))
}

/** The start of the page with the nearest weight; of two that are as near, the lighter. */
export function weightPageForValue(values: readonly number[], value: number | null, size = 3): number {
  const weights = sortedUniqueWeights(values)
  if (!isFiniteNumber(value)) return 0
  const distances = weights.map((weight) => Math.abs(weight - value))
  return weightPageStart(weights.length, distances.indexOf(Math.min(...distances)), size)
}

/** The weight that the grid should open on. */
export function weightPageFocus(input: {
  followsPlannedSet: boolean
  selectedWeight: number | null
  selectedWeightConfirmed: boolean
  suggestedWeight: number | null
}): number | null {
  const { selectedWeight } = input
  if (input.selectedWeightConfirmed || (input.followsPlannedSet && selectedWeight !== null)) return selectedWeight
  return input.suggestedWeight ?? selectedWeight
}

/** Towards the left is the next page. */
export function swipeDirection({
  deltaX,
  deltaY,
  minimumDistance = 44,
}: {
  deltaX: number
  deltaY: number
  minimumDistance?: number
}): -1 | 0 | 1 {
  if (Math.abs(deltaX) < minimumDistance || Math.abs(deltaX) <= Math.abs(deltaY)) return 0
  return deltaX < 0 ? 1 : -1
}

/** The weights that cannot be loaded; none when the options are not known. */
export function weightsMissingFromOptions(values: Weights, options: readonly number[]): number[] {
  const known = options.filter(isNonNegativeNumber)
  if (known.length === 0) return []
  return sortedUniqueWeights(values).filter((value) => known.every((each) => Math.abs(each - value) > weightTolerance))
}

export function weightChoiceHeadingKey(input: { loadField: DraftLoadField; warmup: boolean; perDumbbell: boolean }) {
  if (input.loadField === 'addonWeight') return 'drill.equipmentLoadSelectAdditionalLoad'
  if (input.warmup) return 'drill.liveDeckChooseWarmupWeight'
  return input.perDumbbell ? 'drill.liveDeckChooseWorkWeightPerDumbbell' : 'drill.liveDeckChooseWorkWeight'
}
