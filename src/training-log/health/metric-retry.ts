import type { BodyMetricReply } from '@/domain/api/health-wire'
import type { BodyMetricEntry } from '@/domain/health/body-metric'
import { ApiClient } from '@/services/api/api-client'
import { errorStatusOf } from '@/services/api/api-error'
import { type RetryOptions, runRetryPass } from '@/services/queues/retry-pass'
import { isRejectedForGood } from '@/services/queues/send-failure'
import { clearHealthVersion, isSameHealthVersion } from './health-queue'
import type { PendingBodyMetricMutation, PendingBodyMetricSave } from './metric-queue'
import type { MetricsState } from './metrics-state'

function entryOf(reply: Partial<BodyMetricReply> | null): BodyMetricEntry {
  if (!reply?.entry) throw new Error('The reply holds no body metric')
  return reply.entry
}

async function sendSave(credential: string, save: PendingBodyMetricSave, isLive: () => boolean) {
  const saved = entryOf(await ApiClient.saveBodyMetric(credential, save.payload))
  if (!isLive()) return saved
  const followUp = {
    id: saved.id,
    clientMutationId: save.followUpClientMutationId ?? save.postCreateUpdate?.clientMutationId,
  }
  if (save.deleteAfterCreate) {
    await ApiClient.deleteBodyMetric(credential, followUp)
    return null
  }
  if (!save.postCreateUpdate) return saved
  return entryOf(await ApiClient.updateBodyMetric(credential, { ...save.postCreateUpdate, ...followUp }))
}

/** The measurement as the backend holds it afterwards; null when it is gone. */
async function sendMutation(
  credential: string,
  mutation: PendingBodyMetricMutation,
  isLive: () => boolean,
): Promise<BodyMetricEntry | null> {
  if (mutation.kind === 'save') return sendSave(credential, mutation, isLive)
  if (mutation.kind === 'update') return entryOf(await ApiClient.updateBodyMetric(credential, mutation.payload))
  await ApiClient.deleteBodyMetric(credential, mutation.payload)
  return null
}

/** A measurement that the backend doesn't know was deleted elsewhere, and no later reply may come to say so. */
function entryAfterRejection(mutation: PendingBodyMetricMutation, error: unknown): BodyMetricEntry | null {
  return mutation.kind === 'save' || errorStatusOf(error) === 404 ? null : mutation.previousEntry
}

export function createMetricRetry(state: MetricsState) {
  const { journal } = state

  const clearPendingMutation = (mutation: PendingBodyMetricMutation) => clearHealthVersion(journal, mutation)

  async function settle(mutation: PendingBodyMetricMutation, entry: BodyMetricEntry | null): Promise<void> {
    if (entry) state.upsert(entry, mutation.id)
    else state.remove(mutation.id)
    // Were it to leave the queue first, a kill would hide the measurement until the next synchronisation.
    await state.persistEntriesCache()
    await clearPendingMutation(mutation)
  }

  async function retryPendingMutations(
    credential: string | null | undefined,
    { force }: RetryOptions = {},
  ): Promise<void> {
    if (!credential) return
    await runRetryPass({
      journal,
      force,
      isRunning: state.retryingPendingMutations,
      isSameEntry: isSameHealthVersion,
      async send(mutation, liveEntry) {
        const isLive = () => liveEntry() !== undefined
        try {
          const entry = await sendMutation(credential, mutation, isLive)
          if (isLive()) await settle(mutation, entry)
        } catch (error) {
          console.warn('[bodyMetricsStore] Pending metric mutation failed:', error)
          if (isRejectedForGood(error) && isLive()) await settle(mutation, entryAfterRejection(mutation, error))
        }
      },
    })
  }

  return { retryPendingMutations, clearPendingMutation }
}
