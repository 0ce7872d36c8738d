import { applyUserProfilePayload } from '../profile/apply-profile'
import { refreshTovrikReadinessPatternRequirements } from '../profile/readiness'
import type { DrillListKind } from '../queues/queue-entries'
import type { TrainingLogState } from '../store/training-log-state'

/** The field of the state that holds each list. */
export const drillListFields = {
  favoriteDrills: 'pinnedFavoriteDrillIds',
  hiddenDrills: 'hiddenDrillIds',
  neverSuggestDrills: 'neverSuggestDrillIds',
} as const satisfies Record<DrillListKind, keyof TrainingLogState>

export function holdDrillList(state: TrainingLogState, kind: DrillListKind, drillIds: readonly number[]): void {
  state[drillListFields[kind]] = [...drillIds]
  refreshTovrikReadinessPatternRequirements(state)
}

/** An empty note removes the drill's. */
export function holdDrillNote(state: TrainingLogState, drillId: number, note: string | null): void {
  const notes = { ...state.drillNotes }
  if (note) notes[drillId] = note
  else delete notes[drillId]
  state.drillNotes = notes
}

/** Lays the unsent settings over those that came from the cache or the backend. */
export function applyPendingSettingsMutationsOverlay(state: TrainingLogState): void {
  for (const entry of state.pendingSettingsMutations) {
    if (entry.kind === 'userProfile') applyUserProfilePayload(state, entry.payload)
    else if (entry.kind === 'drillNote') holdDrillNote(state, entry.drillId, entry.note)
    else holdDrillList(state, entry.kind, entry.drillIds)
  }
}
