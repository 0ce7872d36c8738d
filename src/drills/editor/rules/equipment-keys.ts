/*
 * Decides which equipment keys can be chosen, in what order, and what follows from a chosen key:
 * its group, type, label, extras and share of the body weight. Keys from the catalogue are
 * narrowed to those selectable when creating a drill, and a variant is narrowed further to what
 * its group uses. The option lists and the draft changes both build on these answers. The one
 * thing kept between calls is the sorted list of usable keys for a catalogue and language.
 */
import { compareText, distinct } from '@/domain/basics/lists'
import { primaryEquipmentKey } from '@/domain/catalog/drill-equipment'
import type { DrillGroupRecord } from '@/domain/catalog/drill-group-record'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { includedEquipmentKeys, requiredSupportKeysFor } from '@/domain/catalog/equipment-meta'
import { compareLocaleText } from '@/domain/naming/localized-text'
import { equipmentMetadataLabel } from '@/services/catalog/presentation/classification-labels'
import {
  defaultPercentOwnWeightOf,
  editorEquipTypeOf,
  equipmentName,
  equipmentSortOrder,
  selectorNodeKeyOf,
  selectorRootKeyOf,
} from '@/services/catalog/presentation/equipment-metadata'
import { isSelectableInDrillCreate } from '@/services/catalog/presentation/equipment-selector-tree'
import { createCatalogMemory } from '../catalog-memory'
import {
  type DrillEditorDraft,
  type EquipType,
  hasMainEquipment,
  isBodyweightChoice,
  typedShareOf,
} from '../editor-draft'
import type { EditorSetting } from '../editor-setting'
import { requiresEquipment } from './draft-category'

export const bodyweightShare = 65
export const bodyweightGroupKey = 'bodyweight_rigs'

/**
 * The key that stands for a whole group when custom equipment needs a base in the catalogue.
 */
const defaultKeyByGroup: Readonly<Record<string, string>> = {
  free_weights: 'dumbbell',
  machines: 'pin_loaded_machine',
  bodyweight_rigs: 'pull_up_bar',
  other_equipment: 'other_free_weight',
}
const keysWithoutVariants = ['other_free_weight', 'other_rig']
/**
 * `other_machine` is a catch-all too, but it stays open to variants.
 */
const otherKeys = [...keysWithoutVariants, 'other_machine']
const rememberUsableKeys = createCatalogMemory<string[]>()

export const isOtherKey = (key: string) => otherKeys.includes(key)
const isUsableKey = (key: string | null): key is string => isSelectableInDrillCreate(selectorNodeKeyOf(key))
/**
 * A key that can't be selected has no group, so it doesn't bring up a group card either.
 */
export const equipmentGroupOf = (key: string | null) => (isUsableKey(key) ? selectorRootKeyOf(key) : null)

/** A variant names its equipment, so the catch-all keys are closed to it. */
export function isOpenKey(key: string, { kind }: EditorSetting): boolean {
  return kind !== 'existing_group' || !keysWithoutVariants.includes(key)
}

export function equipTypeOf(key: string): EquipType {
  // Any type besides machine and calisthenics counts as free.
  const type = editorEquipTypeOf(key)
  return type === 'machine' || type === 'calisthenics' ? type : 'free'
}

export function equipmentKeyLabel(key: string, { language }: EditorSetting): string {
  return equipmentMetadataLabel(key, language) || equipmentName(key, language) || key
}

export function inKeyOrder(keys: readonly string[], setting: EditorSetting): string[] {
  const orderOf = (key: string) => equipmentSortOrder(key) ?? Number.MAX_SAFE_INTEGER
  // Keys without a sort order go last. Among equals the label decides and then the key itself, so
  // the order doesn't depend on the input.
  return distinct(keys).sort(
    (first, second) =>
      orderOf(first) - orderOf(second) ||
      compareLocaleText(equipmentKeyLabel(first, setting), equipmentKeyLabel(second, setting), setting.language) ||
      compareText(first, second),
  )
}

/** The usable keys of the catalogue, and those of `more` that are usable. */
export function usableKeysWith(more: readonly (string | null)[], setting: EditorSetting): readonly string[] {
  const { equipment, language } = setting
  if (!equipment) return []
  // The language is part of the memory because labels break ties in the order. Keys from `more`
  // are left out of it, since they belong to one draft.
  const keys = rememberUsableKeys(equipment, language, () =>
    inKeyOrder(equipment.allEquipmentKeys.filter(isUsableKey), setting),
  )
  const added = more.filter(isUsableKey).filter((key) => !keys.includes(key))
  // Without additions the remembered list itself is handed out, so callers must not change it.
  return added.length > 0 ? inKeyOrder([...keys, ...added], setting) : keys
}

