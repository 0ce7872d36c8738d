import type { MutationAttempts } from '@/domain/time/retry-backoff'

/** The attempt fields of a new entry. It keeps the queue time of an entry whose place it takes. */
export function unsentSince(now: number, replaced?: { queuedAtMs: number }): MutationAttempts & { queuedAtMs: number } {
  return { queuedAtMs: replaced?.queuedAtMs ?? now, lastAttemptAtMs: null, attemptCount: 0 }
}

/** The fields of a later version of a payload that it says otherwise. */
export function changedFields<Payload extends object>(before: Payload, after: Payload): Partial<Payload> {
  const isChanged = (field: keyof Payload) => JSON.stringify(after[field]) !== JSON.stringify(before[field])
  const fields = Object.entries(after).filter(([field]) => isChanged(field as keyof Payload))
  return Object.fromEntries(fields) as Partial<Payload>
}

/** The entries that stand before one in its queue. */
export function entriesBefore<Entry>(entry: Entry, queue: readonly Entry[]): Entry[] {
  return queue.slice(0, Math.max(0, queue.indexOf(entry)))
}
