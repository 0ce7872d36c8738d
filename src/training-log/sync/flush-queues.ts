import type { RetryOptions } from '@/services/queues/retry-pass'
import { applyPendingDayMutationsOverlay } from '../days/day-overlay'
import { retryPendingDayMutations } from '../sending/day-retry'
import { retryPendingDrillMutations } from '../sending/drill-retry'
import { retryPendingExerciseMutations } from '../sending/retry-sets'
import { retryPendingSettingsMutations } from '../sending/settings-retry'
import { type OfflineStores, runForOneAccount } from './offline-stores'

async function retryPrograms({ programStore, trainingLog }: OfflineStores, credential: string, options?: RetryOptions) {
  const queued = programStore.pendingMutations
  await programStore.retryPendingMutations(credential, options)
  // The answers know nothing of the workouts that still wait, and show the loads of before them.
  if (programStore.pendingMutations !== queued) applyPendingDayMutationsOverlay(trainingLog.sharedState())
}

/** Gives every queue its turn, each after those it may refer to. Days go twice: a completion waits for its sets. */
export async function flushPendingMutationQueues(
  stores: OfflineStores,
  credential: string | null | undefined,
  options?: RetryOptions,
): Promise<void> {
  if (!credential) return
  const log = stores.trainingLog.sharedState()
  await runForOneAccount([
    () => retryPendingDrillMutations(log, credential, options),
    () => retryPendingSettingsMutations(log, credential, options),
    () => retryPrograms(stores, credential, options),
    () => stores.sessionTemplateStore.retryPendingMutations(credential, options),
    () => stores.bodyMetricsStore.retryPendingMutations(credential, options),
    () => stores.injuryStore.retryPendingMutations(credential, options),
    () => retryPendingDayMutations(log, credential, options),
    () => retryPendingExerciseMutations(log, credential, options),
    () => retryPendingDayMutations(log, credential, options),
  ])
}
