import { hydrateDayIds } from '@/services/day-ids'
import { applyPendingDayMutationsOverlay } from '../days/day-overlay'
import { dropAbandonedDays } from '../days/day-removal'
import { applyPendingDrillMutationsOverlay } from '../own-drills/materialize-drill'
import { applyPendingSettingsMutationsOverlay } from '../preferences/settings-overlay'
import { applyPendingExerciseMutationsOverlay } from '../sets/queue/set-overlay'
import { restoreClearedDays } from '../sets/queue/unknown-days'
import { dropWithdrawnSets } from '../sets/queue/withdrawn-sets'
import { bindToState } from '../store/bind-to-state'
import { finishRekeying } from '../store/day-rekey'
import type { TrainingLogState } from '../store/training-log-state'
import { distrustSettledDays, followQueuesOfOtherTabs } from './follow-other-tabs'
import { ensureDayQueueStored, queuesOf } from './log-queues'
import { queuePendingExerciseDelete } from './queue-set-changes'

// Each of these rejects when its queue can't be read: an app that opened without it would hide unsent training.

export async function hydratePendingExerciseMutations(state: TrainingLogState): Promise<void> {
  if (!(await distrustSettledDays(state, queuesOf(state).exercises.hydrate))) return
  finishRekeying(state)
  dropWithdrawnSets(state)
  restoreClearedDays(state)
  applyPendingExerciseMutationsOverlay(state)
  dropAbandonedDays(state)
}

export async function hydratePendingDayMutations(state: TrainingLogState): Promise<void> {
  const [isHydrated] = await Promise.all([distrustSettledDays(state, queuesOf(state).days.hydrate), hydrateDayIds()])
  if (!isHydrated) return
  finishRekeying(state)
  applyPendingDayMutationsOverlay(state)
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
    followQueuesOfOtherTabs,
    queuePendingExerciseDelete,
  })
}
