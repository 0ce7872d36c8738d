import { groupBy } from '@/domain/basics/lists'
import { isWholeNumber } from '@/domain/basics/unknown-values'
import { durationSecondsOf, type LoggedSet } from '@/domain/sets/logged-set'
import { isWarmupSet } from '@/domain/sets/rir-scale'
import { isUnitId, type UnitId } from '@/domain/units/tracking-types'

/** How far a planned day has come. The numbers are null for a day without a usable plan. */
export interface ProgramDayCompletion {
  plannedWorkSets: number | null
  matchedWorkSets: number | null
  remainingWorkSets: number | null
  completionPercent: number | null
  completed: boolean
}

interface PlannedWorkSets {
  sourceExerciseInstanceId?: string | null
  sets: number
  carriedCompletedWorkSetCount: number
}

function emptyCompletion(): ProgramDayCompletion {
  return {
    plannedWorkSets: null,
    matchedWorkSets: null,
    remainingWorkSets: null,
    completionPercent: null,
    completed: false,
  }
}

function isUsablePlan(planned: readonly PlannedWorkSets[]): boolean {
  const ids = new Set(planned.map((exercise) => exercise.sourceExerciseInstanceId).filter(Boolean))
  return (
    ids.size === planned.length &&
    planned.every(
      ({ sets, carriedCompletedWorkSetCount: carried }) =>
        isWholeNumber(sets) && isWholeNumber(carried) && carried >= 0 && carried <= sets,
    )
  )
}

/** Extra sets of one exercise never make up for the missing sets of another. */
export function computeProgramDayCompletion(
  sourceMode: 'program' | 'template' | 'free',
  planned: readonly PlannedWorkSets[],
  sets: readonly Pick<LoggedSet, 'sourceExerciseInstanceId' | 'rir'>[],
): ProgramDayCompletion {
  if (sourceMode === 'free' || !isUsablePlan(planned)) return emptyCompletion()
  const workSets = groupBy(
    sets.filter((set) => !isWarmupSet(set)),
    (set) => set.sourceExerciseInstanceId,
  )
  let plannedWorkSets = 0
  let matchedWorkSets = 0
  for (const exercise of planned) {
    const due = exercise.sets - exercise.carriedCompletedWorkSetCount
    plannedWorkSets += due
    matchedWorkSets += Math.min(due, workSets.get(exercise.sourceExerciseInstanceId ?? '')?.length ?? 0)
  }
  if (plannedWorkSets === 0) return emptyCompletion()
  return {
    plannedWorkSets,
    matchedWorkSets,
    remainingWorkSets: plannedWorkSets - matchedWorkSets,
    completionPercent: Math.round((matchedWorkSets * 100) / plannedWorkSets),
    completed: matchedWorkSets === plannedWorkSets,
  }
}

export interface DayActivitySummary {
  strengthExerciseCount: number
  /** By tracking type; only those with any time logged. */
  activityDurationSeconds: Partial<Record<Exclude<UnitId, 1>, number>>
}

export function summarizeDayActivity(
  sets: readonly Partial<Pick<LoggedSet, 'unitId' | 'drillId' | 'minute' | 'second'>>[],
): DayActivitySummary {
  const strengthDrillIds = new Set<number>()
  const durations: DayActivitySummary['activityDurationSeconds'] = {}
  for (const set of sets) {
    const unitId = set.unitId ?? 1
    if (!isUnitId(unitId)) continue
    if (unitId === 1) {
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
