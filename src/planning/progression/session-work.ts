import type { ActiveProgramExercise } from '@/domain/plans/planned-exercise-types'
import type { ProgramPerformance } from '@/domain/plans/program-run-types'
import type { ProgramSessionRecord } from '@/domain/plans/program-types'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { buildProgramPerformances } from './slot-performance'

export interface SessionWork {
  performances: ProgramPerformance[]
  completedExercises: ActiveProgramExercise[]
}

/**
 * What was done in a session: on the day that completes it, and on the days that this one continued, latest first.
 * A slot is judged by the last of these days on which it was trained, and against that day's plan.
 */
export function sessionWorkOf(
  sessions: readonly Pick<ProgramSessionRecord, 'exercises'>[],
  day: TrainingDay,
  continuedDays: readonly TrainingDay[],
): SessionWork {
  // The session may have lost the exercise since. Another one then still knows how its load is counted.
  const programExercises = sessions.flatMap(({ exercises }) => exercises)
  const planOf = ({ activeProgramSession }: TrainingDay) => activeProgramSession?.exercises ?? []
  const rowsOf = (trained: TrainingDay) =>
    buildProgramPerformances(trained.exercises, programExercises, planOf(trained))
  const performances = rowsOf(day)
  const earlierPlans: ActiveProgramExercise[] = []
  for (const earlier of continuedDays) {
    const judged = new Set(performances.map((row) => row.plannedDrillId))
    const rows = rowsOf(earlier).filter((row) => !judged.has(row.plannedDrillId))
    performances.push(...rows)
    earlierPlans.push(
      ...planOf(earlier).filter((slot) => rows.some((row) => row.plannedDrillId === slot.plannedDrillId)),
    )
  }
  // A slot's first plan in the list is the one that counts.
  return { performances, completedExercises: [...earlierPlans, ...planOf(day)] }
}

/** When a program day counts as trained. A past workout that is corrected today must not outdo the ones since. */
export function trainedAtOf({ entryMode, endedAt, registered, activeProgramSession: session }: TrainingDay): string {
  return (entryMode === 'historical' && endedAt) || session?.completedAt || registered
}
