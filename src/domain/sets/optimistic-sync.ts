import { isOneOf } from '../basics/unknown-values'
import type { OptimisticSyncFields, OptimisticSyncStatus } from './logged-set'

const statuses: readonly OptimisticSyncStatus[] = ['pending', 'synced', 'failed', 'refused']

export interface OptimisticSyncOptions {
  clientId?: string | null
  error?: string | null
  updatedAtMs: number
}

export function getOptimisticSyncStatus(set: OptimisticSyncFields | null | undefined): OptimisticSyncStatus | null {
  const status = set?.optimisticSyncStatus
  return isOneOf(statuses, status) ? status : null
}

/** A set that is about to give way to what the backend holds. Until then it counts as not performed. */
export function isFailedSet(set: OptimisticSyncFields): boolean {
  return set.optimisticSyncStatus === 'failed'
}

/** Whether the backend did not take the set, or its last edit, as the lifter sees beside it. */
export function wasSetRefused(set: OptimisticSyncFields): boolean {
  return isFailedSet(set) || set.optimisticSyncStatus === 'refused'
}

/** A copy with the new status. It keeps the record's client id and forgets an earlier error. */
export function withOptimisticSyncStatus<T extends OptimisticSyncFields>(
  record: T,
  status: OptimisticSyncStatus,
  options: OptimisticSyncOptions,
): T {
  const copy = { ...record }
  setOptimisticSyncStatus(copy, status, options)
  return copy
}

/** As `withOptimisticSyncStatus`, but in place. */
export function setOptimisticSyncStatus(
  record: OptimisticSyncFields,
  status: OptimisticSyncStatus,
  options: OptimisticSyncOptions,
): void {
  record.optimisticSyncStatus = status
  record.optimisticClientId = options.clientId ?? record.optimisticClientId ?? null
  record.optimisticError = options.error ?? null
  record.optimisticUpdatedAtMs = options.updatedAtMs
}
