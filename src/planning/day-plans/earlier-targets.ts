import type { PlannedExerciseInstance } from '@/domain/plans/planned-exercise-types'
import type { DayPlan } from './day-plan'

function withEarlierExercise<Exercise extends PlannedExerciseInstance>(
  exercises: readonly Exercise[],
  drillId: number,
  earlierExercises: readonly Exercise[] = [],
): Exercise[] {
  return exercises.map((exercise) => {
    const earlier = earlierExercises.find(
      (one) =>
        one.drillId === drillId &&
        one.sourceExerciseInstanceId === exercise.sourceExerciseInstanceId &&
        one.continuedFromSourceExerciseInstanceId === exercise.continuedFromSourceExerciseInstanceId &&
        one.sets === exercise.sets,
    )
    return exercise.drillId === drillId && earlier ? earlier : exercise
  })
}

/**
 * A plan that takes a drill up again asks of it what it did before the drill gave way to another: its load and its
 * repetitions in reserve can't be told from the one that stood in for it.
 */
export function withEarlierTargets(
  { activeProgramSession: program, activeTemplateSession: template, freeSessionSuggestion: suggestion }: DayPlan,
  drillId: number,
  earlier: DayPlan,
): Partial<DayPlan> {
  const plan: Partial<DayPlan> = {}
  if (program) {
    const exercises = withEarlierExercise(program.exercises, drillId, earlier.activeProgramSession?.exercises)
    plan.activeProgramSession = { ...program, exercises }
  }
  if (template) {
    const exercises = withEarlierExercise(template.exercises, drillId, earlier.activeTemplateSession?.exercises)
    plan.activeTemplateSession = { ...template, exercises }
  }
  const suggested = earlier.freeSessionSuggestion?.exercises.find((exercise) => exercise.drillId === drillId)
  const isSameSuggestion = suggestion?.suggestionId === earlier.freeSessionSuggestion?.suggestionId
  if (suggestion && suggested && isSameSuggestion) {
    const others = suggestion.exercises.filter((exercise) => exercise.drillId !== drillId)
    plan.freeSessionSuggestion = { ...suggestion, exercises: [...others, suggested] }
  }
  return plan
}
