import { sumOf } from '@/domain/basics/numbers'
import { isNonEmptyText, isPositiveSafeInteger, isWholeNumber } from '@/domain/basics/unknown-values'
import type { ActiveProgramExercise, ActiveProgramSession } from '@/domain/plans/planned-exercise-types'
import { plannedSetsLeft } from '@/domain/training-days/program-day-completion'
import { isUnitId } from '@/domain/units/tracking-types'
import type { GuidedExercise, GuidedSession } from '../day-types'

const loadTargetStates: readonly string[] = ['authoritative', 'manual_required', 'not_applicable']

export function isProgramSession(session: GuidedSession): session is ActiveProgramSession {
  return 'programId' in session
}

/** By the presence of the field: its value may be null. */
export function isProgramExercise(exercise: GuidedExercise): exercise is ActiveProgramExercise {
  return 'nextSuggestedWeight' in exercise
}

function isValidPlannedExercise(exercise: GuidedExercise): boolean {
  return (
    [exercise.sourceExerciseInstanceId, exercise.sourceRevision, exercise.drillLabel].every(isNonEmptyText) &&
    isPositiveSafeInteger(exercise.drillId) &&
    isWholeNumber(exercise.sets) &&
    exercise.sets >= 0 &&
    isUnitId(exercise.unitId) &&
    loadTargetStates.includes(exercise.loadTargetState) &&
    isWholeNumber(exercise.carriedCompletedWorkSetCount) &&
    exercise.carriedCompletedWorkSetCount >= 0
  )
}

/** A day keeps its plan as it arrived, so one from an older version may lack what the screen counts on. */
export function isValidGuidedSession(session: GuidedSession | null | undefined): boolean {
  if (!session) return false
  const ids = isProgramSession(session) ? [session.programId, session.sessionId] : [session.templateId]
  return (
    [session.dayId, session.label, ...ids].every(isNonEmptyText) &&
    // An exercise that was given up for another after its warm-up keeps none of its sets.
    session.exercises.some(({ sets }) => sets > 0) &&
    session.exercises.every(isValidPlannedExercise)
  )
}

export interface GuidedSetCounts {
  total: number
  completed: number
  remaining: number
}

/** Extra sets of one exercise don't make up for those missing in another. */
export function countGuidedSets(
  exercises: readonly GuidedExercise[],
  setsLeftOf: (exercise: GuidedExercise) => number,
): GuidedSetCounts {
  const total = sumOf(exercises, (exercise) => plannedSetsLeft(exercise, []))
  const remaining = sumOf(exercises, setsLeftOf)
  return { total, completed: total - remaining, remaining }
}
