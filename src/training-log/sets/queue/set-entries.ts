import type { AddExerciseRequest } from '@/domain/api/set-wire'
import type { SetChanges } from '@/domain/sets/set-change'
import { loadSetupSnapshotPatch } from '@/domain/sets/set-patch'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { createClientMutationId } from '@/services/api/client-ids'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { newExerciseMutationHeader } from '../../queues/entry-fields'
import type { DayOutline, ExerciseSavePayload, PendingExerciseMutation } from '../../queues/queue-entries'
import { getDayById } from '../../store/day-lookups'
import { persistPendingExerciseMutations } from '../../store/log-queues'
import { findSet, type HeldSet } from '../../store/set-lookups'
import type { TrainingLogState } from '../../store/training-log-state'
import { checkLocalSetMutation } from '../local-set-check'
import { queuePendingExerciseMutation } from './queue-set-changes'

function entryOf<Payload extends { clientMutationId?: string }>(exerciseId: string, payload: Payload) {
  const clientMutationId = payload.clientMutationId || createClientMutationId()
  return { ...newExerciseMutationHeader(clientMutationId), exerciseId, payload: { ...payload, clientMutationId } }
}

export function outlineOf({ date, entryMode, registered, startedAt, ownWeight }: TrainingDay): DayOutline {
  const outline = { date, entryMode, registeredAt: registered, ownWeight }
  const isStartGiven = entryMode === 'historical' && startedAt !== null && startedAt <= registered
  return isStartGiven ? { ...outline, startedAt } : outline
}

/** True once the new set is queued and stored. */
export async function queuePendingExerciseAdd(
  state: TrainingLogState,
  exerciseId: string,
  request: AddExerciseRequest,
): Promise<boolean> {
  const day = getDayById(state, request.dayId)
  const drill = useCatalogStore().getDrillById(request.drillId)
  const payload = checkLocalSetMutation({ operation: 'add', payload: request, day, drill })
  if (!payload || !day) return false
  return queuePendingExerciseMutation(state, {
    ...entryOf(exerciseId, payload),
    kind: 'add',
    dayOutline: outlineOf(day),
  })
}

/** The payload to queue for an edit of a held set; null when it is refused. */
export function checkSetEdit({ day, set }: HeldSet, changes: SetChanges): ExerciseSavePayload | null {
  const drill = useCatalogStore().getDrillById(set.drillId)
  const edit = { ...changes, dayId: changes.dayId ?? day.dayId, drillId: changes.drillId ?? set.drillId }
  const payload = checkLocalSetMutation({ operation: 'update', payload: edit, day, drill, existing: set })
  // Said in the payload, or folding it into an unsent add would keep the snapshot of the former load.
  return payload && { ...payload, ...loadSetupSnapshotPatch(set, payload) }
}

/** True once the edit is queued and stored. */
export async function queuePendingExerciseSave(
  state: TrainingLogState,
  exerciseId: string,
  changes: SetChanges,
): Promise<boolean> {
  const held = findSet(state, exerciseId)
  const payload = held && checkSetEdit(held, changes)
  if (!held || !payload) return false
  return queuePendingExerciseMutation(state, { ...entryOf(held.set.id, payload), kind: 'save' })
}

/** Drops a change that the lifter was told has failed. Unlike a cleared entry, it stays out when the write fails. */
export function withdrawExerciseMutation(
  state: TrainingLogState,
  exerciseId: string,
  kind: PendingExerciseMutation['kind'],
): void {
  const isWithdrawn = (entry: PendingExerciseMutation) => entry.exerciseId === exerciseId && entry.kind === kind
  if (!state.pendingExerciseMutations.some(isWithdrawn)) return
  state.pendingExerciseMutations = state.pendingExerciseMutations.filter((entry) => !isWithdrawn(entry))
  void persistPendingExerciseMutations(state)
}
