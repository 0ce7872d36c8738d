import type { ChangeDrillRequest } from '@/domain/api/set-wire'
import { createClientMutationId } from '@/services/api/client-ids'
import { isProtectedDayId } from '../store/day-lookups'
import type { TrainingLogState } from '../store/training-log-state'
import { coalesceExerciseMutation } from './coalesce-sets'
import { newExerciseMutationHeader } from './entry-fields'
import { queuesOf } from './log-queues'
import { type PendingExerciseMutation, targetDayIdOf } from './queue-entries'

function foldsIntoQueued(queue: readonly PendingExerciseMutation[], { kind, exerciseId }: PendingExerciseMutation) {
  const isOfSet = (queued: PendingExerciseMutation) => queued.exerciseId === exerciseId && queued.state === 'pending'
  return (kind === 'save' || kind === 'delete') && queue.some(isOfSet)
}

/** True once the change is stored. When it can't be, the queue is as it was, unless more was queued meanwhile. */
export async function queuePendingExerciseMutation(
  state: TrainingLogState,
  entry: PendingExerciseMutation,
): Promise<boolean> {
  const { exercises: journal, days } = queuesOf(state)
  const isSameOwner = journal.captureOwner()
  // A set that outlived its day's create would wait for ever for the backend to know that day.
  const mayOutliveDay = !days.isStored() && isProtectedDayId(state, targetDayIdOf(entry))
  if (mayOutliveDay && !((await days.ensureStored()) && isSameOwner())) return false
  if (foldsIntoQueued(state.pendingExerciseMutations, entry)) {
    // Another tab may have sent or changed the entry that this one still takes for unsent.
    await journal.catchUp()
    if (!isSameOwner()) return false
  }
  return journal.enqueue(coalesceExerciseMutation(state.pendingExerciseMutations, entry), { rollBack: true })
}

export function queuePendingExerciseDelete(
  state: TrainingLogState,
  exerciseId: string,
  dayId: string,
  drillId: number,
): Promise<boolean> {
  const header = newExerciseMutationHeader(createClientMutationId())
  return queuePendingExerciseMutation(state, { ...header, kind: 'delete', exerciseId, dayId, drillId })
}

export function queuePendingExerciseReorder(
  state: TrainingLogState,
  dayId: string,
  drillId: number,
  exerciseIds: readonly string[],
): Promise<boolean> {
  return queuePendingExerciseMutation(state, {
    ...newExerciseMutationHeader(createClientMutationId()),
    kind: 'reorder',
    exerciseId: `reorder:${dayId}:${drillId}`,
    dayId,
    drillId,
    exerciseIds: [...exerciseIds],
  })
}

export function queuePendingExerciseChangeDrill(state: TrainingLogState, move: ChangeDrillRequest): Promise<boolean> {
  const clientMutationId = move.clientMutationId || createClientMutationId()
  return queuePendingExerciseMutation(state, {
    ...newExerciseMutationHeader(clientMutationId),
    kind: 'changeDrill',
    exerciseId: `change-drill:${move.dayId}:${move.sourceExerciseInstanceId}:${clientMutationId}`,
    payload: { ...move, clientMutationId },
  })
}
