import type { ActiveProgramSession } from '@/domain/plans/planned-exercise-types'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { withPresentLoads } from '@/planning/day-plans/present-loads'
import { upToDateProgramStates } from '@/planning/progression/slot-states'
import { useProgramsStore } from '@/planning/stores/programs-store'

/** The session of an open program workout with what the program asks for now: the same object when nothing changes. */
export function presentSessionOf(day: TrainingDay, days: readonly TrainingDay[]): ActiveProgramSession | null {
  const { activeProgramSession: planned, detailLoaded, closedAt, entryMode, sessionMode } = day
  if (!planned || !detailLoaded || closedAt || entryMode !== 'live' || sessionMode !== 'program') return null
  const programs = useProgramsStore()
  const states = upToDateProgramStates(
    programs.getProgramExerciseStates(planned.programId),
    programs.getProgramSessions(planned.programId),
  )
  return withPresentLoads(planned, states, day, days)
}
