/**
 * Props of two muscle examples: a score with its trend, and a stimulus percentage set against a
 * threshold. Null counts as missing.
 */
export interface MuscleScoreExampleProps {
  muscleScore?: number | null
  muscleScoreLabel: string
  trendLabel?: string | null
  /** "up", "down", or anything else for no change. */
  trendDirection?: string | null
  trendComparisonLabel?: string
}

export interface MuscleStimulusExampleProps {
  adequate?: boolean
  muscleName: string
  primaryMuscleLabel?: string | null
  percentage: number
  thresholdPercent?: number | null
  thresholdLabel: string
}
