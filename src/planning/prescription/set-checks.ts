import { clamp } from '@/domain/basics/numbers'
import { isFiniteNumber, isNonNegativeNumber, isPositiveNumber } from '@/domain/basics/unknown-values'
import type { CapacityBand, LoadPrescriptionSummary } from '@/domain/prescription/prescription-types'
import { repsToFailure } from '@/domain/prescription/reps-at-load'
import { estimateOneRepMax } from '@/domain/sets/one-rep-max'
import { warmupRir } from '@/domain/sets/rir-scale'

type Figure = number | null | undefined

/** What the checks read of a drill's capacity. */
export type CheckedCapacity = CapacityBand & Pick<LoadPrescriptionSummary, 'capacitySupport' | 'totalHistoryDayCount'>

/** Each figure for the capacity itself, and for the weak and the strong end of its band. */
export interface RirEstimate {
  estimatedRir: number
  estimatedRirMin: number
  estimatedRirMax: number
  possibleReps: number
  possibleRepsMin: number
  possibleRepsMax: number
  modelOneRm: number
  modelOneRmMin: number
  modelOneRmMax: number
}

export interface RirEstimateOptions {
  allowTentative?: boolean
  minimumTentativeHistoryDayCount?: number
}

export interface SetPlausibility {
  rirEstimate: RirEstimate | null
  plausibleCapacityLowerOneRm: number | null
  possibleRepsAtLowerCapacity: number | null
  looksLikeWarmup: boolean
  plausibleCapacityUpperOneRm: number | null
  possibleRepsAtUpperCapacity: number | null
  farAboveCapacity: boolean
  rirConsistency: 'reported_harder' | 'reported_easier' | null
}

export interface SetPlausibilityOptions {
  maxRir?: number
  allowTentativeRirEstimate?: boolean
  minimumTentativeHistoryDayCount?: number
  /** The repetitions in reserve, on a weak day, from which a set looks like a warm-up. */
  warmupRirFloor?: number
  repWarningMargin?: number
  repWarningRatio?: number
  harderRirDelta?: number
  easierRirDelta?: number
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
/** Nobody gains half of their strength between two workouts, but the next of the lightest dumbbells may weigh twice as much. */
const incredibleGain = 1.5
const leastIncredibleGainKg = 10
/** Nobody judges their reserve more exactly than this. */
const rirTolerance = 1

const positiveOrNull = (value: Figure) => (isPositiveNumber(value) ? value : null)

function possibleRepsAtLoad(oneRm: Figure, loadKg: Figure): number {
  return isPositiveNumber(oneRm) && isPositiveNumber(loadKg) ? repsToFailure(oneRm, loadKg, maxPossibleReps) : 0
}

export function estimateRirFromCapacity(
  summary: CheckedCapacity | null | undefined,
  loadKg: Figure,
  repetitions: Figure,
  maxRir = warmupRir,
  { allowTentative = false, minimumTentativeHistoryDayCount = 3 }: RirEstimateOptions = {},
): RirEstimate | null {
  if (!summary || !isPositiveNumber(summary.capacityOneRm)) return null
  if (!isPositiveNumber(loadKg) || !isPositiveNumber(repetitions)) return null
  const hasEnoughDays = summary.totalHistoryDayCount >= Math.max(1, minimumTentativeHistoryDayCount)
  if (summary.capacitySupport === 'tentative' && !(allowTentative && hasEnoughDays)) return null

  const modelOneRm = summary.capacityOneRm
  const band = [modelOneRm, summary.capacityOneRmMin, summary.capacityOneRmMax].filter(isPositiveNumber)
  const modelOneRmMin = Math.min(...band)
  const modelOneRmMax = Math.max(...band)
  const possibleReps = possibleRepsAtLoad(modelOneRm, loadKg)
  const possibleRepsMin = possibleRepsAtLoad(modelOneRmMin, loadKg)
  const possibleRepsMax = possibleRepsAtLoad(modelOneRmMax, loadKg)
  const reserveOf = (possible: number) => clamp(Math.round(possible - repetitions), 0, maxRir)
  return {
    estimatedRir: reserveOf(possibleReps),
    estimatedRirMin: reserveOf(possibleRepsMin),
    estimatedRirMax: reserveOf(possibleRepsMax),
    possibleReps,
    possibleRepsMin,
    possibleRepsMax,
    modelOneRm,
    modelOneRmMin,
    modelOneRmMax,
  }
}

function rirConsistencyOf(
  estimate: RirEstimate | null,
  reportedRir: Figure,
  { harderRirDelta = 2, easierRirDelta = 3 }: SetPlausibilityOptions,
): SetPlausibility['rirConsistency'] {
  if (!estimate || !isNonNegativeNumber(reportedRir) || reportedRir >= warmupRir) return null
  if (estimate.estimatedRirMin - reportedRir >= harderRirDelta) return 'reported_harder'
  return reportedRir - estimate.estimatedRirMax >= easierRirDelta ? 'reported_easier' : null
}

/** Whether a set fits what the lifter is known to manage, or is more likely a warm-up or a slip of the finger. */
export function assessSetPlausibility(
  summary: CheckedCapacity | null | undefined,
  totalWeightKg: Figure,
  repetitions: Figure,
  reportedRir: Figure,
  options: SetPlausibilityOptions = {},
): SetPlausibility {
  const { warmupRirFloor = 8, repWarningMargin = 8, repWarningRatio = 1.3 } = options
  const rirEstimate = estimateRirFromCapacity(summary, totalWeightKg, repetitions, options.maxRir, {
    allowTentative: options.allowTentativeRirEstimate,
    minimumTentativeHistoryDayCount: options.minimumTentativeHistoryDayCount,
  })
  const lowerOneRm = positiveOrNull(summary?.capacityOneRmMin)
  const upperOneRm =
    summary && summary.capacitySupport !== 'tentative'
      ? positiveOrNull(Math.max(summary.capacityOneRm, summary.capacityOneRmMax))
      : null

  const done = positiveOrNull(repetitions) ?? 0
  const possibleAt = (oneRm: number | null) =>
    oneRm !== null && done > 0 && isPositiveNumber(totalWeightKg) ? possibleRepsAtLoad(oneRm, totalWeightKg) : null
  const atLower = possibleAt(lowerOneRm)
  const atUpper = possibleAt(upperOneRm)
  const isFarBeyondReps =
    atUpper !== null &&
    done > atUpper + Math.max(0, repWarningMargin) &&
    done >= Math.max(1, Math.round(atUpper * Math.max(1, repWarningRatio)))
  const isFarBeyondStrength =
    upperOneRm !== null &&
    estimateOneRepMax(done, totalWeightKg ?? 0) >=
      Math.max(incredibleGain * upperOneRm, upperOneRm + leastIncredibleGainKg)
  return {
    rirEstimate,
    plausibleCapacityLowerOneRm: lowerOneRm,
    possibleRepsAtLowerCapacity: atLower,
    looksLikeWarmup: atLower !== null && atLower - done >= Math.max(0, warmupRirFloor),
    plausibleCapacityUpperOneRm: upperOneRm,
    possibleRepsAtUpperCapacity: atUpper,
    farAboveCapacity: isFarBeyondReps || isFarBeyondStrength,
    rirConsistency: rirConsistencyOf(rirEstimate, reportedRir, options),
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
