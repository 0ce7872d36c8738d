import { deflateRawSync, inflateRawSync } from 'node:zlib'
import type { UserScope } from './user-scope'

/** Where the replies of mutations lie that came too late to be applied. */
const anyPath = ''

/** From now on these mutations have been applied, whatever they ask for. Without a `reply`, nobody waits for one. */
export function retireMutations(
  { db, userId }: UserScope,
  mutationIds: readonly string[],
  reply: unknown = { success: true },
): void {
  const deflated = deflateRawSync(JSON.stringify(reply))
  for (const id of mutationIds)
    db.run('insert or ignore into replies values (?, ?, ?, ?)', userId, id, anyPath, deflated)
}

export function isApplied({ db, userId }: UserScope, mutationId: string): boolean {
  return (
    db.one('select 1 as found from replies where user_id = ? and mutation_id = ?', userId, mutationId) !== undefined
  )
}

/**
 * The reply that this mutation got before, else that of `apply`, which is then kept.
 * Replies are kept for good, as a phone may repeat a change after months in a drawer; deflating keeps that cheap.
 */
export function applyOnce({ db, userId }: UserScope, path: string, mutationId: string, apply: () => object): object {
  const kept = db.one<{ reply: ArrayBuffer }>(
    'select deflated_reply as reply from replies where user_id = ? and mutation_id = ? and path in (?, ?)',
    userId,
    mutationId,
    path,
    anyPath,
  )
  if (kept) return JSON.parse(inflateRawSync(Buffer.from(kept.reply)).toString())
  const reply = apply()
  db.run('insert into replies values (?, ?, ?, ?)', userId, mutationId, path, deflateRawSync(JSON.stringify(reply)))
  return reply
}
