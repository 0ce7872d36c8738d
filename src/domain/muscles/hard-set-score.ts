import { clamp, roundTo } from '../basics/numbers'
import { isFiniteNumber, isPositiveNumber } from '../basics/unknown-values'
import type { LoggedSet } from '../sets/logged-set'
import { estimateOneRepMax } from '../sets/one-rep-max'
import { warmupRir } from '../sets/rir-scale'
import { totalLoadKg } from '../units/load-value'
import { weightReps } from '../units/unit-ids'

export interface SetHssInput {
  unitId: number | null | undefined
  repetitions: number | null | undefined
  totalWeightKg: number | null | undefined
  rir: number | null | undefined
}

export interface SetHss {
  /** From repetitions and load alone, without the repetitions in reserve. */
  performedOneRm: number
  rawHss: number
  hss: number
}

/** 1 at failure, falling to about 0.02 with nine repetitions in reserve. */
function hardSetEffortFactor(rir: number): number {
  return ((10 - clamp(rir, 0, 9)) / 10) ** 1.7
}

/** Volume × relative intensity × effort. */
function hardSetScore(reps: number, weight: number, oneRm: number, rir: number): number {
  if (!(reps > 0 && weight > 0 && oneRm > 0)) return 0
  return weight * reps * (weight / oneRm) * hardSetEffortFactor(rir)
}

export function scoreSetHss({ unitId, repetitions, totalWeightKg, rir }: SetHssInput): SetHss {
  if (unitId !== weightReps || !isPositiveNumber(repetitions) || !isPositiveNumber(totalWeightKg)) {
    return { performedOneRm: 0, rawHss: 0, hss: 0 }
  }
  const performedOneRm = estimateOneRepMax(repetitions, totalWeightKg)
  const rawHss = isFiniteNumber(rir) ? hardSetScore(repetitions, totalWeightKg, performedOneRm, rir) : 0
  return { performedOneRm, rawHss, hss: roundTo(rawHss, 2) }
}

/** A weight-and-repetitions set with a known effort that is no warm-up. */
export function isScorableSet({ unitId, rir }: { unitId?: number | null; rir?: number | null }): boolean {
  return unitId === weightReps && isFiniteNumber(rir) && rir >= 0 && rir < warmupRir
}

/** A set keeps one decimal of its day's score, so that is all that counts: else 220.45 would read 220 here and 221 there. */
const shownScore = (hss: number) => Math.round(roundTo(hss, 1))

/**
 * The score to show or sum for a logged set: the day's stored score, else the set's own, else a fresh one. It is a whole
 * number, so that an exercise has the sum of the scores that stand beside its sets.
 */
export function resolveSetHss(
  set: Pick<LoggedSet, 'unitId' | 'rir' | 'hss' | 'repetitions' | 'load' | 'addonLoad'>,
  v2Set?: { hss?: number | null } | null,
): number {
  if (!isScorableSet(set)) return 0
  if (isPositiveNumber(v2Set?.hss)) return shownScore(v2Set.hss)
  if (isPositiveNumber(set.hss)) return shownScore(set.hss)
  const { repetitions, rir } = set
  return shownScore(scoreSetHss({ unitId: weightReps, repetitions, totalWeightKg: totalLoadKg(set), rir }).rawHss)
}
