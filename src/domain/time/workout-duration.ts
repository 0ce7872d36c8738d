import { millisecondsPerDay, millisecondsPerHour } from '../basics/calendar-dates'
import { isPresent } from '../basics/lists'
import { sumOf } from '../basics/numbers'
import { finiteOrNull } from '../basics/unknown-values'
import { type Instant, instantToMs } from './timestamps'

type MaybeInstant = Instant | null | undefined

function knownMs(time: MaybeInstant): number | null {
  return isPresent(time) ? finiteOrNull(instantToMs(time)) : null
}

/** Sets that lie further apart have a night or an errand between them, and no training. */
const longestBreakMs = 3 * millisecondsPerHour

/** What the sets between the two times leave out of a workout. */
function longBreaksMs(setTimes: readonly number[], startMs: number, endMs: number): number {
  const inOrder = setTimes.filter((time) => time >= startMs && time <= endMs).sort((first, second) => first - second)
  const breaks = inOrder.slice(1).map((time, index) => time - (inOrder[index] ?? time))
  return sumOf(breaks, (length) => (length > longestBreakMs ? length : 0))
}

/**
 * From the day's registration or its first set, whichever came first, to its last set, without long breaks. At least 1, or
 * null.
 */
export function workoutDurationMinutes(workout: {
  exerciseRegisteredAt: readonly MaybeInstant[]
  dayRegisteredAt?: MaybeInstant
}): number | null {
  const setTimes = workout.exerciseRegisteredAt.map(knownMs).filter(isPresent)
  if (setTimes.length === 0) return null
  const startMs = Math.min(...setTimes, knownMs(workout.dayRegisteredAt) ?? Infinity)
  const endMs = Math.max(...setTimes)
  if (endMs <= startMs) return null
  return Math.max(1, Math.round((endMs - startMs - longBreaksMs(setTimes, startMs, endMs)) / 60_000))
}

/**
 * Whole seconds from start to end, without the long breaks between its sets. Null when a time is unknown, the end comes
 * first, or more than a day is left.
 */
export function workoutSeconds(
  start: MaybeInstant,
  end: MaybeInstant,
  exerciseRegisteredAt: readonly MaybeInstant[],
): number | null {
  const [startMs, endMs] = [knownMs(start), knownMs(end)]
  if (startMs === null || endMs === null || endMs < startMs) return null
  const setTimes = exerciseRegisteredAt.map(knownMs).filter(isPresent)
  const seconds = Math.floor((endMs - startMs - longBreaksMs(setTimes, startMs, endMs)) / 1000)
  return seconds * 1000 > millisecondsPerDay ? null : seconds
}
