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

/** A set is logged at its end. */
interface LoggedWork {
  registered?: MaybeInstant
  /** How long it took, where it was clocked. */
  seconds?: number
}

/** What the sets between the two times leave out of a workout. */
function longBreaksMs(sets: readonly LoggedWork[], startMs: number, endMs: number): number {
  const inOrder = sets
    .map(({ registered, seconds = 0 }) => ({ time: knownMs(registered) ?? Infinity, lengthMs: seconds * 1000 }))
    .filter(({ time }) => time >= startMs && time <= endMs)
    .sort((first, second) => first.time - second.time)
  const breaks = inOrder.slice(1).map(({ time, lengthMs }, index) => time - lengthMs - (inOrder[index]?.time ?? time))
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
  const sets = setTimes.map((registered) => ({ registered }))
  return Math.max(1, Math.round((endMs - startMs - longBreaksMs(sets, startMs, endMs)) / 60_000))
}

/**
 * Whole seconds from start to end, without the long breaks between its sets. Null when a time is unknown, the end comes
 * first, or more than a day is left.
 */
export function workoutSeconds(start: MaybeInstant, end: MaybeInstant, sets: readonly LoggedWork[]): number | null {
  const [startMs, endMs] = [knownMs(start), knownMs(end)]
  if (startMs === null || endMs === null || endMs < startMs) return null
  const seconds = Math.floor((endMs - startMs - longBreaksMs(sets, startMs, endMs)) / 1000)
  return seconds * 1000 > millisecondsPerDay ? null : seconds
}
