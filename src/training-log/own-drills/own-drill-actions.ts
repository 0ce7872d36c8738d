import { bindToState } from '../store/bind-to-state'
import type { TrainingLogState } from '../store/training-log-state'
import { addNewDrill, apiAddDrill } from './create-drill'
import { applyPendingDrillMutationsOverlay } from './materialize-drill'
import { listDrillChangesForReturn } from './return-drills'
import { apiUpdateDrills } from './update-drills'

export function createOwnDrillActions(state: TrainingLogState) {
  return bindToState(state, {
    apiAddDrill,
    addNewDrill,
    apiUpdateDrills,
    applyPendingDrillMutationsOverlay,
    listDrillChangesForReturn,
  })
}
