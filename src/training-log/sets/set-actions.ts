import { bindToState } from '../store/bind-to-state'
import type { TrainingLogState } from '../store/training-log-state'
import { muscleWorkHistoryForDay, recomputeDayMuscleScores } from './day-scores'
import { continueDayDrillLocally, removeDrillLocally, replaceUnstartedDayDrillLocally } from './drill-changes'
import { apiDeleteExercise, reorderExerciseSets, saveExercise } from './edit-sets'
import { addExercise } from './log-set'
import { moveDayDrillSetsLocally } from './move-sets'
import { absorbAcknowledgedExerciseMutations } from './queue/absorb-sets'
import { resendAcknowledgedExerciseMutations } from './queue/resend-sets'

export function createSetActions(state: TrainingLogState) {
  return bindToState(state, {
    addExercise,
    saveExercise,
    reorderExerciseSets,
    apiDeleteExercise,
    removeDrillLocally,
    replaceUnstartedDayDrillLocally,
    continueDayDrillLocally,
    moveDayDrillSetsLocally,
    muscleWorkHistoryForDay,
    recomputeDayMuscleScores,
    absorbAcknowledgedExerciseMutations,
    resendAcknowledgedExerciseMutations,
  })
}
