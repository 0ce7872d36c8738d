import type { PendingMutationCounts } from './offline-stores'

const syncDiagnosticsLimit = 100
const syncDiagnosticEvent = 'korvu:sync-diagnostic'

export interface SyncDiagnosticEntry {
  phase: 'cycle_started' | 'cycle_completed' | 'cycle_failed' | 'replica_deferred' | 'cache_evicted'
  occurredAt: string
  pendingBefore: number
  pendingAfter?: number
  durationMs?: number
  message?: string
  pendingByDomain?: PendingMutationCounts
}

// The page's, not a training root's: it outlives a remount.
const entries: SyncDiagnosticEntry[] = []

/** Keeps and announces what a step of the synchronisation did, stamped with the present time. */
export function recordSyncDiagnostic(step: Omit<SyncDiagnosticEntry, 'occurredAt'>): void {
  const entry = { occurredAt: new Date().toISOString(), ...step }
  entries.push(structuredClone(entry))
  entries.splice(0, Math.max(0, entries.length - syncDiagnosticsLimit))
  globalThis.window?.dispatchEvent(new CustomEvent(syncDiagnosticEvent, { detail: structuredClone(entry) }))
}

/** Copies, oldest first. */
export function listSyncDiagnostics(): SyncDiagnosticEntry[] {
  return structuredClone(entries)
}
