import type { DeleteByIdRequest, SaveBodyMetricRequest, UpdateBodyMetricRequest } from '@/domain/api/health-wire'
import { plainCopy } from '@/domain/basics/unknown-values'
import type { BodyMetricEntry } from '@/domain/health/body-metric'
import { buildBodyMetricEntry } from '@/domain/health/build-body-metric-entry'
import { editedMetric } from '@/domain/health/metric-list'
import { asPossiblySent } from '@/domain/time/retry-backoff'
import { roundedOwnWeight } from '@/domain/units/body-weight'
import { MessageError } from '@/locales/message-error'
import { randomBase36 } from '@/services/api/client-ids'
import { isWeighingQueued } from '../days/training-bodyweights'
import { identified } from '../queues/entry-fields'
import {
  type PendingBodyMetricMutation,
  withMetricDelete,
  withMetricSave,
  withMetricUpdate,
} from '../queues/metric-queue'
import { useTrainingLogStore } from '../training-log-store'
import type { MetricView } from './metric-view'
import type { MetricsState } from './metrics-state'

export interface TrainingBodyweightInput {
  /** Kilograms, also as text, or a weight with its unit. */
  value: BodyMetricEntry['value'] | string
  contextDayId?: string | null
  note?: string | null
}

const isTrainingBodyweight = ({ metricKey, contextDayId }: SaveBodyMetricRequest) =>
  metricKey === 'bodyweight' && Boolean(contextDayId)

/** The user's changes. Each shows at once and resolves once it is stored. One that can't be is taken back, and rejects. */
export function createMetricChanges(state: MetricsState, view: MetricView) {
  const queue = state.pendingMutations

  function show(id: string, entry: BodyMetricEntry | undefined): void {
    if (entry) state.upsert(entry)
    else state.remove(id)
  }

  /** The queue goes first and alone: it is small, and must get to the disk even where the list no longer does. */
  async function showAndStore(
    id: string,
    entry: BodyMetricEntry | undefined,
    next: PendingBodyMetricMutation[],
  ): Promise<void> {
    const isSameOwner = state.journal.captureOwner()
    const before = state.find(id)
    show(id, entry)
    const isStored = await state.journal.enqueue(next, { rollBack: true })
    if (!isSameOwner()) return
    if (!isStored) {
      // A synchronisation may have shown the change anew meanwhile, or have taken the measurement away.
      const isShown = Boolean(state.find(id)) === Boolean(entry)
      if (isShown) show(id, before)
      throw new Error('The change of a measurement could not be stored')
    }
    if ((entry ?? before)?.metricKey === 'bodyweight') {
      const log = useTrainingLogStore()
      if (entry) log.giveProfileNewestWeight(view.entriesForMetric('bodyweight'))
      log.followChangedWeighings(before)
    }
    void state.persistOfflineState()
  }

  /** A workout may have copied the weight. Then the backend must hear of it, even if it is unsent, to correct the workout. */
  function mayBeCopied(id: string): boolean {
    const entry = state.find(id)
    if (entry?.metricKey !== 'bodyweight') return false
    const { measuredAt, createdAt } = entry
    return useTrainingLogStore().days.some(({ registered }) => registered >= measuredAt || registered >= createdAt)
  }

  const queueWithSent = (id: string) => queue.value.map((entry) => (entry.id === id ? asPossiblySent(entry) : entry))

  /** A workout's weighing is that day's own weight, so it travels as an update of the day. */
  async function registerTrainingBodyweight(input: TrainingBodyweightInput): Promise<BodyMetricEntry | undefined> {
    const ownWeight = roundedOwnWeight(input.value)
    const dayId = input.contextDayId
    if (!ownWeight || !dayId) throw new Error('Invalid workout bodyweight')
    const bodyweightRegistration = { registeredAt: new Date().toISOString(), note: input.note ?? null }
    await useTrainingLogStore().apiUpdateDay({ dayId, ownWeight, bodyweightRegistration })
    return view.entriesForMetric('bodyweight').find((entry) => entry.contextDayId === dayId)
  }

  async function saveMetric(request: SaveBodyMetricRequest): Promise<BodyMetricEntry | undefined> {
    if (isTrainingBodyweight(request)) return registerTrainingBodyweight(request)
    const input = identified(plainCopy(request))
    const id = input.id || `body_metric_${Date.now()}_${randomBase36().slice(0, 8)}`
    const entry = buildBodyMetricEntry({ ...input, id }, new Date().toISOString())
    await showAndStore(id, entry, withMetricSave(queue.value, input, entry))
    return entry
  }

  async function updateMetric(request: UpdateBodyMetricRequest): Promise<BodyMetricEntry | undefined> {
    const input = identified(plainCopy(request))
    const previousEntry = view.entriesForMetric('bodyweight').find(({ id }) => id === input.id) ?? state.find(input.id)
    if (!previousEntry) throw new Error('Body metric not found')
    if (isTrainingBodyweight(previousEntry)) {
      return registerTrainingBodyweight({ ...input, contextDayId: previousEntry.contextDayId })
    }
    const optimisticEntry = editedMetric(previousEntry, input, new Date().toISOString())
    const queued = mayBeCopied(input.id) ? queueWithSent(input.id) : queue.value
    const next = withMetricUpdate(queued, input, { previousEntry, optimisticEntry })
    await showAndStore(input.id, optimisticEntry, next)
    return optimisticEntry
  }

  /** Rejects for a workout's weighing that is still on its way: it is part of an update of the day. */
  async function deleteMetric({ id, clientMutationId }: DeleteByIdRequest): Promise<void> {
    const dayId = view.entriesForMetric('bodyweight').find((entry) => entry.id === id)?.contextDayId
    if (dayId && isWeighingQueued(useTrainingLogStore().pendingDayMutations, dayId)) {
      throw new MessageError('bodyMetrics.bodyweightGraph.deleteUnsent')
    }
    // Another tab that keeps the diary may have sent what passes for unsent here.
    const isUnsent = useTrainingLogStore().isDiaryKeeper() && !mayBeCopied(id)
    const next = withMetricDelete(
      isUnsent ? queue.value : queueWithSent(id),
      identified({ id, clientMutationId }),
      state.find(id),
    )
    await showAndStore(id, undefined, next)
  }

  return { saveMetric, updateMetric, deleteMetric, registerTrainingBodyweight }
}
