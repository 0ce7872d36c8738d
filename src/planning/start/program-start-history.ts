import type { ProgramLinkedDay } from '@/domain/plans/program-run-types'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { programLinkedDayOf } from '../programs/linked-day'

/** The synchronised start history with the program's local days laid over it, each in the place that it had. */
export function startHistoryWithLocalDays(
  syncedHistory: readonly ProgramLinkedDay[],
  programDays: readonly TrainingDay[],
  deletedDayIds: ReadonlySet<string>,
): ProgramLinkedDay[] {
  const linkedDays = new Map(syncedHistory.map((day) => [day.dayId, day]))
  for (const day of programDays) {
    if (!day.registered) throw new Error(`Program day ${day.dayId} has an incomplete local contract`)
    const local = programLinkedDayOf(day)
    if (!local) continue
    // Null says that the sets are unknown here, not that there are none.
    const completedWorkSetSourceExerciseInstanceIds =
      local.completedWorkSetSourceExerciseInstanceIds ??
      linkedDays.get(day.dayId)?.completedWorkSetSourceExerciseInstanceIds ??
      null
    linkedDays.set(day.dayId, { ...local, completedWorkSetSourceExerciseInstanceIds })
  }
  return [...linkedDays.values()].filter(({ dayId }) => !deletedDayIds.has(dayId))
}
