import type { TrainingDay } from '@/domain/training-days/training-day'

/** After every position. */
export const endOfLog = '~'

/** A day's place in the log, as a text that sorts oldest first. A bare date sorts before all days of that date. */
export function positionOf(day: Pick<TrainingDay, 'dayId' | 'date' | 'startedAt' | 'registered'>): string {
  return [day.date, day.startedAt ?? day.registered, day.registered, day.dayId].join(' ')
}

export function timingOfPosition(position: string): Pick<TrainingDay, 'date' | 'startedAt' | 'registered'> {
  const [date = '', startedAt = '', registered = ''] = position.split(' ')
  return { date, startedAt, registered }
}

export function dateOfPosition(position: string): string {
  return position.slice(0, 10)
}

/** After all days of that date, and before those of the next. */
export function endOfDate(date: string): string {
  return date + endOfLog
}
