import { durationSecondsOf } from '../sets/logged-set'
import { formatDuration } from '../time/duration-format'
import { calendarDateInZone } from '../time/time-zones'
import { toEpochMs } from '../time/timestamps'
import { workoutSeconds } from '../time/workout-duration'
import { loggedDurationMinutes } from './day-card-metrics'
import type { TrainingDay } from './training-day'
import { trainingStartMs } from './training-start'

export const isOpenLiveDay = ({ entryMode, closedAt }: TrainingDay) => entryMode === 'live' && !closedAt

/**
 * When the training began, to stand beside the day's date. A run across midnight began on the day before, but the workout has
 * the date on which it was logged, and so the time.
 */
export function startMsOnItsDate(day: TrainingDay, timeZone: string): number | null {
  const startMs = trainingStartMs(day) ?? toEpochMs(day.registered)
  return startMs !== null && calendarDateInZone(startMs, timeZone) < day.date ? toEpochMs(day.startedAt) : startMs
}

/** Without the long breaks between its sets. Null for a day without such a span. */
function lengthInSeconds(day: TrainingDay, runsUntilMs: number | null): number | null {
  const sets = day.exercises.map((set) => ({ registered: set.registered, seconds: durationSecondsOf(set) }))
  const start = trainingStartMs(day)
  if (runsUntilMs === null) return workoutSeconds(start, day.endedAt, sets)
  return workoutSeconds(start, runsUntilMs, [...sets, { registered: runsUntilMs }])
}

/** A workout that was written down afterwards has no length: the times of its sets only tell how long the typing took. */
function isUntimedPastWorkout(day: TrainingDay): boolean {
  return day.entryMode === 'historical' && trainingStartMs(day) === toEpochMs(day.endedAt)
}

/**
 * The times of the sets speak only where the day's own don't: they may have been added days later. Until all sets are here,
 * nobody knows of the breaks between them.
 */
function workoutMinutes(day: TrainingDay, nowMs: number | null): number | null {
  if (!day.detailLoaded || isUntimedPastWorkout(day)) return null
  const seconds = lengthInSeconds(day, isOpenLiveDay(day) ? nowMs : null)
  return seconds === null ? loggedDurationMinutes(day) : Math.max(1, Math.floor(seconds / 60))
}

/**
 * How long a workout lasts, as every screen tells it: "42 min", "1 h 5 min"; null where nobody knows. A running one lasts
 * until `nowMs`, or else until its last set.
 */
export function workoutDurationText(day: TrainingDay, locale: string, nowMs: number | null = null): string | null {
  const minutes = workoutMinutes(day, nowMs)
  return minutes === null ? null : formatDuration(minutes * 60, locale)
}
