import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { buildLoadModel, convertLoadSpace, prescriptionLoadSpace } from '@/domain/units/load-modes'
import { loadToleranceKg, loadValueToKg } from '@/domain/units/load-value'

function plannedLoadOf(drillId: number, day: TrainingDay) {
  const isOfDrill = (exercise: { drillId: number }) => exercise.drillId === drillId
  const ofProgram = day.activeProgramSession?.exercises.find(isOfDrill)
  if (ofProgram) return { source: 'program', kg: ofProgram.nextSuggestedWeight }
  const ofWorkout = day.activeTemplateSession?.exercises.find(isOfDrill)
  if (ofWorkout) return { source: 'template', kg: ofWorkout.suggestedWeight }
  return { source: 'free_session', kg: day.freeSessionSuggestion?.exercises.find(isOfDrill)?.suggestedWeight }
}

/** Whether the day's program, saved workout or suggestion names a weight to hang on the body. */
export function plansAddedLoad(drill: DrillRecord, day: TrainingDay): boolean {
  const model = buildLoadModel(drill, loadValueToKg(day.ownWeight))
  const { source, kg } = plannedLoadOf(drill.id, day)
  return (convertLoadSpace(kg, prescriptionLoadSpace(source, model.mode), 'input', model) ?? 0) > loadToleranceKg
}
