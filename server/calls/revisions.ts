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

const changedSinceStart = new WeakMap<Database, Set<string>>()

function noteChange({ db, userId }: UserScope): void {
  changedSinceStart.set(db, (changedSinceStart.get(db) ?? new Set()).add(userId))
}

/**
 * An account's first revision after a start of the server is the time. So when the database is an older copy of one that
 * was lost, it never gives out a number again that devices know from there.
 */
function nextRevision({ db, userId, nowMs }: UserCall): number {
  const { revision } = readRevisions({ db, userId })
  if (revision === 0 || changedSinceStart.get(db)?.has(userId)) return revision + 1
  const next = Math.max(revision + 1, nowMs)
  db.run('insert into revision_gaps values (?, ?, ?)', userId, revision, next)
  return next
}

/** The last revision that a device shares with this database; null when it has seen none but this one's. */
export function lastSharedRevision(scope: UserScope, seenRevisions: readonly number[]): number | null {
  const { revision } = readRevisions(scope)
  const gaps = scope.db.all<{ after: number; next: number }>(
    'select after_revision as after, next_revision as next from revision_gaps where user_id = ?',
    scope.userId,
  )
  const foreign = [...gaps, { after: revision, next: Infinity }]
  const gapOf = (seen: number) => foreign.find(({ after, next }) => after < seen && seen < next)
  const shared = seenRevisions.flatMap((seen) => gapOf(seen)?.after ?? [])
  return shared.length > 0 ? Math.min(...shared) : null
}

/** Runs `apply` in one transaction. It takes a revision only if it marks a domain as changed. */
export function runChange<Result>(call: UserCall, apply: (change: Change) => Result): Result {
  const revised = new Set<SyncDomain>()
  let revision: number | undefined

  function revise(domain: SyncDomain): number {
    revision ??= nextRevision(call)
    if (!revised.has(domain)) {
      call.db.run(`update users set revision = ?, ${domain}_revision = ? where id = ?`, revision, revision, call.userId)
      revised.add(domain)
    }
    return revision
  }

  const result = call.db.transaction(() => apply({ ...call, revise }))
  if (revised.size > 0) noteChange(call)
  return result
}
