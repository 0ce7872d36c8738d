import { captureAccountGeneration } from '@/services/account/account-generation'
import type { SessionCredential } from '@/services/auth/credentials'
import type { RetryOptions } from '@/services/queues/retry-pass'
import { bindToState } from '../store/bind-to-state'
import type { TrainingLogState } from '../store/training-log-state'

/** Changes are queued from the first moment on. What sends them comes later, as no start waits for the backend. */
const retryPass =
  (name: keyof typeof import('./retry-passes').retryPasses) =>
  async (
    state: TrainingLogState,
    credential: SessionCredential | null | undefined,
    options?: RetryOptions,
  ): Promise<void> => {
    const isSameAccount = captureAccountGeneration()
    const { retryPasses } = await import('./retry-passes')
    if (isSameAccount()) await retryPasses[name](state, credential, options)
  }

export function createRetryActions(state: TrainingLogState) {
  return bindToState(state, {
    retryPendingExerciseMutations: retryPass('retryPendingExerciseMutations'),
    retryPendingDayMutations: retryPass('retryPendingDayMutations'),
    retryPendingSettingsMutations: retryPass('retryPendingSettingsMutations'),
    retryPendingDrillMutations: retryPass('retryPendingDrillMutations'),
  })
}
