import { parseIsoDateUtcMs } from '../basics/calendar-dates'
import { toEpochMs } from '../time/timestamps'
import type { TrainingDay } from './training-day'

type ListedDay = Pick<TrainingDay, 'dayId' | 'date' | 'startedAt' | 'registered'>

const numericCollator = new Intl.Collator('en', { numeric: true })
const unknownTime = Number.MIN_SAFE_INTEGER

const dateMs = (day: ListedDay) => parseIsoDateUtcMs(day.date) ?? unknownTime
const startMs = (day: ListedDay) => toEpochMs(day.startedAt) ?? toEpochMs(day.registered) ?? unknownTime

/** The order of the log: by date, then start, then id. What has no date or start comes last. */
export function compareDaysLatestFirst(first: ListedDay, second: ListedDay): number {
  return (
    dateMs(second) - dateMs(first) ||
    startMs(second) - startMs(first) ||
    numericCollator.compare(second.dayId, first.dayId)
  )
}
