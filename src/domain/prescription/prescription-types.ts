import type { ConfidenceLabel } from '../muscles/muscle-scores'

export type CapacitySupport = 'strong' | 'usable' | 'tentative'
export type RepRangeSource = 'catalog' | 'catalog_history_blend' | 'history'
export type WorkSetRangeSource = 'profile_default' | 'history_catalog_blend'

/** A built-in text in Norwegian and English. */
export interface LoadText {
  no: string
  en: string
}

/** The one-repetition maximum that a lifter can be expected to have now, with its bounds, in kg. */
export interface CapacityBand {
  capacityOneRm: number
  capacityOneRmMin: number
  capacityOneRmMax: number
}

export interface TargetRir {
  targetRirMin: number
  targetRirMax: number
  targetRirCenter: number
}

export interface RepRange {
  repMin: number
  repMax: number
}

export interface WorkSetRange {
  workSetMin: number
  workSetMax: number
}

/** One prescribed set. Its loads are effective kilograms: body-weight share included, assistance taken off. */
export interface SetTarget {
  setNumber: number
  targetReps: number
  /** The extra set after the main sets. */
  optional: boolean
  suggestedWeightMin: number
  suggestedWeightMax: number
  loadDisplay: LoadText
  adjustmentRule: LoadText
}

/** A load that the equipment can make, inside the window that the capacity bounds allow. */
export interface ResponsibleLoad {
  suggestedWeight: number
  responsibleWeightMin: number
  responsibleWeightMax: number
}

export interface SetLoadTarget extends ResponsibleLoad {
  targetReps: number
  /** The repetitions had to go above their range to reach a load that can be made. */
  adaptedForLightLoad: boolean
}

export interface RepLoadSuggestion extends ResponsibleLoad {
  /** The count that was asked for. */
  repetitions: number
  /** The count that the chosen load allows. */
  suggestedRepetitions: number
  loadDisplay: LoadText
}

export interface LoadPrescriptionSummary extends CapacityBand, TargetRir {
  /** Empty when a set found no load that can be made. */
  setTargets: SetTarget[]
  /** What the history shows, before time away from the drill is allowed for. */
  evidenceOneRm: number
  /** What the latest workout shows by itself. */
  latestOneRm: number
  capacitySupport: CapacitySupport
  basedOnDayCount: number
  totalHistoryDayCount: number
  lastSessionDaysAgo: number | null
  lastCapacityObservationDaysAgo: number | null
  relatedExerciseLastSessionDaysAgo: number | null
  evidenceDaysAgo: number[]
  recentEvidenceDayCount14: number
  recentEvidenceDayCount28: number
  staleEvidenceDayCount35: number
  confidenceLabel: ConfidenceLabel
  repRangeSource: RepRangeSource
  workSetRangeSource: WorkSetRangeSource
}
