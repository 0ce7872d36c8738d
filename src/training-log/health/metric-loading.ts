import { distinct, distinctBy } from '@/domain/basics/lists'
import { type BodyMetricEntry, type BodyMetricKey, bodyMetricKeys } from '@/domain/health/body-metric'
import { isWeighingOfDay, latestMetricsOf } from '@/domain/health/metric-list'
import type { ClientSyncBodyMetrics } from '@/domain/sync/sync-client'
import { asPossiblySent } from '@/domain/time/retry-backoff'
import { ApiClient } from '@/services/api/api-client'
import { createClientMutationId } from '@/services/api/client-ids'
import { isOffline } from '@/services/api/network-status'
import { loadLargeCacheEntries } from '@/services/cache/large-cache'
import { getClientMutationId } from '@/services/queues/client-mutation'
import { unrecordedChangeEvent } from '@/services/queues/queue-journal'
import { withMetricSave } from '../queues/metric-queue'
import { type BodyMetricsCacheRecord, bodyMetricsCacheKey, type MetricsState } from './metrics-state'

const historyPageSize = 200

/** Older builds listed the profile's weight as a measurement. */
const profileWeightEntryId = 'profile_bodyweight_latest'

/** Null when the result was no longer wanted after one of the pages. */
async function fetchWholeHistory(
  credential: string,
  metricKey: BodyMetricKey,
  isWanted: () => boolean,
): Promise<BodyMetricEntry[] | null> {
  const entries: BodyMetricEntry[] = []
  let cursor: string | null = null
  do {
    const page = await ApiClient.fetchBodyMetricHistory(credential, metricKey, { cursor, pageSize: historyPageSize })
    if (!isWanted()) return null
    entries.push(...page.entries)
    cursor = page.hasMore ? page.nextCursor : null
  } while (cursor)
  return entries
}

/** The ways in which measurements arrive from the cache and the backend. */
export function createMetricLoading(state: MetricsState) {
  const { entries, journal, completeHistoryMetricKeys } = state
  /** The backend had none of these when it last sent measurements to this tab. */
  let emptyMetricKeys: BodyMetricKey[] = []

  /**
   * One that was stored as unsent and is no longer queued was deleted by another tab, or just before the app died, and goes.
   * But a damaged queue has lost it, so it is queued again.
   */
  function settleUnqueuedEntries(unsentIds: readonly string[]): void {
    const queue = journal.entries.value
    const queuedIds = new Set(queue.map(({ id }) => id))
    const unqueued = entries.value.filter(({ id }) => unsentIds.includes(id) && !queuedIds.has(id))
    if (!journal.lacksEntries()) {
      if (unqueued.length === 0) return
      for (const { id } of unqueued) state.remove(id)
      // Should the backend have one after all, only a full reply brings it back.
      window.dispatchEvent(new Event(unrecordedChangeEvent))
      return
    }
    const saves = unqueued.flatMap((entry) => {
      const { unit, createdAt, updatedAt, ...input } = entry
      return withMetricSave([], { ...input, clientMutationId: createClientMutationId() }, entry)
    })
    // They may have been sent. If they passed for unsent, the backend would never hear of their deletion.
    void journal.enqueue([...queue, ...saves.map(asPossiblySent)])
  }

  /** The disk may have had room for an edit, but not for the list with the measurement that it changes. */
  function restoreEditedEntries(): void {
    for (const queued of journal.entries.value) {
      if (queued.kind === 'update' && !state.find(queued.id)) state.upsert(queued.previousEntry)
    }
  }

  /** Rejects when the queue can't be read. */
  async function hydrateOfflineState(): Promise<void> {
    const isSameOwner = journal.captureOwner()
    // This read waits for all writes under way, also for one of the queue that takes the list along.
    const [[stored]] = await Promise.all([loadLargeCacheEntries([bodyMetricsCacheKey]), journal.hydrate()])
    if (!isSameOwner()) return
    // The next account, or another tab, may have some.
    emptyMetricKeys = []
    const record = stored as Partial<BodyMetricsCacheRecord> | null
    if (Array.isArray(record?.entries)) {
      state.install(record.entries.filter(({ id }) => id !== profileWeightEntryId))
      completeHistoryMetricKeys.value = record.completeHistoryMetricKeys ?? []
    }
    settleUnqueuedEntries(record?.unsentIds ?? [])
    restoreEditedEntries()
    state.applyPendingMutationsOverlay()
  }

  async function ensureLoaded(): Promise<void> {
    if (!state.hasLoaded.value) await hydrateOfflineState()
  }

  /** True when list and queue are both stored. */
  function applyClientSync(part: ClientSyncBodyMetrics): Promise<boolean> {
    state.install(distinctBy([...(part.entries ?? []), ...entries.value], ({ id }) => id))
    if (part.latestByMetricKey) state.latestByMetricKey.value = { ...latestMetricsOf([]), ...part.latestByMetricKey }
    completeHistoryMetricKeys.value = []
    emptyMetricKeys = bodyMetricKeys.filter((key) => part.latestByMetricKey?.[key] === null)
    state.applyPendingMutationsOverlay()
    return state.persistOfflineState()
  }

  /** Takes the backend's record of a workout's weighing in place of any earlier one; true once it is stored. */
  function acceptTrainingEntry(entry: BodyMetricEntry): Promise<boolean> {
    const kept = entries.value.filter((held) => held.id !== entry.id && !isWeighingOfDay(held, entry.contextDayId))
    state.install([...kept, entry])
    return state.persistOfflineState()
  }

  const hasEmptyHistory = (key: BodyMetricKey) =>
    emptyMetricKeys.includes(key) && !entries.value.some((entry) => entry.metricKey === key)

  /**
   * Completes the empty histories too, which spares most lifters a request and a write for each. Rejects when a request
   * fails, changing nothing, or when the history can't be stored.
   */
  async function loadCompleteMetricHistory(
    credential: string | null | undefined,
    metricKey: BodyMetricKey,
    isCurrent: () => boolean = () => true,
  ): Promise<void> {
    if (!credential || isOffline() || !isCurrent() || completeHistoryMetricKeys.value.includes(metricKey)) return
    const isSameOwner = journal.captureOwner()
    const heldText = () =>
      JSON.stringify([
        entries.value.filter((entry) => entry.metricKey === metricKey),
        state.pendingMutations.value.map(getClientMutationId),
      ])
    const heldBefore = heldText()
    const history = await fetchWholeHistory(credential, metricKey, () => isSameOwner() && isCurrent())
    if (!history || !isSameOwner()) return
    // The pages may be older than what was confirmed or synchronised while they were on their way.
    if (heldText() !== heldBefore) return loadCompleteMetricHistory(credential, metricKey, isCurrent)
    state.install([...entries.value.filter((entry) => entry.metricKey !== metricKey), ...history])
    const completedKeys = [metricKey, ...bodyMetricKeys.filter(hasEmptyHistory)]
    completeHistoryMetricKeys.value = distinct([...completeHistoryMetricKeys.value, ...completedKeys])
    state.applyPendingMutationsOverlay()
    if ((await state.persistOfflineState()) || !isSameOwner()) return
    completeHistoryMetricKeys.value = completeHistoryMetricKeys.value.filter((key) => !completedKeys.includes(key))
    throw new Error('Body metric history could not be saved on this device')
  }

  return { hydrateOfflineState, ensureLoaded, applyClientSync, acceptTrainingEntry, loadCompleteMetricHistory }
}
