import type { MutationAttempts } from '@/domain/time/retry-backoff'
import { normalizeIsoTimestamp } from '@/domain/time/timestamps'
import { createClientMutationId } from '@/services/api/client-ids'
import type { ExerciseMutationHeader, Identified, QueueEntry } from './queue-entries'

/** Spread over an entry to make it due at once. */
export const neverAttempted: MutationAttempts = Object.freeze({ lastAttemptAtMs: null, attemptCount: 0 })

/** The attempt fields of a new entry, which keeps the queue time of the one it replaces. */
export function newQueueEntry(replaced?: QueueEntry): QueueEntry {
  return { queuedAtMs: replaced?.queuedAtMs ?? Date.now(), ...neverAttempted }
}

export function identified<Payload extends { clientMutationId?: string }>(payload: Payload): Identified<Payload> {
  return { ...payload, clientMutationId: payload.clientMutationId || createClientMutationId() }
}

export function newExerciseMutationHeader(clientMutationId: string): Omit<ExerciseMutationHeader, 'exerciseId'> {
  const entry = newQueueEntry()
  return {
    ...entry,
    clientMutationId,
    state: 'pending',
    localSequence: entry.queuedAtMs,
    acknowledgedSourceMutationRevision: null,
    acknowledgedDayRevision: null,
  }
}

/** The given instant in its canonical form, else the time at which the entry was queued. */
export function instantOrQueueTime(instant: unknown, entry: QueueEntry): string {
  return normalizeIsoTimestamp(instant) ?? new Date(entry.queuedAtMs).toISOString()
}
