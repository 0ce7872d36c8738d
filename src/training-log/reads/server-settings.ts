import type { UserProfile } from '@/domain/profile/user-profile'
import { applyPendingSettingsMutationsOverlay } from '../preferences/settings-overlay'
import { applyAuthoritativeUserProfile } from '../profile/apply-profile'
import { refreshTovrikReadinessPatternRequirements } from '../profile/readiness'
import type { DrillListKind, PendingSettingsMutation } from '../queues/queue-entries'
import type { TrainingLogState } from '../store/training-log-state'

type SettingKind = DrillListKind | 'userProfile'

/** What the backend says of the settings. One that is absent stays as it is. */
export interface ServerSettings extends Partial<Record<DrillListKind, readonly number[]>> {
  userProfile?: UserProfile | null
}

const drillLists = [
  ['favoriteDrills', 'pinnedFavoriteDrillIds'],
  ['hiddenDrills', 'hiddenDrillIds'],
  ['neverSuggestDrills', 'neverSuggestDrillIds'],
] as const

function hasQueuedSetting(state: TrainingLogState, kind: PendingSettingsMutation['kind']): boolean {
  return state.pendingSettingsMutations.some((entry) => entry.kind === kind)
}

/** Each setting's count of local changes; null while one is queued. */
function settledVersions(state: TrainingLogState): Record<SettingKind, number | null> {
  const settled = (kind: SettingKind, version: number) => (hasQueuedSetting(state, kind) ? null : version)
  return {
    favoriteDrills: settled('favoriteDrills', state.favoriteMutationVersion),
    hiddenDrills: settled('hiddenDrills', state.hiddenDrillMutationVersion),
    neverSuggestDrills: settled('neverSuggestDrills', state.neverSuggestDrillMutationVersion),
    userProfile: settled('userProfile', state.userProfileMutationVersion),
  }
}

/** Call before a request; the test it gives tells whether the answer is the latest word on a setting. */
export function watchSettings(state: TrainingLogState): (kind: SettingKind) => boolean {
  const before = settledVersions(state)
  return (kind) => before[kind] !== null && before[kind] === settledVersions(state)[kind]
}

/** Takes over the backend's settings, except those that the device has changed since. */
export function applyServerSettings(
  state: TrainingLogState,
  settings: ServerSettings,
  isUnchanged: (kind: SettingKind) => boolean = watchSettings(state),
): void {
  for (const [kind, field] of drillLists) {
    const drillIds = settings[kind]
    if (Array.isArray(drillIds) && isUnchanged(kind)) state[field] = [...drillIds]
  }
  if (settings.userProfile !== undefined && isUnchanged('userProfile')) {
    applyAuthoritativeUserProfile(state, settings.userProfile)
  }
  applyPendingSettingsMutationsOverlay(state)
  refreshTovrikReadinessPatternRequirements(state)
}
