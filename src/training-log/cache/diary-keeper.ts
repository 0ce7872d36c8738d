import { createClientMutationId } from '@/services/api/client-ids'
import { readLocalCacheValue, removeLocalCacheValue, writeLocalCacheValue } from '@/services/cache/local-cache'

const keeperKey = 'diary-keeper'

export type DiaryKeeper = ReturnType<typeof createDiaryKeeper>

/**
 * All tabs share the stored diary and the stored queues, and one tab at a time has the turn: the one that the lifter came to
 * last, or changed something in. It alone stores days, and talks to the backend. What must hold:
 *
 * - All that the lifter did lies in the stored queues. Whatever else a tab holds came from the backend, and comes again.
 * - So a tab that gets the turn merges nothing of its own: it starts anew from the disk, as after a kill.
 * - A tab that has lost the turn stores no day and sends nothing more, not even in the midst of it.
 * - Only the lifter moves the turn. Were a clock to, two tabs would take it from each other for ever.
 */
export function createDiaryKeeper() {
  const tabId = createClientMutationId()
  /** How often this tab has got the turn. */
  let turn = 0
  /** In which turn its data was last read from the disk. */
  let turnOfData = 0

  const hasTurn = () => readLocalCacheValue(keeperKey) === tabId

  return {
    hasTurn,
    /** This tab has the turn, and its data is as new as what is stored. */
    isKeeper: () => turnOfData === turn && hasTurn(),
    takeTurn(): void {
      if (hasTurn()) return
      turn += 1
      writeLocalCacheValue(keeperKey, tabId)
    },
    /** Leaves the diary to the tab that is in use, which then reads anew what lies on the disk. */
    passTurnOn: () => removeLocalCacheValue(keeperKey),
    isTurnFree: () => readLocalCacheValue(keeperKey) === null,
    /** Call before a wait; the test it gives tells afterwards whether this tab has had the turn all the time. */
    captureTurn(): () => boolean {
      const captured = turn
      return () => captured === turn && hasTurn()
    },
    noteDataRead(): void {
      turnOfData = turn
    },
  }
}
