import * as v from 'valibot'
import { canonicalHash } from '@/domain/basics/canonical-hash'
import { recommendationSchemaVersion } from '@/domain/plans/snapshot-types'
import type { RecommendationStartupManifest } from '@/domain/profile/recommendation-startup-manifest'
import type { ClientDataManifest } from '@/domain/sync/client-data-manifest'
import type { ClientSyncBundle, SyncClientResponse } from '@/domain/sync/sync-client'
import { catalogVersionOf } from '../account/catalogue/user-catalogue'
import { clientCacheEpoch } from '../account/client-config'
import { defineRead } from '../calls/define-call'
import { lastKeptBefore, readRevisions, type UserRevisions } from '../calls/revisions'
import { numberShape } from '../calls/shapes'
import type { UserScope } from '../calls/user-scope'
import { bundleParts } from './bundle-parts'
import { currentRecommendation, type Recommendation } from './recommendation'

const knownRevision = v.optional(numberShape)

const requestShape = v.object({
  knownClientDataKey: v.nullish(v.string()),
  knownCatalogVersion: v.nullish(v.string()),
  knownRecommendationSnapshotKey: v.nullish(v.string()),
  knownDomainRevisions: v.nullish(
    v.object({
      core: knownRevision,
      catalog: knownRevision,
      training: knownRevision,
      planning: knownRevision,
      health: knownRevision,
    }),
  ),
})

type SyncRequest = v.InferOutput<typeof requestShape>

function manifestOf(
  { userId }: UserScope,
  { revision, domainRevisions }: UserRevisions,
  { snapshot }: Recommendation,
): ClientDataManifest {
  const catalogVersion = catalogVersionOf(userId, domainRevisions.catalog)
  const recommendationSnapshotKey = snapshot?.manifest.snapshotKey ?? null
  return {
    clientDataKey: canonicalHash([userId, revision, catalogVersion, recommendationSnapshotKey]),
    catalogVersion,
    sourceMutationRevision: revision,
    domainRevisions,
    recommendationSnapshotKey,
    recommendationProfileReady: snapshot !== null,
    recommendationReady: snapshot !== null,
  }
}

/** A snapshot is built before the answer leaves, so none is ever pending. */
function startupManifestOf({
  snapshot,
  revision,
  referenceDate,
  timeZone,
}: Recommendation): RecommendationStartupManifest {
  return {
    recommendationProfileReady: snapshot !== null,
    publishedSnapshotKey: snapshot?.manifest.snapshotKey ?? null,
    sourceMutationRevision: revision,
    publishedFromSourceMutationRevision: snapshot && revision,
    repairEpoch: snapshot?.manifest.repairEpoch ?? 0,
    requiresRefresh: false,
    refreshPending: false,
    currentReferenceDate: referenceDate,
    timeZone,
    schemaVersion: recommendationSchemaVersion,
  }
}

function bundleOf(
  scope: UserScope,
  request: SyncRequest,
  manifest: ClientDataManifest,
  { snapshot }: Recommendation,
): ClientSyncBundle {
  const bundle: ClientSyncBundle = { catalogRequired: request.knownCatalogVersion !== manifest.catalogVersion }
  for (const [domain, readPart] of bundleParts) {
    const known = request.knownDomainRevisions?.[domain]
    const current = manifest.domainRevisions[domain]
    // A device that has seen changes which are lost here gets the whole picture.
    const isKept = known !== undefined && lastKeptBefore(scope, known) === null
    if (known !== current) Object.assign(bundle, readPart(scope, isKept ? known : undefined))
  }
  if (snapshot && request.knownRecommendationSnapshotKey !== snapshot.manifest.snapshotKey)
    bundle.recommendationSnapshot = snapshot
  return bundle
}

export const syncClient = defineRead(
  { method: 'POST', path: '/sync_client', input: requestShape },
  (call, request): SyncClientResponse => {
    const revisions = readRevisions(call)
    const recommendation = currentRecommendation(call, revisions)
    const manifest = manifestOf(call, revisions, recommendation)
    const unchanged = request.knownClientDataKey === manifest.clientDataKey
    return {
      clientCacheEpoch,
      retryRequired: false,
      refreshPending: false,
      unchanged,
      recommendationStartupManifest: startupManifestOf(recommendation),
      manifest,
      ...(!unchanged && { bundle: bundleOf(call, request, manifest, recommendation) }),
    }
  },
)
