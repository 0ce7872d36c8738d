import { isPositiveNumber } from '../basics/unknown-values'
import type { StatsDay } from './day-muscle-scores'

/** Whether a day holds training that statistics can show. A day with warm-ups alone counts by its sets. */
export function dayHasStatsContent(day: StatsDay): boolean {
  const { cardMetrics, exercises } = day
  if (exercises.length > 0) return true
  if (cardMetrics && (cardMetrics.exerciseCount > 0 || cardMetrics.workSetCount > 0)) return true
  return Object.values(day.muscleScoresV2).some((score) =>
    [score.sessionHss, score.sessionStimulus, score.sessionHardSetEquivalent].some(isPositiveNumber),
  )
}
