import { canonicalHash } from '../../basics/canonical-hash'
import { groupBy } from '../../basics/lists'
import { sumOf } from '../../basics/numbers'
import {
  type ComparisonObject,
  type ComparisonObjectKey,
  comparisonImagePath,
  plane,
  workoutComparisonObjects,
} from './weight-comparison'

interface ComparisonCandidate {
  objects: readonly ComparisonObject[]
  comparedKg: number
}

export interface WeightComparison {
  items: { key: ComparisonObjectKey; count: number; imagePath: string }[]
}

const lightestComparedKg = 50
const closeEnoughShare = 0.1

/** Every object alone, then every pair, an object with itself included. */
const workoutComparisonCandidates: readonly ComparisonCandidate[] = [
  ...workoutComparisonObjects.map((object) => [object]),
  ...workoutComparisonObjects.flatMap((first, index) =>
    workoutComparisonObjects.slice(index).map((second) => [first, second]),
  ),
].map((objects) => ({ objects, comparedKg: sumOf(objects, (object) => object.weightKg) }))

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
