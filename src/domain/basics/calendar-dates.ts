import { twoDigits } from './numbers'

export const millisecondsPerHour = 3_600_000
export const millisecondsPerDay = 24 * millisecondsPerHour

/** Midnight UTC of a real "YYYY-MM-DD" date; null for anything else, also for 30 February. */
export function parseIsoDateUtcMs(value: unknown): number | null {
  if (typeof value !== 'string' || !/^\d{4}-\d{2}-\d{2}$/.test(value)) return null
  const time = Date.parse(value)
  if (Number.isNaN(time)) return null
  // Only a day that some months lack can have run over into the next.
  const day = Number(value.slice(8))
  return day <= 28 || new Date(time).getUTCDate() === day ? time : null
}

export function isIsoDate(value: unknown): value is string {
  return parseIsoDateUtcMs(value) !== null
}

export function isoDateOfUtcMs(time: number): string {
  return new Date(time).toISOString().slice(0, 10)
}

export function shiftIsoDate(date: string, days: number): string {
  return isoDateOfUtcMs(Date.parse(date) + days * millisecondsPerDay)
}

/** Whole days from one "YYYY-MM-DD" date to another; negative when `to` is the earlier one. */
export function daysBetween(from: string, to: string): number {
  return Math.round((Date.parse(to) - Date.parse(from)) / millisecondsPerDay)
}

/** "YYYY-MM-DD". A text that begins with a date keeps it; any other instant is dated in the device's zone. */
export function dateKeyOf(value: string | number | Date | null | undefined): string | null {
  if (!value) return null
  const leadingDate = typeof value === 'string' ? /^\d{4}-\d{2}-\d{2}/.exec(value.trim()) : null
  if (leadingDate) return leadingDate[0]
  const date = new Date(value)
  if (Number.isNaN(date.getTime())) return null
  return `${date.getFullYear()}-${twoDigits(date.getMonth() + 1)}-${twoDigits(date.getDate())}`
}

/** 0 for a Monday, 6 for a Sunday. */
export function daysSinceMonday(date: string): number {
  return (new Date(date).getUTCDay() + 6) % 7
}

/** The ISO week of a "YYYY-MM-DD" date. A week belongs to the year that holds its Thursday. */
export function isoWeekOf(date: string): { year: number; week: number } {
  const thursday = shiftIsoDate(date, 3 - daysSinceMonday(date))
  const year = thursday.slice(0, 4)
  return { year: Number(year), week: Math.floor(daysBetween(`${year}-01-01`, thursday) / 7) + 1 }
}

/** The key that groups a date by "month" (2026-01), "week" (2026-W05) or day. What is no date stays as it is. */
export function periodKeyOf(value: string, unit: string): string {
  const date = dateKeyOf(value)
  if (!isIsoDate(date)) return value
  if (unit === 'month') return date.slice(0, 7)
  if (unit !== 'week') return date
  const { year, week } = isoWeekOf(date)
  return `${year}-W${twoDigits(week)}`
}

/** The date that many months later, or earlier for a negative number; a day that the month lacks becomes its last. */
export function shiftIsoMonths(date: string, months: number): string {
  const given = new Date(date)
  const lastOfMonth = new Date(Date.UTC(given.getUTCFullYear(), given.getUTCMonth() + months + 1, 0))
  return isoDateOfUtcMs(lastOfMonth.setUTCDate(Math.min(given.getUTCDate(), lastOfMonth.getUTCDate())))
}
