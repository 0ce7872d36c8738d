import { isPresent } from '../basics/lists'
import { isWarmupSet } from '../sets/rir-scale'
import { summarizeDayActivity } from '../summary/day-figures'
import { workoutDurationMinutes } from '../time/workout-duration'
import type { DayCardMetrics, TrainingDay } from './training-day'

type DayWithSets = Pick<TrainingDay, 'registered' | 'exercises'>

/** Whole minutes from the day's registration or first set to its last set; null without such a span. */
export function loggedDurationMinutes(day: DayWithSets): number | null {
  return workoutDurationMinutes({
    exerciseRegisteredAt: day.exercises.map((set) => set.registered).filter(isPresent),
    dayRegisteredAt: day.registered,
  })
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
