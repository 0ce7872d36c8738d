/*
 * Turns a finished draft into the object that the editor hands to its host on a save. One builder
 * makes a complete new drill; the other makes the changes for a stored drill, taking over from the
 * record what an edit may not touch. Names, badges and muscle shares come from the same helpers in
 * both, so new and edited drills are worded and weighted alike. Both read the draft and the
 * setting without checking them again, so `checkSave` has to run first.
 */
import type { DrillGroupTarget } from '@/domain/api/drill-wire'
import type { DrillRecord, MuscleShare } from '@/domain/catalog/drill-record'
import type { UnitId } from '@/domain/units/tracking-types'
import { type DrillEditorDraft, typedShareOf } from '../editor-draft'
import type { EditorSetting } from '../editor-setting'
import { buildMuscleShares } from '../muscles/muscle-distribution'
import { buildDrillNames, buildTitleBadges, type DrillNames } from '../naming/drill-names'
import { buildCustomEquipment, buildEquipmentDetails } from '../rules/custom-equipment'
import { canEditEquipment, newDrillCategory, requiresEquipment } from '../rules/draft-category'
import { equipmentCountOf } from '../rules/equipment-count'
import { modelDrillOf } from '../rules/equipment-keys'
import { savedPrimaryKey } from './save-checks'

/**
 * The fields that both payloads carry. A field added here has to be filled in by both builders,
 * from the draft for a new drill and usually from the record for an edit.
 */
type SharedFields = DrillNames &
  Pick<
    DrillRecord,
    | 'machine'
    | 'calisthenics'
    | 'percentOwnWeight'
    | 'movementPattern'
    | 'titleBadges'
    | 'fulldesc'
    | 'equipmentDetails'
    | 'customEquipment'
    | 'loadModifier'
  >

export interface NewDrillPayload extends SharedFields {
  groupTarget: DrillGroupTarget
  categoryId: number
  unitId: UnitId | null
  defaultEquipmentCount: number | null
  equipmentVisualKey: string | null
  muscleGroups: MuscleShare[]
  /**
   * The drill the new variant was started from. It stays null when the new drill opens a group of
   * its own.
   */
  seedDrillId: number | null
}

/** Laid over the stored drill, whose other fields stay. */
export type DrillEditPayload = SharedFields & Pick<DrillRecord, 'groupId' | 'muscleGroups'>

/** For a draft that has passed `checkSave`. */
export function buildNewDrillPayload(draft: DrillEditorDraft, setting: EditorSetting): NewDrillPayload {
  const category = newDrillCategory(draft, setting)
  // `checkSave` reports a missing category as `noCategory`, so this throws only when a caller has
  // skipped that check.
  if (!category) throw new Error('Missing category for new exercise.')
  // Null when the draft needs no equipment, even if a key chosen earlier is still in it. The
  // count, details and custom equipment below all follow this key, so a leftover choice does not
  // reach them through it.
  const key = savedPrimaryKey(draft, setting)
  // Where a model drill is found, its flags win over the draft's type. Because of `??`, a stored
  // `false` also wins: a model with `machine: false` gives false even when `equipType` is
  // "machine".
  const model = modelDrillOf(draft, setting)
  return {
    ...buildDrillNames(draft, setting),
    machine: model?.machine ?? draft.equipType === 'machine',
    calisthenics: model?.calisthenics ?? (requiresEquipment(draft, setting) && draft.equipType === 'calisthenics'),
    percentOwnWeight: typedShareOf(draft),
    movementPattern: draft.localMovementPattern,
    titleBadges: buildTitleBadges(draft, setting),
    groupTarget: draft.localGroupId
      ? { kind: 'existing_group', groupId: draft.localGroupId }
      : { kind: 'new_group', label: draft.localDesc.trim() },
    fulldesc: null,
    categoryId: category.id,
    unitId: draft.createUnitId,
    defaultEquipmentCount: key === null ? null : equipmentCountOf(draft, setting),
    equipmentDetails: buildEquipmentDetails(draft, setting, key),
    equipmentVisualKey: draft.localEquipmentVisualKey,
    customEquipment: buildCustomEquipment(draft, setting, key),
    loadModifier: model?.loadModifier ?? null,
    muscleGroups: buildMuscleShares(draft, setting),
    seedDrillId: setting.kind === 'existing_group' ? draft.createSeedDrillId : null,
  }
}

export function buildDrillEditPayload(
  draft: DrillEditorDraft,
  setting: EditorSetting,
  drill: DrillRecord,
): DrillEditPayload {
  // These are copied from the record and not from the draft, so whatever the draft holds for them
  // has no effect on an edit. Equipment details are rebuilt only if the rules let this draft edit
  // them. Each muscle share is laid over the stored row for the same muscle: a known muscle keeps
  // the row's other fields, while one without a row, third in the list, falls back to id 3 and
  // this drill's id.
  const { machine, calisthenics, percentOwnWeight, movementPattern, groupId, fulldesc, customEquipment, loadModifier } =
    drill
  return {
    ...buildDrillNames(draft, setting),
    machine,
    calisthenics,
    percentOwnWeight,
    movementPattern,
    groupId,
    fulldesc,
    customEquipment,
    loadModifier,
    titleBadges: buildTitleBadges(draft, setting),
    equipmentDetails: canEditEquipment(draft, setting)
      ? buildEquipmentDetails(draft, setting, draft.localEquipmentKey)
      : drill.equipmentDetails,
    muscleGroups: buildMuscleShares(draft, setting).map((share, index) => ({
      id: index + 1,
      drillId: drill.id,
      ...drill.muscleGroups.find(({ muscleGroupId }) => muscleGroupId === share.muscleGroupId),
      ...share,
    })),
  }
}
