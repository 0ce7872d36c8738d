import { shiftIsoMonths } from '../basics/calendar-dates'
import { distinctBy } from '../basics/lists'
import { isWarmupSet } from '../sets/rir-scale'
import { toEpochMs } from '../time/timestamps'
import { type DayRevisionIndex, listStaleDayIds } from '../training-days/stale-days'
import type { TrainingDay } from '../training-days/training-day'
import { repsOnly, weightReps } from '../units/unit-ids'
import type { ExperienceLevel } from './user-profile'

type ReviewedDay = Pick<
  TrainingDay,
  'dayId' | 'date' | 'closedAt' | 'detailLoaded' | 'detailRevision' | 'revision' | 'exercises'
>

export interface ExperienceLevelReviewSuggestion {
  currentLevel: 'beginner' | 'intermediate'
  suggestedLevel: 'intermediate' | 'advanced'
  completedWorkoutCount: number
  periodMonths: 6 | 24
}

export interface ExperienceLevelReviewInput {
  days: readonly ReviewedDay[]
  historyIndex: DayRevisionIndex | null | undefined
  currentLevel: ExperienceLevel | null | undefined
  snoozedUntil: string | null | undefined
  /** In the user's time zone. */
  today: string
  nowMs: number
}

interface CompletedWorkoutCount {
  workoutCount: number
  activeMonthCount: number
  /** There is a workout on or before the first date, so the training spans the whole period. */
  hasTrainedSinceStart: boolean
}

const levelSteps = {
  beginner: { suggestedLevel: 'intermediate', periodMonths: 6, leastWorkouts: 24, leastActiveMonths: 4 },
  intermediate: { suggestedLevel: 'advanced', periodMonths: 24, leastWorkouts: 96, leastActiveMonths: 16 },
} as const

/** Proposes the next level to a lifter who has trained long and steadily enough. It needs the whole history to judge. */
export function suggestExperienceLevelReview({
  days,
  historyIndex,
  currentLevel,
  snoozedUntil,
  today,
  nowMs,
}: ExperienceLevelReviewInput): ExperienceLevelReviewSuggestion | null {
  if (!currentLevel || currentLevel === 'advanced') return null
  if ((toEpochMs(snoozedUntil) ?? nowMs) > nowMs || !hasCompleteLocalHistory(days, historyIndex)) return null

  const { suggestedLevel, periodMonths, leastWorkouts, leastActiveMonths } = levelSteps[currentLevel]
  const { workoutCount, activeMonthCount, hasTrainedSinceStart } = countCompletedWorkouts(
    days,
    shiftIsoMonths(today, -periodMonths),
    today,
  )
  if (workoutCount < leastWorkouts || activeMonthCount < leastActiveMonths || !hasTrainedSinceStart) return null
  return { currentLevel, suggestedLevel, completedWorkoutCount: workoutCount, periodMonths }
}

/** Whether the device holds the sets of every day that the backend lists, at the listed revision or later. */
function hasCompleteLocalHistory(
  days: readonly ReviewedDay[],
  historyIndex: DayRevisionIndex | null | undefined,
): boolean {
  if (!historyIndex) return false
  const daysById = new Map(days.map((day) => [day.dayId, day]))
  return listStaleDayIds(historyIndex, (dayId) => daysById.get(dayId)).length === 0
}

/** A closed day with a work set that counts repetitions, with or without weight. */
function isCompletedStrengthWorkout({ closedAt, detailLoaded, exercises }: ReviewedDay): boolean {
  return (
    Boolean(closedAt) &&
    detailLoaded &&
    exercises.some((set) => (set.unitId === weightReps || set.unitId === repsOnly) && !isWarmupSet(set))
  )
}

/** The strength workouts from `startDate` to `endDate`, both included. */
function countCompletedWorkouts(
  days: readonly ReviewedDay[],
  startDate: string,
  endDate: string,
): CompletedWorkoutCount {
  const completed = days.filter((day) => day.date <= endDate && isCompletedStrengthWorkout(day))
  const counted = distinctBy(
    completed.filter((day) => day.date >= startDate),
    (day) => day.dayId,
  )
  return {
    workoutCount: counted.length,
    activeMonthCount: new Set(counted.map((day) => day.date.slice(0, 7))).size,
    hasTrainedSinceStart: completed.some((day) => day.date <= startDate),
  }
}
