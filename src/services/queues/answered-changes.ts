import { onAccountBoundary } from '../account/account-generation'
import { getClientMutationId } from './client-mutation'

// What the backend has confirmed shows nowhere after a kill, unless the disk has the diary with it. So while there is no room
// for the diary, the change stays queued, and nothing else may wait for it: the backend is then the only safe place.

const answeredIds = new Set<string>()

/** Call once the backend has back what it had lost: what it has confirmed and did not come with that goes again. */
export const forgetAnswers = (): void => answeredIds.clear()

onAccountBoundary(forgetAnswers)

export function noteAnswered(entry: object): void {
  answeredIds.add(getClientMutationId(entry))
}

/** The backend has the change, and it is queued only until the diary is stored. */
export const isAnswered = (entry: object): boolean => answeredIds.has(getClientMutationId(entry))

/** What another change may have to wait for. */
export function unansweredOf<Entry extends object>(queue: readonly Entry[]): readonly Entry[] {
  return answeredIds.size > 0 ? queue.filter((entry) => !isAnswered(entry)) : queue
}
