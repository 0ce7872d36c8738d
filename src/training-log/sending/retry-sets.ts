import { isAnswered, unansweredOf } from '@/services/queues/answered-changes'
import type { RetryOptions } from '@/services/queues/retry-pass'
import { isExerciseMutationHeld } from '../queues/queue-dependencies'
import type { PendingExerciseMutation } from '../queues/queue-entries'
import { queuesOf, retryLogQueue } from '../store/log-queues'
import type { TrainingLogState } from '../store/training-log-state'
import { reconcileRejectedPendingExerciseMutation, sendSetArrangement } from './send-set-arrangements'
import { sendSetWrite } from './send-set-writes'
import { followOtherTabs } from './set-replies'

/** One pass over the queued changes of sets, in their order. */
export async function retryPendingExerciseMutations(
  state: TrainingLogState,
  credential: string | null | undefined,
  options: RetryOptions = {},
): Promise<void> {
  if (!credential) return
  const sendOf = <Entry extends PendingExerciseMutation>(
    entry: Entry,
    liveEntry: () => PendingExerciseMutation | undefined,
  ) => ({
    state,
    credential,
    entry,
    saveReplica: options.saveReplica,
    // An entry that is still the same is of the same kind.
    liveEntry: liveEntry as () => Entry | undefined,
  })

  await retryLogQueue(queuesOf(state).exercises, {
    ...options,
    settleUnsent: (entry) =>
      entry.state === 'rejected_awaiting_refresh'
        ? reconcileRejectedPendingExerciseMutation(state, credential, entry)
        : undefined,
    isHeld: (entry) =>
      entry.state !== 'pending' ||
      (!isAnswered(entry) &&
        isExerciseMutationHeld(
          entry,
          unansweredOf(state.pendingExerciseMutations),
          unansweredOf(state.pendingDayMutations),
          unansweredOf(state.pendingDrillMutations),
        )),
    async send(_, liveEntry) {
      await followOtherTabs(state)
      const entry = liveEntry()
      if (entry?.state !== 'pending') return
      await (entry.kind === 'add' || entry.kind === 'save'
        ? sendSetWrite(sendOf(entry, liveEntry), options)
        : sendSetArrangement(sendOf(entry, liveEntry)))
    },
  })
}
