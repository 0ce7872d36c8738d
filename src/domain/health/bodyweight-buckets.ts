import { shiftIsoDate, shiftIsoMonths } from '../basics/calendar-dates'
import { firstDateOf } from '../statistics/stats-series'

export interface DatedWeight {
  id: string
  date: string
  weight: number
}

/** One place on the graph of body weights. */
export interface BodyweightBucket {
  key: string
  /** Its first date. */
  date: string
  /** The average; null for a week or month without a weighing. */
  weight: number | null
}

const nextFirstDate = {
  week: (monday: string) => shiftIsoDate(monday, 7),
  month: (first: string) => shiftIsoMonths(first, 1),
}

/**
 * One bucket a weighing, or one for each week or month of the period. `weights` is sorted, oldest first. Without a
 * `startDate` the first of them begins the period.
 */
export function groupBodyweights(
  weights: readonly DatedWeight[],
  grouping: 'session' | 'week' | 'month',
  { startDate, endDate }: { startDate: string | null; endDate: string },
): BodyweightBucket[] {
  const [first] = weights
  if (!first) return []
  if (grouping === 'session') return weights.map(({ id, date, weight }) => ({ key: id, date, weight }))

  const totals = new Map<string, { sum: number; count: number }>()
  for (const { date, weight } of weights) {
    const key = firstDateOf(date, grouping)
    const { sum, count } = totals.get(key) ?? { sum: 0, count: 0 }
    totals.set(key, { sum: sum + weight, count: count + 1 })
  }
  const buckets: BodyweightBucket[] = []
  let date = firstDateOf(startDate ?? first.date, grouping)
  while (date <= endDate) {
    const total = totals.get(date)
    buckets.push({ key: date, date, weight: total ? total.sum / total.count : null })
    date = nextFirstDate[grouping](date)
  }
  return buckets
}
