import { bindToState } from '../store/bind-to-state'
import type { TrainingLogState } from '../store/training-log-state'
import { apiCompleteDay, apiReopenDay } from './complete-and-reopen'
import { followChangedWeighings } from './copied-weights'
import { queuePendingDayCreate, queuePendingProgramDayCreate, queuePendingTemplateDayCreate } from './day-creation'
import { apiDeleteDay, removeDayLocally } from './day-removal'
import { apiUpdateDay } from './day-update'
import { apiDeleteExercise } from './delete-set'
import { deleteDayIfEmpty, deleteEmptyDays } from './empty-days'
import { apiCompleteProgramSession } from './program-progress'

/**
 * Changes of a day as a whole, and the deletion of a set, which may change the day's plan. Each shows at once and is queued:
 * no caller waits for the network.
 */
export function createDayActions(state: TrainingLogState) {
  return bindToState(state, {
    queuePendingDayCreate,
    queuePendingProgramDayCreate,
    queuePendingTemplateDayCreate,
    apiUpdateDay,
    apiCompleteProgramSession,
    apiCompleteDay,
    apiReopenDay,
    apiDeleteDay,
    removeDayLocally,
    apiDeleteExercise,
    deleteDayIfEmpty,
    deleteEmptyDays,
    followChangedWeighings,
  })
}
