import { isIsoDate, shiftIsoDate } from '../basics/calendar-dates'
import {
  type ProgressEntry,
  type ProgressRange,
  pickTopExerciseProgress,
  type TopExerciseProgress,
} from '../prescription/exercise-progress'
import { isEasierWorkout } from '../summary/score-change'
import { dayHasContent } from '../training-days/day-content'
import type { TrainingDay } from '../training-days/training-day'
import { totalLoadKg } from '../units/load-value'
import { trackingModeForUnit } from '../units/tracking-types'
import type { StatsDay } from './day-muscle-scores'
import { keepBySets } from './kept-by-sets'

type DatedSets = Pick<StatsDay, 'date' | 'exercises'>

/** No development is measured further back than this from the last workout. */
const longestHeadlineDays = 365

const strengthEntriesOf = keepBySets((sets) =>
  sets
    .filter((set) => trackingModeForUnit(set) === 'weight_reps')
    .map((set): ProgressEntry => {
      const { dayId, date, drillId, repetitions, rir } = set
      return { dayId, date, drillId, repetitions, rir, totalWeightKg: totalLoadKg(set) }
    }),
)

/**
 * The strength sets of the days from `startDate` to `endDate`, both included. An easier workout was not to show strength:
 * with it, each program would end in a decline.
 */
export function strengthEntriesIn(
  days: readonly TrainingDay[],
  { startDate, endDate }: ProgressRange,
): ProgressEntry[] {
  return days
    .filter((day) => day.date >= startDate && day.date <= endDate && !isEasierWorkout(day))
    .flatMap(({ exercises }) => strengthEntriesOf(exercises))
}

/** The date of the lifter's first strength set up to `endDate`. The days come latest first. */
export function firstStrengthDate(days: readonly DatedSets[], endDate: string): string | null {
  const first = days.findLast(
    ({ date, exercises }) => isIsoDate(date) && date <= endDate && strengthEntriesOf(exercises).length > 0,
  )
  return first?.date ?? null
}

/** From the first workout to the last one up to `endDate`; null before the first. The days come latest first. */
export function workoutHistory(days: readonly TrainingDay[], endDate: string): ProgressRange | null {
  const isWorkout = (day: TrainingDay) => isIsoDate(day.date) && day.date <= endDate && dayHasContent(day)
  const [first, last] = [days.findLast(isWorkout), days.find(isWorkout)]
  return first && last ? { startDate: first.date, endDate: last.date } : null
}

/**
 * The exercise that has developed best over the whole history up to `today`; null while nothing can be compared.
 * The days come latest first.
 */
export function pickBestDevelopment(
  days: readonly TrainingDay[],
  today: string,
  isKnownDrill: (drillId: number) => boolean,
): TopExerciseProgress | null {
  const history = workoutHistory(days, today)
  if (!history) return null
  const measured = { startDate: shiftIsoDate(history.endDate, 1 - longestHeadlineDays), endDate: history.endDate }
  const entries = strengthEntriesIn(days, measured).filter(({ drillId }) => isKnownDrill(drillId))
  return pickTopExerciseProgress(entries, history)
}
