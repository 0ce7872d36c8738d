import type { DrillRecordsMap } from '../drill-insights/record-runtime'
import type { BodyMetricEntry } from '../health/body-metric'
import type { ProgramExerciseState, ProgramRecord } from '../plans/program-types'
import type { ClientSyncHome } from '../sync/sync-client'
import type { DayClosedReason, EntryMode } from '../training-days/lifecycle/day-lifecycle'
import type { DayStatePatch } from '../training-days/lifecycle/day-state-patch'
import type { DayRuntimeFigures, FiguredDay, TrainingDay } from '../training-days/training-day'
import type { LoadValue } from '../units/load-value'
import type { ClientMutation, SuccessReply } from './shared-wire'

/** The query of "/fetch_exercises", which lists days. */
export type FetchAllQuery = {
  detailLevel?: 'summary' | 'full'
  includeDrillRecords?: 'true' | 'false'
  includeDays?: 'true' | 'false'
  limit?: string
  updatedSince?: string
  since?: string
  until?: string
  excludeUntil?: 'true' | 'false'
}

export interface FetchAllReply extends Omit<ClientSyncHome, 'deletedDayIds' | 'offlineDayRevisions'> {
  /** Every day that the backend holds; one that is not listed has been deleted. */
  allDayIds?: string[]
}

export interface FetchDayReply {
  day: FiguredDay
}

export interface FetchDayBatchReply extends SuccessReply {
  days: FiguredDay[]
}

export interface DayRuntimeMetaReply extends Omit<DayRuntimeFigures, 'cardMetrics'> {
  dayState?: DayStatePatch | null
}

export interface TrainingStatsOptions {
  includeSessions?: boolean
  includeLiftedVolume?: boolean
  includeProgress?: boolean
  referenceDate?: string
  progressPeriodDays?: number
  progressStartDate?: string
  progressEndDate?: string
}

/** The day comes without `detailLoaded` and `exercises`, so that sets already logged on the device stay. */
export interface AddDayReply extends SuccessReply {
  day: Omit<FiguredDay, 'detailLoaded' | 'exercises'>
}

/** Says that the day's own weight was measured at this workout. */
interface BodyweightRegistration {
  registeredAt: string
  note: string | null
}

type EditableDayFields = Pick<
  TrainingDay,
  | 'entryMode'
  | 'startedAt'
  | 'endedAt'
  | 'date'
  | 'note'
  | 'drillNotes'
  | 'trainingGuidance'
  | 'supersets'
  | 'pendingDrillIds'
  | 'sessionMode'
  | 'freeSessionSource'
  | 'freeSessionSuggestion'
  | 'freeSessionExerciseSegments'
  | 'activeProgramSession'
  | 'activeTemplateSession'
>

/** Holds only the fields that change. */
export interface DayUpdatePayload extends Partial<EditableDayFields>, ClientMutation {
  dayId: string
  /** The day's revision that the change is based on. */
  expectedRevision?: number
  /** The drills that `drillNotes` is about. The day keeps its notes on the others, as another phone may have written them. */
  notedDrillIds?: number[]
  entryModeChangedAt?: string
  ownWeight?: LoadValue | null
  bodyweightRegistration?: BodyweightRegistration
}

export interface UpdateDayReply extends SuccessReply {
  revision: number
  dayState?: DayStatePatch | null
  bodyweightEntry?: BodyMetricEntry | null
}

/** What closing and reopening do to a day's plan. */
type DayPlanState = Partial<
  Pick<TrainingDay, 'pendingDrillIds' | 'reopenPendingDrillIds' | 'activeProgramSession' | 'activeTemplateSession'>
>

export interface DayCompletionPayload extends DayPlanState, ClientMutation {
  dayId: string
  reason: DayClosedReason
  closedAt: string
  timingLockedAt?: string | null
}

/** To a change of a day that is taken whatever other devices have changed of it. */
export interface DayChangeReply extends SuccessReply {
  /** The day's. Earlier backends don’t tell it, so they don’t get the change back when they have lost it. */
  revision?: number
}

export interface CompleteDayReply extends DayPlanState, DayChangeReply {
  closedAt: string
  closedReason: DayClosedReason
  timingLockedAt: string | null
}

export interface DayReopenPayload extends DayPlanState, ClientMutation {
  dayId: string
  entryMode?: EntryMode
  reopenedAt?: string | null
  timingLockedAt?: string | null
}

export interface ReopenDayReply extends DayPlanState, DayChangeReply {
  entryMode: EntryMode
  reopenedAt: string | null
  timingLockedAt: string | null
  /** The program as it was before the day completed one of its sessions. */
  program?: ProgramRecord | null
  programExerciseStates?: ProgramExerciseState[] | null
}

export interface DeleteDayOptions {
  /** The backend keeps a day in which another device has logged sets. */
  onlyIfEmpty?: boolean
  /** Of a day that was empty then. What has been noted or planned since spares it too. */
  expectedRevision?: number
}

export interface DeleteDayRequest extends DeleteDayOptions, ClientMutation {
  dayId: string
}

/** Either flag means success. */
export interface DeleteDayReply {
  success?: boolean
  ok?: boolean
  drill_records?: DrillRecordsMap
}
