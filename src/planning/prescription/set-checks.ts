import { clamp } from '@/domain/basics/numbers'
import { isFiniteNumber, isNonNegativeNumber } from '@/domain/basics/unknown-values'
import type { CapacityBand, LoadPrescriptionSummary } from '@/domain/prescription/prescription-types'
import { repsToFailure } from '@/domain/prescription/reps-at-load'
import { estimateOneRepMax } from '@/domain/sets/one-rep-max'
import { warmupRir } from '@/domain/sets/rir-scale'

type Figure = number | null | undefined

/** What the checks read of a drill's capacity. */
export type CheckedCapacity = CapacityBand & Pick<LoadPrescriptionSummary, 'capacitySupport' | 'totalHistoryDayCount'>

/** What a set should have left, by the weak and by the strong end of the capacity. */
interface RirEstimate {
  estimatedRirMin: number
  estimatedRirMax: number
}

interface SetPlausibility {
  rirEstimate: RirEstimate | null
  looksLikeWarmup: boolean
  farAboveCapacity: boolean
  rirConsistency: 'reported_harder' | 'reported_easier' | null
}

export interface RirAlignment {
  alignment: 'on_target' | 'harder_than_target' | 'easier_than_target'
  /** How far outside the target range the RIR lies. */
  deviation: number
  deviationLevel: 'slight' | 'moderate' | 'large' | null
  actualRir: number
  targetRirMin: number
  targetRirMax: number
}

const maxPossibleReps = 40
/** With so many left, even on a weak day, a set looks like a warm-up. */
const warmupReserve = 8
/** Nobody does so many repetitions more than they can, and a third more. */
const incredibleReps = 8
const incredibleRepShare = 1.3
/** Nobody gains half of their strength between two workouts, but the next of the lightest dumbbells may weigh twice as much. */
const incredibleGain = 1.5
const leastIncredibleGainKg = 10
/** So far below or above the estimate, a reported reserve is worth a question. */
const doubtfulRirBelow = 2
const doubtfulRirAbove = 3
/** With fewer days of history, a tentative capacity estimates nothing. */
const leastTentativeDays = 3
/** Nobody judges their reserve more exactly than this. */
const rirTolerance = 1

function rirConsistencyOf(estimate: RirEstimate | null, reportedRir: number | null): SetPlausibility['rirConsistency'] {
  if (!estimate || reportedRir === null || reportedRir >= warmupRir) return null
  if (estimate.estimatedRirMin - reportedRir >= doubtfulRirBelow) return 'reported_harder'
  return reportedRir - estimate.estimatedRirMax >= doubtfulRirAbove ? 'reported_easier' : null
}

/**
 * Whether a set fits what the lifter is known to manage, or is more likely a warm-up or a slip of the finger. A tentative
 * capacity raises no doubt, and estimates what was left only where that is wanted.
 */
export function assessSetPlausibility(
  { capacityOneRmMin, capacityOneRmMax, capacitySupport, totalHistoryDayCount }: CheckedCapacity,
  totalWeightKg: number,
  repetitions: number,
  reportedRir: number | null,
  allowsTentative = false,
): SetPlausibility {
  if (totalWeightKg <= 0 || repetitions <= 0)
    return { rirEstimate: null, looksLikeWarmup: false, farAboveCapacity: false, rirConsistency: null }
  const isTentative = capacitySupport === 'tentative'
  const fewest = repsToFailure(capacityOneRmMin, totalWeightKg, maxPossibleReps)
  const most = repsToFailure(capacityOneRmMax, totalWeightKg, maxPossibleReps)
  const reserveOf = (possible: number) => clamp(possible - repetitions, 0, warmupRir)
  const isEstimated = !isTentative || (allowsTentative && totalHistoryDayCount >= leastTentativeDays)
  const rirEstimate = isEstimated ? { estimatedRirMin: reserveOf(fewest), estimatedRirMax: reserveOf(most) } : null
  const isFarBeyondReps = repetitions > most + incredibleReps && repetitions >= Math.round(incredibleRepShare * most)
  const isFarBeyondStrength =
    estimateOneRepMax(repetitions, totalWeightKg) >=
    Math.max(incredibleGain * capacityOneRmMax, capacityOneRmMax + leastIncredibleGainKg)
  return {
    rirEstimate,
    looksLikeWarmup: fewest - repetitions >= warmupReserve,
    farAboveCapacity: !isTentative && (isFarBeyondReps || isFarBeyondStrength),
    rirConsistency: rirConsistencyOf(rirEstimate, reportedRir),
  }
}

function deviationLevelOf(deviation: number): RirAlignment['deviationLevel'] {
  if (deviation <= rirTolerance) return null
  if (deviation <= 2) return 'slight'
  return deviation <= 3 ? 'moderate' : 'large'
}

/** How a reported RIR lies to the target range, whose bounds may come in either order. Null for a warm-up. */
export function assessRirAlignment(actualRir: Figure, bound: Figure, otherBound: Figure): RirAlignment | null {
  if (!isNonNegativeNumber(actualRir) || actualRir >= warmupRir) return null
  if (!isFiniteNumber(bound) || !isFiniteNumber(otherBound)) return null
  const targetRirMin = clamp(Math.min(bound, otherBound), 0, warmupRir)
  const targetRirMax = clamp(Math.max(bound, otherBound), targetRirMin, warmupRir)
  const deviation = Math.max(0, targetRirMin - actualRir, actualRir - targetRirMax)
  const side = actualRir < targetRirMin ? 'harder_than_target' : 'easier_than_target'
  return {
    alignment: deviation > rirTolerance ? side : 'on_target',
    deviation,
    deviationLevel: deviationLevelOf(deviation),
    actualRir,
    targetRirMin,
    targetRirMax,
  }
}
