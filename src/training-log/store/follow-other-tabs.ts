import { distinct } from '@/domain/basics/lists'
import { hydrateDayIds } from '@/services/day-ids'
import { getClientMutationId } from '@/services/queues/client-mutation'
import type { CatchUp } from '@/services/queues/stored-queue'
import { targetDayIdOf } from '../queues/queue-entries'
import { distrustDay } from './day-edits'
import { queuesOf } from './log-queues'
import type { TrainingLogState } from './training-log-state'

/**
 * Runs `follow`, which takes over what other tabs have done to the queued changes of workouts. One that they have settled
 * or withdrawn was laid over its day until now.
 */
async function distrustSettledDays(state: TrainingLogState, follow: () => Promise<CatchUp>): Promise<CatchUp> {
  const before = [...state.pendingDayMutations, ...state.pendingExerciseMutations]
  const result = await follow()
  const heldIds = new Set([...state.pendingDayMutations, ...state.pendingExerciseMutations].map(getClientMutationId))
  const gone = before.filter((entry) => !heldIds.has(getClientMutationId(entry)))
  const dayIds = gone.map((entry) => ('dayId' in entry ? entry.dayId : targetDayIdOf(entry)))
  for (const dayId of distinct(dayIds)) distrustDay(state, dayId)
  return result
}

export function followSetQueueOfOtherTabs(state: TrainingLogState): Promise<CatchUp> {
  return distrustSettledDays(state, queuesOf(state).exercises.catchUp)
}

export async function followDayQueueOfOtherTabs(state: TrainingLogState): Promise<CatchUp> {
  if (state.pendingDayMutations.length === 0) return 'unchanged'
  const caughtUp = await distrustSettledDays(state, queuesOf(state).days.catchUp)
  // The backend may have given a day that is no longer to be created an id of its own.
  if (caughtUp === 'changed') await hydrateDayIds()
  return caughtUp
}
