import type { RecentMuscleScores } from '../muscles/muscle-scores'
import type { ReadinessPatternStats } from '../muscles/readiness-patterns'
import type { SessionMuscleLoad } from '../muscles/weekly/weekly-summary'
import type { EvidenceDay, EvidenceHistory } from '../prescription/evidence-days'
import type { RepLoadSuggestion, SetTarget } from '../prescription/prescription-types'
import type { DrillHistoryStatus, LoadConfidence } from './suggestion-types'

export const recommendationSchemaVersion = 13

export interface RecommendationSnapshotManifest {
  schemaVersion: number
  /** The revision of the user's data that the evidence was built from. */
  builtFromSourceMutationRevision: number
  /** Raised by the server when it rebuilds evidence. */
  repairEpoch: number
  catalogVersion: string
  systemCatalogVersion: string
  referenceDate: string
  timeZone: string
  /** `canonicalHash` of the evidence. */
  contentHash: string
  /** See `recommendationSnapshotKey`. */
  snapshotKey: string
  generatedAt: string
}

export interface RecentDayEvidence {
  dayId: string
  date: string
  sourceDayRevision: number
  muscleScoresV2: RecentMuscleScores
  sessionMuscles: Record<string, SessionMuscleLoad>
}

/** What is known of one drill's history. It counts only while `isDrillEvidenceCurrent` holds for the drill. */
export interface DrillEvidenceEntry {
  drillId: number
  evidenceSchemaVersion: number
  drillEvidenceInputFingerprint: string
  totalWorkSetCount: number
  starterEvidenceDays: EvidenceDay[]
  totalHistoryDayCount: number
  latestSessionDate: string | null
  latestCapacityObservationDate: string | null
}

export interface RecommendationEvidence {
  recentDays: RecentDayEvidence[]
  drillEvidence: DrillEvidenceEntry[]
  readinessPatternStats: ReadinessPatternStats
}

/** The server-built evidence from which the device computes the workout of the day. */
export interface RecommendationSnapshot {
  manifest: RecommendationSnapshotManifest
  evidence: RecommendationEvidence
}

/** One drill's evidence after the device's own days were laid over the snapshot. */
export interface DrillCapacityEvidence extends EvidenceHistory {
  totalWorkSetCount: number
  referenceDate: string
  maintenanceFamilyKey: string | null
  /** Added by `normalizeCapacityEvidenceMap`. */
  latestRelatedExerciseSessionDate?: string | null
}

/** What the user's history gives for one drill. Loads are in kilograms. */
export interface DrillHistorySummary {
  drillId: number
  optionalLoadEquipmentKey: string | null
  historyStatus: DrillHistoryStatus
  historyQuality: number
  loadConfidence: LoadConfidence
  lastUsedDaysAgo: number | null
  suggestedWeight: number | null
  suggestedWeightMin: number | null
  suggestedWeightMax: number | null
  setTargets: SetTarget[]
  /** What can be lifted once, also where the equipment at hand can't make that load. */
  capacityOneRm: number | null
  /** For 1, 8 and 12 repetitions. */
  repLoadSuggestions: RepLoadSuggestion[]
  targetRir: number | null
}
