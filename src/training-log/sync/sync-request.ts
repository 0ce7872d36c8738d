import { distinct } from '@/domain/basics/lists'
import {
  type ClientDataManifest,
  type DomainRevisions,
  type SyncDomain,
  syncDomains,
} from '@/domain/sync/client-data-manifest'
import type { SyncClientRequest } from '@/domain/sync/sync-client'
import type { AccountStores } from '../cache/account-stores'

/** The cursor's revisions of the domains whose data is loaded. Of the others the backend must send everything. */
function knownDomainRevisionsFor(
  stores: AccountStores,
  cursor: ClientDataManifest | null,
): Partial<DomainRevisions> | null {
  if (!cursor) return null
  const { trainingLog: log } = stores
  const isLoaded: Record<SyncDomain, boolean> = {
    core: log.hasFetchedDays,
    training: log.hasFetchedDays && log.offlineDayRevisions !== null,
    catalog: stores.catalogStore.isLoaded,
    planning: stores.programStore.hasFetched && stores.sessionTemplateStore.hasFetched,
    health: stores.bodyMetricsStore.hasLoaded && stores.injuryStore.hasLoaded,
  }
  return Object.fromEntries(
    syncDomains.filter((domain) => isLoaded[domain]).map((domain) => [domain, cursor.domainRevisions[domain]]),
  )
}

/** The data key stands for the whole state, so only a device that holds all of it may name it. */
function canSendClientDataKey(cursor: ClientDataManifest | null, known: Partial<DomainRevisions> | null): boolean {
  return cursor !== null && known !== null && Object.keys(cursor.domainRevisions).every((domain) => domain in known)
}

/**
 * By these the backend finds out that it was set back to an older copy of its data. A day's own revision is not enough, as
 * any change that was sent since has raised it.
 */
function seenRevisions({ trainingLog: log }: AccountStores, cursor: ClientDataManifest | null): number[] {
  const committed = cursor?.sourceMutationRevision ?? 0
  const confirmed = log.pendingExerciseMutations.map((entry) => entry.acknowledgedSourceMutationRevision ?? 0)
  const held = log.days.flatMap(({ revision, detailRevision = 0 }) => [revision, detailRevision])
  const later = [...held, ...confirmed].filter((revision) => revision > committed)
  return distinct(cursor ? [committed, ...later] : later)
}

/** After a change of the cache epoch nothing that the stores hold counts as known. */
export function buildSyncRequest(
  stores: AccountStores,
  cursor: ClientDataManifest | null,
  hasEpochChanged = false,
): SyncClientRequest {
  const known = hasEpochChanged ? null : knownDomainRevisionsFor(stores, cursor)
  const evidence = hasEpochChanged ? null : stores.trainingLog.homeRecommendationEvidence
  return {
    knownClientDataKey: cursor && canSendClientDataKey(cursor, known) ? cursor.clientDataKey : null,
    knownCatalogVersion: cursor && stores.catalogStore.isLoaded ? cursor.catalogVersion : null,
    knownRecommendationSnapshotKey: evidence?.manifest.snapshotKey ?? null,
    knownDomainRevisions: known,
    seenRevisions: seenRevisions(stores, cursor),
  }
}
