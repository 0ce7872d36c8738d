import type { LoggedSet } from '../sets/logged-set'
import type { DaySetScore, TrainingDay } from '../training-days/training-day'
import type { RecordRow } from './record-runtime'

/** What one point of the graph covers; "session" and "day" mean the same. */
export const insightPerTypes = ['session', 'day', 'week', 'month'] as const

export type InsightPerType = (typeof insightPerTypes)[number]

/** The filter of a drill's graph. */
export interface DrillInsightParams {
  perType: InsightPerType
  /** "all", or a number of days as text. */
  perPeriod: string
  /** "all", or an exact weight in kilograms as text. */
  perWeight: string
  startDate?: string
  endDate?: string
}

/** What the statistics read of a set's day. */
export type InsightDay = Partial<
  Pick<TrainingDay, 'ownWeight' | 'drillNotes' | 'startedAt' | 'registered' | 'activeProgramSession'>
>

export type InsightDaysById = ReadonlyMap<string, InsightDay>

interface DrillGraphPoint {
  /** A date, or the key of a week or month. */
  date: string
  onerepmax: number
  ownWeight: number
  relative_own_weight?: number
  totalonerepmax: number
  repetitions: number
  total_sec_per_meter: number
  total_seconds: number
  total_meters: number
  /** In kilograms. */
  heaviest_load: number
  totalHss: number
}

/** One bucket of the graph: a workout, a week or a month. */
export interface DrillObservation {
  key: string
  /** The earliest date in the bucket. */
  date: string
  /** The id of the bucket's best set. */
  sourceExerciseId: string
  point: DrillGraphPoint
}

/** One day of a drill's history. */
export interface DrillHistoryGroup {
  dayId: string
  date: string
  /** The user's note on this drill for that day. */
  note: string | null
  totalHss: number
  exercises: LoggedSet[]
  v2Sets: DaySetScore[]
}

export interface DrillHistoryPage {
  historyGroups: DrillHistoryGroup[]
  nextCursor: string | null
  hasMore: boolean
}

export type DrillTopSet = Pick<RecordRow, 'dayId' | 'date' | 'reps' | 'weight' | 'oneRm'>

interface DrillFastestTime {
  date: string
  meter: number
  minPerKm: string
}

/** The statistics of one drill. Only `graphPoints` follow the period and weight filter. */
export interface DrillInsights {
  success: boolean
  message: string
  clientCacheEpoch: string
  drillId: number
  /** Most recent first. */
  historyGroups: DrillHistoryGroup[]
  topRepetitions: DrillTopSet[]
  topOneRepMax: DrillTopSet[]
  topFastestTime: DrillFastestTime[]
  topFastestTimeByGroup: DrillFastestTime[]
  /** Oldest first. */
  graphPoints: DrillGraphPoint[]
  /** The distinct weights in kilograms that the drill was done with, ascending. */
  repWeights: number[]
  /** The number of days with a set of the drill. */
  countExercises: number
  countSets: number
}

/** Statistics, bare or inside the envelope that `deriveLocalDrillInsights` returns. */
export type DrillInsightsValue = DrillInsights | { insights: DrillInsights }
