import { isWarmupSet } from '@/domain/sets/rir-scale'
import type { DayObservation, ExercisePrescriptionInput } from './prescription-input-types'

/** Today's sets of every drill. One that the backend refused was not performed. */
export function performedSetsOf(input: ExercisePrescriptionInput): DayObservation[] {
  return input.currentDayExercises.filter((set) => set.syncState !== 'failed')
}

/** The work sets that count towards this source instance's plan. */
export function completedWorkSetsOf(input: ExercisePrescriptionInput): DayObservation[] {
  return performedSetsOf(input).filter(
    (set) =>
      set.drillId === input.drill.id &&
      set.sourceExerciseInstanceId === input.source.sourceExerciseInstanceId &&
      !isWarmupSet(set),
  )
}
