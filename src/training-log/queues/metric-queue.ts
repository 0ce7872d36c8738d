/*
 * Decides how a new change to a body metric enters the offline queue, and what follows once a
 * queued save is confirmed. The functions return a new queue and leave the given one alone. A save
 * that is surely unsent can still be rewritten or withdrawn; one that may have gone out keeps its
 * payload, and a later update or delete is attached to it. After the confirmation that attached
 * change becomes an entry of its own.
 */
import type { DeleteByIdRequest, SaveBodyMetricRequest, UpdateBodyMetricRequest } from '@/domain/api/health-wire'
import type { BodyMetricEntry } from '@/domain/health/body-metric'
import { isNeverAttempted } from '@/domain/time/retry-backoff'
import { identified, neverAttempted } from './entry-fields'
import {
  type HealthDelete,
  type HealthEntry,
  type HealthSave,
  withDeleteAfterCreate,
  withOnlyEntry,
} from './health-queue'
import type { Identified } from './queue-entries'

export interface PendingBodyMetricSave extends HealthSave<SaveBodyMetricRequest, UpdateBodyMetricRequest> {
  optimisticEntry: BodyMetricEntry
}

export type PendingBodyMetricMutation =
  | PendingBodyMetricSave
  | ((HealthEntry<'update', UpdateBodyMetricRequest> | HealthDelete) & { previousEntry: BodyMetricEntry })

type MetricQueue = readonly PendingBodyMetricMutation[]

function findSave(queue: MetricQueue, id: string): PendingBodyMetricSave | undefined {
  // Filtering by kind first narrows the type, so the caller gets the fields that only a save has.
  return queue.filter((entry) => entry.kind === 'save').find((entry) => entry.id === id)
}

/** A follow-up resets the attempts, so it is then the only sign that the save has gone out. */
function isUnsentSave(entry: PendingBodyMetricMutation): boolean {
  return entry.kind === 'save' && isNeverAttempted(entry) && !entry.followUpClientMutationId
}

export function withMetricSave(
  queue: MetricQueue,
  input: Identified<SaveBodyMetricRequest>,
  optimisticEntry: BodyMetricEntry,
): PendingBodyMetricMutation[] {
  const { id } = optimisticEntry
  // The id of the optimistic entry goes into both the queue entry and the payload, so later
  // changes find the save under the id that is sent.
  return withOnlyEntry(queue, { kind: 'save', id, payload: { ...input, id }, optimisticEntry, ...neverAttempted })
}

export function withMetricUpdate(
  queue: MetricQueue,
  input: Identified<UpdateBodyMetricRequest>,
  { previousEntry, optimisticEntry }: Record<'previousEntry' | 'optimisticEntry', BodyMetricEntry>,
): PendingBodyMetricMutation[] {
  const save = findSave(queue, input.id)
  if (!save) {
    // A sent edit stays, and this one waits behind it: otherwise the older might arrive last.
    const kept = queue.filter((entry) => entry.id !== input.id || (entry.kind === 'update' && !isNeverAttempted(entry)))
    return [...kept, { kind: 'update', id: input.id, payload: input, previousEntry, ...neverAttempted }]
  }
  // An unsent save absorbs the new values under its own mutation id. A sent one keeps its payload,
  // and the update waits beside it with its id as the follow-up; the cleared attempts make the
  // entry due at once.
  const change = isUnsentSave(save)
    ? { payload: { ...save.payload, ...input, clientMutationId: save.payload.clientMutationId } }
    : { postCreateUpdate: input, followUpClientMutationId: input.clientMutationId, ...neverAttempted }
  return withOnlyEntry(queue, { ...save, ...change, optimisticEntry })
}

/** The edits of an unsent measurement that another tab has sent without them. */
export function metricEditsSince(
  stored: PendingBodyMetricMutation,
  edited: PendingBodyMetricMutation,
): PendingBodyMetricMutation | null {
  if (stored.kind !== 'save' || edited.kind !== 'save' || !isUnsentSave(edited)) return null
  // Clearing the mutation id makes a new one, since the old id belongs to the save that was sent
  // without these edits.
  const input = identified({ ...edited.payload, id: edited.id, clientMutationId: undefined })
  const entries = { previousEntry: stored.optimisticEntry, optimisticEntry: edited.optimisticEntry }
  // With an empty queue there is no save to fold into, so the result is a single update entry.
  return withMetricUpdate([], input, entries)[0] ?? null
}

/** The change that has waited for the save takes its place once that is confirmed. */
export function followUpOf(save: PendingBodyMetricSave, saved: BodyMetricEntry): PendingBodyMetricMutation | null {
  const { postCreateUpdate, deleteAfterCreate, followUpClientMutationId } = save
  const { id } = saved
  // Reuses the id given when the change was queued and creates one only if there is none.
  const { clientMutationId } = identified({ clientMutationId: followUpClientMutationId })
  const waiting = { id, previousEntry: saved, ...neverAttempted }
  // A waiting delete wins over an update, which would be pointless before it.
  if (deleteAfterCreate) return { ...waiting, kind: 'delete', payload: { id, clientMutationId } }
  return postCreateUpdate
    ? { ...waiting, kind: 'update', payload: { ...postCreateUpdate, id, clientMutationId } }
    : null
}

/** Nothing is queued for an entry that the backend can't have. */
export function withMetricDelete(
  queue: MetricQueue,
  input: Identified<DeleteByIdRequest>,
  previousEntry: BodyMetricEntry | undefined,
): PendingBodyMetricMutation[] {
  const save = findSave(queue, input.id)
  // The backend never received this save, so dropping the entries of its id is enough and no
  // delete has to be sent.
  if (save && isUnsentSave(save)) return queue.filter((entry) => entry.id !== input.id)
  // The save may have arrived, so the delete is chained to it and replaces an update that was
  // waiting there.
  if (save) return withOnlyEntry(queue, withDeleteAfterCreate(save, input.clientMutationId))
  if (!previousEntry) return [...queue]
  return withOnlyEntry(queue, { kind: 'delete', id: input.id, payload: input, previousEntry, ...neverAttempted })
}
