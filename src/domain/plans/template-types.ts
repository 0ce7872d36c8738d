import type { SetTarget } from '../prescription/prescription-types'
import type { UnitId } from '../units/tracking-types'
import type {
  DrillHistoryStatus,
  LoadConfidence,
  SuggestionReasonCode,
  SuggestionRecoveryStatus,
} from './suggestion-types'

/** One exercise of a saved workout. Its `unitId` decides which targets apply; loads are in kilograms. */
export interface SessionTemplateExercise {
  drillId: number
  /** The drill's name when it was added; shown when the catalogue lacks the drill. */
  drillLabel: string
  unitId: UnitId
  sets: number
  repMin: number | null
  repMax: number | null
  targetRir: number | null
  suggestedWeight: number | null
  suggestedWeightMin?: number | null
  suggestedWeightMax?: number | null
  setTargets?: SetTarget[]
  loadConfidence?: LoadConfidence
  historyStatus?: DrillHistoryStatus
  recoveryStatus?: SuggestionRecoveryStatus
  reasonCodes?: SuggestionReasonCode[]
  suggestedRepetitions: number | null
  suggestedMeter: number | null
  suggestedMinute: number | null
  suggestedSecond: number | null
  optionalLoadEquipmentKey?: string | null
}

/** A saved workout without its exercises. */
export interface SessionTemplateSummary {
  id: string
  name: string
  exerciseCount: number
  totalSets: number
  /** Only the backend estimates this. */
  estimatedMinutes: number | null
  createdAt: string
  updatedAt: string
  archivedAt: string | null
  /** The training locations at which the workout can run. */
  equipmentProfileIds: string[]
}

export interface SessionTemplateRecord extends SessionTemplateSummary {
  exercises: SessionTemplateExercise[]
}
