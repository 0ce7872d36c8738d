/*
 * Picks out the workouts that count towards a program and tells whether a given day finished it.
 * `completedTrainingDays` keeps the ended, non-deload days of one program and sorts them.
 * `isProgramFinished` relies on that order, since it takes the last entry for the latest workout.
 */
import { compareText } from '@/domain/basics/lists'
import type { ActiveProgramSession } from '@/domain/plans/planned-exercise-types'
import type { ProgramRecord } from '@/domain/plans/program-types'
import type { TrainingDay } from '@/domain/training-days/training-day'
import {
  completionEntryOf,
  countCompletedProgramSessions,
  totalProgramSessions,
} from '@/planning/programs/program-status'

export type ProgramDay = TrainingDay & { activeProgramSession: ActiveProgramSession }

/**
 * Numbers inside a text compare by value, so a day id `d10` comes after `d2`.
 */
const naturalOrder = new Intl.Collator('en', { numeric: true })

/**
 * Empty texts fall through as well as missing ones, down to the day id.
 */
const startOf = (day: TrainingDay) => day.startedAt || day.registered || day.dayId

/** The completed workouts of a program's training phase, oldest first. */
export function completedTrainingDays(days: readonly TrainingDay[], programId: string): ProgramDay[] {
  return days
    .filter((day): day is ProgramDay => {
      const session = day.activeProgramSession
      return session?.programId === programId && Boolean(session.completedAt) && session.phase !== 'deload'
    })
    .sort(
      (first, second) => compareText(first.date, second.date) || naturalOrder.compare(startOf(first), startOf(second)),
    )
}

/** Only the last workout finishes a program, however long afterwards an earlier one is looked at. */
export function isProgramFinished(
  day: TrainingDay,
  program: ProgramRecord | null,
  trainingDays: readonly ProgramDay[],
): boolean {
  if (!program || trainingDays.at(-1)?.dayId !== day.dayId) return false
  return (
    countCompletedProgramSessions(trainingDays.map(completionEntryOf)).trainingSessions >= totalProgramSessions(program)
  )
}
