import { daysBetween, daysSinceMonday, shiftIsoDate } from '@/domain/basics/calendar-dates'
import { compareText, groupBy } from '@/domain/basics/lists'
import type { UpcomingProgramSession } from '@/domain/plans/program-run-types'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { dayHasContent } from '@/domain/training-days/day-content'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { clampCalendarMonth, latestCalendarMonth, monthOf, shiftMonth } from './calendar-months'

export interface ActivityCalendarDay {
  date: string
  dayOfMonth: number
  workouts: TrainingDay[]
  sessions: number
  suggestions: UpcomingProgramSession[]
  future: boolean
}

export interface ActivityCalendarMonth {
  month: string
  latestMonth: string
  /** Newest first, also those without logged work. */
  days: TrainingDay[]
  activity: ActivityCalendarDay[]
  /** The device may lack days or their sets, so an unmarked date may hide a workout. */
  partial: boolean
  leadingEmptyCells: number
}

export interface ActivityCalendarInput {
  days: readonly TrainingDay[]
  month: string
  today: string
  isHistoryComplete: boolean
  suggestions: readonly UpcomingProgramSession[]
  exercisesForDay: (dayId: string) => readonly LoggedSet[]
}

type DaysByMonth = ReadonlyMap<string, readonly TrainingDay[]>

const monthsOfDays = new WeakMap<readonly TrainingDay[], DaysByMonth>()

/**
 * Newest first within each month. Kept for each list of days, which the log replaces on every change, so that paging never
 * walks the whole history.
 */
export function groupDaysByMonth(days: readonly TrainingDay[]): DaysByMonth {
  const kept = monthsOfDays.get(days)
  if (kept) return kept
  const dayById = new Map(days.map((day) => [day.dayId, day]))
  const newestFirst = [...dayById.values()].sort((first, second) => compareText(second.date, first.date))
  const daysByMonth = groupBy(newestFirst, (day) => monthOf(day.date))
  monthsOfDays.set(days, daysByMonth)
  return daysByMonth
}

export function buildActivityCalendarMonth(input: ActivityCalendarInput): ActivityCalendarMonth {
  const { today, suggestions, exercisesForDay } = input
  const latestMonth = latestCalendarMonth(today, suggestions)
  const month = clampCalendarMonth(input.month, today, latestMonth)
  const byMonth = groupDaysByMonth(input.days)
  // After a flight west, or by a clock that was fast, a workout is dated ahead of today. It must not seem lost.
  const ahead = month === monthOf(today) ? [...byMonth].flatMap(([later, days]) => (later > month ? days : [])) : []
  const days = [...ahead, ...(byMonth.get(month) ?? [])]
  const workouts = days.filter((day) => (day.detailLoaded ? exercisesForDay(day.dayId).length > 0 : dayHasContent(day)))

  const firstDate = `${month}-01`
  const length = daysBetween(firstDate, `${shiftMonth(month, 1)}-01`)
  const activity = Array.from({ length }, (_, index): ActivityCalendarDay => {
    const date = shiftIsoDate(firstDate, index)
    const ofDate = workouts.filter((day) => day.date === date)
    return {
      date,
      dayOfMonth: index + 1,
      workouts: ofDate,
      sessions: ofDate.length,
      suggestions: date >= today ? suggestions.filter((suggestion) => suggestion.date === date) : [],
      future: date > today,
    }
  })

  return {
    month,
    latestMonth,
    days,
    activity,
    partial: !input.isHistoryComplete || days.some((day) => !day.detailLoaded),
    leadingEmptyCells: daysSinceMonday(firstDate),
  }
}
