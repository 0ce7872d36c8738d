import { groupBy } from '@/domain/basics/lists'
import type { ActiveProgramSession } from '@/domain/plans/planned-exercise-types'
import type { ProgramLinkedDay } from '@/domain/plans/program-run-types'
import type { ProgramRecord } from '@/domain/plans/program-types'
import { latestRegisteredDay } from '@/domain/training-days/day-list-order'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { advanceProgramStatus, completionEntryOf } from '../programs/program-status'

export type ProgramDay = TrainingDay & { activeProgramSession: ActiveProgramSession }

export function isProgramDay(day: TrainingDay): day is ProgramDay {
  return Boolean(day.activeProgramSession?.programId)
}

export function groupDaysByProgramId(days: readonly TrainingDay[]): Map<string, ProgramDay[]> {
  return groupBy(days.filter(isProgramDay), (day) => day.activeProgramSession.programId)
}

export function daysOfProgram(days: readonly TrainingDay[], programId: string): ProgramDay[] {
  return days.filter(isProgramDay).filter((day) => day.activeProgramSession.programId === programId)
}

export function isRunningProgram({ status }: ProgramRecord): boolean {
  return status === 'active' || status === 'deload_active'
}

/** A local day stands in for the synchronised entry of its id, so a reopened one no longer counts as completed. */
export function withLocalDays(
  startHistory: readonly ProgramLinkedDay[],
  programDays: readonly ProgramDay[],
  deletedDayIds: ReadonlySet<string>,
): (ProgramLinkedDay | ProgramDay)[] {
  const days = [...startHistory, ...programDays].filter(({ dayId }) => !deletedDayIds.has(dayId))
  return [...new Map(days.map((day) => [day.dayId, day])).values()]
}

/** The program with the days counted that the backend has yet to see. The same object when nothing changes. */
export function programWithLocalProgress(
  program: ProgramRecord,
  startHistory: readonly ProgramLinkedDay[],
  localDays: readonly TrainingDay[],
  deletedDayIds: ReadonlySet<string> = new Set(),
): ProgramRecord {
  const days = withLocalDays(startHistory, daysOfProgram(localDays, program.id), deletedDayIds)
  return advanceProgramStatus(program, days.map(completionEntryOf))
}

type ProgramWorkout = Pick<ProgramLinkedDay, 'date' | 'registered'> & {
  activeProgramSession: Pick<ActiveProgramSession, 'completedAt'>
}

/**
 * The program to go on with: that of the workout begun last. Once this is finished, a program that was made or changed
 * since goes first. Null when none is running, or while the one trained last waits for the choice of its easier week.
 * `programs` come newest first, `workouts` by program id.
 */
export function programToContinue(
  programs: readonly ProgramRecord[],
  workouts: Iterable<readonly [programId: string, days: readonly ProgramWorkout[]]>,
): ProgramRecord | null {
  const newest = programs.find(isRunningProgram) ?? null
  const begun = [...workouts].flatMap(([programId, days]) => {
    const program = programs.find(({ id, status }) => id === programId && status !== 'completed')
    return program
      ? days.map(({ date, registered, activeProgramSession: { completedAt } }) => ({
          program,
          date,
          registered,
          completedAt,
        }))
      : []
  })
  const latest = latestRegisteredDay(begun)
  if (!latest) return newest
  const { program, registered, completedAt } = latest
  const isRunning = isRunningProgram(program)
  if (isRunning && !completedAt) return program
  if (newest && newest.updatedAt > registered) return newest
  return isRunning ? program : null
}

export function newestUnfinishedProgramDay(days: readonly TrainingDay[]): ProgramDay | null {
  const unfinished = days.filter(isProgramDay).filter((day) => !day.activeProgramSession.completedAt)
  return latestRegisteredDay(unfinished)
}
