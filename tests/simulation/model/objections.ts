import { allowedValues, mayBeAsMade } from './allowed-values'
import type { Diary } from './diary'
import type { Entry, Notebook } from './notebook'
import { isEditOverUnseen } from './rival-edits'

/** A workout that lies untouched for so long is closed by the app. */
const timeOutMs = 18 * 3_600_000

/** A reopened workout times out too. On a device that has not sent the reopening yet, that takes its place. */
const isTimedOut = ({ value, atMs, deliveredAtMs }: Entry, nowMs: number) =>
  value === 'open' && (deliveredAtMs ?? nowMs) - atMs >= timeOutMs

/** What is left of a workout's note without those that others have left to it when they gave way. */
function withoutLeftNotes({ allEntries }: Notebook, key: string, value: string | undefined): string | undefined {
  if (!value || !key.startsWith('note of ')) return value
  const others = allEntries().filter((entry) => entry.key !== key && /^(note|remark on \d+) of /.test(entry.key))
  const lines = value.split('\n').filter((line) => !others.some((entry) => entry.value === line))
  return lines.join('\n') || 'none'
}

/** What the notebook has against a value, when the entries that are meant must have taken effect. */
function objectionTo(
  notebook: Notebook,
  key: string,
  shown: string | undefined,
  isMeant: (entry: Entry) => boolean,
  clockAheadMs = 0,
): string[] {
  const value = withoutLeftNotes(notebook, key, shown)
  const nowMs = notebook.clock.now()
  const binds = (entry: Entry) => isMeant(entry) && !entry.isLost && !isTimedOut(entry, nowMs)
  const isUntouched = ![...notebook.entriesOf(key), ...notebook.deletionsOf(key)].some(binds)
  const hasTimedOut = value === 'timed out' && nowMs + clockAheadMs - notebook.beganMs >= timeOutMs
  const allowed = allowedValues(notebook, key, binds)
  if ((isUntouched && mayBeAsMade(notebook, key, value)) || hasTimedOut || allowed.includes(value)) return []
  const wanted = [...new Set(allowed)].map((one) => one ?? 'gone').join(' or ')
  return [`${key} is ${value ?? 'gone'}, and should be ${wanted}`]
}

/** Where the server's diary says something else than the notebook. */
export function objectionsOnServer(notebook: Notebook, diary: Diary): string[] {
  return notebook
    .keysWith(diary)
    .filter((key) => !isEditOverUnseen(notebook, key, diary.get(key)))
    .flatMap((key) => objectionTo(notebook, key, diary.get(key), (entry) => entry.isSure))
}

/**
 * Until it hears of a deletion elsewhere, a device may show any state that the record has had. So it may after a deletion
 * of its own: a tab that has not heard of that lets the lifter log another set in the workout. All tabs share the queue, so
 * the workout may show in each until the server has refused that set.
 */
function mayShowDeleted({ deletionsOf, allEntries }: Notebook, key: string, device: string): boolean {
  const isTrainedInSince = (deletion: Entry) =>
    allEntries().some(
      (entry) => entry.device !== device && deletion.atMs < entry.atMs && entry.partOf?.includes(deletion.key),
    )
  return deletionsOf(key).some((deletion) => deletion.device !== device || isTrainedInSince(deletion))
}

/**
 * Where a device shows something else than was saved on it since then. By a fast clock it ends a workout too early, until
 * the server has refused that.
 */
export function objectionsOnDevice(
  notebook: Notebook,
  diary: Diary,
  device: string,
  sinceMs: number,
  clockAheadMs: number,
  isExcusedThere: (key: string) => boolean,
): string[] {
  const isOwn = (entry: Entry) => entry.isSure && !entry.mayHide && entry.device === device && entry.atMs > sinceMs
  const isExcused = (key: string) =>
    isExcusedThere(key) || isEditOverUnseen(notebook, key, diary.get(key)) || mayShowDeleted(notebook, key, device)
  return notebook.keysWith(diary).flatMap((key) => {
    const objections = objectionTo(notebook, key, diary.get(key), isOwn, clockAheadMs)
    return objections.length > 0 && isExcused(key) ? [] : objections
  })
}
