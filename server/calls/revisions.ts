import type { DomainRevisions, SyncDomain } from '@/domain/sync/client-data-manifest'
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

/** Runs `apply` in one transaction. It takes a revision only if it marks a domain as changed. */
export function runChange<Result>(call: UserCall, apply: (change: Change) => Result): Result {
  const revised = new Set<SyncDomain>()
  let revision: number | undefined

  function revise(domain: SyncDomain): number {
    revision ??= readRevisions(call).revision + 1
    if (!revised.has(domain)) {
      call.db.run(`update users set revision = ?, ${domain}_revision = ? where id = ?`, revision, revision, call.userId)
      revised.add(domain)
    }
    return revision
  }

  return call.db.transaction(() => apply({ ...call, revise }))
}
