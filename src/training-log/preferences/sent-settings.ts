/*
 * Works out which settings the backend was last sent, by taking unsent changes back out of the
 * state. For the profile and the lists that is the basis kept in the first queued entry, for notes
 * the former text, and the held value where nothing is queued. `noteSentChange` passes such a
 * picture from before a change, together with a new one, to `withChangeAt`.
 */
import { withChangeAt } from '@/domain/profile/last-changes'
import { payloadOfProfile } from '@/domain/profile/profile-with-payload'
import type { UserProfilePayload } from '@/domain/profile/user-profile'
import type { DrillListKind, PendingDrillList } from '../queues/queue-entries'
import type { TrainingLogState } from '../store/training-log-state'
import { drillListFields } from './settings-overlay'

export interface SentSettings {
  profile: UserProfilePayload
  favoriteDrillIds: readonly number[]
  hiddenDrillIds: readonly number[]
  neverSuggestDrillIds: readonly number[]
  drillNotes: Readonly<Record<number, string>>
}

/**
 * If a note went from A to B to C unsent, the entries know A and B. Going backwards writes B first
 * and then A, which stays.
 */
function sentDrillNotes({ drillNotes, pendingSettingsMutations: queue }: TrainingLogState): Record<number, string> {
  const notes = { ...drillNotes }
  // Of several changes of a note, the first knows it as it was sent.
  for (const entry of queue.toReversed()) {
    if (entry.kind === 'drillNote' && entry.noteBefore !== undefined) notes[entry.drillId] = entry.noteBefore
  }
  // An empty former text means that the drill had no note, so it is left out.
  return Object.fromEntries(Object.entries(notes).filter(([, note]) => note))
}

/** The settings as they were before any unsent change; null without a profile. */
export function sentSettingsOf(state: TrainingLogState): SentSettings | null {
  if (!state.userProfile) return null
  const queue = state.pendingSettingsMutations
  // `find` gives the oldest entry, whose basis has none of the unsent changes in it.
  const unsentProfile = queue.find((entry) => entry.kind === 'userProfile')
  // An empty basis counts: if 5 was added to no favourites, this gives [] and not [5].
  const sentIds = (kind: DrillListKind) =>
    queue.find((entry): entry is PendingDrillList => entry.kind === kind)?.basedOn ?? state[drillListFields[kind]]
  return {
    profile: unsentProfile?.payload.basedOn ?? payloadOfProfile(state.userProfile),
    favoriteDrillIds: sentIds('favoriteDrills'),
    hiddenDrillIds: sentIds('hiddenDrills'),
    neverSuggestDrillIds: sentIds('neverSuggestDrills'),
    drillNotes: sentDrillNotes(state),
  }
}

/** The backend may lose a change before the next synchronisation tells its revision. */
export function noteSentChange(state: TrainingLogState, revision: number, before: SentSettings | null): void {
  const changes = state.lastSettingChanges ?? { '': state.settingsRevision }
  // The sent entry must have left the queue by now, or its old basis would be read again and no
  // change would be seen.
  state.lastSettingChanges = withChangeAt(revision, changes, before, sentSettingsOf(state))
}
