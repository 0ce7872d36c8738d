import { durationSecondsOf, type LoggedSet } from '../sets/logged-set'
import { toEpochMs } from '../time/timestamps'
import type { TrainingDay } from './training-day'

/**
 * When the training began; null before the first set. A workout starts with its first set, and that is logged at its end:
 * half an hour's run belongs to the workout too. But a start of the lifter's own stands, and sets that were added to the
 * workout later say nothing of its times.
 */
export function trainingStartMs(day: TrainingDay): number | null {
  const [startMs, endMs] = [toEpochMs(day.startedAt), toEpochMs(day.endedAt)]
  if (startMs === null || endMs === null || !day.detailLoaded || day.startTimeSource === 'manual') return startMs
  const beganMs = (set: LoggedSet) => {
    const loggedMs = toEpochMs(set.registered) ?? Infinity
    return loggedMs > endMs ? startMs : loggedMs - durationSecondsOf(set) * 1000
  }
  return Math.min(startMs, ...day.exercises.map(beganMs))
}
