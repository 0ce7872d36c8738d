import { isIsoDate, shiftIsoDate } from '@/domain/basics/calendar-dates'
import {
  type ProgressEntry,
  type ProgressRange,
  pickTopExerciseProgress,
  type TopExerciseProgress,
} from '@/domain/prescription/exercise-progress'
import { dayHasContent } from '@/domain/training-days/day-content'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { totalLoadKg } from '@/domain/units/load-value'
import { trackingModeForUnit } from '@/domain/units/tracking-types'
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

/** The strength sets of the days from `startDate` to `endDate`, both included. */
export function strengthEntriesIn(days: readonly DatedSets[], { startDate, endDate }: ProgressRange): ProgressEntry[] {
  return days
    .filter(({ date }) => date >= startDate && date <= endDate)
    .flatMap(({ exercises }) => strengthEntriesOf(exercises))
}

/** The date of the lifter's first strength set up to `endDate`. The days come latest first. */
export function firstStrengthDate(days: readonly DatedSets[], endDate: string): string | null {
  const first = days.findLast(
    ({ date, exercises }) => isIsoDate(date) && date <= endDate && strengthEntriesOf(exercises).length > 0,
  )
  return first?.date ?? null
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
  const isPastWorkout = (day: TrainingDay) => isIsoDate(day.date) && day.date <= today && dayHasContent(day)
  const [first, last] = [days.findLast(isPastWorkout), days.find(isPastWorkout)]
  if (!first || !last) return null
  const measured = { startDate: shiftIsoDate(last.date, 1 - longestHeadlineDays), endDate: last.date }
  const entries = strengthEntriesIn(days, measured).filter(({ drillId }) => isKnownDrill(drillId))
  return pickTopExerciseProgress(entries, { startDate: first.date, endDate: last.date })
}
