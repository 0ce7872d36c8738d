import { distinct } from '@/domain/basics/lists'
import { summarizeWeeklyMusclesForDate, type WeeklyDayInput } from '@/domain/muscles/weekly/weekly-summary'
import { restSecondsForSet, type SetType } from '@/domain/sets/rest-after-set'
import { buildDrillProgress } from '@/domain/summary/drill-progress'
import { buildDayCardMetrics } from '@/domain/training-days/day-card-metrics'
import type { FiguredDay, GuidedDrillPreload, TrainingDay } from '@/domain/training-days/training-day'
import { timingOfPosition } from '../store/day-position'
import type { ScoringContext } from './day-scores'
import type { EarlierTraining } from './earlier-training'

const drillIdsOfDay = (day: TrainingDay) => distinct(day.exercises.map((set) => set.drillId))

function restTimesOf(drillIds: readonly number[], { drillsById }: ScoringContext): GuidedDrillPreload {
  const entries = drillIds.map((drillId) => {
    const restAfter = (setType: SetType) => restSecondsForSet(drillsById.get(drillId), null, setType)
    return [
      drillId,
      { drillId, recommendedWorkRestSeconds: restAfter('work'), recommendedWarmupRestSeconds: restAfter('warmup') },
    ]
  })
  return Object.fromEntries(entries)
}

export function drillProgressOf(day: TrainingDay, earlier: EarlierTraining): FiguredDay['drillProgress'] {
  const previous = drillIdsOfDay(day).map(earlier.previousSessionsOf)
  const timings = new Map(
    previous.flatMap(({ positions }) => [...positions]).map(([dayId, position]) => [dayId, timingOfPosition(position)]),
  )
  return buildDrillProgress({
    currentDay: day,
    exercises: previous.flatMap(({ sets }) => sets),
    resolveDay: (dayId) => timings.get(dayId),
  })
}

export function weeklyFiguresOf(
  day: TrainingDay,
  { profile, muscleModel, currentYear }: ScoringContext,
  sessionsBefore: readonly WeeklyDayInput[],
): FiguredDay['v2Weekly'] {
  if (day.exercises.length === 0) return {}
  const sessions = [...sessionsBefore, { date: day.date, muscles: day.muscleScoresV2 }]
  return summarizeWeeklyMusclesForDate(sessions, day.date, profile, muscleModel, currentYear)
}

/** A day that was never compared with others. */
export function unfigured(day: TrainingDay): FiguredDay {
  return { ...day, v2Weekly: {}, drillProgress: day.sessionMode === 'free' ? null : [], daySummary: null }
}

/** A scored day with its counts, and with the figures that set it against its week and its drills' previous sessions. */
export function withComparisons(day: FiguredDay, context: ScoringContext, earlier: EarlierTraining): FiguredDay {
  return {
    ...day,
    v2Weekly: weeklyFiguresOf(day, context, earlier.recentSessions()),
    drillProgress: drillProgressOf(day, earlier),
    cardMetrics: buildDayCardMetrics(day),
    guidedDrillPreload: restTimesOf(drillIdsOfDay(day), context),
  }
}
