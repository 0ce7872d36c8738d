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

/** The day that was registered last. One without a readable time counts from local midnight of its date. */
export function latestRegisteredDay<Day extends Pick<TrainingDay, 'registered' | 'date'>>(
  days: readonly Day[],
): Day | null {
  const registeredMs = ({ registered, date }: Day) => toEpochMs(registered) ?? Date.parse(`${date}T00:00:00`)
  return [...days].sort((first, second) => registeredMs(second) - registeredMs(first))[0] ?? null
}
