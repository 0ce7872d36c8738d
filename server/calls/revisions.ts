import type { DomainRevisions, SyncDomain } from '@/domain/sync/client-data-manifest'
import type { Database } from '../database/database'
import type { Change, UserCall, UserScope } from './user-scope'

export interface UserRevisions {
  /** The number of the user's latest change; 0 before the first. */
  revision: number
  /** The number of each domain's latest change. */
  domainRevisions: DomainRevisions
}

export function readRevisions({ db, userId }: UserScope): UserRevisions {
  const row = db.one<DomainRevisions & { revision: number }>(
    `select revision, core_revision as core, catalog_revision as catalog, training_revision as training,
       planning_revision as planning, health_revision as health
     from users where id = ?`,
    userId,
  )
  if (!row) throw new Error('Revisions were asked for a user who does not exist')
  const { revision, ...domainRevisions } = row
  return { revision, domainRevisions }
}

/** By database, the least revision that a change may take. */
const firstRevisions = new WeakMap<Database, number>()

/**
 * Each run of the server counts on from the time of its start. So when its data are an older copy of those that it had,
 * or all are lost, it never gives out a number again that devices know from there.
 */
export function startRevisionsAt(db: Database, nowMs: number): void {
  firstRevisions.set(db, nowMs)
}

function takeRevision({ db, userId }: UserScope): number {
  const { revision } = readRevisions({ db, userId })
  const first = firstRevisions.get(db) ?? 0
  if (revision >= first) return revision + 1
  db.run('insert into revision_gaps values (?, ?, ?)', userId, revision, first)
  return first
}

/** Null when these data hold the change that took `revision`, else the last one before it that they do hold. */
export function lastKeptBefore(scope: UserScope, revision: number): number | null {
  const { revision: latest } = readRevisions(scope)
  if (revision > latest) return latest
  const gap = scope.db.one<{ lastKept: number }>(
    `select after_revision as lastKept from revision_gaps
     where user_id = ?1 and after_revision < ?2 and next_revision > ?2`,
    scope.userId,
    revision,
  )
  return gap?.lastKept ?? null
}

/** Runs `apply` in one transaction. It takes a revision only if it marks a domain as changed. */
export function runChange<Result>(call: UserCall, apply: (change: Change) => Result): Result {
  const revised = new Set<SyncDomain>()
  let revision: number | undefined

  function revise(domain: SyncDomain): number {
    revision ??= takeRevision(call)
    if (!revised.has(domain)) {
      call.db.run(`update users set revision = ?, ${domain}_revision = ? where id = ?`, revision, revision, call.userId)
      revised.add(domain)
    }
    return revision
  }

  return call.db.transaction(() => apply({ ...call, revise }))
}
