import {
  type ClientDataManifest,
  type DomainRevisions,
  type SyncDomain,
  syncDomains,
} from '@/domain/sync/client-data-manifest'
import type { SyncClientRequest } from '@/domain/sync/sync-client'
import type { AccountStores } from '../cache/account-stores'
import { vouchesOnlyForDays } from '../cache/replica-cursor'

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
  const isKnown = (domain: SyncDomain) => isLoaded[domain] && (domain === 'training' || !vouchesOnlyForDays(cursor))
  return Object.fromEntries(syncDomains.filter(isKnown).map((domain) => [domain, cursor.domainRevisions[domain]]))
}

/** The data key stands for the whole state, so only a device that holds all of it may name it. */
function canSendClientDataKey(cursor: ClientDataManifest | null, known: Partial<DomainRevisions> | null): boolean {
  return cursor !== null && known !== null && Object.keys(cursor.domainRevisions).every((domain) => domain in known)
}

/** After a change of the cache epoch nothing that the stores hold counts as known. */
export function buildSyncRequest(
  stores: AccountStores,
  cursor: ClientDataManifest | null,
  hasEpochChanged: boolean,
): SyncClientRequest {
  const known = hasEpochChanged ? null : knownDomainRevisionsFor(stores, cursor)
  const evidence = hasEpochChanged ? null : stores.trainingLog.homeRecommendationEvidence
  return {
    knownClientDataKey: cursor && canSendClientDataKey(cursor, known) ? cursor.clientDataKey : null,
    knownCatalogVersion: cursor && stores.catalogStore.isLoaded ? cursor.catalogVersion : null,
    knownRecommendationSnapshotKey: evidence?.manifest.snapshotKey ?? null,
    knownDomainRevisions: known,
  }
}
