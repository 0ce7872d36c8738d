import { daysBetween } from '@/domain/basics/calendar-dates'
import type { ActiveProgramExercise, ActiveProgramSession } from '@/domain/plans/planned-exercise-types'
import { hasRaisedRange, slotTargetSignature, withUsualRange } from '@/domain/plans/program-slots'
import type { ProgramExerciseState } from '@/domain/plans/program-types'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { slotRevision } from './active-program-session'
import { findBreakStart, longBreakDays } from './load-after-break'

/** Whether the workout began with a heavier load in place of the repetitions that another location's equipment took. */
function hasHeavierLoad(exercise: ActiveProgramExercise, state: ProgramExerciseState) {
  const isHeavier = (exercise.nextSuggestedWeight ?? 0) > (state.nextSuggestedWeight ?? 0)
  return hasRaisedRange(state) && isHeavier && exercise.nextRepMax === withUsualRange(exercise).repMax
}

/** The same object when the slot asks for nothing else. A load that only the lifter's history gave stays. */
function withTargetsOf(exercise: ActiveProgramExercise, state: ProgramExerciseState): ActiveProgramExercise {
  if (hasHeavierLoad(exercise, state)) return exercise
  const nextSuggestedWeight = state.nextSuggestedWeight ?? exercise.nextSuggestedWeight
  const { nextRepMin, nextRepMax } = state
  const isSame =
    nextSuggestedWeight === exercise.nextSuggestedWeight &&
    nextRepMin === exercise.nextRepMin &&
    nextRepMax === exercise.nextRepMax
  if (isSame) return exercise
  const loadTargetState = nextSuggestedWeight === null ? 'manual_required' : 'authoritative'
  const renewed = { ...exercise, nextSuggestedWeight, nextRepMin, nextRepMax, loadTargetState } as const
  return { ...renewed, sourceRevision: slotRevision(state.id, 'training', exercise.drillId, renewed) }
}

/** The states know nothing of a workout that is reopened, and so may miss the break after it. */
function isAfterBreak(
  programId: string,
  states: readonly ProgramExerciseState[],
  { registered, date }: TrainingDay,
  days: readonly TrainingDay[],
): boolean {
  const previous = days.find((day) => day.activeProgramSession?.programId === programId && day.date < date)
  const isAway = previous !== undefined && daysBetween(previous.date, date) >= longBreakDays
  return isAway || findBreakStart(states, registered) !== null
}

/**
 * An open workout's session with what the program asks for now: a workout before it may have been corrected or deleted
 * since the start. What is begun, replaced or edited stays as planned, and so does all after a break, which has loads of
 * its own. The same object when nothing changes.
 */
export function withPresentLoads(
  session: ActiveProgramSession,
  states: readonly ProgramExerciseState[],
  day: TrainingDay,
  days: readonly TrainingDay[],
): ActiveProgramSession {
  if (session.phase !== 'training' || isAfterBreak(session.programId, states, day, days)) return session
  const exercises = session.exercises.map((exercise) => {
    const { drillId, plannedDrillId, carriedCompletedWorkSetCount } = exercise
    const state = states.find(({ id }) => id === exercise.plannedSourceExerciseInstanceId)
    const isBegun = carriedCompletedWorkSetCount > 0 || day.exercises.some((set) => set.drillId === drillId)
    if (!state?.progressionContext || isBegun || drillId !== plannedDrillId || drillId !== state.drillId)
      return exercise
    const isSamePlan = slotTargetSignature(state.progressionContext) === slotTargetSignature(exercise)
    return isSamePlan ? withTargetsOf(exercise, state) : exercise
  })
  return exercises.every((exercise, index) => exercise === session.exercises[index])
    ? session
    : { ...session, exercises }
}
