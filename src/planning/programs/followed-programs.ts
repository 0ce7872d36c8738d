import { millisecondsPerDay } from '@/domain/basics/calendar-dates'
import type { ProgramLinkedDay } from '@/domain/plans/program-run-types'
import type { ProgramRecord } from '@/domain/plans/program-types'

export interface ProgramRun {
  program: ProgramRecord
  linkedDays: readonly Pick<ProgramLinkedDay, 'registered'>[]
}

/** Who trains two programs by turns comes back to each sooner. */
const givenUpAfterDays = 28

const latestOf = (instants: readonly string[]) => [...instants].sort().at(-1)

/** Without the programs that were left for another one: they stay active until they are finished or deleted. */
export function listFollowedPrograms<Run extends ProgramRun>(runs: readonly Run[]): Run[] {
  const workoutsOf = ({ linkedDays }: ProgramRun) => linkedDays.map(({ registered }) => registered)
  const latestWorkout = latestOf(runs.flatMap(workoutsOf))
  if (!latestWorkout) return [...runs]
  const since = new Date(Date.parse(latestWorkout) - givenUpAfterDays * millisecondsPerDay).toISOString()
  return runs.filter((run) => [run.program.updatedAt, ...workoutsOf(run)].some((instant) => instant > since))
}
