import type { MuscleSessionWork, WorkGuidance } from '@/domain/muscles/muscle-scores'
import type { SessionTrend } from '../core/drill-figures'

/** How far a muscle has come toward today's recommended amount. */
export interface FeedbackProgress {
  muscleName: string
  percentage: number
  thresholdPercent: number | null
  adequate: boolean
}

/** What the help dialogs explain. Without a focus muscle the name is empty. */
export interface MuscleHelpContext extends FeedbackProgress {
  exerciseName: string
  workSummary: MuscleSessionWork | null
  workGuidance: WorkGuidance | null
  /** Null while none of the exercise's sets can be scored. */
  muscleScore: number | null
  trendLabel: string
  trendDirection: SessionTrend['direction'] | null
}

export interface FeedbackHelpRequest {
  topic: 'stimulus' | 'score'
  context: MuscleHelpContext
}
