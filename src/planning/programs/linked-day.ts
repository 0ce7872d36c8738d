import type { ActiveProgramSession } from '@/domain/plans/planned-exercise-types'
import type { ProgramLinkedDay } from '@/domain/plans/program-run-types'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { listWorkOfPlan } from '@/domain/sets/work-of-plan'
import type { TrainingDay } from '@/domain/training-days/training-day'

function slotsOfWorkSets(sets: readonly LoggedSet[], { exercises }: ActiveProgramSession): string[] {
  const slotIds = new Map(exercises.map((row) => [row.sourceExerciseInstanceId, row.plannedSourceExerciseInstanceId]))
  return listWorkOfPlan(sets).flatMap((set) => {
    const instanceId = set.sourceExerciseInstanceId
    return instanceId ? (slotIds.get(instanceId) ?? instanceId) : []
  })
}

/** A day as its program's start history lists it; null for a day without a program session. */
export function programLinkedDayOf(day: TrainingDay): ProgramLinkedDay | null {
  const { dayId, date, registered, endedAt, closedAt, activeProgramSession: session } = day
  if (!session) return null
  const { sessionId, phase, programDayNumber, continuedFromDayId, completedAt } = session
  const exercises = session.exercises.map(
    ({ plannedSourceExerciseInstanceId, plannedDrillId, sets, carriedCompletedWorkSetCount }) => ({
      plannedSourceExerciseInstanceId,
      plannedDrillId,
      sets,
      carriedCompletedWorkSetCount,
    }),
  )
  return {
    dayId,
    date,
    registered,
    endedAt,
    closedAt,
    activeProgramSession: { sessionId, phase, programDayNumber, continuedFromDayId, completedAt, exercises },
    completedWorkSetSourceExerciseInstanceIds: day.detailLoaded ? slotsOfWorkSets(day.exercises, session) : null,
  }
}
