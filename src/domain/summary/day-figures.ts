import { isWholeNumber } from '../basics/unknown-values'
import { durationSecondsOf, type LoggedSet } from '../sets/logged-set'
import { isUnitId, type UnitId } from '../units/tracking-types'
import { weightReps } from '../units/unit-ids'

export interface DayActivitySummary {
  strengthExerciseCount: number
  /** By tracking type; only those with any time logged. */
  activityDurationSeconds: Partial<Record<Exclude<UnitId, typeof weightReps>, number>>
}

export function summarizeDayActivity(
  sets: readonly Partial<Pick<LoggedSet, 'unitId' | 'drillId' | 'minute' | 'second'>>[],
): DayActivitySummary {
  const strengthDrillIds = new Set<number>()
  const durations: DayActivitySummary['activityDurationSeconds'] = {}
  for (const set of sets) {
    const unitId = set.unitId ?? weightReps
    if (!isUnitId(unitId)) continue
    if (unitId === weightReps) {
      if (isWholeNumber(set.drillId) && set.drillId > 0) strengthDrillIds.add(set.drillId)
    } else {
      const seconds = durationSecondsOf(set)
      if (seconds > 0) durations[unitId] = (durations[unitId] ?? 0) + seconds
    }
  }
  return { strengthExerciseCount: strengthDrillIds.size, activityDurationSeconds: durations }
}

export interface WeeklyVolumeStatus {
  kind: 'weekly_volume_deload' | 'weekly_volume_high' | 'weekly_volume_supported' | 'weekly_volume_low'
  tone: 'neutral' | 'caution' | 'positive'
}

/** The verdict on the last seven days, from the weekly statuses of a workout's main muscles. */
export function resolveWeeklyVolumeStatus(week: {
  programPhase?: string | null
  weeklyStatuses: readonly (string | null | undefined)[]
}): WeeklyVolumeStatus {
  if (week.programPhase === 'deload') return { kind: 'weekly_volume_deload', tone: 'neutral' }
  if (week.weeklyStatuses.includes('high_volume_possible_diminishing_returns')) {
    return { kind: 'weekly_volume_high', tone: 'caution' }
  }
  if (week.weeklyStatuses.includes('likely_within_practical_hypertrophy_range')) {
    return { kind: 'weekly_volume_supported', tone: 'positive' }
  }
  return { kind: 'weekly_volume_low', tone: 'caution' }
}
