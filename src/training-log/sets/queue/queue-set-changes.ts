import type { ChangeDrillRequest } from '@/domain/api/set-wire'
import { createClientMutationId } from '@/services/api/client-ids'
import { presentDayId, withDayRenamed } from '@/services/day-ids'
import { coalesceExerciseMutation } from '../../queues/coalescing/coalesce-sets'
import { newExerciseMutationHeader } from '../../queues/entry-fields'
import { type PendingExerciseMutation, targetDayIdOf } from '../../queues/queue-entries'
import { isRefusedSet } from '../../queues/unsent-changes'
import { isProtectedDayId } from '../../store/day-lookups'
import { followSetQueueOfOtherTabs } from '../../store/follow-other-tabs'
import { queuesOf } from '../../store/log-queues'
import type { TrainingLogState } from '../../store/training-log-state'
import { undoRefusedSetChange } from './refused-set-change'

function foldsIntoQueued(queue: readonly PendingExerciseMutation[], { kind, exerciseId }: PendingExerciseMutation) {
  const isOfSet = (queued: PendingExerciseMutation) =>
    queued.exerciseId === exerciseId && (queued.state === 'pending' || isRefusedSet(queued))
  return (kind === 'save' || kind === 'delete') && queue.some(isOfSet)
}

/** The edit then goes by the set's revision that is held when it is sent. */
function withRevisionLeftOpen(entry: PendingExerciseMutation): PendingExerciseMutation {
  return entry.kind === 'save' ? { ...entry, payload: { ...entry.payload, expectedRevision: undefined } } : entry
}

/** True once the change is stored. When it can't be, the queue is as it was, unless more was queued meanwhile. */
export async function queuePendingExerciseMutation(
  state: TrainingLogState,
  entry: PendingExerciseMutation,
): Promise<boolean> {
  const { exercises: journal, days } = queuesOf(state)
  const isSameOwner = journal.captureOwner()
  // Where another tab keeps the diary, that may have sent an earlier edit, and the set's new revision is not heard of here.
  let isRevisionKnown = state.isDiaryKeeper()
  // A set that outlived its day's create would wait for ever for the backend to know that day.
  const mayOutliveDay = !days.isStored() && isProtectedDayId(state, targetDayIdOf(entry))
  if (mayOutliveDay && !((await days.ensureStored()) && isSameOwner())) return false
  if (foldsIntoQueued(state.pendingExerciseMutations, entry)) {
    // Another tab may have sent, changed or withdrawn the entry that this one still takes for unsent.
    const caughtUp = await followSetQueueOfOtherTabs(state)
    if (caughtUp === 'unreadable' || !isSameOwner()) return false
    // If it is gone, it may have been confirmed during the wait, with a new revision of the set.
    isRevisionKnown &&= foldsIntoQueued(state.pendingExerciseMutations, entry)
  }
  // After the waits, in which the backend may have given the day another id.
  const dayId = presentDayId(targetDayIdOf(entry))
  const day = state.dayById.get(dayId)
  const change = withDayRenamed(isRevisionKnown ? entry : withRevisionLeftOpen(entry), targetDayIdOf(entry), dayId)
  const queue = coalesceExerciseMutation(state.pendingExerciseMutations, change)
  const isStored = await journal.enqueue(queue, { rollBack: true })
  // A new set shows before it is queued, and is taken back by who logged it.
  if (!isStored && day && entry.kind !== 'add' && isSameOwner()) undoRefusedSetChange(state, entry, day)
  return isStored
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
