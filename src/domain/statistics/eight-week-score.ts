import { shiftIsoDate } from '../basics/calendar-dates'
import { compareText } from '../basics/lists'
import { sumOf } from '../basics/numbers'
import { dayHasStatsContent } from './day-content'
import { dayMuscleHss, type StatsDay } from './day-muscle-scores'

/** Seven days that end on the weekday of the reference date. */
export interface MuscleScoreWeek {
  startDate: string
  endDate: string
  value: number
}

export interface EightWeekMuscleScore<Day extends StatsDay> {
  /** The days that hold training, oldest first. */
  windowDays: Day[]
  /** Oldest first. */
  weeks: MuscleScoreWeek[]
  /** The days that have a score for the chosen muscle, or for any. */
  sessionCount: number
  /** Whether the lifter had begun to train by the end of the first week. */
  isWhole: boolean
}

const weekCount = 8

/** The muscle score of the 56 days that end with the reference date, of all muscles or of one. */
export function buildEightWeekMuscleScore<Day extends StatsDay>(
  days: readonly Day[],
  referenceDate: string,
  muscleKey: string | null = null,
): EightWeekMuscleScore<Day> {
  const firstDate = shiftIsoDate(referenceDate, 1 - 7 * weekCount)
  const windowDays = days
    .filter((day) => day.date >= firstDate && day.date <= referenceDate && dayHasStatsContent(day))
    .sort((first, second) => compareText(first.date, second.date))
  const scored = windowDays.map((day) => ({ date: day.date, hss: dayMuscleHss(day, muscleKey) }))
  const weeks = Array.from({ length: weekCount }, (_, week) => {
    const startDate = shiftIsoDate(firstDate, 7 * week)
    const endDate = shiftIsoDate(startDate, 6)
    const inWeek = scored.filter(({ date }) => date >= startDate && date <= endDate)
    return { startDate, endDate, value: sumOf(inWeek, ({ hss }) => hss) }
  })
  const secondWeekStart = shiftIsoDate(firstDate, 7)
  return {
    windowDays,
    weeks,
    sessionCount: scored.filter(({ hss }) => hss > 0).length,
    isWhole: days.some((day) => day.date < secondWeekStart && dayHasStatsContent(day)),
  }
}
