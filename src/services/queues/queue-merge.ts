import { finiteOrNull, isRecord, parseJsonOrNull, recordOrEmpty } from '@/domain/basics/unknown-values'
import { getClientMutationId } from './client-mutation'

/** What an entry asks for, as text: an attempt stamp makes it no other change. */
export function queueEntryContent(entry: unknown): string {
  return JSON.stringify(isRecord(entry) ? { ...entry, lastAttemptAtMs: undefined, attemptCount: undefined } : entry)
}

function identityOf(entry: unknown): string {
  return (isRecord(entry) && getClientMutationId(entry)) || queueEntryContent(entry)
}

const attemptCountOf = (entry: unknown) => finiteOrNull(recordOrEmpty(entry).attemptCount) ?? 0

const attemptTraceOf = (entry: unknown) => `${identityOf(entry)} ${attemptCountOf(entry)}`

/** What a tab remembers of entries that it has read or written: which they were, what they said, and how often they were sent. */
export function tracesOf(entries: readonly unknown[]): Set<string> {
  return new Set(entries.flatMap((entry) => [identityOf(entry), queueEntryContent(entry), attemptTraceOf(entry)]))
}

/** One queue from two records, of which a kill may have left an entry in both. */
export function joinQueues(earlier: readonly object[], later: readonly object[]): object[] {
  const laterIdentities = new Set(later.map(identityOf))
  return [...earlier.filter((entry) => !laterIdentities.has(identityOf(entry))), ...later]
}

/** The entry as this tab has last read or written it. */
function lastSeenVersionOf(entry: object, seen: ReadonlySet<string>): object | undefined {
  const identity = identityOf(entry)
  const versions = seen.has(identity) ? [...seen].map(parseJsonOrNull).filter(isRecord) : []
  return versions.findLast((version) => identityOf(version) === identity)
}

function withStampOf(stamped: object, entry: object): object {
  const { lastAttemptAtMs, attemptCount } = recordOrEmpty(stamped)
  return attemptCountOf(stamped) > attemptCountOf(entry) ? { ...entry, lastAttemptAtMs, attemptCount } : entry
}

/** Whether the entry still asks for the same. The revision that it builds on follows the backend's answers: that is no edit. */
function asksForSame(before: object, entry: object): boolean {
  const contentOf = (version: object) => {
    const payload = { ...recordOrEmpty(recordOrEmpty(version).payload), expectedRevision: undefined }
    return queueEntryContent({ ...version, payload })
  }
  return contentOf(before) === contentOf(entry)
}

/**
 * This tab's entries without those that other tabs have removed: all that it has left alone since it has `seen` them, and
 * that are no longer stored. One that `isConfirmed` counts as left alone, though the backend's answer has changed it: put back,
 * it would show a set that has been deleted since.
 *
 * An unsent creation may be gone while this tab holds edits in it that could not be stored. `editsSince` makes an entry of
 * those alone: another tab has sent the creation without them. Or it has withdrawn it, and the backend refuses them.
 */
export function withoutRemovedEntries(
  own: readonly object[],
  stored: readonly object[],
  seen: ReadonlySet<string>,
  isConfirmed: (entry: object) => boolean,
  editsSince: (stored: object, entry: object) => object | null,
): object[] {
  const storedIdentities = new Set(stored.map(identityOf))
  return own.flatMap((entry) => {
    if (storedIdentities.has(identityOf(entry))) return [entry]
    if (seen.has(queueEntryContent(entry))) return []
    const lastSeen = lastSeenVersionOf(entry, seen)
    if (!lastSeen) return [entry]
    return isConfirmed(entry) || asksForSame(lastSeen, entry) ? [] : [editsSince(lastSeen, entry) ?? entry]
  })
}

/**
 * The queue to store when other tabs may have written too: this tab's entries, and among them every stored
 * entry whose content this tab has not `seen`, behind the entries that it stood behind. Where both have changed an entry,
 * this tab's wins, unless it `isConfirmed`: sent again, that does no harm, and the other tab's change goes out.
 */
export function mergeWithStoredQueue(
  own: readonly object[],
  stored: readonly object[],
  seen: ReadonlySet<string>,
  isConfirmed: (entry: object) => boolean,
): object[] {
  const merged = own.map((entry) => ({ entry, identity: identityOf(entry) }))
  let position = 0
  for (const entry of stored) {
    const identity = identityOf(entry)
    const isUnseen = !seen.has(queueEntryContent(entry))
    const index = merged.findIndex((candidate) => candidate.identity === identity)
    const counterpart = merged[index]
    if (counterpart) {
      const givesWay = seen.has(queueEntryContent(counterpart.entry)) || isConfirmed(counterpart.entry)
      // An entry that either tab has sent must not pass for unsent: the backend would never hear of an edit folded into it.
      if (isUnseen && givesWay) counterpart.entry = withStampOf(counterpart.entry, entry)
      else if (!seen.has(attemptTraceOf(entry))) counterpart.entry = withStampOf(entry, counterpart.entry)
      position = Math.max(position, index + 1)
    } else if (isUnseen) {
      merged.splice(position, 0, { entry, identity })
      position += 1
    }
  }
  return merged.map(({ entry }) => entry)
}

/** Takes the change from `before` to `after` back in a queue whose entries have been stamped or settled since. */
export function withChangeUndone<Entry>(queue: Entry[], before: readonly Entry[], after: readonly Entry[]): Entry[] {
  const addedContents = after.filter((entry) => !before.includes(entry)).map(queueEntryContent)
  const isAdded = (entry: Entry) => addedContents.includes(queueEntryContent(entry))
  if (queue.filter(isAdded).length !== addedContents.length) return queue
  const undone = queue.filter((entry) => !isAdded(entry))
  for (const [index, entry] of before.entries()) if (!after.includes(entry)) undone.splice(index, 0, entry)
  return undone
}
