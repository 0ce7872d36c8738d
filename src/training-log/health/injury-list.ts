/*
 * Sorts injuries by their onset and gathers the muscle groups they affect.
 */
import { isPositiveSafeInteger } from '@/domain/basics/unknown-values'
import type { Injury } from '@/domain/health/injury'

function onsetMsOf({ startedAt, createdAt, lastPainAt, updatedAt }: Injury): number {
  // The first time that isn't empty counts, even if it can't be parsed; later ones are not tried
  // then.
  const timeMs = Date.parse(startedAt || createdAt || lastPainAt || updatedAt)
  // A finite number, since `Infinity - Infinity` would be `NaN`: two unreadable times differ by 0,
  // and the id decides.
  return Number.isNaN(timeMs) ? Number.MAX_SAFE_INTEGER : timeMs
}

/** The oldest first; one without a readable time last. */
export function sortInjuries(injuries: readonly Injury[]): Injury[] {
  return [...injuries].sort(
    (first, second) => onsetMsOf(first) - onsetMsOf(second) || first.id.localeCompare(second.id),
  )
}

export function injuredMuscleGroupIds(injuries: readonly Injury[]): ReadonlySet<number> {
  return new Set(injuries.flatMap((injury) => injury.muscleGroupIds).filter(isPositiveSafeInteger))
}
