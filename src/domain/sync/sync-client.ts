import type { DrillRecordsMap } from '../drill-insights/record-runtime'
import type { BodyMetricEntry, LatestBodyMetrics } from '../health/body-metric'
import type { Injury } from '../health/injury'
import type { TovrikReadiness } from '../muscles/readiness'
import type { RecoverySummary } from '../muscles/recovery'
import type { ProgramLinkedDay } from '../plans/program-run-types'
import type { ProgramExerciseState, ProgramRecord, ProgramSessionRecord } from '../plans/program-types'
import type { RecommendationSnapshot } from '../plans/snapshot-types'
import type { SessionTemplateRecord } from '../plans/template-types'
import type { LastChanges } from '../profile/last-changes'
import type { RecommendationStartupManifest } from '../profile/recommendation-startup-manifest'
import type { UserProfile } from '../profile/user-profile'
import type { DayLoadError } from '../training-days/day-load-error'
import type { TrainingDay } from '../training-days/training-day'
import type { ClientDataManifest, DomainRevisions } from './client-data-manifest'

/** What the device already holds; null stands for "nothing". */
export interface SyncClientRequest {
  knownClientDataKey: string | null
  knownCatalogVersion: string | null
  knownRecommendationSnapshotKey: string | null
  /** Only the domains whose data is loaded on the device. */
  knownDomainRevisions: Partial<DomainRevisions> | null
}

export interface SyncClientResponse {
  clientCacheEpoch?: string
  /** The backend is still projecting its data: ask again shortly. */
  retryRequired: boolean
  unchanged: boolean
  refreshPending: boolean
  recommendationStartupManifest: RecommendationStartupManifest | null
  /** May be absent only with `retryRequired` or a new epoch. */
  manifest?: ClientDataManifest
  bundle?: ClientSyncBundle | null
}

/** The changed data. An absent part changes nothing. */
export interface ClientSyncBundle {
  core?: ClientSyncCore
  home?: ClientSyncHome
  /** `home` holds only changed and deleted days, rather than the whole picture. */
  homeIsDelta?: boolean
  programs?: ClientSyncPrograms
  templates?: ClientSyncTemplates
  bodyMetrics?: ClientSyncBodyMetrics
  injuries?: ClientSyncInjuries
  recommendationSnapshot?: RecommendationSnapshot
  catalogRequired?: boolean
}

export interface ClientSyncCore {
  favoriteDrillIds: number[]
  hiddenDrillIds: number[]
  neverSuggestDrillIds: number[]
  drillNotes: Record<number, string>
  userProfile: UserProfile | null
  /** Kept by the device, and given back with its settings to a backend that has lost some. */
  lastChanges?: LastChanges
}

export interface ClientSyncHome {
  /** As the backend sends them: each passes `normalizeTrainingDay` before it is used. */
  days?: TrainingDay[]
  deletedDayIds?: string[]
  dayErrors?: DayLoadError[]
  /** The revision of every day that the backend holds. */
  offlineDayRevisions?: Record<string, number>
  /** Older days exist beyond those sent. */
  hasMore?: boolean
  favorite_drill_ids?: number[]
  hidden_drill_ids?: number[]
  never_suggest_drill_ids?: number[]
  recoverySummary?: RecoverySummary | null
  tovrikReadiness?: TovrikReadiness | null
  recommendationStartupManifest?: RecommendationStartupManifest | null
  /** When present, also as null, it replaces the held profile. */
  userProfile?: UserProfile | null
  drill_records?: DrillRecordsMap
}

export interface ClientSyncPrograms {
  programs: ProgramRecord[]
  sessionsByProgramId: Record<string, ProgramSessionRecord[]>
  exerciseStatesByProgramId: Record<string, ProgramExerciseState[]>
  startHistoryByProgramId: Record<string, ProgramLinkedDay[]>
}

export interface ClientSyncTemplates {
  templates: SessionTemplateRecord[]
}

export interface ClientSyncBodyMetrics {
  entries?: BodyMetricEntry[]
  latestByMetricKey?: Partial<LatestBodyMetrics>
}

export interface ClientSyncInjuries {
  injuries?: Injury[]
}
