import { formatLocaleDate } from '@/services/i18n/date-labels'

export interface DailyBar {
  date: string
  /** The weekday's narrow name. */
  label: string
  heightPercent: number
  isLatestActive: boolean
}

/** A day with any work at all must be told from one without. */
const leastHeightPercent = 8

export function buildDailyBars<Day extends { date: string }>(
  days: readonly Day[],
  figureOf: (day: Day) => number,
): DailyBar[] {
  const largest = Math.max(0, ...days.map(figureOf))
  const latestActive = days.findLast((day) => figureOf(day) > 0)
  return days.map((day) => ({
    date: day.date,
    label: formatLocaleDate(Date.parse(`${day.date}T12:00:00Z`), { weekday: 'narrow', timeZone: 'UTC' }),
    heightPercent: figureOf(day) > 0 ? Math.max(leastHeightPercent, (figureOf(day) / largest) * 100) : 0,
    isLatestActive: day === latestActive,
  }))
}
