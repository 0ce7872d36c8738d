import { firstByPartialOrder } from './diary'
import type { Entry, Notebook } from './notebook'

const mayArriveAfter = (rival: Entry, entry: Entry) =>
  rival.device !== entry.device && (rival.deliveredAtMs ?? Infinity) > entry.atMs

/** An order is one drill's. It says nothing once another device has moved only some of its sets. */
function isSplitByMove({ entriesOf }: Notebook, entry: Entry, { drillId, ids }: NonNullable<Entry['order']>): boolean {
  const movesBySet = ids.map((id) => entriesOf(`drill of ${id}`).slice(1))
  const movesAll = ({ atMs }: Entry) => movesBySet.every((moves) => moves.some((move) => move.atMs === atMs))
  const isUnseen = (move: Entry) =>
    mayArriveAfter(move, entry) || (move.device !== entry.device && move.value !== String(drillId))
  return movesBySet.flat().some((move) => isUnseen(move) && !movesAll(move))
}

/** The server was set back, and no device remembers the deletion. Then the set stands somewhere among the others. */
const isBackFromDeletion = ({ entriesOf }: Notebook, setId: string) =>
  entriesOf(`set ${setId}`).some(({ value, isLost }) => value === undefined && isLost)

/** An order is sent whole, and the last to arrive wins, also when its device knew only one of the two sets. */
export function valuesOfRivalOrders(notebook: Notebook, entry: Entry): string[] {
  if (!entry.order) return []
  const pair = (entry.partOf ?? []).map((set) => set.replace('set ', ''))
  if (isSplitByMove(notebook, entry, entry.order) || pair.some((id) => isBackFromDeletion(notebook, id))) return pair
  // A device that has yet to hear of a move sends a later order of its own without the sets that came by it.
  const isLater = (other: Entry) =>
    mayArriveAfter(other, entry) || (other.device === entry.device && other.atMs > entry.atMs)
  const laterOrders = notebook.allEntries().flatMap((other) => (other.order && isLater(other) ? [other.order.ids] : []))
  return laterOrders.flatMap((ids) => firstByPartialOrder(entry.key, ids) ?? [])
}
