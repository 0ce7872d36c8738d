import { daysSinceMonday, shiftIsoDate } from '../basics/calendar-dates'
import { addCount, compareText } from '../basics/lists'

export interface StatsSeriesPoint {
  key: string
  date: string
  value: number
}

/** The Monday or the first of the month that the date's group begins with. */
export function firstDateOf(date: string, grouping: 'week' | 'month'): string {
  return grouping === 'month' ? `${date.slice(0, 7)}-01` : shiftIsoDate(date, -daysSinceMonday(date))
}

/**
 * One point a workout, ISO week or calendar month, oldest first. A group's values are added up, and what has no value
 * has no point.
 */
export function groupStatsSeries(
  workouts: readonly StatsSeriesPoint[],
  grouping: 'session' | 'week' | 'month',
): StatsSeriesPoint[] {
  const points = workouts
    .filter(({ value }) => value > 0)
    .sort((first, second) => compareText(first.date, second.date) || compareText(first.key, second.key))
  if (grouping === 'session') return points
  const totals = new Map<string, number>()
  for (const { date, value } of points) addCount(totals, firstDateOf(date, grouping), value)
  return [...totals].map(([date, value]) => ({ key: date, date, value }))
}
