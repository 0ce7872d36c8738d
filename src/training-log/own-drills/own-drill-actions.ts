import type { CustomDrillDraft } from '@/domain/api/drill-wire'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { bindToState } from '../store/bind-to-state'
import { captureLogGeneration, type TrainingLogState } from '../store/training-log-state'
import { applyPendingDrillMutationsOverlay } from './materialize-drill'
import { apiUpdateDrills } from './update-drills'

/** The forms for a new drill bring the code along. Null also when the account has changed meanwhile. */
async function addNewDrill(state: TrainingLogState, draft: CustomDrillDraft): Promise<DrillRecord | null> {
  const isSameLog = captureLogGeneration(state)
  const creation = await import('./create-drill')
  return isSameLog() ? creation.addNewDrill(state, draft) : null
}

export function createOwnDrillActions(state: TrainingLogState) {
  return bindToState(state, {
    addNewDrill,
    apiUpdateDrills,
    applyPendingDrillMutationsOverlay,
  })
}
