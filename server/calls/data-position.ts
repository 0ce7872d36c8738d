import { CallError } from './call-error'
import { lastKeptBefore } from './revisions'
import type { UserScope } from './user-scope'

/**
 * How far a user's data have come. The server says it with each answer, and hears it again with the device's next
 * request. So it notices when it was set back to an older copy of its data.
 */
export function dataPositionOf({ db, userId }: UserScope): string | undefined {
  const user = db.one<{ revision: number }>('select revision from users where id = ?', userId)
  return user && `${user.revision} ${userId}`
}

/**
 * Refuses a device that knows of changes which are lost here: on top of older data, its next ones could take more along.
 * It first gives back what it holds.
 */
export function refuseAfterLoss(user: UserScope, position: string | undefined): void {
  const [revision, userId] = position?.split(' ') ?? []
  if (userId === user.userId) requireRevision(user, Number(revision))
}

/** Refuses a device that knows of this revision if it is lost here. */
export function requireRevision(user: UserScope, revision: number): void {
  const lostSince = lastKeptBefore(user, revision)
  if (lostSince === null) return
  throw new CallError(425, 'data_lost', 'Changes that this device knows of are lost here.', { lostSince })
}
