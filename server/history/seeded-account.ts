import type { Backend } from '../backend'
import { createIdentity, type NewIdentity } from '../identity/identities'
import { type HistoryOptions, seedHistory } from './seed-history'

/** A new, verified account with a history, and a session token for it. */
export function createSeededAccount(
  { db, identity: { tokens, clock } }: Backend,
  signIn: Pick<NewIdentity, 'email' | 'passwordHash'>,
  options: HistoryOptions,
): { userId: string; bearer: string } {
  const nowMs = clock()
  return db.transaction(() => {
    const identity = createIdentity(db, { ...signIn, provider: 'password', emailVerified: true, createdAt: nowMs })
    const bearer = tokens.issueSessionToken(identity)
    seedHistory({ db, tokens, bearer, nowMs, nowIso: new Date(nowMs).toISOString() }, options)
    return { userId: identity.id, bearer }
  })
}
