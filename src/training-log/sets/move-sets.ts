import type { ChangeDrillRequest } from '@/domain/api/set-wire'
import { textOrNull } from '@/domain/basics/unknown-values'
import { isFailedSet, withOptimisticSyncStatus } from '@/domain/sets/optimistic-sync'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { type MovedDay, moveSetsToDrill } from '@/planning/day-plans/move-sets-to-drill'
import { createClientMutationId } from '@/services/api/client-ids'
import { queuePendingExerciseChangeDrill } from '../queues/queue-set-changes'
import { undoRefusedSetChange } from '../queues/refused-set-change'
import { applyDayPatch } from '../store/day-edits'
import { getDayById } from '../store/day-lookups'
import { refreshLocalDrillInsights } from '../store/local-insights'
import { findSet } from '../store/set-lookups'
import { captureLogGeneration, type TrainingLogState } from '../store/training-log-state'
import { recomputeDayMuscleScores } from './day-scores'
import { labelledDrill } from './drill-changes'
import { withdrawExerciseMutation } from './queue/set-entries'
import { dismissPossibleRecords } from './record-notice'

/** What a move makes of an open day, with the moved sets waiting for the backend; null when it doesn't fit. */
export function pendingMoveOf(day: TrainingDay | null, move: ChangeDrillRequest, atMs: number): MovedDay | null {
  const { drill, label } = labelledDrill(move.targetDrillId)
  if (!day || day.closedAt || !drill) return null
  const moved = moveSetsToDrill(day, { ...move, targetDrillLabel: textOrNull(move.targetDrillLabel) ?? label }, drill)
  if (!moved) return null
  const exercises = moved.changes.exercises.map((set) =>
    moved.movedIds.includes(set.id)
      ? withOptimisticSyncStatus({ ...set, personalRecord: null }, 'pending', { updatedAtMs: atMs })
      : set,
  )
  return { ...moved, changes: { ...moved.changes, exercises } }
}

/** Gives the ids of the moved sets; none when nothing changed. Applying a move again changes nothing more. */
export function applyExerciseDrillChangeOverlay(
  state: TrainingLogState,
  move: ChangeDrillRequest,
  atMs: number = Date.now(),
): string[] {
  const moved = pendingMoveOf(getDayById(state, move.dayId), move, atMs)
  if (!moved) return []
  dismissPossibleRecords(moved.movedIds)
  applyDayPatch(state, move.dayId, moved.changes)
  recomputeDayMuscleScores(state, move.dayId)
  refreshLocalDrillInsights(state, [move.sourceDrillId, move.targetDrillId])
  return moved.movedIds
}

/** The lifter says that an exercise's sets were in fact done with another drill. */
export async function moveDayDrillSetsLocally(
  state: TrainingLogState,
  request: Omit<ChangeDrillRequest, 'exerciseIds' | 'clientMutationId'>,
): Promise<boolean> {
  const day = getDayById(state, request.dayId)
  const sets = (day?.exercises ?? []).filter(
    (set) => set.drillId === request.sourceDrillId && set.sourceExerciseInstanceId === request.sourceExerciseInstanceId,
  )
  const exerciseIds = sets.map((set) => set.id).sort()
  const move = { ...request, exerciseIds, clientMutationId: createClientMutationId() }
  // Tried before it is queued, so that the backend never gets a change that the day can't show.
  if (sets.some(isFailedSet) || !pendingMoveOf(day, move, Date.now())) return false

  const isSameLog = captureLogGeneration(state)
  const isStored = await queuePendingExerciseChangeDrill(state, move)
  if (!isSameLog()) return false
  const dayId = findSet(state, exerciseIds[0])?.day.dayId ?? move.dayId
  if (isStored && applyExerciseDrillChangeOverlay(state, { ...move, dayId }).length === exerciseIds.length) return true

  const entry = state.pendingExerciseMutations.find((queued) => queued.clientMutationId === move.clientMutationId)
  if (entry) {
    withdrawExerciseMutation(state, entry.exerciseId, 'changeDrill')
    // A reply may have laid the move over the day before another phone's set came, with which it no longer fits.
    if (day) undoRefusedSetChange(state, entry, { ...day, dayId })
  }
  return false
}
