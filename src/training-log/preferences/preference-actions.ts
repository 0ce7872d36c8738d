/*
 * Hands the preference functions to `bindToState` with one log state, the first argument of each.
 * The overlay is among them, so that unsent settings can be laid again over lists, notes or a
 * profile loaded afterwards.
 */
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
  })
}
