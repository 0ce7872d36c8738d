import type { EquipmentLoadSettings } from '@/domain/equipment/load-settings'
import type { ActiveProgramExercise } from '@/domain/plans/planned-exercise-types'
import type { ProgramPerformance } from '@/domain/plans/program-run-types'
import type { ProgramSessionRecord } from '@/domain/plans/program-types'
import type { TrainingDay } from '@/domain/training-days/training-day'
import type { LocationLoadOptions } from './load-steps'
import { buildProgramPerformances } from './slot-performance'

export interface SessionWork {
  performances: ProgramPerformance[]
  /** Those of an earlier day with the loads of its training location. */
  completedExercises: (ActiveProgramExercise & Pick<LocationLoadOptions, 'equipmentLoadSettings'>)[]
}

/** A drill that stood in for the planned one has a load and a reserve of its own, by which that one can't be judged. */
export function plannedDrillsFirst(exercises: readonly ActiveProgramExercise[]): ActiveProgramExercise[] {
  const isAsPlanned = ({ drillId, plannedDrillId }: ActiveProgramExercise) => drillId === plannedDrillId
  return [...exercises.filter(isAsPlanned), ...exercises.filter((exercise) => !isAsPlanned(exercise))]
}

/**
 * What was done in a session: on the day that completes it, and on the days that this one continued, latest first.
 * A slot is judged by the last of these days on which it was trained, and against that day's plan.
 */
export function sessionWorkOf(
  sessions: readonly Pick<ProgramSessionRecord, 'exercises'>[],
  day: TrainingDay,
  continuedDays: readonly TrainingDay[],
  loadSettingsOf: (day: TrainingDay) => EquipmentLoadSettings,
): SessionWork {
  // The session may have lost the exercise since. Another one then still knows how its load is counted.
  const programExercises = sessions.flatMap(({ exercises }) => exercises)
  const planOf = ({ activeProgramSession }: TrainingDay) => plannedDrillsFirst(activeProgramSession?.exercises ?? [])
  const rowsOf = (trained: TrainingDay) =>
    buildProgramPerformances(trained.exercises, programExercises, planOf(trained))
  const performances = rowsOf(day)
  const earlierPlans: SessionWork['completedExercises'] = []
  for (const earlier of continuedDays) {
    const judged = new Set(performances.map((row) => row.plannedDrillId))
    const rows = rowsOf(earlier).filter((row) => !judged.has(row.plannedDrillId))
    performances.push(...rows)
    const plans = planOf(earlier).filter((slot) => rows.some((row) => row.plannedDrillId === slot.plannedDrillId))
    earlierPlans.push(...plans.map((slot) => ({ ...slot, equipmentLoadSettings: loadSettingsOf(earlier) })))
  }
  // A slot's first plan in the list is the one that counts.
  return { performances, completedExercises: [...earlierPlans, ...planOf(day)] }
}

/** When a program day counts as trained. A past workout that is corrected today must not outdo the ones since. */
export function trainedAtOf({ entryMode, endedAt, registered, activeProgramSession: session }: TrainingDay): string {
  return (entryMode === 'historical' && endedAt) || session?.completedAt || registered
}
