import type { AddExerciseRequest } from '@/domain/api/set-wire'
import type { EquipmentLoadSetup } from '@/domain/equipment/load-settings'
import type { ConfidenceLabel } from '@/domain/muscles/muscle-scores'
import type { AnomalyReview } from '@/domain/sets/logged-set'
import type { SetChanges } from '@/domain/sets/set-change'
import type { SetInputError } from '@/domain/sets/validation/set-input'
import type { EntryMode } from '@/domain/training-days/lifecycle/day-lifecycle'
import type { LoadMode } from '@/domain/units/load-modes'
import type { WeightUnit } from '@/domain/units/load-value'
import type { EasyWork } from '@/planning/prescription/prescription-types'
import type { SetEditDraft, SetLoggerDraft, SuggestionKind } from '../drafts/draft-types'

export interface PrescriptionSnapshotStep {
  kind: SuggestionKind
  setNumber: number
  targetReps: number
  suggestedWeightMinKg: number | null
  suggestedWeightMaxKg: number | null
  targetRir: number | null
  optional: boolean
}

/** What was still prescribed when a set was logged. */
export interface PrescriptionSnapshot {
  schemaVersion: 1
  source: 'program' | 'template' | 'suggestion'
  sourceKey: string
  sourceRevision: string
  sourceExerciseInstanceId: string
  projectionId: string
  drillId: number
  confidence: ConfidenceLabel
  capturedAt: string
  steps: PrescriptionSnapshotStep[]
}

export interface SetPayloadInput {
  draft: SetLoggerDraft
  registeredAt: string
  dayId: string
  drillId: number
  categoryId: number | null
  sourceExerciseInstanceId: string
  /** 1 when absent. */
  unitId?: number
  equipmentLoadSetupId?: string | null
  equipmentLoadSetup?: EquipmentLoadSetup | null
  setNumber: number
  entryMode: EntryMode
  /** The unit of the draft's weights. */
  weightUnit: WeightUnit
  loadMode: LoadMode
  ownWeightKg: number | null
  percentOwnWeight: number | null
  /** The items that are lifted, such as two dumbbells. */
  physicalEquipmentCount: number
  /** The items that one entered weight stands for. */
  displayItemCount: number
  easyWork?: EasyWork | null
  prescriptionSnapshot?: PrescriptionSnapshot | null
  anomalyReview?: AnomalyReview | null
}

export interface SetEditPayloadInput extends Omit<SetPayloadInput, 'registeredAt'> {
  draft: SetEditDraft
}

export interface SetAddPayload extends AddExerciseRequest {
  clientExerciseId: string
  clientMutationId: string
  registeredAt: string
  categoryId: number | null
  unitId: number
  prescriptionSnapshot: PrescriptionSnapshot | null
}

/** Beside the set's identity, only what changed. */
export interface SetEditPayload extends SetChanges {
  categoryId: number | null
  expectedRevision: number
  clientMutationId: string
  registeredAt: string
}

export type SetPayloadResult<Payload> = { ok: true; payload: Payload } | { ok: false; errors: SetInputError[] }

export type DraftRegistrationResult =
  | { status: 'empty' }
  | { status: 'invalid' }
  | { status: 'journal_rejected'; payload: SetAddPayload }
  | { status: 'accepted'; payload: SetAddPayload }
