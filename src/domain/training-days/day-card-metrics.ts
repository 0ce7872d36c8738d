import { isPresent } from '../basics/lists'
import { isWarmupSet } from '../sets/rir-scale'
import { summarizeDayActivity } from '../summary/day-figures'
import { workoutDurationMinutes, workoutSeconds } from '../time/workout-duration'
import type { DayCardMetrics, TrainingDay } from './training-day'

type DayWithSets = Pick<TrainingDay, 'registered' | 'exercises'>

/** Whole minutes from the day's registration or first set to its last set; null without such a span. */
export function loggedDurationMinutes(day: DayWithSets): number | null {
  return workoutDurationMinutes({
    exerciseRegisteredAt: day.exercises.map((set) => set.registered).filter(isPresent),
    dayRegisteredAt: day.registered,
  })
}

/** As long as the workout lasted; one that runs is measured up to `runsUntilMs`. Null for a day without such a span. */
export function workoutLengthSeconds(day: TrainingDay, runsUntilMs?: number): number | null {
  // Between those of its sets that are here, others may have been done.
  const setTimes = day.detailLoaded ? day.exercises.map((set) => set.registered) : []
  if (runsUntilMs === undefined) return workoutSeconds(day.startedAt, day.endedAt, setTimes)
  return workoutSeconds(day.startedAt, runsUntilMs, [...setTimes, runsUntilMs])
}

/** A workout that was written down afterwards has no length: the times of its sets only tell how long the typing took. */
export function isUntimedPastWorkout(day: Pick<TrainingDay, 'entryMode' | 'startedAt' | 'endedAt'>): boolean {
  return day.entryMode === 'historical' && day.startedAt === day.endedAt
}

/** The counts that a day's card shows while its sets are not loaded. */
export function buildDayCardMetrics(day: DayWithSets): DayCardMetrics {
  const sets = day.exercises.filter((set) => set.drillId)
  const warmupSetCount = sets.filter((set) => isWarmupSet(set)).length
  return {
    durationMinutes: loggedDurationMinutes(day),
    exerciseCount: new Set(sets.map((set) => set.drillId)).size,
    workSetCount: sets.length - warmupSetCount,
    warmupSetCount,
    ...summarizeDayActivity(day.exercises),
  }
}
