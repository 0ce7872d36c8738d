import type { WeeklyMuscleSummary } from '../muscles/weekly/weekly-summary'
import type { ProgramDayCompletion } from '../training-days/program-day-completion'
import type { SessionMode } from '../training-days/training-day'

export type SummaryHeroKind =
  `${'program' | 'template'}_${'completed' | 'partial' | 'detour'}` | `free_${'strong' | 'balanced' | 'light'}`

type SummaryFeedbackKind =
  | `${'program' | 'template'}_${'completed' | 'partial' | 'detour'}`
  | `free_${'strong_stimulus' | 'balanced_session' | 'light_stimulus'}`
  | `weekly_volume_${'deload' | 'high' | 'supported' | 'low'}`

export type DaySummaryMetricKey =
  | 'duration_minutes'
  | 'exercise_count'
  | 'work_set_count'
  | 'warmup_set_count'
  | 'total_load_kg'
  | 'total_hss'
  | 'completion_percent'

export interface DaySummaryContext {
  /** The kind of plan that the day was started with. */
  sourceMode: SessionMode
  /** What the day follows now. */
  mode: SessionMode
  followingStructuredSession: boolean
  label: string | null
}

export interface DaySummaryMetric {
  key: DaySummaryMetricKey
  value: number
}

export interface DaySummaryMuscle {
  muscle: string
  normalizedScore: number
  /** The score at which the muscle counts as adequately worked. */
  thresholdPercent: number
  weeklyStatus: WeeklyMuscleSummary['weeklyStatus'] | null
  recommendation: string | null
}

export interface DaySummaryDrill {
  drillId: number
  todayHss: number
  previousSessionHss: number | null
  todayVolumeKg: number | null
  previousSessionVolumeKg: number | null
  todayBestOneRm: number | null
  previousSessionBestOneRm: number | null
  previousSessionSetCount: number | null
  previousSessionRepCount: number | null
  workSetCount: number
  warmupSetCount: number
  totalSetCount: number
  /** Percent change of the drill's HSS against its previous session. */
  dayTrend: number | null
  periodTrend: number | null
  plannedWorkSets: number | null
  completionPercent: number | null
}

export interface DaySummaryFeedback
  extends Pick<ProgramDayCompletion, 'plannedWorkSets' | 'matchedWorkSets' | 'completionPercent'> {
  kind: SummaryFeedbackKind
  tone: 'positive' | 'neutral' | 'caution'
  primaryMuscle: string | null
  secondaryMuscles: string[]
}

export interface DaySummary {
  generatedAt: string
  context: DaySummaryContext
  heroKind: SummaryHeroKind
  completion: ProgramDayCompletion
  metrics: DaySummaryMetric[]
  feedback: DaySummaryFeedback[]
  /** At most five, highest score first. */
  topMuscles: DaySummaryMuscle[]
  /** Every drill of the day. */
  topDrills: DaySummaryDrill[]
}

/** The backend's comparison of one drill of a day with its previous session. */
export interface DayDrillProgress {
  drillId: number
  todayHSS?: number | null
  todayVolumeKg?: number | null
  todayBestOneRm?: number | null
  previousSessionHss?: number | null
  previousSessionVolumeKg?: number | null
  previousSessionBestOneRm?: number | null
  /** Null when there is no earlier session; absent when the backend has not looked. */
  previousSessionSetCount?: number | null
  previousSessionRepCount?: number | null
  dayTrend?: number | null
  periodTrend?: number | null
}
