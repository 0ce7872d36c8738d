/*
 * Gathers the functions that change the device's copy of the training log and binds them to one
 * state, so that a caller passes only the rest of their arguments. Nearly all come from the day,
 * profile and store modules; the two short setters here replace their field whole.
 */
import type { RecoverySummary } from '@/domain/muscles/recovery'
import type { TrainingRouteContext } from '@/services/route-context/training-route-context'
import { rekeyClientDayId } from './days/day-rekey'
import {
  applyHomeRecommendationEvidence,
  confirmRecommendationStartupManifestFromServer,
  markHomeRecommendationEvidenceStale,
  markRecommendationStartupManifestUnconfirmed,
} from './profile/recommendation-status'
import { bindToState } from './store/bind-to-state'
import { applyDayCompletionPayload, applyDayReopenPayload } from './store/day-closing'
import { applyDayPatch } from './store/day-edits'
import { applyReturnedDayRuntime, applyReturnedDayState } from './store/day-replies'
import {
  applyProgramSessionCompletionPayload,
  setActiveProgramSession,
  setActiveTemplateSession,
  setDaySessionMode,
} from './store/day-sessions'
import { refreshLocalDrillInsights } from './store/local-insights'
import { ensureExerciseIndexesReady, rebuildIndexesFromDays } from './store/set-indexes'
import type { TrainingLogState } from './store/training-log-state'

function setRouteContext(state: TrainingLogState, context: TrainingRouteContext): void {
  state.routeContext = context
}

/**
 * Null clears the summary; a new one isn't merged into the former.
 */
function setRecoverySummary(state: TrainingLogState, summary: RecoverySummary | null): void {
  state.recoverySummary = summary
}

/** Changes of the device's copy alone: none of them queues or sends anything. */
export function createReplicaActions(state: TrainingLogState) {
  // The names listed here are those of the actions, so renaming a function renames what callers
  // use. A function added here has to take the state first, as both setters above do, and must
  // leave queues and requests alone.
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
    refreshLocalDrillInsights,
    applyHomeRecommendationEvidence,
    markHomeRecommendationEvidenceStale,
    markRecommendationStartupManifestUnconfirmed,
    confirmRecommendationStartupManifestFromServer,
  })
}
