/*
 * Keeps the state's marks on the home recommendation: whether it has to be refreshed, whether the
 * server has confirmed the manifest, and which evidence is held.
 */
import type { RecommendationSnapshot } from '@/domain/plans/snapshot-types'
import type { TrainingLogState } from '../store/training-log-state'
import { refreshTovrikReadinessPatternRequirements } from './readiness'

/** The log has changed, so the backend will have to build the recommendation anew. */
export function markHomeRecommendationEvidenceStale(state: TrainingLogState): void {
  const manifest = state.recommendationStartupManifest
  // A profile that is not ready gets no recommendation, so there is nothing to refresh.
  if (!manifest?.recommendationProfileReady) return
  state.recommendationStartupManifest = { ...manifest, requiresRefresh: true, refreshPending: true }
}

export function markRecommendationStartupManifestUnconfirmed(state: TrainingLogState): void {
  state.recommendationStartupManifestServerConfirmed = false
}

export function confirmRecommendationStartupManifestFromServer(state: TrainingLogState): void {
  state.recommendationStartupManifestServerConfirmed = true
}

export function applyHomeRecommendationEvidence(
  state: TrainingLogState,
  snapshot: RecommendationSnapshot | null,
): void {
  // Has to be set before the refresh, which reads the backend's counts from it.
  state.homeRecommendationEvidence = snapshot
  refreshTovrikReadinessPatternRequirements(state)
}
