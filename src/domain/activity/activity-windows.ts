import { isIsoDate, shiftIsoDate } from '../basics/calendar-dates'
import type { LoggedSet } from '../sets/logged-set'
import type { DatedSets } from './activity-types'

/** The first dates of the seven days that end on the reference date and of the seven before; null for no date. */
function activityWindows(referenceDate: string): { currentStart: string; previousStart: string } | null {
  if (!isIsoDate(referenceDate)) return null
  return { currentStart: shiftIsoDate(referenceDate, -6), previousStart: shiftIsoDate(referenceDate, -13) }
}

/** The days dated in either window, in the order given. */
export function daysInActivityWindows<Day extends { date: string }>(
  days: readonly Day[],
  referenceDate: string,
): Day[] {
  const windows = activityWindows(referenceDate)
  if (!windows) return []
  return days.filter(({ date }) => date >= windows.previousStart && date <= referenceDate && isIsoDate(date))
}

export interface WindowSets {
  current: LoggedSet[]
  previous: LoggedSet[]
  /** The current window's seven dates, oldest first. */
  daily: DatedSets[]
}

export function splitIntoWindows(days: readonly DatedSets[], referenceDate: string): WindowSets | null {
  const windows = activityWindows(referenceDate)
  if (!windows) return null
  const kept = daysInActivityWindows(days, referenceDate)
  const setsWhere = (isWanted: (date: string) => boolean) =>
    kept.flatMap((day) => (isWanted(day.date) ? day.exercises : []))
  return {
    current: setsWhere((date) => date >= windows.currentStart),
    previous: setsWhere((date) => date < windows.currentStart),
    daily: Array.from({ length: 7 }, (_, offset) => {
      const date = shiftIsoDate(windows.currentStart, offset)
      return { date, exercises: setsWhere((other) => other === date) }
    }),
  }
}
