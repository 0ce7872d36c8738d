import type { ReorderSetsRequest, SetNumberChange } from '@/domain/api/set-wire'
import type { LoggedSet } from '@/domain/sets/logged-set'
import type { SetChanges } from '@/domain/sets/set-change'
import { numberDrillSets } from '@/domain/sets/set-numbering'
import { buildOptimisticSetPatch, withSetScores } from '@/domain/sets/set-patch'
import { correctRestAfterSet } from '../rest/rest-timer'
import { getDayById } from '../store/day-lookups'
import { refreshLocalDrillInsights } from '../store/local-insights'
import { findSet } from '../store/set-lookups'
import { captureLogGeneration, type TrainingLogState } from '../store/training-log-state'
import { recomputeDayMuscleScores } from './day-scores'
import { applyReturnedExerciseSetNumbers, updateExercise } from './held-sets'
import { queuePendingExerciseReorder } from './queue/queue-set-changes'
import { checkSetEdit, queuePendingExerciseSave } from './queue/set-entries'
import { announcePossibleRecord, dismissPossibleRecords } from './record-notice'

// Each of these changes the day only once its entry is stored, and gives null when it is refused or can't be stored.

export async function saveExercise(
  state: TrainingLogState,
  exerciseId: string,
  changes: SetChanges,
): Promise<LoggedSet | null> {
  const held = findSet(state, exerciseId)
  if (!held) return null
  const { id, revision } = held.set
  const payload = checkSetEdit(held, { ...changes, expectedRevision: changes.expectedRevision ?? revision })
  const isSameLog = captureLogGeneration(state)
  if (!payload || !(await queuePendingExerciseSave(state, id, payload)) || !isSameLog()) return null

  dismissPossibleRecords([id])
  const set = findSet(state, id)?.set
  // A synchronisation has left only the day's summary. The edit is stored all the same.
  if (!set) return held.set
  updateExercise(state, id, withSetScores(set, buildOptimisticSetPatch(set, payload, { updatedAtMs: Date.now() })))
  const updated = findSet(state, id)?.set ?? set
  announcePossibleRecord(state, updated)
  correctRestAfterSet(state, updated)
  refreshLocalDrillInsights(state, [updated.drillId])
  return updated
}

/** The given sets go first; the drill's other sets follow in their present order. */
export async function reorderExerciseSets(
  state: TrainingLogState,
  request: Omit<ReorderSetsRequest, 'clientMutationId'>,
): Promise<{ success: true; updatedExercises: SetNumberChange[] } | null> {
  const day = getDayById(state, request.dayId)
  const drillId = Number(request.drillId)
  const exerciseIds = request.exerciseIds.filter(Boolean).map((id) => findSet(state, id)?.set.id ?? String(id))
  if (!day || day.closedAt || !(drillId > 0) || exerciseIds.length < 2) return null

  const { dayId } = day
  const existingIds = day.exercises.filter((set) => set.drillId === drillId).map((set) => set.id)
  if (!exerciseIds.every((id) => existingIds.includes(id))) {
    const details = { dayId, drillId, exerciseIds, existingIds }
    console.warn('[TrainingLogStore] reorderExerciseSets rejected locally', details)
    return null
  }

  const updatedExercises = numberDrillSets(day.exercises, drillId, exerciseIds)
  const order = updatedExercises.map(({ id }) => id)
  const isSameLog = captureLogGeneration(state)
  if (!(await queuePendingExerciseReorder(state, dayId, drillId, order)) || !isSameLog()) return null

  applyReturnedExerciseSetNumbers(state, updatedExercises)
  recomputeDayMuscleScores(state, findSet(state, order[0])?.day.dayId ?? dayId)
  refreshLocalDrillInsights(state, [drillId])
  return { success: true, updatedExercises }
}
