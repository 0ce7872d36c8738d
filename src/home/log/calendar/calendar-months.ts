import { shiftIsoMonths } from '@/domain/basics/calendar-dates'
import { latestText } from '@/domain/basics/lists'

/** "YYYY-MM". */
export const monthOf = (date: string): string => date.slice(0, 7)

export const isCalendarMonth = (text: string): boolean => /^[1-9]\d{3}-(0[1-9]|1[0-2])$/.test(text)

/** What is no month, or lies beyond the latest, becomes today's month. */
export function clampCalendarMonth(month: string | null, today: string, latestMonth: string): string {
  return month !== null && isCalendarMonth(month) && month <= latestMonth ? month : monthOf(today)
}

/** That many months later; a negative number goes back. */
export function shiftMonth(month: string, months: number): string {
  return monthOf(shiftIsoMonths(`${month}-01`, months))
}

/** The calendar reaches as far as the last planned session. */
export function latestCalendarMonth(today: string, suggestions: readonly { date: string }[]): string {
  return monthOf(latestText([today, ...suggestions.map(({ date }) => date)]) ?? today)
}
