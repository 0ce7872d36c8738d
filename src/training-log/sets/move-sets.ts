import type { ChangeDrillRequest } from '@/domain/api/set-wire'
import { wasSetRefused } from '@/domain/sets/optimistic-sync'
import { createClientMutationId } from '@/services/api/client-ids'
import { applyDayPatch } from '../store/day-edits'
import { getDayById } from '../store/day-lookups'
import { refreshLocalDrillInsights } from '../store/local-insights'
import { findSet } from '../store/set-lookups'
import { captureLogGeneration, type TrainingLogState } from '../store/training-log-state'
import { recomputeDayMuscleScores } from './day-scores'
import { pendingMoveOf } from './pending-move'
import { queuePendingExerciseChangeDrill } from './queue/queue-set-changes'
import { undoRefusedSetChange } from './queue/refused-set-change'
import { withdrawExerciseMutation } from './queue/set-entries'
import { dismissPossibleRecords } from './record-notice'

/** False, with nothing changed, when the day no longer fits the move. */
function applyExerciseDrillChangeOverlay(state: TrainingLogState, move: ChangeDrillRequest): boolean {
  const moved = pendingMoveOf(getDayById(state, move.dayId), move, Date.now())
  if (!moved) return false
  dismissPossibleRecords(moved.movedIds)
  applyDayPatch(state, move.dayId, moved.changes)
  recomputeDayMuscleScores(state, move.dayId)
  refreshLocalDrillInsights(state, [move.sourceDrillId, move.targetDrillId])
  return true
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
  if (sets.some(wasSetRefused) || !pendingMoveOf(day, move, Date.now())) return false

  const isSameLog = captureLogGeneration(state)
  const isStored = await queuePendingExerciseChangeDrill(state, move)
  if (!isSameLog()) return false
  const dayId = findSet(state, exerciseIds[0])?.day.dayId ?? move.dayId
  if (isStored && applyExerciseDrillChangeOverlay(state, { ...move, dayId })) return true

  const entry = state.pendingExerciseMutations.find((queued) => queued.clientMutationId === move.clientMutationId)
  if (entry) {
    withdrawExerciseMutation(state, entry.exerciseId, 'changeDrill')
    // A reply may have laid the move over the day before another phone's set came, with which it no longer fits.
    if (day) undoRefusedSetChange(state, entry, { ...day, dayId })
  }
  return false
}
