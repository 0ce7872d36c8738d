import type { DeleteByIdRequest } from '@/domain/api/health-wire'
import type { ClientMutation } from '@/domain/api/shared-wire'
import type { MutationAttempts } from '@/domain/time/retry-backoff'
import { isSameClientMutation } from '@/services/queues/client-mutation'
import type { QueueJournal } from '@/services/queues/queue-journal'
import { neverAttempted } from './entry-fields'
import type { Identified } from './queue-entries'

// What the queues of body metrics and injuries share. Each holds at most one unsent entry for an id.

export interface HealthEntry<Kind extends string, Payload extends ClientMutation> extends MutationAttempts {
  kind: Kind
  id: string
  payload: Identified<Payload>
}

/** A save that may have reached the backend is never rewritten: what happens to its record later is chained to it. */
export interface HealthSave<Payload extends ClientMutation, Update> extends HealthEntry<'save', Payload> {
  postCreateUpdate?: Update
  deleteAfterCreate?: boolean
  followUpClientMutationId?: string
}

export type HealthDelete = HealthEntry<'delete', DeleteByIdRequest>

type AnyHealthEntry = HealthEntry<string, ClientMutation> & { followUpClientMutationId?: string }

export function isSameHealthVersion(first: AnyHealthEntry, second: AnyHealthEntry): boolean {
  return (
    first.id === second.id &&
    first.kind === second.kind &&
    isSameClientMutation(first, second) &&
    (first.followUpClientMutationId ?? '') === (second.followUpClientMutationId ?? '')
  )
}

/** The queue with the entry at its end, in place of all others of its id. */
export function withOnlyEntry<Entry extends AnyHealthEntry>(queue: readonly Entry[], entry: Entry): Entry[] {
  return [...queue.filter((queued) => queued.id !== entry.id), entry]
}

export function withDeleteAfterCreate<Save extends HealthSave<ClientMutation, unknown>>(
  save: Save,
  followUpClientMutationId: string,
): Save {
  return { ...save, deleteAfterCreate: true, postCreateUpdate: undefined, followUpClientMutationId, ...neverAttempted }
}

/** True when that very version was removed and the queue written. */
export async function clearHealthVersion<Entry extends AnyHealthEntry>(
  journal: QueueJournal<Entry>,
  entry: Entry,
): Promise<boolean> {
  const isVersion = (queued: Entry) => isSameHealthVersion(queued, entry)
  return journal.entries.value.some(isVersion) && journal.clear(isVersion)
}
