import type { DayCompletionPayload, DayReopenPayload, DayUpdatePayload, DeleteDayOptions } from '@/domain/api/day-wire'
import type { ProgramSessionCompletionPayload } from '@/domain/plans/plan-request-types'
import {
  coalesceDayCompletion,
  coalesceDayDelete,
  coalesceDayReopen,
  coalesceDayUpdate,
  coalesceProgramSessionCompletion,
  type DayMutationKind,
  findDayMutation,
} from '../queues/coalescing/coalesce-days'
import type { PendingDayMutation, ProgramCompletionProjection } from '../queues/queue-entries'
import { followDayQueueOfOtherTabs } from '../store/follow-other-tabs'
import { queuesOf } from '../store/log-queues'
import type { TrainingLogState } from '../store/training-log-state'

/** True once the update is stored. When it can't be, the queue is as it was, unless more was queued meanwhile. */
export async function queuePendingDayUpdate(state: TrainingLogState, payload: DayUpdatePayload): Promise<boolean> {
  // Another tab may have replaced the queued update that this one is about to fold into.
  if (findDayMutation(state.pendingDayMutations, payload.dayId, 'update')) {
    const isSameOwner = queuesOf(state).days.captureOwner()
    const caughtUp = await followDayQueueOfOtherTabs(state)
    if (caughtUp === 'unreadable' || !isSameOwner()) return false
  }
  return queuesOf(state).days.enqueue(coalesceDayUpdate(state.pendingDayMutations, payload), { rollBack: true })
}

/** Nobody waits for the write. When it fails, the change stays in memory and is stored with the next one. */
export function replaceDayQueue(state: TrainingLogState, queue: PendingDayMutation[]): void {
  void queuesOf(state).days.enqueue(queue)
}

export function queuePendingDayDelete(state: TrainingLogState, dayId: string, options?: DeleteDayOptions): void {
  replaceDayQueue(state, coalesceDayDelete(state.pendingDayMutations, dayId, options))
}

export function queuePendingProgramSessionCompletion(
  state: TrainingLogState,
  payload: ProgramSessionCompletionPayload,
  projection: ProgramCompletionProjection,
): void {
  replaceDayQueue(state, coalesceProgramSessionCompletion(state.pendingDayMutations, payload, projection))
}

export function queuePendingDayCompletion(state: TrainingLogState, payload: DayCompletionPayload): void {
  const day = state.dayById.get(payload.dayId)
  replaceDayQueue(state, coalesceDayCompletion(state.pendingDayMutations, payload, day))
}

export function queuePendingDayReopen(
  state: TrainingLogState,
  payload: DayReopenPayload,
  replacedDraftDayIds: readonly string[] = [],
): void {
  replaceDayQueue(state, coalesceDayReopen(state.pendingDayMutations, payload, replacedDraftDayIds))
}

/** False when a newer change has taken the place of the given mutation, or when the write fails and it is back. */
export function clearPendingDayMutation(
  state: TrainingLogState,
  dayId: string,
  kind: DayMutationKind,
  clientMutationId?: string,
): Promise<boolean> {
  return queuesOf(state).days.clear((entry) => entry.dayId === dayId && entry.kind === kind, clientMutationId)
}
