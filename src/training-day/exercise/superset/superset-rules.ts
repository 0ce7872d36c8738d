import type { DaySuperset } from '@/domain/plans/day-plan-types'
import { resolveTrainingMode } from '@/domain/plans/training-mode'
import { isFailedSet } from '@/domain/sets/optimistic-sync'
import type { TrainingDay } from '@/domain/training-days/training-day'
import type { ExercisePrescription } from '@/planning/prescription/prescription-types'
import { supersetLetterLabel } from '@/training-day/day/supersets/superset-rows'
import { setLoggerContextKey } from '@/training-day/prescription/logger-context'
import { liveDeckContextKey, readLiveDeckViewState } from '@/training-day/set-logger/core/view-state'
import { emptySetLoggerState, readSetLoggerState } from '@/training-day/set-logger/drafts/logger-state'
import { isSuggestedPlanComplete } from '@/training-day/set-logger/rows/logger-rows'

/** "A1", "B2"; empty outside a superset. */
export function supersetPositionLabel(
  day: TrainingDay | null,
  superset: DaySuperset | null,
  drillId: number | null,
): string {
  if (!day || !superset || drillId === null) return ''
  const letter = supersetLetterLabel(day.supersets.findIndex(({ id }) => id === superset.id))
  return `${letter}${superset.drillIds.indexOf(drillId) + 1}`
}

/** Reads what the other drill's logger and deck have stored, without touching it. */
function isPlanCompleteFor(day: TrainingDay, prescription: ExercisePrescription): boolean {
  const { drillId, sourceExerciseInstanceId, sourceRevision } = prescription
  const context = { dayId: day.dayId, drillId, sourceExerciseInstanceId, sourceRevision }
  const loggerKey = setLoggerContextKey(context)
  return isSuggestedPlanComplete({
    dayId: day.dayId,
    prescription,
    guidanceMode: resolveTrainingMode(day, drillId),
    // A drill that was done on another phone has stored nothing here.
    state: readSetLoggerState(loggerKey, { readOnly: true }) ?? emptySetLoggerState(loggerKey, 0),
    exercises: day.exercises,
    warmupSkipped: readLiveDeckViewState(liveDeckContextKey(context), { readOnly: true }).warmupSkipped,
  })
}

/** Whether nothing is left of the superset's other drill, so that finishing this one may finish both. */
export function isSupersetPartnerComplete(
  day: TrainingDay,
  superset: DaySuperset,
  drillId: number,
  prescriptionOf: (drillId: number) => ExercisePrescription | null,
): boolean {
  const otherId = superset.drillIds.find((id) => id !== drillId)
  if (otherId === undefined || day.exercises.some((set) => set.drillId === drillId && isFailedSet(set))) return false
  if (superset.finishedDrillIds.includes(otherId)) return true
  const prescription = prescriptionOf(otherId)
  return prescription !== null && isPlanCompleteFor(day, prescription)
}
