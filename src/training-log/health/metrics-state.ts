import { type Ref, shallowRef, toRef } from 'vue'
import type { BodyMetricEntry, BodyMetricKey } from '@/domain/health/body-metric'
import { editedMetric, latestMetricsOf, newestMetricFirst } from '@/domain/health/metric-list'
import { unansweredOf } from '@/services/queues/answered-changes'
import { createQueueJournal } from '@/services/queues/queue-journal'
import { neverAttempted } from '../queues/entry-fields'
import { metricEditsSince, type PendingBodyMetricMutation } from '../queues/metric-queue'
import { useTrainingLogStore } from '../training-log-store'

export const bodyMetricsCacheKey = 'body-metrics-v2'

export interface BodyMetricsCacheRecord {
  entries: readonly BodyMetricEntry[]
  completeHistoryMetricKeys: BodyMetricKey[]
  /** The new ones that the backend had yet to confirm. */
  unsentIds?: readonly string[]
}

export type MetricsState = ReturnType<typeof createMetricsState>

/** The list of measurements and its queue. Lists are replaced, never edited. */
export function createMetricsState() {
  const refs = {
    /** The log holds both, because workouts and weighings change what the other shows. */
    entries: toRef(useTrainingLogStore(), 'bodyMetrics'),
    latestByMetricKey: shallowRef(latestMetricsOf([])),
    hasLoaded: shallowRef(false),
    pendingMutations: toRef(useTrainingLogStore(), 'pendingBodyMetricMutations') as Ref<PendingBodyMetricMutation[]>,
    retryingPendingMutations: shallowRef(false),
    /** The keys whose whole history has been fetched since the last synchronisation that brought measurements. */
    completeHistoryMetricKeys: shallowRef<BodyMetricKey[]>([]),
  }
  const { entries, pendingMutations, completeHistoryMetricKeys } = refs
  const journal = createQueueJournal({
    key: 'training-pending-body-metrics',
    entries: pendingMutations,
    subjectOf: ({ id }) => id,
    editsSince: metricEditsSince,
    isRequeuedWhenDamaged: true,
    normalize: (stored) => stored.map((entry) => ({ ...neverAttempted, ...entry })),
  })

  function install(list: readonly BodyMetricEntry[]): void {
    entries.value = newestMetricFirst(list)
    refs.latestByMetricKey.value = latestMetricsOf(entries.value)
    refs.hasLoaded.value = true
  }

  function upsert(entry: BodyMetricEntry, replacedId?: string): void {
    install([...entries.value.filter(({ id }) => id !== entry.id && id !== replacedId), entry])
  }

  function remove(id: string): void {
    install(entries.value.filter((entry) => entry.id !== id))
  }

  const find = (id: string) => entries.value.find((entry) => entry.id === id)

  /** Shows what queued changes make of the measurements, in their order. An update brings no deleted one back. */
  function applyMutations(mutations: readonly PendingBodyMetricMutation[]): void {
    for (const queued of mutations) {
      if (queued.kind === 'update') {
        const known = find(queued.id)
        if (known) upsert(editedMetric(known, queued.payload, new Date().toISOString()))
      } else if (queued.kind === 'save' && !queued.deleteAfterCreate) upsert(queued.optimisticEntry)
      else remove(queued.id)
    }
  }

  const applyPendingMutationsOverlay = () => applyMutations(pendingMutations.value)

  /** With the queue: a measurement that only the list kept through a kill would show, and never be sent. */
  function persistOfflineState(): Promise<boolean> {
    // Another tab that keeps the diary may have sent what passes for unsent here.
    const unsent = useTrainingLogStore().isDiaryKeeper() ? unansweredOf(pendingMutations.value) : []
    const record: BodyMetricsCacheRecord = {
      entries: entries.value,
      completeHistoryMetricKeys: completeHistoryMetricKeys.value,
      unsentIds: unsent.filter(({ kind }) => kind === 'save').map(({ id }) => id),
    }
    return journal.persist(new Map([[bodyMetricsCacheKey, JSON.stringify(record)]]))
  }

  function reset(): void {
    journal.reset()
    install([])
    refs.hasLoaded.value = false
    refs.retryingPendingMutations.value = false
    completeHistoryMetricKeys.value = []
  }

  return {
    ...refs,
    refs,
    journal,
    install,
    upsert,
    remove,
    find,
    applyMutations,
    applyPendingMutationsOverlay,
    persistOfflineState,
    reset,
  }
}
