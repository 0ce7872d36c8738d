import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { ProgramPhase } from '@/domain/plans/program-types'
import type { SessionTemplateExercise } from '@/domain/plans/template-types'

/** One thumbnail of a card's strip. */
export interface PreviewExercise {
  key?: string
  name: string
  drill: DrillRecord
}

/** What a thumbnail is made from: an exercise of any plan, or a bare drill id. */
export interface PreviewItem {
  drillId: number
  drillLabel?: string | null
}

export interface ProgramProgressSegment {
  index: number
  status: 'completed' | 'partial' | 'remaining'
}

/** How far a program has come in its present phase, and what its next workout holds. */
export interface ProgramProgress {
  phase: ProgramPhase
  /** The next workout continues or reopens an unfinished one. */
  isContinuation: boolean
  name: string
  workoutName: string
  exercises: PreviewExercise[]
  completedSessions: number
  partialSessions: number
  remainingSessions: number
  totalSessions: number
  segments: ProgramProgressSegment[]
}

export interface SuggestedWorkoutFocus {
  exercises: PreviewExercise[]
  exerciseCount: number
  minutes: number
}

export interface SuggestedWorkoutPlan {
  sessionExercises: SessionTemplateExercise[]
  focus: SuggestedWorkoutFocus | null
}
