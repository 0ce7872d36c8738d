import { millisecondsPerDay } from '@/domain/basics/calendar-dates'
import { isPresent } from '@/domain/basics/lists'
import { finiteOrNull } from '@/domain/basics/unknown-values'
import { type Instant, instantToMs } from './timestamps'

type MaybeInstant = Instant | null | undefined

function knownMs(time: MaybeInstant): number | null {
  return isPresent(time) ? finiteOrNull(instantToMs(time)) : null
}

/** From the day's registration or its first set, whichever came first, to its last set. At least 1, or null. */
export function workoutDurationMinutes(workout: {
  exerciseRegisteredAt: readonly MaybeInstant[]
  dayRegisteredAt?: MaybeInstant
}): number | null {
  const setTimes = workout.exerciseRegisteredAt.map(knownMs).filter(isPresent)
  if (setTimes.length === 0) return null
  const length = Math.max(...setTimes) - Math.min(...setTimes, knownMs(workout.dayRegisteredAt) ?? Infinity)
  return length > 0 ? Math.max(1, Math.round(length / 60_000)) : null
}

/** Whole seconds; null when a time is unknown, the end comes first, or more than a day lies between them. */
export function elapsedSecondsWithinDay(start: MaybeInstant, end: MaybeInstant): number | null {
  const startMs = knownMs(start)
  const endMs = knownMs(end)
  if (startMs === null || endMs === null || endMs < startMs) return null
  const seconds = Math.floor((endMs - startMs) / 1000)
  return seconds * 1000 > millisecondsPerDay ? null : seconds
}
