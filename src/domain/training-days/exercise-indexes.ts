import { compareText, groupBy } from '../basics/lists'
import type { LoggedSet } from '../sets/logged-set'
import { compareLoggedSets } from '../sets/set-order'
import type { TrainingDay } from './training-day'

/** The sets of the whole log: the same records that the days hold. */
export interface ExerciseIndexes {
  /** Oldest date first. */
  allExercises: LoggedSet[]
  byDayId: Map<string, LoggedSet[]>
  /** In the order of the days, and of each day's own list. */
  byDrill: Map<number, LoggedSet[]>
  totalExercises: number
}

function compareSetsByDate(first: LoggedSet, second: LoggedSet): number {
  return compareText(first.date, second.date) || compareLoggedSets(first, second)
}

/** Indexes the sets of the days, and fills in the date, day id and own weight of a set that lacks them. */
export function buildExerciseIndexes(days: Iterable<TrainingDay>): ExerciseIndexes {
  const sets: LoggedSet[] = []
  for (const day of days) {
    for (const set of day.exercises) {
      set.date ||= day.date
      set.dayId ||= day.dayId
      set.ownWeight ??= day.ownWeight
      sets.push(set)
    }
  }
  const byDrill = groupBy(sets, (set) => set.drillId)
  const byDayId = groupBy(sets, (set) => set.dayId)
  for (const daySets of byDayId.values()) daySets.sort(compareLoggedSets)
  // The days come latest first. Turned round they are nearly in order, which a sort is quick to find.
  const oldestFirst = [...byDayId.values()].reverse().flat()
  return { allExercises: oldestFirst.sort(compareSetsByDate), byDayId, byDrill, totalExercises: sets.length }
}
