import { recordOrEmpty } from '@/domain/basics/unknown-values'
import { type ClientDataManifest, syncDomains } from '@/domain/sync/client-data-manifest'
import { knownDataPosition, restoreDataPosition } from '@/services/api/data-position'
import { noteSyncedTo } from '@/services/cache/cache-owner'
import { readLocalCacheValue, removeLocalCacheValue, writeLocalCacheValue } from '@/services/cache/local-cache'
import type { OwnerMark } from '@/services/cache/owner-mark'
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

/** The reply to this cursor brings the profile, whether or not the backend has changed it. */
export function withProfileUnknown(cursor: ClientDataManifest): ClientDataManifest {
  return { ...cursor, clientDataKey: '', domainRevisions: { ...cursor.domainRevisions, core: 0 } }
}

function positionOf({ domainRevisions }: ClientDataManifest): string {
  return syncDomains.map((domain) => domainRevisions[domain]).join()
}

function storedPosition(): string | null {
  const cursor = readStoredCursor()
  return cursor && positionOf(cursor)
}

/**
 * The stored cursor vouches for the stored data, and all tabs share both. One that another tab has moved says
 * nothing of what this tab holds and is about to store, so it is dropped, and `onForeignMove` is told.
 */
export function createReplicaCursor(onForeignMove: () => void) {
  let ownPosition = storedPosition()
  /** What the mark beside the data says. After a crash, local storage can hold an older cursor than that. */
  let notedPosition: string | null | undefined

  function moveTo(position: string | null): void {
    ownPosition = position
    if (notedPosition !== position) noteSyncedTo(position, knownDataPosition())
    notedPosition = position
  }

  /** The stores are about to be filled from the stored data, which the stored cursor describes if the mark agrees. */
  function adopt(mark: OwnerMark | null): void {
    restoreDataPosition(mark?.dataPosition)
    ownPosition = storedPosition()
    notedPosition = mark?.syncedTo
    if (mark && notedPosition !== ownPosition) drop()
    // The next synchronisation shows that the account lives, also when it brings nothing new.
    if (mark?.deletionAskedAt) notedPosition = undefined
  }

  /** The next synchronisation fetches everything. */
  function drop(): void {
    removeLocalCacheValue(cursorKey)
    moveTo(null)
  }

  function dropIfForeign(): void {
    if (storedPosition() === ownPosition) return
    notedPosition = undefined
    drop()
    onForeignMove()
  }

  function read(): ClientDataManifest | null {
    dropIfForeign()
    return readStoredCursor()
  }

  function commit(manifest: ClientDataManifest): void {
    storeCursor(manifest)
    moveTo(positionOf(manifest))
  }

  /** While local changes wait, the device must not claim to hold the state that the key names. */
  function invalidateIdentity(): void {
    const stored = readStoredCursor()
    if (stored) storeCursor({ ...stored, clientDataKey: '' })
  }

  return { adopt, drop, dropIfForeign, read, commit, invalidateIdentity }
}
