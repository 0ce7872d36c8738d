import { recordOrEmpty } from '@/domain/basics/unknown-values'
import { type ClientDataManifest, syncDomains } from '@/domain/sync/client-data-manifest'
import { takeOverDataMark } from '@/services/api/data-position'
import { noteSyncedTo } from '@/services/cache/cache-owner'
import { readLocalCacheValue, removeLocalCacheValue, writeLocalCacheValue } from '@/services/cache/local-cache'
import type { OwnerMark } from '@/services/cache/owner-mark'
import type { DiaryKeeper } from './diary-keeper'
import { isStoredRevision } from './training-cache-record'

const cursorKey = 'client-data-manifest'

function isValidClientDataManifest(value: unknown): value is ClientDataManifest {
  const manifest = recordOrEmpty(value)
  const revisions = recordOrEmpty(manifest.domainRevisions)
  return (
    typeof manifest.clientDataKey === 'string' &&
    typeof manifest.catalogVersion === 'string' &&
    isStoredRevision(manifest.sourceMutationRevision) &&
    syncDomains.every((domain) => isStoredRevision(revisions[domain])) &&
    (manifest.recommendationSnapshotKey === null || typeof manifest.recommendationSnapshotKey === 'string') &&
    typeof manifest.recommendationProfileReady === 'boolean' &&
    typeof manifest.recommendationReady === 'boolean'
  )
}

function readStoredCursor(): ClientDataManifest | null {
  const text = readLocalCacheValue(cursorKey)
  if (text === null) return null
  try {
    const manifest: unknown = JSON.parse(text)
    if (isValidClientDataManifest(manifest)) return manifest
  } catch (error) {
    console.warn('[TrainingRoot] Invalid cached client data manifest:', error)
  }
  removeLocalCacheValue(cursorKey)
  return null
}

function storeCursor(manifest: ClientDataManifest): void {
  const text = JSON.stringify(manifest)
  if (readLocalCacheValue(cursorKey) !== text) writeLocalCacheValue(cursorKey, text)
}

/** The reply to this cursor brings the settings, whether or not the backend has changed them. */
export function withSettingsUnknown(cursor: ClientDataManifest): ClientDataManifest {
  return { ...cursor, clientDataKey: '', domainRevisions: { ...cursor.domainRevisions, core: 0 } }
}

/** The reply to this cursor brings the changed days, and all of everything else. */
function withOnlyDaysKnown({ domainRevisions: { training }, ...cursor }: ClientDataManifest): ClientDataManifest {
  const domainRevisions = { core: 0, catalog: 0, training, planning: 0, health: 0 }
  return { ...cursor, clientDataKey: '', catalogVersion: '', domainRevisions }
}

export const vouchesOnlyForDays = ({ catalogVersion }: ClientDataManifest) => catalogVersion === ''

function positionOf({ domainRevisions }: ClientDataManifest): string {
  return syncDomains.map((domain) => domainRevisions[domain]).join()
}

function storedPosition(): string | null {
  const cursor = readStoredCursor()
  return cursor && positionOf(cursor)
}

/**
 * Says which state of the backend this tab holds. The stored cursor says it of the stored data, which all tabs share.
 * Only the keeper stores the diary, but any tab may store a measurement or an exercise, and then moves the stored cursor
 * back. `onClearedElsewhere` is told when another tab has removed it, and perhaps the data too.
 */
export function createReplicaCursor(keeper: DiaryKeeper, onClearedElsewhere: () => void) {
  let own = readStoredCursor()
  /** Where this tab has left the stored cursor. */
  let leftPosition = storedPosition()
  /** What the mark beside the data says. After a crash, local storage can hold an older cursor than that. */
  let notedPosition: string | null | undefined

  function noteMove(): void {
    leftPosition = storedPosition()
    if (notedPosition !== leftPosition) noteSyncedTo(leftPosition)
    notedPosition = leftPosition
  }

  /** The stores are about to be filled from the stored data, which the stored cursor describes if the mark agrees. */
  function adopt(mark: OwnerMark | null): void {
    takeOverDataMark(mark ?? undefined)
    own = readStoredCursor()
    leftPosition = storedPosition()
    notedPosition = mark?.syncedTo
    if (mark && notedPosition !== leftPosition) drop()
    // The next synchronisation shows that the account lives, also when it brings nothing new.
    if (mark?.deletionAskedAt) notedPosition = undefined
  }

  /** The next synchronisation fetches everything. */
  function drop(): void {
    own = null
    removeLocalCacheValue(cursorKey)
    noteMove()
  }

  /** Call when another tab may have stored records of its own, or this one stores some while another keeps the diary. */
  function doubtRecords(): void {
    const stored = readStoredCursor()
    const doubted = stored && withOnlyDaysKnown(stored)
    if (!doubted || positionOf(doubted) === positionOf(stored)) return
    storeCursor(doubted)
    notedPosition = undefined
    noteMove()
  }

  function followOtherTabs(): void {
    if (!keeper.isKeeper() || storedPosition() === leftPosition) return
    notedPosition = undefined
    if (storedPosition() === null) {
      drop()
      onClearedElsewhere()
    } else if (own) commit(withOnlyDaysKnown(own))
  }

  function read(): ClientDataManifest | null {
    followOtherTabs()
    return own
  }

  function commit(manifest: ClientDataManifest): void {
    own = manifest
    if (!keeper.isKeeper()) return
    storeCursor(manifest)
    noteMove()
  }

  /** While local changes wait, the device must not claim to hold the state that the key names. */
  function invalidateIdentity(): void {
    if (!own) return
    own = { ...own, clientDataKey: '' }
    if (keeper.isKeeper() && storedPosition() === positionOf(own)) storeCursor(own)
  }

  /** The days are about to be read as another tab has stored them. Of the rest, some may only be in its memory. */
  function takeOver(): void {
    const stored = readStoredCursor()
    own = stored && withOnlyDaysKnown(stored)
    leftPosition = storedPosition()
    notedPosition = undefined
  }

  return { adopt, drop, doubtRecords, followOtherTabs, read, commit, invalidateIdentity, takeOver }
}
