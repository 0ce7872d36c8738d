import { shiftIsoDate } from '../basics/calendar-dates'
import { type MuscleModelMap, withKnownMuscles } from '../muscles/muscle-model'
import { summarizeWeeklyMusclesForDate } from '../muscles/weekly/weekly-summary'
import type { ProgramDayCompletion } from '../training-days/program-day-completion'
import type { FiguredDay, TrainingDay } from '../training-days/training-day'
import { buildDaySummary } from './build-day-summary'
import { drillProgressIn } from './drill-progress'

/** A day's weekly figures reach back over its own week and the one before. */
export const weeklyReachDays = 13

interface FigureContext {
  profile: { birthYear?: number | null } | null
  muscleModel: MuscleModelMap
  nowMs: number
  /** Where more is known of it than the stored plan tells. */
  completion?: ProgramDayCompletion
}

/** A day of a diary, of which the latest day comes first, with the figures that the backend gives it too. */
export function toFiguredDay(
  day: TrainingDay,
  days: readonly TrainingDay[],
  { profile, muscleModel, nowMs, completion }: FigureContext,
): FiguredDay {
  const firstDate = shiftIsoDate(day.date, -weeklyReachDays)
  const weeks = days
    .slice(days.findIndex(({ dayId }) => dayId === day.dayId))
    .filter(({ date }) => date >= firstDate)
    .map(({ date, muscleScoresV2 }) => ({ date, muscles: withKnownMuscles(muscleScoresV2, muscleModel) }))
  const compared = {
    ...day,
    v2Weekly: summarizeWeeklyMusclesForDate(weeks, day.date, profile, muscleModel, Number(day.date.slice(0, 4))),
    drillProgress: drillProgressIn(days, day),
  }
  return { ...compared, daySummary: buildDaySummary(compared, nowMs, completion) }
}
