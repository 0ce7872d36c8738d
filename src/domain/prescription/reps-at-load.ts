import { isFiniteNumber, isNonNegativeNumber, isPositiveNumber } from '../basics/unknown-values'
import { estimateOneRepMax, weightForRepMax } from '../sets/one-rep-max'
import { maxAskedRepetitions, warmupRir } from '../sets/rir-scale'
import { loadToleranceKg } from '../units/load-value'

type Figure = number | null | undefined

export interface RepsAtLoadInput {
  capacityOneRm: Figure
  selectedLoadKg: Figure
  targetRir: Figure
  maximumRepetitions?: number
}

export interface RepRangeAtLoadInput {
  capacityOneRmMin: Figure
  capacityOneRmMax: Figure
  selectedLoadKg: Figure
  targetRirMin: Figure
  targetRirMax: Figure
}

export interface RepRangeAdaptationInput {
  suggestedLoadKg: Figure
  selectedLoadKg: Figure
  /** Not needed for a warm-up. */
  targetRir?: Figure
  kind?: 'work' | 'warmup'
  repetitionMin: Figure
  repetitionMax: Figure
  maximumRepetitions?: number
}

export type AdaptedRepRange =
  { status: 'available'; min: number; max: number; adjusted: boolean } | { status: 'unavailable' }

export function positiveRepCount(value: unknown): number | null {
  return isPositiveNumber(value) ? Math.max(1, Math.round(value)) : null
}

/** The most repetitions, up to `limit`, that a one-repetition maximum allows at a load; 0 when not even one. */
export function repsToFailure(oneRm: number, loadKg: number, limit: number): number {
  let reps = limit
  while (reps > 0 && weightForRepMax(reps, oneRm) + 0.01 < loadKg) reps--
  return reps
}

/** The repetitions that leave `targetRir` in reserve; null when that is none, or more than the maximum. */
export function repsAtLoad({
  capacityOneRm,
  selectedLoadKg,
  targetRir,
  maximumRepetitions = maxAskedRepetitions,
}: RepsAtLoadInput): number | null {
  const maximum = positiveRepCount(maximumRepetitions)
  if (!isPositiveNumber(capacityOneRm) || !isPositiveNumber(selectedLoadKg) || maximum === null) return null
  if (!isNonNegativeNumber(targetRir) || targetRir > warmupRir) return null
  const reps = Math.round(repsToFailure(capacityOneRm, selectedLoadKg, maximum + warmupRir) - targetRir)
  return reps >= 1 && reps <= maximum ? reps : null
}

/**
 * A load that differs by less costs no repetition. Else 45 kg would be asked for 6 to 10 times and its 100 lb for 5 to 9, and
 * whoever did all that would not have reached the plan's 10.
 */
const halfRepetitionShare = 0.015

export function takesSameRepetitions(kg: number, plannedKg: number): boolean {
  return Math.abs(kg - plannedKg) <= halfRepetitionShare * plannedKg
}

/** From a weak day at the easiest effort to a strong day at the hardest. */
export function estimateRepRangeAtLoad(input: RepRangeAtLoadInput): { min: number; max: number } | null {
  const { capacityOneRmMin, capacityOneRmMax, selectedLoadKg, targetRirMin, targetRirMax } = input
  const isOrdered = (low: Figure, high: Figure) => isFiniteNumber(low) && isFiniteNumber(high) && low <= high
  if (!isOrdered(capacityOneRmMin, capacityOneRmMax) || !isOrdered(targetRirMin, targetRirMax)) return null
  const min = repsAtLoad({ capacityOneRm: capacityOneRmMin, selectedLoadKg, targetRir: targetRirMax })
  const max = repsAtLoad({ capacityOneRm: capacityOneRmMax, selectedLoadKg, targetRir: targetRirMin })
  return min === null || max === null ? null : { min, max }
}

/** Re-fits a prescribed range to another load: a work set keeps its effort, a warm-up its volume. */
export function adaptRepRangeToLoad(input: RepRangeAdaptationInput): AdaptedRepRange | null {
  const { suggestedLoadKg, selectedLoadKg, kind = 'work', maximumRepetitions = maxAskedRepetitions } = input
  const bounds = [input.repetitionMin, input.repetitionMax].map(positiveRepCount)
  const maximum = positiveRepCount(maximumRepetitions)
  const targetRir = input.targetRir ?? NaN
  if (!isPositiveNumber(suggestedLoadKg) || !isPositiveNumber(selectedLoadKg)) return null
  if (!bounds.every(isPositiveNumber) || maximum === null) return null
  if (kind === 'work' && !(targetRir >= 0 && targetRir < warmupRir)) return null

  const rangeOf = (counts: number[], adjusted: boolean): AdaptedRepRange => ({
    status: 'available',
    min: Math.min(...counts),
    max: Math.max(...counts),
    adjusted,
  })
  if (Math.abs(suggestedLoadKg - selectedLoadKg) <= loadToleranceKg) return rangeOf(bounds, false)

  const refitted = bounds.map((reps) => {
    if (kind === 'warmup') return positiveRepCount((reps * suggestedLoadKg) / selectedLoadKg)
    const capacityOneRm = estimateOneRepMax(reps + targetRir, suggestedLoadKg)
    return repsAtLoad({ capacityOneRm, selectedLoadKg, targetRir, maximumRepetitions })
  })
  if (!refitted.every(isPositiveNumber) || Math.max(...refitted) > maximum) return { status: 'unavailable' }
  return rangeOf(
    refitted,
    refitted.some((reps, index) => reps !== bounds[index]),
  )
}
