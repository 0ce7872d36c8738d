import type { DrillMuscleGroup, DrillNameModifier, DrillRecord, MuscleShare } from '../catalog/drill-record'
import type { UnitId } from '../units/tracking-types'
import type { ClientMutation, SettingsChangeReply, SuccessReply } from './shared-wire'

export interface FetchDrillReply {
  /** Raw until normalised. */
  drill: unknown
  catalogSourceHash?: string | null
}

export type DrillGroupTarget = { kind: 'existing_group'; groupId: number } | { kind: 'new_group'; label: string }

/** What a lifter decides about their own drill, both when making and when editing it. */
type OwnDrillFields = Pick<
  DrillRecord,
  | 'groupedDisplayNameEn'
  | 'groupedDisplayNameNo'
  | 'baseLabelEn'
  | 'baseLabelNo'
  | 'titleBadges'
  | 'percentOwnWeight'
  | 'movementPattern'
  | 'equipmentDetails'
  | 'customEquipment'
  | 'loadModifier'
  | 'fulldesc'
>

export interface AddDrillRequest extends OwnDrillFields, ClientMutation {
  label: string
  categoryId: number
  unitId: number | null
  calisthenics: 0 | 1
  machine: 0 | 1
  image: string | null
  defaultEquipmentCount: number | null
  equipmentVisualKey: string | null
  centers: unknown[]
  groupTarget?: DrillGroupTarget
  nameModifiers: Omit<DrillNameModifier, 'sortOrder'>[]
  muscleGroups: MuscleShare[]
  /** The drill that this one was made from. */
  seedDrillId: number | null
  clientDrillId: number | null
  clientGroupId: number | null
}

type ConvertedDraftFields = 'label' | 'categoryId' | 'unitId' | 'calisthenics' | 'machine' | 'percentOwnWeight'

/** A new drill as the wizard hands it over: looser than the request that is made of it. */
export interface CustomDrillDraft extends Partial<Omit<AddDrillRequest, ConvertedDraftFields>> {
  /** The drill's name. */
  desc: string
  categoryId: number
  unitId?: UnitId | null
  calisthenics?: boolean | 0 | 1
  machine?: boolean | 0 | 1
  percentOwnWeight?: number | string | null
}

export interface AddDrillReply extends SuccessReply {
  id: number
}

export interface UpdateDrillsReply extends SuccessReply {
  /** When the drills were edited, by the server's clock. */
  updatedAt?: string
}

/** One edited drill of "/update_drills". */
export interface DrillUpdate
  extends OwnDrillFields,
    Pick<
      DrillRecord,
      'id' | 'desc' | 'groupId' | 'nameModifiers' | 'machine' | 'calisthenics' | 'thumbnailVisualSource'
    > {
  muscleGroups: Omit<DrillMuscleGroup, 'drillId'>[]
}

/** The whole list as it is now stored. */
export interface DrillIdsReply extends SettingsChangeReply {
  drillIds: number[]
}

export interface DrillNoteReply extends SettingsChangeReply {
  note: string | null
}
