import type { PlannedExerciseInstance } from '@/domain/plans/planned-exercise-types'
import type { DayPlan } from './day-plan'
import { withFreshRevision } from './drill-replacement'

function withEarlierExercise<Exercise extends PlannedExerciseInstance>(
  exercises: readonly Exercise[],
  drillId: number,
  earlierExercises: readonly Exercise[] = [],
): Exercise[] {
  return exercises.map((exercise) => {
    const { plannedSourceExerciseInstanceId: slotId, sourceExerciseInstanceId, sets } = exercise
    const { continuedFromSourceExerciseInstanceId, carriedCompletedWorkSetCount } = exercise
    const earlier = earlierExercises.find(
      (one) => one.drillId === drillId && one.plannedSourceExerciseInstanceId === slotId,
    )
    if (exercise.drillId !== drillId || !earlier) return exercise
    const returned = {
      ...earlier,
      // What the other drill has done of the sets stays with that one.
      sourceExerciseInstanceId,
      continuedFromSourceExerciseInstanceId,
      sets,
      carriedCompletedWorkSetCount,
    }
    const isWhole = sourceExerciseInstanceId === earlier.sourceExerciseInstanceId && sets === earlier.sets
    return isWhole ? returned : withFreshRevision(returned)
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
