import { canonicalHash } from '@/domain/basics/canonical-hash'
import { groupBy } from '@/domain/basics/lists'
import { sumOf } from '@/domain/basics/numbers'

const plane = { key: 'plane', weightKg: 41_000, symbol: '✈\uFE0F' } as const

/** The everyday things that picture a lifted total, lightest first. */
export const workoutComparisonObjects = [
  { key: 'moped', weightKg: 100, symbol: '🛵' },
  { key: 'piano', weightKg: 300, symbol: '🎹' },
  { key: 'horse', weightKg: 500, symbol: '🐎' },
  { key: 'ox', weightKg: 1000, symbol: '🐂' },
  { key: 'car', weightKg: 1500, symbol: '🚗' },
  { key: 'hippo', weightKg: 1800, symbol: '🦛' },
  { key: 'rhino', weightKg: 2300, symbol: '🦏' },
  { key: 'truck', weightKg: 3500, symbol: '🚚' },
  { key: 'elephant', weightKg: 6000, symbol: '🐘' },
  { key: 'tractor', weightKg: 8000, symbol: '🚜' },
  { key: 'bus', weightKg: 12_000, symbol: '🚌' },
  { key: 'semi', weightKg: 20_000, symbol: '🚛' },
  { key: 'whale', weightKg: 30_000, symbol: '🐋' },
  plane,
] as const

export type ComparisonObject = (typeof workoutComparisonObjects)[number]
export type ComparisonObjectKey = ComparisonObject['key']

export interface ComparisonCandidate {
  objects: readonly ComparisonObject[]
  comparedKg: number
}

export interface WeightComparison {
  items: { key: ComparisonObjectKey; count: number; imagePath: string }[]
}

const lightestComparedKg = 50
const closeEnoughShare = 0.1

/** Every object alone, then every pair, an object with itself included. */
export const workoutComparisonCandidates: readonly ComparisonCandidate[] = [
  ...workoutComparisonObjects.map((object) => [object]),
  ...workoutComparisonObjects.flatMap((first, index) =>
    workoutComparisonObjects.slice(index).map((second) => [first, second]),
  ),
].map((objects) => ({ objects, comparedKg: sumOf(objects, (object) => object.weightKg) }))

export function comparisonImagePath(key: ComparisonObjectKey): string {
  return `/workout-comparisons/${key}.webp`
}

function toItem(key: ComparisonObjectKey, count: number) {
  return { key, count, imagePath: comparisonImagePath(key) }
}

function pickCandidate(kg: number, seed: string): ComparisonCandidate {
  const distance = (candidate: ComparisonCandidate) => Math.abs(candidate.comparedKg - kg)
  const close = workoutComparisonCandidates.filter((candidate) => distance(candidate) <= kg * closeEnoughShare)
  const draw = Number.parseInt(canonicalHash(seed).slice(3, 11), 16)
  return (
    close[draw % close.length] ??
    workoutComparisonCandidates.reduce((nearest, candidate) =>
      distance(candidate) < distance(nearest) ? candidate : nearest,
    )
  )
}

/** Things that weigh about as much as a total. The seed varies them between workouts and keeps them still within one. */
export function pickWeightComparison(kg: number, seed: string): WeightComparison | null {
  if (!Number.isFinite(kg) || kg < lightestComparedKg) return null
  if (kg > 2 * plane.weightKg) return { items: [toItem(plane.key, Math.round(kg / plane.weightKg))] }
  const byKey = groupBy(pickCandidate(kg, seed).objects, (object) => object.key)
  return { items: [...byKey].map(([key, objects]) => toItem(key, objects.length)) }
}
