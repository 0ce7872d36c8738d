import { hydrateDayIds } from '@/services/day-ids'
import { applyPendingDayMutationsOverlay } from './days/day-overlay'
import { finishRekeying } from './days/day-rekey'
import { dropAbandonedDays } from './days/day-removal'
import { restoreClearedDays } from './days/unknown-days'
import { applyPendingDrillMutationsOverlay } from './own-drills/materialize-drill'
import { applyPendingSettingsMutationsOverlay } from './preferences/settings-overlay'
import { queuePendingExerciseDelete } from './sets/queue/queue-set-changes'
import {
  lacksQueuedSets,
  requeueLostSets,
  requeueRefusedSets,
  resendRefusedSets,
  storeRequeuedSets,
} from './sets/queue/requeue-sets'
import { applyPendingExerciseMutationsOverlay } from './sets/queue/set-overlay'
import { dropWithdrawnSets } from './sets/queue/withdrawn-sets'
import { bindToState } from './store/bind-to-state'
import { ensureDayQueueStored, persistPendingDayMutations, queuesOf } from './store/log-queues'
import type { TrainingLogState } from './store/training-log-state'

function showStoredDayQueue(state: TrainingLogState): void {
  finishRekeying(state)
  applyPendingDayMutationsOverlay(state)
}

/** The sets come between the days: a cleared day must be back for them, and only they tell which day was given up. */
function showStoredSetQueue(state: TrainingLogState): void {
  finishRekeying(state)
  if (lacksQueuedSets(state)) requeueLostSets(state)
  else {
    dropWithdrawnSets(state)
    requeueRefusedSets(state)
  }
  restoreClearedDays(state)
  applyPendingExerciseMutationsOverlay(state)
  dropAbandonedDays(state)
}

// Each of these rejects when its queue can't be read: an app that opened without it would hide unsent training.

export async function hydratePendingExerciseMutations(state: TrainingLogState): Promise<void> {
  if (await queuesOf(state).exercises.hydrate()) showStoredSetQueue(state)
}

export async function hydratePendingDayMutations(state: TrainingLogState): Promise<void> {
  const [isHydrated] = await Promise.all([queuesOf(state).days.hydrate(), hydrateDayIds()])
  if (isHydrated) showStoredDayQueue(state)
}

/**
 * Reads both queues anew and then, in one go with `replaceDays`, shows them. False, with nothing replaced, when the account
 * has changed meanwhile.
 */
async function rereadWorkoutQueues(state: TrainingLogState, replaceDays: () => void): Promise<boolean> {
  const { days, exercises } = queuesOf(state)
  await hydrateDayIds()
  if (!(await days.hydrate()) || !(await exercises.hydrate())) return false
  replaceDays()
  showStoredDayQueue(state)
  showStoredSetQueue(state)
  return true
}

export async function hydratePendingSettingsMutations(state: TrainingLogState): Promise<void> {
  if (await queuesOf(state).settings.hydrate()) applyPendingSettingsMutationsOverlay(state)
}

export async function hydratePendingDrillMutations(state: TrainingLogState): Promise<void> {
  if (await queuesOf(state).drills.hydrate()) applyPendingDrillMutationsOverlay(state)
}

export function createQueueActions(state: TrainingLogState) {
  return bindToState(state, {
    hydratePendingExerciseMutations,
    hydratePendingDayMutations,
    hydratePendingSettingsMutations,
    hydratePendingDrillMutations,
    ensureDayQueueStored,
    persistPendingDayMutations,
    lacksQueuedSets,
    storeRequeuedSets,
    rereadWorkoutQueues,
    queuePendingExerciseDelete,
    resendRefusedSets,
  })
}
