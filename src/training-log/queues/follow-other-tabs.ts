import { distinct } from '@/domain/basics/lists'
import { replaceDay } from '../store/day-edits'
import type { TrainingLogState } from '../store/training-log-state'
import { queuesOf } from './log-queues'
import { targetDayIdOf } from './queue-entries'

/**
 * Takes over what other tabs have done to the queued changes of sets that both hold. One that they have settled or
 * withdrawn was laid over its day until now, so the day counts as old, to be read again. True when the queue changed.
 */
export async function followSetQueueOfOtherTabs(state: TrainingLogState): Promise<boolean> {
  const before = state.pendingExerciseMutations
  if (!(await queuesOf(state).exercises.catchUp())) return false
  const heldIds = new Set(state.pendingExerciseMutations.map((entry) => entry.clientMutationId))
  const gone = before.filter((entry) => !heldIds.has(entry.clientMutationId))
  for (const dayId of distinct(gone.map(targetDayIdOf))) {
    replaceDay(state, dayId, { detailRevision: 0 }, { historyChanged: false })
  }
  return true
}
