import { compareText } from '../basics/lists'
import { compareDaysLatestFirst } from '../training-days/day-list-order'
import type { InsightDaysById } from './drill-insights-types'

interface DatedWorkout {
  dayId: string
  date: string
}

/** As the log lists them. Only two workouts of one date need to be looked up. */
export function compareWorkoutsLatestFirst(daysById: InsightDaysById) {
  const listed = (workout: DatedWorkout) => ({
    startedAt: null,
    registered: '',
    ...daysById.get(workout.dayId),
    ...workout,
  })
  return (first: DatedWorkout, second: DatedWorkout): number =>
    compareText(second.date, first.date) || compareDaysLatestFirst(listed(first), listed(second))
}
