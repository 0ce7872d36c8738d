import { isPositiveNumber } from '@/domain/basics/unknown-values'
import { loadValueToKg, totalLoadKg } from '@/domain/units/load-value'
import { type DrillLoading, isPureBodyweightDrill } from './drill-loading'
import type { DayObservation, ExercisePrescriptionInput } from './prescription-input-types'

/** Today's sets of every drill. One that the backend refused was not performed. */
export function performedSetsOf(input: ExercisePrescriptionInput): DayObservation[] {
  return input.currentDayExercises.filter((set) => set.syncState !== 'failed')
}

/** Those of this source instance, warm-ups included. */
export function performedSetsOfExercise(input: ExercisePrescriptionInput): DayObservation[] {
  return performedSetsOf(input).filter(
    (set) => set.drillId === input.drill.id && set.sourceExerciseInstanceId === input.source.sourceExerciseInstanceId,
  )
}

/** The load that a set really moved. One at body weight may come without the body's share. */
export function effectiveLoadKg(set: DayObservation, { drill }: ExercisePrescriptionInput, { model }: DrillLoading) {
  const lacksBodyShare = isPureBodyweightDrill(drill) && !isPositiveNumber(loadValueToKg(set.load))
  return totalLoadKg(set) + (lacksBodyShare ? (model.baseLoadKg ?? 0) : 0)
}
