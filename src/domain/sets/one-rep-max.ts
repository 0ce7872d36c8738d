import { isFiniteNumber } from '../basics/unknown-values'
import { maxAskedRepetitions, warmupRir } from './rir-scale'

/** The fraction of the one-repetition maximum that can be lifted 1, 2, … 30 times. */
const fractionByReps: readonly number[] = [
  1, 0.9724473258, 0.9448818898, 0.9160305344, 0.8888888889, 0.8608321377, 0.8333333333, 0.8053691275, 0.7761966365,
  0.75, 0.7317073171, 0.7142857143, 0.6976744186, 0.6818181818, 0.6666666667, 0.652173913, 0.6382978723, 0.625,
  0.612244898, 0.6, 0.5882352941, 0.5797101449, 0.5714285714, 0.5660377358, 0.561272217, 0.5565862709, 0.5524861878,
  0.5484460695, 0.5449591281, 0.5429864253,
]

/** In the unit of `weight`; 0 without repetitions. */
export function estimateOneRepMax(reps: number, weight: number): number {
  if (reps <= 0) return 0
  const wholeReps = Math.round(reps)
  return weight / (fractionByReps[wholeReps - 1] ?? 0.541 - 0.00001 * Math.min(wholeReps, 200))
}

/** The load for `reps` repetitions at a given one-repetition maximum; 0 when either is missing. */
export function weightForRepMax(reps: number, oneRepMax: number): number {
  if (reps <= 0 || oneRepMax <= 0) return 0
  const factor = estimateOneRepMax(reps, 1)
  return factor > 0 ? oneRepMax / factor : 0
}

/** Counts the repetitions in reserve as done. Null for a set without RIR, and for a warm-up of fewer than thirty. */
export function estimateSetOneRepMax(set: {
  repetitions: number | null | undefined
  rir: number | null | undefined
  totalWeightKg: number | null | undefined
}): number | null {
  const { repetitions, rir, totalWeightKg } = set
  if (!isFiniteNumber(repetitions) || repetitions <= 0) return null
  if (!isFiniteNumber(totalWeightKg) || totalWeightKg <= 0) return null
  if (!isFiniteNumber(rir) || rir < 0 || rir > warmupRir) return null
  if (rir === warmupRir && repetitions < maxAskedRepetitions) return null
  const oneRepMax = estimateOneRepMax(repetitions + rir, totalWeightKg)
  return Number.isFinite(oneRepMax) ? oneRepMax : null
}
