import type { Entry, Notebook } from './notebook'

const fieldsOf = (setText = '') => setText.split(', ')

function isMixOf(setText: string | undefined, ...sources: (string | undefined)[]): boolean {
  return fieldsOf(setText).every((field) => sources.some((source) => fieldsOf(source).includes(field)))
}

/** An edit changes only its own fields. So it may lie over what another device has made of the set without its knowledge. */
const liesOver = (edit: Entry, rival: Entry, shown: string) =>
  rival.device !== edit.device && !edit.overwrites.has(rival) && isMixOf(shown, edit.value, rival.value)

const isLaterOfSameDevice = (later: Entry, entry: Entry) => later.device === entry.device && later.atMs > entry.atMs

/** What each device may hold: its last sure edit, or a later one that a kill or hanging storage left without an answer. */
function latestEdits(edits: readonly Entry[]): Entry[] {
  const isFollowed = ({ device }: Entry, index: number) =>
    edits.slice(index + 1).some((later) => later.isSure && later.device === device)
  return edits.filter((edit, index) => !isFollowed(edit, index))
}

/**
 * An edit that is about to lose its conflict lies over the other device's values until the server has refused it. After a kill
 * one may lie over an older copy of the set, where the disk could not take the newer one.
 */
export function isEditOverRival(notebook: Notebook, key: string, shown: string | undefined, device: string): boolean {
  if (!key.startsWith('set ') || shown === undefined) return false
  const edits = notebook.entriesOf(key)
  // A deletion under way leaves the set on the screen until it is stored.
  const own = latestEdits(edits).filter((edit) => edit.device === device && edit.value !== undefined)
  const liesOverOlder = (edit: Entry, older: Entry) => edit.mayHide && isMixOf(shown, edit.value, older.value)
  return own.some((edit) => edits.some((other) => liesOver(edit, other, shown) || liesOverOlder(edit, other)))
}

/**
 * An edit that has lost its conflict goes on showing until the set can be read again. The next edit is taken: it
 * changes its own fields of the other device's values. So does an edit in a tab that the storage has kept from hearing
 * of another's, and one that goes back with its workout.
 */
export function isEditOverUnseen(notebook: Notebook, key: string, shown: string | undefined): boolean {
  if (!key.startsWith('set ') || shown === undefined) return false
  if (notebook.deletionsOf(key).some(({ isSure }) => isSure)) return false
  const edits = notebook.entriesOf(key).filter((edit) => edit.value !== undefined)
  const latest = latestEdits(edits)
  return latest.some((next) => {
    const earlier = latestEdits(edits.slice(0, edits.indexOf(next))).filter(({ device }) => device === next.device)
    const bases = [...earlier.map(({ value }) => value), ...(next.isMadeBehind ? [next.seen] : [])]
    const isTaken = next.mayGoBack || next.arrivesAnew || bases.some((base) => isMixOf(next.value, base, shown))
    // What followed the rival may have lost its conflict with this edit in turn.
    const mayStand = (rival: Entry) =>
      !edits.some((later) => later.isSure && isLaterOfSameDevice(later, rival) && later.overwrites.has(next))
    return isTaken && edits.some((rival) => liesOver(next, rival, shown) && mayStand(rival))
  })
}
