import type { GoalExplanation } from './goal-explanation'

/** What `LiveSetGoalDetails` lays out. */
export interface GoalDetails {
  showGoalTitle: boolean
  suggestionsActive: boolean
  suggestionBlocked: boolean
  workoutGoalTitle: string
  workoutGoalExplanation: string
  workoutGoalWarmupExplanation: string
  workoutGoalLoadExplanation: string
  workoutGoalRirInstruction: string
  workoutGoalRirExplanation: string
  workoutGoalRirTargetExplanation: string
  workoutGoalProgressionExplanation: readonly string[]
}

export type WorkoutGoalTexts = Omit<GoalDetails, 'showGoalTitle' | 'suggestionsActive' | 'suggestionBlocked'>

export function workoutGoalTexts(title: string, goal: GoalExplanation): WorkoutGoalTexts {
  return {
    workoutGoalTitle: title,
    workoutGoalExplanation: goal.explanation,
    workoutGoalWarmupExplanation: goal.warmupExplanation,
    workoutGoalLoadExplanation: goal.loadExplanation,
    workoutGoalRirInstruction: goal.rirInstruction,
    workoutGoalRirExplanation: goal.rirExplanation,
    workoutGoalRirTargetExplanation: goal.rirTargetExplanation,
    workoutGoalProgressionExplanation: goal.progressionExplanation,
  }
}

/** The other texts only add to these four. */
export function hasGoalTexts(texts: WorkoutGoalTexts): boolean {
  return [
    texts.workoutGoalExplanation,
    texts.workoutGoalWarmupExplanation,
    texts.workoutGoalLoadExplanation,
    texts.workoutGoalRirInstruction,
  ].some(Boolean)
}
