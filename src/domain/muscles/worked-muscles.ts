import type { Translate } from '@/locales/message-types'
import { isPositiveNumber, positiveOrZero } from '../basics/unknown-values'
import { muscleKeyLabel } from '../naming/muscle-label-keys'
import type { DayMuscleScores } from './muscle-scores'
import { meetsThreshold } from './score-scales'

/** How far a workout has brought a muscle, as every screen shows it. */
export interface WorkedMuscle {
  muscle: string
  name: string
  /** Whole, and at most 100. */
  percent: number
  /** The recommended amount, on the same scale; null when none is known. */
  thresholdPercent: number | null
  adequate: boolean
}

/** Every muscle that a workout reached, the hardest worked first. Screens with room for a few take the first of them. */
export function listWorkedMuscles(scores: DayMuscleScores, translate: Translate, locale: string): WorkedMuscle[] {
  return Object.entries<Partial<DayMuscleScores[string]>>(scores)
    .filter(([, { normalizedScore }]) => isPositiveNumber(normalizedScore))
    .map(([muscle, { normalizedScore, adequacyThresholdNormalizedScore: threshold }]) => ({
      muscle,
      name: muscleKeyLabel(muscle, translate),
      percent: Math.min(100, Math.round(positiveOrZero(normalizedScore))),
      thresholdPercent: isPositiveNumber(threshold) ? threshold : null,
      adequate: isPositiveNumber(threshold) && meetsThreshold(normalizedScore, threshold),
    }))
    .sort((first, second) => second.percent - first.percent || first.name.localeCompare(second.name, locale))
}
