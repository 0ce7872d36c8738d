const firstRetryDelayMs = 3000
const longestRetryDelayMs = 300_000

/** What every queue entry remembers of its sends. */
export interface MutationAttempts {
  lastAttemptAtMs: number | null
  attemptCount: number
}

export function retryDelayMs(attemptCount: number): number {
  return Math.min(firstRetryDelayMs * 2 ** Math.max(0, Math.floor(attemptCount)), longestRetryDelayMs)
}

/** Only such an entry may be merged or cancelled: of any other, the backend may have a copy. */
export function isNeverAttempted(entry: MutationAttempts): boolean {
  return entry.attemptCount === 0 && entry.lastAttemptAtMs === null
}

/** For an entry that may have been sent unnoticed. It goes out as soon as one that never was. */
export function asPossiblySent<T extends MutationAttempts>(entry: T): T {
  return isNeverAttempted(entry) ? { ...entry, attemptCount: 1 } : entry
}

export function isRetryDue(entry: MutationAttempts, nowMs: number): boolean {
  return entry.lastAttemptAtMs === null || entry.lastAttemptAtMs + retryDelayMs(entry.attemptCount) <= nowMs
}

export function markMutationAttempt<T extends MutationAttempts>(entry: T, nowMs: number): T {
  return { ...entry, lastAttemptAtMs: nowMs, attemptCount: Math.max(0, entry.attemptCount) + 1 }
}
