import type { ClientSyncHome } from '@/domain/sync/sync-client'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { useRecordsStore } from '@/services/records/records-store'
import type { TrainingLogState } from '../store/training-log-state'
import { receiveDays } from './day-copies'
import { recordDayLoadError } from './day-load-errors'
import type { ServerSettings } from './server-settings'

// What a list read and the home part of a bundle have in common.

/** Records the days that the backend could not deliver, and gives the valid copies of the others. */
export function receiveHomeDays(state: TrainingLogState, home: ClientSyncHome): TrainingDay[] {
  for (const error of home.dayErrors ?? []) recordDayLoadError(state, error)
  return receiveDays(state, home.days ?? [])
}

export function settingsOfHome(home: ClientSyncHome): ServerSettings {
  return {
    favoriteDrills: home.favorite_drill_ids,
    hiddenDrills: home.hidden_drill_ids,
    neverSuggestDrills: home.never_suggest_drill_ids,
    userProfile: home.userProfile,
  }
}

/** The readiness and the recommendation's status: null clears one, an absent one stays. */
export function applyHomeStatus(state: TrainingLogState, home: ClientSyncHome): void {
  const { tovrikReadiness, recommendationStartupManifest } = home
  if (tovrikReadiness !== undefined) state.tovrikReadiness = tovrikReadiness
  if (recommendationStartupManifest !== undefined) state.recommendationStartupManifest = recommendationStartupManifest
}

export function applyHomeRecords({ drill_records: records }: ClientSyncHome, isPartial: boolean): void {
  if (!records) return
  if (isPartial) useRecordsStore().mergeRecords(records)
  else useRecordsStore().loadFromApi(records)
}
