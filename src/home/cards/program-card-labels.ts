/*
 * Builds the two texts of a program card, the action line and the progress line. Both drop empty
 * parts before joining, so no stray separator appears.
 */
import type { ProgramProgress } from '@/planning/start/workout-card-types'
import { translate } from '@/services/i18n/translate'

/**
 * Looked up by phase, then by start or continue, so programActionLabel needs no branch for each
 * pair.
 */
const actionKeys = {
  training: { start: 'session.homeTrainingFocusProgramCta', continue: 'session.homeTrainingFocusProgramContinueTitle' },
  deload: { start: 'session.homeTrainingFocusDeloadCta', continue: 'session.homeTrainingFocusDeloadContinueTitle' },
} as const

export function programActionLabel(
  { phase, isContinuation, name, workoutName }: ProgramProgress,
  scheduleLabel: string,
): string {
  const action = translate(actionKeys[phase][isContinuation ? 'continue' : 'start'])
  return [action, name, workoutName, scheduleLabel].filter(Boolean).join(' · ')
}

export function programProgressLabel({
  completedSessions,
  partialSessions,
  remainingSessions,
}: ProgramProgress): string {
  // With no partial sessions the middle entry is false and filtered out; completed and remaining
  // are stated even at 0.
  return [
    translate('session.programProgressCompleted', { count: completedSessions }),
    partialSessions > 0 && translate('session.programProgressPartial', { count: partialSessions }),
    translate('session.programProgressRemaining', { remaining: remainingSessions }),
  ]
    .filter(Boolean)
    .join(', ')
}
