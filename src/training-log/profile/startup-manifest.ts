/*
 * Maintains the manifest that tells which recommendation snapshot is published and whether another
 * is due. It changes when the profile becomes ready or ceases to be, and when a snapshot arrives.
 */
import type { RecommendationSnapshotManifest } from '@/domain/plans/snapshot-types'
import type { TrainingLogState } from '../store/training-log-state'

type ReceivedSnapshot = Pick<
  RecommendationSnapshotManifest,
  'snapshotKey' | 'builtFromSourceMutationRevision' | 'repairEpoch' | 'referenceDate' | 'timeZone' | 'schemaVersion'
>

/** The backend builds recommendations only for a profile that has finished onboarding. */
export function setRecommendationProfileReady(state: TrainingLogState, isReady: boolean): void {
  const manifest = state.recommendationStartupManifest
  // An unchanged value must not get further, or a refresh under way would lose its pending mark.
  if (!manifest || manifest.recommendationProfileReady === isReady) return
  // Becoming ready asks for a refresh that is not yet pending. Ceasing to be ready forgets the
  // published snapshot and asks for none.
  state.recommendationStartupManifest = {
    ...manifest,
    ...(!isReady && { publishedSnapshotKey: null, publishedFromSourceMutationRevision: null }),
    recommendationProfileReady: isReady,
    requiresRefresh: isReady,
    refreshPending: false,
  }
}

/** Records a snapshot that has arrived as the published one, without forgetting any later revision known of. */
export function reconcileRecommendationStartupManifest(
  state: TrainingLogState,
  snapshot: ReceivedSnapshot,
  refreshPending: boolean,
): void {
  const held = state.recommendationStartupManifest
  // With 12 held and a snapshot built from 10, this stays 12, and the snapshot counts as out of
  // date.
  const sourceMutationRevision = Math.max(held?.sourceMutationRevision ?? 0, snapshot.builtFromSourceMutationRevision)
  const repairEpoch = Math.max(held?.repairEpoch ?? 0, snapshot.repairEpoch)
  // The held version wins, so a snapshot with another one asks for a refresh.
  const schemaVersion = held?.schemaVersion ?? snapshot.schemaVersion
  // Without a held manifest the snapshot is measured against its own values.
  const isUpToDate =
    snapshot.builtFromSourceMutationRevision === sourceMutationRevision &&
    snapshot.repairEpoch === repairEpoch &&
    snapshot.schemaVersion === schemaVersion &&
    (!held || snapshot.referenceDate === held.currentReferenceDate)
  state.recommendationStartupManifest = {
    recommendationProfileReady: true,
    publishedSnapshotKey: snapshot.snapshotKey,
    sourceMutationRevision,
    publishedFromSourceMutationRevision: snapshot.builtFromSourceMutationRevision,
    repairEpoch,
    requiresRefresh: refreshPending || !isUpToDate,
    refreshPending,
    currentReferenceDate: snapshot.referenceDate,
    timeZone: snapshot.timeZone,
    schemaVersion,
  }
}
