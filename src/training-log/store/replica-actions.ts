/*
 * Gathers the functions that change the log's state in memory and hands them to `bindToState`
 * together with one state. They range from day patches and replies to session choices, set
 * indexes, drill statistics and recommendation status. Most live in neighbouring modules; the two
 * small setters here replace their value whole.
 */
import type { RecoverySummary } from '@/domain/muscles/recovery'
import type { TrainingRouteContext } from '@/services/route-context/training-route-context'
import { applyPendingDayMutationsOverlay } from '../days/day-overlay'
import { applyPendingExerciseMutationsOverlay } from '../sets/queue/set-overlay'
import { bindToState } from './bind-to-state'
import { applyDayCompletionPayload, applyDayReopenPayload } from './day-closing'
import { applyDayPatch } from './day-edits'
import { rekeyClientDayId } from './day-rekey'
import { applyReturnedDayRuntime, applyReturnedDayState } from './day-replies'
import {
  applyProgramSessionCompletionPayload,
  setActiveProgramSession,
  setActiveTemplateSession,
  setDaySessionMode,
} from './day-sessions'
import { refreshLocalDrillInsights } from './local-insights'
import {
  applyHomeRecommendationEvidence,
  confirmRecommendationStartupManifestFromServer,
  markHomeRecommendationEvidenceStale,
  markRecommendationStartupManifestUnconfirmed,
} from './recommendation-status'
import { ensureExerciseIndexesReady, rebuildIndexesFromDays } from './set-indexes'
import type { TrainingLogState } from './training-log-state'

function setRouteContext(state: TrainingLogState, context: TrainingRouteContext): void {
  state.routeContext = context
}

/**
 * Null leaves the state without a summary.
 */
function setRecoverySummary(state: TrainingLogState, summary: RecoverySummary | null): void {
  state.recoverySummary = summary
}

/** Changes of the device's copy alone: none of them queues or sends anything. */
export function createReplicaActions(state: TrainingLogState) {
  // Both overlays get longer names here. Where both are due, the one for days goes first, since a
  // queued set may belong to a queued day. `reapplyQueuedTraining` keeps that order and then also
  // calls `followChangedWeighings`, which neither of these two entries does by itself.
  return bindToState(state, {
    setRouteContext,
    setRecoverySummary,
    ensureExerciseIndexesReady,
    rebuildIndexesFromDays,
    applyDayPatch,
    applyReturnedDayState,
    applyReturnedDayRuntime,
    applyDayCompletionPayload,
    applyDayReopenPayload,
    applyProgramSessionCompletionPayload,
    setActiveProgramSession,
    setActiveTemplateSession,
    setDaySessionMode,
    rekeyClientDayId,
    reapplyPendingDayMutationsAfterStateRefresh: applyPendingDayMutationsOverlay,
    reapplyPendingExerciseMutationsAfterStateRefresh: applyPendingExerciseMutationsOverlay,
    refreshLocalDrillInsights,
    applyHomeRecommendationEvidence,
    markHomeRecommendationEvidenceStale,
    markRecommendationStartupManifestUnconfirmed,
    confirmRecommendationStartupManifestFromServer,
  })
}
