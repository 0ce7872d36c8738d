import { withDrillWaitingAgain } from '@/domain/training-days/lifecycle/pending-drills'
import { endRestAfterDeleted } from '../rest/rest-timer'
import { recomputeDayMuscleScores } from '../sets/day-scores'
import { removeExercise } from '../sets/held-sets'
import { queuePendingExerciseDelete } from '../sets/queue/queue-set-changes'
import { renumberDrillSetsForDay } from '../store/day-edits'
import { getDayById } from '../store/day-lookups'
import { refreshLocalDrillInsights } from '../store/local-insights'
import { findSet, type HeldSet } from '../store/set-lookups'
import { captureLogGeneration, type TrainingLogState } from '../store/training-log-state'
import { apiUpdateDay } from './day-update'

/**
 * Without sets and off the waiting list, a drill would vanish from its workout, and an empty workout from the log.
 * False when that can't be stored.
 */
async function keepDrillOnDay(state: TrainingLogState, { day, set }: HeldSet): Promise<boolean> {
  const { dayId, pendingDrillIds, exercises } = day
  const isLast = exercises.every((other) => other.id === set.id || other.drillId !== set.drillId)
  if (!isLast || pendingDrillIds.includes(set.drillId)) return true
  return apiUpdateDay(state, { dayId, pendingDrillIds: withDrillWaitingAgain(pendingDrillIds, set.drillId) }).then(
    () => true,
    () => false,
  )
}

/** A set that is no longer held is still deleted on the backend when the caller names its day and drill. */
export async function apiDeleteExercise(
  state: TrainingLogState,
  request: { exerciseId: string; dayId?: string | null; drillId?: number | null },
): Promise<{ success: true } | null> {
  const held = findSet(state, request.exerciseId)
  const id = held?.set.id ?? String(request.exerciseId)
  const dayId = held?.day.dayId ?? request.dayId
  const drillId = held?.set.drillId ?? request.drillId
  if (!dayId || !drillId || getDayById(state, dayId)?.closedAt) return null

  const isSameLog = captureLogGeneration(state)
  if (held && !((await keepDrillOnDay(state, held)) && isSameLog())) return null
  if (!(await queuePendingExerciseDelete(state, id, dayId, drillId)) || !isSameLog()) return null

  // The day may have been given the backend's id during the wait.
  const heldDayId = findSet(state, id)?.day.dayId ?? dayId
  removeExercise(state, id)
  renumberDrillSetsForDay(state, heldDayId, drillId)
  recomputeDayMuscleScores(state, heldDayId)
  refreshLocalDrillInsights(state, [drillId])
  if (held) endRestAfterDeleted(state, { ...held.set, dayId: heldDayId })
  return { success: true }
}
