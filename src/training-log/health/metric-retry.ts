import type { BodyMetricReply } from '@/domain/api/health-wire'
import type { BodyMetricEntry } from '@/domain/health/body-metric'
import { captureAccountGeneration } from '@/services/account/account-generation'
import { ApiClient } from '@/services/api/api-client'
import { errorStatusOf } from '@/services/api/api-error'
import { rememberDeletion } from '@/services/deleted-records'
import { noteAnswered } from '@/services/queues/answered-changes'
import { unrecordedChangeEvent } from '@/services/queues/queue-journal'
import { type RetryOptions, runRetryPass } from '@/services/queues/retry-pass'
import { isRejectedForGood } from '@/services/queues/send-failure'
import { clearHealthVersion, isSameHealthVersion } from '../queues/health-queue'
import { followUpOf, type PendingBodyMetricMutation } from '../queues/metric-queue'
import type { MetricsState } from './metrics-state'

function entryOf(reply: Partial<BodyMetricReply> | null): BodyMetricEntry {
  if (!reply?.entry) throw new Error('The reply holds no body metric')
  return reply.entry
}

/** The measurement as the backend holds it afterwards; null when it is gone. */
async function sendMutation(credential: string, mutation: PendingBodyMetricMutation): Promise<BodyMetricEntry | null> {
  if (mutation.kind === 'save') return entryOf(await ApiClient.saveBodyMetric(credential, mutation.payload))
  if (mutation.kind === 'update') return entryOf(await ApiClient.updateBodyMetric(credential, mutation.payload))
  const isSameAccount = captureAccountGeneration()
  const { success } = await ApiClient.deleteBodyMetric(credential, mutation.payload)
  if (success === false) throw new Error('The measurement is not deleted yet')
  // A workout's weighing has the workout's id, and so has the one that may replace it later.
  if (mutation.previousEntry.contextDayId || !isSameAccount()) return null
  if (!(await rememberDeletion('bodyMetric', mutation.id))) throw new Error('The deletion could not be remembered')
  return null
}

/** A measurement that the backend doesn't know was deleted elsewhere, and no later reply may come to say so. */
function entryAfterRejection(mutation: PendingBodyMetricMutation, error: unknown): BodyMetricEntry | null {
  return mutation.kind === 'save' || errorStatusOf(error) === 404 ? null : mutation.previousEntry
}

export function createMetricRetry(state: MetricsState) {
  const { journal } = state

  const clearPendingMutation = (mutation: PendingBodyMetricMutation) => clearHealthVersion(journal, mutation)

  /** True when another change has taken the answered one's place in the queue. */
  async function settle(mutation: PendingBodyMetricMutation, entry: BodyMetricEntry | null): Promise<boolean> {
    const followUp = mutation.kind === 'save' && entry ? followUpOf(mutation, entry) : null
    if (entry) state.upsert(entry, mutation.id)
    else state.remove(mutation.id)
    const withoutSettled = () =>
      journal.entries.value.flatMap((queued) => (isSameHealthVersion(queued, mutation) ? (followUp ?? []) : queued))
    // The reply knows nothing of the changes that still wait behind it.
    state.applyMutations(withoutSettled().filter(({ id }) => id === (entry?.id ?? mutation.id)))
    // Were it to leave the queue first, a kill would hide the measurement until the next synchronisation.
    if (!(await state.persistOfflineState())) return false
    if (followUp) await journal.enqueue(withoutSettled())
    else await clearPendingMutation(mutation)
    return followUp !== null
  }

  async function retryPendingMutations(
    credential: string | null | undefined,
    options: RetryOptions = {},
  ): Promise<void> {
    if (!credential) return
    // What another tab has taken back must not be sent from here.
    if (journal.entries.value.length > 0 && (await journal.catchUp()) === 'changed')
      state.applyPendingMutationsOverlay()
    let isFollowed = false
    await runRetryPass({
      journal,
      ...options,
      // Of two edits, the last to arrive wins.
      isHeld: (mutation) => journal.entries.value.find(({ id }) => id === mutation.id) !== mutation,
      isRunning: state.retryingPendingMutations,
      isSameEntry: isSameHealthVersion,
      async send(mutation, liveEntry) {
        const isLive = () => liveEntry() !== undefined
        try {
          const entry = await sendMutation(credential, mutation)
          noteAnswered(mutation)
          if (isLive()) isFollowed = (await settle(mutation, entry)) || isFollowed
        } catch (error) {
          console.warn('[bodyMetricsStore] Pending metric mutation failed:', error)
          if (!isRejectedForGood(error) || !isLive()) return
          // What is put back may be an edit that was never sent. Only a full reply tells what the backend has.
          window.dispatchEvent(new Event(unrecordedChangeEvent))
          await settle(mutation, entryAfterRejection(mutation, error))
        }
      },
    })
    if (isFollowed) await retryPendingMutations(credential, options)
  }

  return retryPendingMutations
}
