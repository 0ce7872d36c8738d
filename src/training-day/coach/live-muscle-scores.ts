import { finiteOrNull, isFiniteNumber, isNonNegativeNumber, isPositiveNumber } from '@/domain/basics/unknown-values'
import type { DayMuscleScores } from '@/domain/muscles/muscle-scores'
import { meetsThreshold } from '@/domain/muscles/score-scales'
import type { DaySummaryMuscle } from '@/domain/summary/day-summary-types'

/** How far this workout has brought one muscle. */
export interface LiveMuscleScore {
  muscle: string
  /** Whole, and at most 100: the length of its bar. */
  normalizedScore: number
  rawNormalizedScore: number
  thresholdPercent: number | null
  /** The raw score over the threshold. */
  thresholdRatio: number | null
  adequate: boolean
}

export function toLiveMuscleScore(muscle: string, rawScore: number, threshold: number | null): LiveMuscleScore {
  return {
    muscle,
    normalizedScore: Math.min(100, Math.round(rawScore)),
    rawNormalizedScore: rawScore,
    thresholdPercent: isFiniteNumber(threshold) ? Math.round(threshold) : null,
    thresholdRatio: isPositiveNumber(threshold) ? rawScore / threshold : null,
    adequate: meetsThreshold(rawScore, threshold),
  }
}

function rankedRows(entries: readonly (readonly [string, number | undefined, number | null | undefined])[]) {
  return entries
    .flatMap(([muscle, score, threshold]) =>
      isNonNegativeNumber(score ?? 0) ? toLiveMuscleScore(muscle, score ?? 0, finiteOrNull(threshold)) : [],
    )
    .sort(
      (first, second) =>
        Number(second.adequate) - Number(first.adequate) || second.normalizedScore - first.normalizedScore,
    )
}

/** Adequately worked muscles first, then by score. */
export function liveMuscleRows(scores: DayMuscleScores): LiveMuscleScore[] {
  return rankedRows(
    Object.entries(scores).map(([muscle, score]) => [
      muscle,
      score.normalizedScore,
      score.adequacyThresholdNormalizedScore,
    ]),
  )
}

/** The same rows for a day of which only the summary is known. */
export function summaryMuscleRows(muscles: readonly DaySummaryMuscle[]): LiveMuscleScore[] {
  return rankedRows(
    muscles.map(({ muscle, normalizedScore, thresholdPercent }) => [muscle, normalizedScore, thresholdPercent]),
  )
}
