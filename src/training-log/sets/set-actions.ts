/*
 * Ties the operations on sets to one training log state and hands them out as a single object,
 * while the work itself stays in the imported functions.
 */
import { bindToState } from '../store/bind-to-state'
import type { TrainingLogState } from '../store/training-log-state'
import { muscleWorkHistoryForDay, recomputeDayMuscleScores } from './day-scores'
import { reorderExerciseSets, saveExercise } from './edit-sets'
import { addExercise } from './log-set'
import { moveDayDrillSetsLocally } from './move-sets'

export function createSetActions(state: TrainingLogState) {
  return bindToState(state, {
    addExercise,
    saveExercise,
    reorderExerciseSets,
    moveDayDrillSetsLocally,
    muscleWorkHistoryForDay,
    recomputeDayMuscleScores,
  })
}
