import { dateKeyOf, millisecondsPerHour } from '@/domain/basics/calendar-dates'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { SuggestedExercise } from '@/domain/plans/suggestion-types'
import { toEpochMs } from '@/domain/time/timestamps'
import type { TrainingDay } from '@/domain/training-days/training-day'

const recentWindowMs = 30 * millisecondsPerHour

export function isRecentLiveDay(
  day: Pick<TrainingDay, 'entryMode' | 'startedAt' | 'registered' | 'date'> | null,
  nowMs: number,
): boolean {
  if (!day || day.entryMode === 'historical') return false
  const beganAtMs = toEpochMs(day.startedAt) ?? toEpochMs(day.registered)
  return beganAtMs === null ? day.date === dateKeyOf(nowMs) : nowMs - beganAtMs <= recentWindowMs
}

/** An exercise of the day's suggestion in the shape of a planned one. */
export function toFreeSuggestionExercise(
  suggested: SuggestedExercise,
  drill: Pick<DrillRecord, 'unitId'>,
  drillLabel: string,
) {
  const { historyQuality, lastUsedDaysAgo, estimatedMinutes, movementPattern, confidence, ...targets } = suggested
  return {
    ...targets,
    drillLabel,
    unitId: drill.unitId,
    suggestedRepetitions: null,
    suggestedMeter: null,
    suggestedMinute: null,
    suggestedSecond: null,
  }
}
