import type { SyncDomain } from '@/domain/sync/client-data-manifest'
import type { Database } from '../database/database'

/** One user's part of the database. Every statement made with it filters by `userId`. */
export interface UserScope {
  db: Database
  userId: string
}

export interface UserCall extends UserScope {
  /** The call's one moment. */
  nowMs: number
  nowIso: string
}

/** A call that runs in a transaction. */
export interface Change extends UserCall {
  /** Marks a domain as changed and gives the change's number: the user's next one, however often it is asked. */
  revise(domain: SyncDomain): number
}
