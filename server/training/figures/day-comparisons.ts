import { distinct } from '@/domain/basics/lists'
import { summarizeWeeklyMusclesForDate } from '@/domain/muscles/weekly-summary'
import { buildDrillProgress } from '@/domain/summary/drill-progress'
import { warmupRestSeconds } from '@/domain/time/warmup-rest'
import { buildDayCardMetrics } from '@/domain/training-days/day-card-metrics'
import type { GuidedDrillPreload, TrainingDay } from '@/domain/training-days/training-day'
import { timingOfPosition } from '../store/day-position'
import type { ScoringContext } from './day-scores'
import type { EarlierTraining } from './earlier-training'

function restTimesOf(drillIds: readonly number[], { drillsById }: ScoringContext): GuidedDrillPreload {
  const entries = drillIds.map((drillId) => {
    const rest = drillsById.get(drillId)?.timeEstimateProfile?.restSecondsBetweenSets ?? null
    return [
      drillId,
      { drillId, recommendedWorkRestSeconds: rest, recommendedWarmupRestSeconds: warmupRestSeconds(rest) },
    ]
  })
  return Object.fromEntries(entries)
}

function drillProgressOf(day: TrainingDay, drillIds: readonly number[], earlier: EarlierTraining) {
  const previous = drillIds.map(earlier.previousSessionsOf)
  const timings = new Map(
    previous.flatMap(({ positions }) => [...positions]).map(([dayId, position]) => [dayId, timingOfPosition(position)]),
  )
  return buildDrillProgress({
    currentDay: day,
    exercises: previous.flatMap(({ sets }) => sets),
    resolveDay: (dayId) => timings.get(dayId),
  })
}

/** A scored day with its counts, and with the figures that set it against its week and its drills' previous sessions. */
export function withComparisons(day: TrainingDay, context: ScoringContext, earlier: EarlierTraining): TrainingDay {
  const { profile, muscleModel, currentYear } = context
  const drillIds = distinct(day.exercises.map((set) => set.drillId))
  const sessions = [...earlier.recentSessions(), { date: day.date, muscles: day.muscleScoresV2 }]
  return {
    ...day,
    v2Weekly:
      drillIds.length > 0 ? summarizeWeeklyMusclesForDate(sessions, day.date, profile, muscleModel, currentYear) : {},
    drillProgress: drillProgressOf(day, drillIds, earlier),
    cardMetrics: buildDayCardMetrics(day),
    guidedDrillPreload: restTimesOf(drillIds, context),
  }
}
