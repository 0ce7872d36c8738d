/*
 * Turns a suggestion into exercises that a session can start with and a summary for its card. The
 * suggested exercises are sorted by drill id, put into the order of the day and joined with their
 * catalog entries. Both results are then mapped from these same rows, so the card and the session
 * agree in order and number.
 */
import { plainCopy } from '@/domain/basics/unknown-values'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { FreeSessionSuggestion, SuggestedExercise } from '@/domain/plans/suggestion-types'
import type { SessionTemplateExercise } from '@/domain/plans/template-types'
import { inDayOrder } from '../day-plans/drill-order'
import { requireUnitId } from '../day-plans/drill-replacement'
import { plannedMinutes } from '../time/planned-minutes'
import type { SuggestedWorkoutPlan } from './workout-card-types'

export interface SuggestedWorkoutPlanOptions {
  drillsById: ReadonlyMap<number, DrillRecord>
  drillLabel: (drill: DrillRecord) => string
}

function sessionExerciseOf(
  exercise: SuggestedExercise,
  drill: DrillRecord,
  drillLabel: string,
): SessionTemplateExercise {
  const { drillId, sets, repMin, repMax, targetRir, suggestedWeight, suggestedWeightMin, suggestedWeightMax } = exercise
  const { optionalLoadEquipmentKey, loadConfidence, historyStatus, recoveryStatus } = exercise
  // The unit comes from the catalog entry, not from the suggestion. Meters, minutes and seconds
  // stay null, and so does the single repetition target, as a suggestion gives a range.
  // `reasonCodes` gets its own array, so a later change to the session's list leaves the
  // suggestion alone.
  return {
    drillId,
    optionalLoadEquipmentKey,
    drillLabel,
    unitId: requireUnitId(drill.unitId),
    sets,
    repMin,
    repMax,
    targetRir,
    suggestedWeight,
    suggestedWeightMin,
    suggestedWeightMax,
    setTargets: plainCopy(exercise.setTargets),
    suggestedRepetitions: null,
    suggestedMeter: null,
    suggestedMinute: null,
    suggestedSecond: null,
    loadConfidence,
    historyStatus,
    recoveryStatus,
    reasonCodes: [...exercise.reasonCodes],
  }
}

/** A suggestion as a workout that can be started, and what its card shows. */
export function buildSuggestedWorkoutPlan(
  suggestion: FreeSessionSuggestion | null | undefined,
  { drillsById, drillLabel }: SuggestedWorkoutPlanOptions,
): SuggestedWorkoutPlan {
  // The day keeps its chosen drills by their ids.
  const chosen = (suggestion?.exercises ?? []).toSorted((first, second) => first.drillId - second.drillId)
  const rows = inDayOrder(chosen, (id) => drillsById.get(id)).map((exercise) => {
    const drill = drillsById.get(exercise.drillId)
    // One unknown drill stops the whole plan, instead of starting a workout that silently lacks an
    // exercise.
    if (!drill) throw new Error(`Suggested drill ${exercise.drillId} is missing from the synchronized catalog`)
    return { exercise, drill, name: drillLabel(drill) }
  })
  // Reached for a missing suggestion as well as for an empty one. `focus` is null then, not a
  // summary with zero exercises.
  if (rows.length === 0) return { sessionExercises: [], focus: null }

  return {
    sessionExercises: rows.map(({ exercise, drill, name }) => sessionExerciseOf(exercise, drill, name)),
    focus: {
      exercises: rows.map(({ name, drill }) => ({ name, drill })),
      exerciseCount: rows.length,
      minutes: plannedMinutes(chosen, (id) => drillsById.get(id)),
    },
  }
}