export function defaultKeyOfGroup(groupKey: string | null): string | null {
  const key = defaultKeyByGroup[groupKey ?? ''] ?? null
  return isUsableKey(key) ? key : null
}

/** The catalogue equipment on which custom equipment of this kind is based. */
export function customBaseOf(key: string | null): string | null {
  // A key that is already a group's default is its own base. Any other usable free weight leads to
  // `dumbbell`, and a key without a group gives null.
  return key && Object.values(defaultKeyByGroup).includes(key) ? key : defaultKeyOfGroup(equipmentGroupOf(key))
}

/** What the group's variants are done with; for a group that names nothing, what its replacement family uses. */
export function groupVariantKeys(group: DrillGroupRecord | null, setting: EditorSetting): string[] {
  if (!group) return []
  const keysOf = (member: DrillGroupRecord) =>
    member.variantPrimaryEquipmentKeys.filter((key) => !isOtherKey(key) && isUsableKey(key))
  const ownKeys = keysOf(group)
  const family = group.replacementFamilyKey?.trim()
  // The family is consulted only when the group has no usable key of its own left after the
  // catch-alls are removed. One such key is enough to keep the family out.
  if (ownKeys.length > 0 || !family) return inKeyOrder(ownKeys, setting)
  return inKeyOrder(
    setting.groups.filter((member) => member.replacementFamilyKey?.trim() === family).flatMap(keysOf),
    setting,
  )
}

/** The drill that a variant was made from, as long as both are done with the same equipment. */
export function modelDrillOf(draft: DrillEditorDraft, setting: EditorSetting): DrillRecord | null {
  const seed = setting.kind === 'existing_group' ? setting.drillById(draft.createSeedDrillId) : null
  // Both must be custom or both must not be. A custom item can share its base key with the
  // ordinary equipment, so comparing keys alone would take one for the other.
  if (!seed || draft.customEquipmentEnabled !== (seed.customEquipment !== null) || !hasMainEquipment(draft)) return null
  return primaryEquipmentKey(seed) === draft.localEquipmentKey ? seed : null
}

/** Every key that the drill being created could have as its main equipment. */
export function wizardKeys(draft: DrillEditorDraft, setting: EditorSetting): readonly string[] {
  if (!requiresEquipment(draft, setting)) return []
  // The draft's own key is added only when the whole catalogue is offered. A variant whose group
  // names its equipment is held to that list.
  const variantKeys =
    setting.kind === 'existing_group' ? groupVariantKeys(setting.groupById(draft.localGroupId), setting) : []
  return variantKeys.length > 0 ? variantKeys : usableKeysWith([draft.localEquipmentKey], setting)
}

export function wizardKeysOfGroup(draft: DrillEditorDraft, setting: EditorSetting): string[] {
  return wizardKeys(draft, setting).filter((key) => equipmentGroupOf(key) === draft.createEquipmentGroupKey)
}

export function fittingSupportKeys(draft: DrillEditorDraft, { equipment }: EditorSetting): readonly string[] {
  // Body weight has no equipment key to look up, so its support equipment comes from the
  // catalogue's own list for it.
  if (isBodyweightChoice(draft)) return equipment?.profileRequiredSupportEquipmentKeys ?? []
  return requiredSupportKeysFor(draft.localEquipmentKey, equipment)
}

export function fittingAttachmentKeys(draft: DrillEditorDraft, { equipment }: EditorSetting): readonly string[] {
  return includedEquipmentKeys(draft.localEquipmentKey, equipment)
}

/** The share of the body weight that goes with the chosen equipment. With one, a share is required. */
export function defaultShareOf(draft: DrillEditorDraft): number | null {
  return isBodyweightChoice(draft) ? bodyweightShare : defaultPercentOwnWeightOf(draft.localEquipmentKey)
}

export function involvesShare(draft: DrillEditorDraft): boolean {
  // A typed share counts even where the equipment has no default, so a value that was entered or
  // stored isn't lost from view.
  return defaultShareOf(draft) !== null || typedShareOf(draft) !== null
}
