import { payloadOfProfile } from '@/domain/profile/profile-with-payload'
import { withSettingsChange } from '@/domain/profile/settings-change'
import type { UserProfile, UserProfilePayload } from '@/domain/profile/user-profile'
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

function profileChangeOver(held: UserProfile | null, payload: UserProfilePayload): UserProfilePayload {
  return held && payload.basedOn ? withSettingsChange(payload.basedOn, payload, payloadOfProfile(held)) : payload
}

/**
 * Lays the unsent settings over those that came from the cache or the backend. As there, an entry only changes what its
 * own tab has changed: of the rest it may hold old values.
 */
export function applyPendingSettingsMutationsOverlay(state: TrainingLogState): void {
  for (const entry of state.pendingSettingsMutations) {
    if (entry.kind === 'userProfile')
      applyUserProfilePayload(state, profileChangeOver(state.userProfile, entry.payload))
    else if (entry.kind === 'drillNote') holdDrillNote(state, entry.drillId, entry.note)
    else {
      const { kind, drillIds, basedOn } = entry
      const held = state[drillListFields[kind]]
      holdDrillList(state, kind, basedOn ? withSettingsChange(basedOn, drillIds, held) : drillIds)
    }
  }
}
