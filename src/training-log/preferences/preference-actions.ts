import { bindToState } from '../store/bind-to-state'
import type { TrainingLogState } from '../store/training-log-state'
import {
  ensurePinnedFavorite,
  getDrillNote,
  isDrillHidden,
  isDrillNeverSuggested,
  setDrillHidden,
  setDrillNeverSuggested,
  setDrillNote,
  setPinnedFavorites,
  togglePinnedFavorite,
} from './drill-preferences'
import { applyPendingSettingsMutationsOverlay } from './settings-overlay'
import { retryPendingSettingsMutations } from './settings-retry'

export function createPreferenceActions(state: TrainingLogState) {
  return bindToState(state, {
    setPinnedFavorites,
    togglePinnedFavorite,
    ensurePinnedFavorite,
    isDrillHidden,
    setDrillHidden,
    isDrillNeverSuggested,
    setDrillNeverSuggested,
    getDrillNote,
    setDrillNote,
    applyPendingSettingsMutationsOverlay,
    retryPendingSettingsMutations,
  })
}
