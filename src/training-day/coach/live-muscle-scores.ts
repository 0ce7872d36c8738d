import { finiteOrNull, isFiniteNumber, isNonNegativeNumber, isPositiveNumber } from '@/domain/basics/unknown-values'
import type { DayMuscleScores } from '@/domain/muscles/muscle-scores'
import { meetsThreshold } from '@/domain/muscles/score-scales'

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

/** Adequately worked muscles first, then by score. */
export function liveMuscleRows(scores: DayMuscleScores): LiveMuscleScore[] {
  return Object.entries(scores)
    .flatMap(([muscle, { normalizedScore = 0, adequacyThresholdNormalizedScore }]) =>
      isNonNegativeNumber(normalizedScore)
        ? toLiveMuscleScore(muscle, normalizedScore, finiteOrNull(adequacyThresholdNormalizedScore))
        : [],
    )
    .sort(
      (first, second) =>
        Number(second.adequate) - Number(first.adequate) || second.normalizedScore - first.normalizedScore,
    )
}
