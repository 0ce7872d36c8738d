import { errorStatusOf, isAuthStatus } from '@/services/api/api-error'

/**
 * What a failed send means for its queue entry:
 * - `auth`: keep it; it goes out after the next sign-in.
 * - `conflict`: the server has moved on; read again, then rebase or drop it.
 * - `refused`: the server will never take it.
 * - `retry`: keep it and back off.
 */
export type SendFailure = 'auth' | 'conflict' | 'refused' | 'retry'

/** Time-out, too early, "update the app" and too many requests say nothing against the change itself. */
const passingClientStatuses = [408, 425, 426, 429]

export function classifySendFailure(error: unknown): SendFailure {
  const status = errorStatusOf(error)
  if (isAuthStatus(status)) return 'auth'
  if (status === 409 || status === 412) return 'conflict'
  if (status === null || status < 400 || status > 499 || passingClientStatuses.includes(status)) return 'retry'
  return 'refused'
}

/** For a queue that can't rebase its entries, to which a conflict is a refusal like any other. */
export function isRejectedForGood(error: unknown): boolean {
  const failure = classifySendFailure(error)
  return failure === 'refused' || failure === 'conflict'
}
