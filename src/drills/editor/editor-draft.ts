import type { MovementPattern } from '@/domain/naming/movement-patterns'
import type { UnitId } from '@/domain/units/tracking-types'
import type { CreateBucket } from './wizard-steps'

export type EquipType = 'free' | 'machine' | 'calisthenics'
export type MovementChoice = MovementPattern | 'other'
type SearchChoice = { kind: 'group'; groupId: number } | { kind: 'none' }
/** Weights by muscle group id. They are not percentages, and need not add up to 100. */
export type MuscleScores = Readonly<Record<number, number>>

/** All that the lifter has chosen. It travels between the wizard's pages as JSON, so it holds ids and never records. */
export interface DrillEditorDraft {
  /** The base name of a variant or an edited drill. */
  localExerciseName: string
  /** In the wizard the exercise's name; elsewhere the qualifier. */
  localDesc: string
  localGroupId: number | null
  equipType: EquipType
  localEquipmentKey: string | null
  localEquipmentVisualKey: string | null
  /** Null until the lifter says how many items are used at a time. */
  localEquipmentCount: number | null
  localRequiredSupportEquipmentKeys: string[]
  localAttachmentEquipmentKeys: string[]
  customEquipmentEnabled: boolean
  customEquipmentLabel: string
  /** The share of the body weight, as typed. */
  localPercent: string | number
  localMovementPattern: string | null
  localMuscleScores: MuscleScores
  createSeedDrillId: number | null
  createGroupSearchQuery: string
  selectedCreateSearchChoice: SearchChoice | null
  confirmedCreateGroupLabel: string
  createWizardBucket: CreateBucket | null
  createMovementChoice: MovementChoice | null
  selectedCreatePlyoPresetKey: string | null
  /** The selector root of the equipment. */
  createEquipmentGroupKey: string | null
  createUnitId: UnitId | null
  /** The name is registered, or a group has been applied. */
  createWizardNewExerciseStarted: boolean
  createPrimaryMuscleId: number | null
  createSecondaryMuscleIds: number[]
}

export const noEquipment = {
  equipType: 'free',
  localEquipmentKey: null,
  localEquipmentVisualKey: null,
  localEquipmentCount: null,
  localRequiredSupportEquipmentKeys: [],
  localAttachmentEquipmentKeys: [],
  customEquipmentEnabled: false,
  customEquipmentLabel: '',
  localPercent: '',
  createEquipmentGroupKey: null,
} satisfies Partial<DrillEditorDraft>

export const emptyDraft: DrillEditorDraft = {
  ...noEquipment,
  localExerciseName: '',
  localDesc: '',
  localGroupId: null,
  localMovementPattern: null,
  localMuscleScores: {},
  createSeedDrillId: null,
  createGroupSearchQuery: '',
  selectedCreateSearchChoice: null,
  confirmedCreateGroupLabel: '',
  createWizardBucket: null,
  createMovementChoice: null,
  selectedCreatePlyoPresetKey: null,
  createUnitId: null,
  createWizardNewExerciseStarted: false,
  createPrimaryMuscleId: null,
  createSecondaryMuscleIds: [],
}

export function isBodyweightChoice(draft: DrillEditorDraft): boolean {
  return draft.equipType === 'calisthenics' && !draft.localEquipmentKey
}

export function hasMainEquipment(draft: DrillEditorDraft): boolean {
  return draft.localEquipmentKey !== null || isBodyweightChoice(draft)
}

/** An empty field and one that holds no number are no share; a field of blanks reads as 0. */
export function typedShareOf({ localPercent }: DrillEditorDraft): number | null {
  const share = localPercent === '' ? Number.NaN : Number(localPercent)
  return Number.isFinite(share) ? share : null
}
