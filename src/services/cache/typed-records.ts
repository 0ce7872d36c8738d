import { isFiniteNumber, isRecord, recordOrEmpty } from '@/domain/basics/unknown-values'
import { loadLargeCacheEntry, updateLargeCacheEntry, valueOrNull } from './large-cache'
import { loadLocalCacheJson, readLocalCacheValue, removeLocalCacheValue, saveLocalCacheJson } from './local-cache'
import { writerOfTab } from './owner-mark'

// What is typed and not saved yet lies in local storage, where a screen finds it at once. But that reaches the disk up
// to a minute late, and an app that is swiped away gets no minute. So the latest changes lie in IndexedDB as well.

/** A change of one record: what it became, or null when it went. */
interface Change {
  changedAt: number
  record: unknown
}

export const typedChangesKey = 'typed-records'
/** When local storage was last changed here. It is written after the records, so they are at least as new as it says. */
const changedAtKey = 'typed-records-changed-at'

/** One write for several keys. */
const noteAfterMs = 250
/** By then local storage has long reached the disk. */
const neededForMs = 5 * 60_000

let unnoted: Record<string, Change> = {}
let isNoteDue = false

/** Stores what has been typed under a key of the local cache; false when there is no room for it. */
export function saveTypedRecord(key: string, record: unknown): boolean {
  const isStored = saveLocalCacheJson(key, record)
  if (isStored) noteChange(key, record)
  return isStored
}

/** For a record that is saved or given up. Throws when local storage is unavailable. */
export function removeTypedRecord(key: string): void {
  if (readLocalCacheValue(key) === null) return
  removeLocalCacheValue(key)
  noteChange(key, null)
}

function lastChangedAt(): number {
  const stored = loadLocalCacheJson(changedAtKey)
  return isFiniteNumber(stored) ? stored : 0
}

function noteChange(key: string, record: unknown): void {
  if (writerOfTab() === null) return
  unnoted[key] = { changedAt: Math.max(Date.now(), lastChangedAt() + 1), record }
  if (isNoteDue) return
  isNoteDue = true
  setTimeout(writeChanges, noteAfterMs)
}

function saveChangedAt(changes: Record<string, Change>): void {
  const times = Object.values(changes).map(({ changedAt }) => changedAt)
  saveLocalCacheJson(changedAtKey, Math.max(lastChangedAt(), ...times))
}

const isChange = (value: unknown): value is Change => isRecord(value) && isFiniteNumber(value.changedAt)

function changesIn(stored: unknown): [key: string, change: Change][] {
  return Object.entries(recordOrEmpty(stored)).flatMap(([key, value]) => (isChange(value) ? [[key, value]] : []))
}

/** Other tabs write here too, so theirs stay. */
function writeChanges(): void {
  const changes = unnoted
  unnoted = {}
  isNoteDue = false
  if (writerOfTab() === null) return
  saveChangedAt(changes)
  void updateLargeCacheEntry(typedChangesKey, (read) => {
    const needed = changesIn(valueOrNull(read)).filter(([, { changedAt }]) => Date.now() - changedAt < neededForMs)
    return new Map([[typedChangesKey, JSON.stringify({ ...Object.fromEntries(needed), ...changes })]])
  })
}

/** Gives local storage the changes that it lost when the app died. Call before a screen reads a typed record. */
export async function restoreTypedRecords(isSameAccount: () => boolean): Promise<void> {
  const changes = changesIn(await loadLargeCacheEntry(typedChangesKey))
  if (!isSameAccount()) return
  const knownUntil = lastChangedAt()
  const lost = changes.filter(([, { changedAt }]) => changedAt > knownUntil)
  for (const [key, { record }] of lost) {
    if (record === null) removeLocalCacheValue(key)
    else saveLocalCacheJson(key, record)
  }
  if (lost.length > 0) saveChangedAt(Object.fromEntries(lost))
}
