import type { LoggedSet } from '../sets/logged-set'
import type { ActivityCategoryKey, activityCategoryUnitIds } from './activity-categories'

export type ActivityUnitId = (typeof activityCategoryUnitIds)[ActivityCategoryKey]

/** One workout's sets. Two workouts may share a date. */
export interface DatedSets {
  date: string
  exercises: readonly LoggedSet[]
}

/** The rounds of one drill in one tracking type, oldest first. */
export interface ActivityGroup {
  drillId: number
  unitId: ActivityUnitId
  rounds: readonly LoggedSet[]
  /** Those of the week before; absent in the groups of a single workout. */
  previousRounds?: readonly LoggedSet[]
}

export interface ActivityTotals {
  durationSeconds: number
  distanceMeters: number
  /** Of carries only. */
  loadDistanceKgMeters: number
  repetitions: number
  rounds: number
}

export interface DailyActivityTotals {
  date: string
  activities: Record<ActivityUnitId, ActivityTotals>
}

export interface StrengthVolume {
  totalKg: number
  upperBodyKg: number
  lowerBodyKg: number
}

/** What was lifted in the last seven days and in the seven before. */
export interface StrengthVolumeSummary {
  current: StrengthVolume
  previous: StrengthVolume
  /** The last seven days, oldest first. */
  daily: { date: string; totalKg: number }[]
}

export interface StrengthWeek extends StrengthVolumeSummary {
  /** The hardest worked first, at most two. */
  topMuscleGroupIds: number[]
}

export interface ActivityChange {
  label: string
  tone: 'positive' | 'negative' | 'neutral'
}

export type ActivityLoadColumn = 'rounds' | 'distance' | 'duration' | 'pace' | 'repetitions' | 'repetitionsPerSecond'

/** The rounds with one load, as texts; "—" where a figure doesn't apply. */
export interface ActivityLoadRow extends Partial<Record<ActivityLoadColumn, string>> {
  /** In the unit that it was logged in. It is also the row's identity. */
  load: string
  changes?: Record<ActivityLoadColumn, ActivityChange | null>
}

export type ActivityMetricKey =
  | 'activityTotalDistance'
  | 'activityRoundsLabel'
  | 'activityTotalDuration'
  | 'activityAveragePace'
  | 'activityRecordedTimeByLoad'
  | 'activityLoadsUsed'
  | 'activityDistanceByLoad'
  | 'activityTotalRepetitions'
  | 'activityTotalReps'
  | 'activityRecordedDuration'
  | 'activityRepetitionsByLoad'
  | 'activityRepetitionsPerSecond'

/** One tile of a drill: a value with its change, or a table by load. */
export interface ActivityMetric {
  key: ActivityMetricKey
  label: string
  value: string
  change?: ActivityChange | null
  loadRows?: ActivityLoadRow[]
}
