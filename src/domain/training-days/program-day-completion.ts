import { groupBy } from '../basics/lists'
import { isWholeNumber } from '../basics/unknown-values'
import type { LoggedSet } from '../sets/logged-set'
import { type DoneSet, listWorkOfPlan } from '../sets/work-of-plan'

/** How far a planned day has come. The numbers are null for a day without a usable plan. */
export interface ProgramDayCompletion {
  plannedWorkSets: number | null
  matchedWorkSets: number | null
  remainingWorkSets: number | null
  completionPercent: number | null
  completed: boolean
}

type DoneSetOfPlan = DoneSet & Pick<LoggedSet, 'sourceExerciseInstanceId'>

interface PlannedWorkSets {
  sourceExerciseInstanceId?: string | null
  sets: number
  carriedCompletedWorkSetCount: number
}

function emptyCompletion(): ProgramDayCompletion {
  return {
    plannedWorkSets: null,
    matchedWorkSets: null,
    remainingWorkSets: null,
    completionPercent: null,
    completed: false,
  }
}

function isUsablePlan(planned: readonly PlannedWorkSets[]): boolean {
  const ids = new Set(planned.map((exercise) => exercise.sourceExerciseInstanceId).filter(Boolean))
  return (
    ids.size === planned.length &&
    planned.every(
      ({ sets, carriedCompletedWorkSetCount: carried }) =>
        isWholeNumber(sets) && isWholeNumber(carried) && carried >= 0 && carried <= sets,
    )
  )
}

/** The planned sets that are still to be done on this day: those carried from an earlier one are done. */
export function plannedSetsLeft(
  { sourceExerciseInstanceId: id, sets: planned, carriedCompletedWorkSetCount: carried }: PlannedWorkSets,
  sets: readonly DoneSetOfPlan[],
  doneCount = listWorkOfPlan(sets).filter((set) => set.sourceExerciseInstanceId === id).length,
): number {
  return Math.max(0, planned - carried - doneCount)
}

/** Extra sets of one exercise never make up for the missing sets of another. */
export function computeProgramDayCompletion(
  sourceMode: 'program' | 'template' | 'free',
  planned: readonly PlannedWorkSets[],
  sets: readonly DoneSetOfPlan[],
): ProgramDayCompletion {
  if (sourceMode === 'free' || !isUsablePlan(planned)) return emptyCompletion()
  const workSets = groupBy(listWorkOfPlan(sets), (set) => set.sourceExerciseInstanceId)
  let plannedWorkSets = 0
  let matchedWorkSets = 0
  for (const exercise of planned) {
    const due = exercise.sets - exercise.carriedCompletedWorkSetCount
    plannedWorkSets += due
    matchedWorkSets += Math.min(due, workSets.get(exercise.sourceExerciseInstanceId ?? '')?.length ?? 0)
  }
  if (plannedWorkSets === 0) return emptyCompletion()
  return {
    plannedWorkSets,
    matchedWorkSets,
    remainingWorkSets: plannedWorkSets - matchedWorkSets,
    completionPercent: Math.round((matchedWorkSets * 100) / plannedWorkSets),
    completed: matchedWorkSets === plannedWorkSets,
  }
}
