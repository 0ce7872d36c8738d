import { clamp } from '../basics/numbers'
import { isPositiveNumber } from '../basics/unknown-values'
import type { ConfidenceLabel } from '../muscles/muscle-scores'
import { staleEvidenceAgeDays } from './evidence-weights'
import type { WorkSetRange } from './prescription-types'
import { repsToFailure } from './reps-at-load'

export const maxSetTargetReps = 30
export const maxSetTargets = 4
/** The nearest load that can be made may cost a repetition. */
export const equipmentSlackReps = 1

/** The sets above the base count are optional. */
export function workSetCounts({ workSetMin, workSetMax }: WorkSetRange): {
  baseWorkSetCount: number
  totalSetTargetCount: number
} {
  const totalSetTargetCount = clamp(workSetMax, 1, maxSetTargets)
  return {
    baseWorkSetCount: clamp(Math.round((workSetMin + workSetMax) / 2), 1, totalSetTargetCount),
    totalSetTargetCount,
  }
}

/** The first set's repetitions. Stale or uncertain evidence asks for more of them, which means lighter loads. */
export function pickTargetReps(
  repMin: number,
  repMax: number,
  observationDaysAgo: number | null,
  confidence: ConfidenceLabel,
): number {
  const span = repMax - repMin
  let reps = Math.round((repMin + repMax) / 2)
  if (confidence === 'low' && span >= 2) reps++
  if (observationDaysAgo !== null) {
    if (confidence === 'high' && observationDaysAgo <= 10 && span >= 3) reps++
    if (observationDaysAgo >= staleEvidenceAgeDays) reps++
    if (observationDaysAgo >= 70 && span >= 3) reps++
  }
  return clamp(reps, repMin, repMax)
}

/** The repetitions for a load that cannot be changed, such as the lifter's own body. */
export function repsForFixedLoad(input: {
  fixedLoad: number | null | undefined
  evidenceOneRm: number
  targetRirCenter: number
}): number | null {
  if (!isPositiveNumber(input.fixedLoad) || !isPositiveNumber(input.evidenceOneRm)) return null
  const reps = repsToFailure(input.evidenceOneRm, input.fixedLoad, 40)
  return reps > 0 ? clamp(Math.round(reps - input.targetRirCenter), 1, maxSetTargetReps) : null
}

/** Outward from the preferred count through the range, then above it. */
export function repSearchOrder(preferredReps: number, repMin: number, repMax: number): number[] {
  const low = clamp(Math.round(repMin), 1, maxSetTargetReps)
  const high = clamp(Math.round(repMax), low, maxSetTargetReps)
  const preferred = clamp(Math.round(preferredReps), low, high)
  const order = [preferred]
  for (let distance = 1; distance <= high - low; distance++) {
    if (preferred + distance <= high) order.push(preferred + distance)
    if (preferred - distance >= low) order.push(preferred - distance)
  }
  for (let reps = high + 1; reps <= maxSetTargetReps; reps++) order.push(reps)
  return order
}
