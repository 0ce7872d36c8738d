import type { Translate } from '@/locales/message-types'
import { isPositiveNumber, positiveOrZero } from '../basics/unknown-values'
import { muscleKeyLabel } from '../naming/muscle-label-keys'
import type { DayMuscleScore, DayMuscleScores } from './muscle-scores'
import { meetsThreshold } from './score-scales'

/** How far a workout has brought a muscle, as every screen shows it. */
export interface WorkedMuscle {
  muscle: string
  name: string
  /** Whole, and at most 100. Sets far from failure leave it at 0. */
  percent: number
  /** The recommended amount, on the same scale; null when none is known. */
  thresholdPercent: number | null
  adequate: boolean
}

const percentOf = ({ normalizedScore }: DayMuscleScore) => Math.min(100, Math.round(positiveOrZero(normalizedScore)))

/** Every muscle with a score, the hardest worked first. Screens with room for a few take the first of them. */
export function listWorkedMuscles(scores: DayMuscleScores, translate: Translate): WorkedMuscle[] {
  return Object.entries(scores)
    .filter(([, { sessionHss, normalizedScore }]) => isPositiveNumber(sessionHss) || isPositiveNumber(normalizedScore))
    .sort(([, first], [, second]) => percentOf(second) - percentOf(first) || second.sessionHss - first.sessionHss)
    .map(([muscle, score]) => {
      const { normalizedScore, adequacyThresholdNormalizedScore: threshold } = score
      return {
        muscle,
        name: muscleKeyLabel(muscle, translate),
        percent: percentOf(score),
        thresholdPercent: isPositiveNumber(threshold) ? threshold : null,
        adequate: isPositiveNumber(threshold) && meetsThreshold(normalizedScore, threshold),
      }
    })
}
