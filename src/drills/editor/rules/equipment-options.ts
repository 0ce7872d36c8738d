/*
 * Builds the lists of equipment that the wizard and the editing surface offer, with labels and
 * pictures. The keys come from the equipment rules, are narrowed by group, movement pattern and
 * kind of draft, and only then become options. The wizard and the surface have separate rules for
 * main equipment and for the key behind "Other". Support equipment and attachments share one path,
 * which gives nothing for drills whose equipment is neither required nor editable.
 */
import { distinct, isPresent } from '@/domain/basics/lists'
import { isMovementPatternAllowed } from '@/domain/catalog/drill-creation-choices'
import { primaryEquipmentKey } from '@/domain/catalog/drill-equipment'
import type { EquipmentSelectorNode } from '@/domain/catalog/equipment-catalog'
import { compareLocaleText } from '@/domain/naming/localized-text'
import { equipmentImageUrl, picturedUrl } from '@/services/catalog/presentation/catalog-pictures'
import { equipmentMetaOf, selectorNodeKeyOf } from '@/services/catalog/presentation/equipment-metadata'
import {
  selectorNodeDescription,
  selectorNodeImageUrl,
  selectorNodeLabel,
  selectorNodeSortOrder,
  visibleSelectorChildren,
} from '@/services/catalog/presentation/equipment-selector-tree'
import {
  equipmentVisualForPattern,
  equipmentVisualImageUrl,
  equipmentVisualLabel,
  equipmentVisualsOf,
} from '@/services/catalog/presentation/equipment-visuals'
import { translate } from '@/services/i18n/translate'
import { type DrillEditorDraft, isBodyweightChoice } from '../editor-draft'
import type { EditorSetting } from '../editor-setting'
import { canEditEquipment, requiresEquipment } from './draft-category'
import {
  bodyweightGroupKey,
  customBaseOf,
  defaultKeyOfGroup,
  equipmentGroupOf,
  equipmentKeyLabel,
  fittingAttachmentKeys,
  fittingSupportKeys,
  groupVariantKeys,
  inKeyOrder,
  isOpenKey,
  isOtherKey,
  usableKeysWith,
  wizardKeys,
  wizardKeysOfGroup,
} from './equipment-keys'

/**
 * The key isn't always an equipment key: group cards carry a selector node's key, and picture
 * choices carry a visual's key.
 */
export interface EquipmentOption {
  key: string
  label: string
  image: string | null
}

export interface EquipmentGroupCard extends EquipmentOption {
  description: string
}

export function equipmentOptionOf(key: string, setting: EditorSetting): EquipmentOption {
  return { key, label: equipmentKeyLabel(key, setting), image: equipmentImageUrl(key, setting.bodyVariant) }
}

export function bodyweightImage({ equipment, bodyVariant }: EditorSetting): string | null {
  return picturedUrl(equipment?.onboardingOptionMetaByKey.no_equipment, bodyVariant)
}

function groupImage(groupKey: string, keys: readonly string[], { bodyVariant }: EditorSetting): string | null {
  // A node holds a key either by listing it or by being the node that the key itself leads to.
  const holdsKey = (node: EquipmentSelectorNode) =>
    keys.some((key) => node.equipmentKeys?.includes(key) || selectorNodeKeyOf(key) === node.key)
  const child = visibleSelectorChildren(groupKey).find((node) => node.selectableInDrillCreate && holdsKey(node))
  return selectorNodeImageUrl(groupKey, bodyVariant) ?? picturedUrl(child, bodyVariant)
}

export function equipmentGroupCards(draft: DrillEditorDraft, setting: EditorSetting): EquipmentGroupCard[] {
  const { language } = setting
  const keys = wizardKeys(draft, setting)
  const orderOf = ({ key }: EquipmentOption) => selectorNodeSortOrder(key) ?? Number.MAX_SAFE_INTEGER
  // Cards are derived from the offered keys, so a group without any gets no card. Groups without a
  // sort order go last.
  return distinct(keys.map(equipmentGroupOf).filter(isPresent))
    .map((key) => ({
      key,
      label: selectorNodeLabel(key, language),
      description: selectorNodeDescription(key, language),
      image: groupImage(key, keys, setting),
    }))
    .sort((first, second) => orderOf(first) - orderOf(second) || compareLocaleText(first.label, second.label, language))
}

export function isEquipmentGroupOffered(draft: DrillEditorDraft, setting: EditorSetting): boolean {
  return wizardKeysOfGroup(draft, setting).length > 0
}

export function wizardPrimaryKeys(draft: DrillEditorDraft, setting: EditorSetting): readonly string[] {
  // Outside the strength path of the full wizard there is no narrowing by group or movement.
  if (!setting.policy.showFullCreateWizard || draft.createWizardBucket !== 'strength') return wizardKeys(draft, setting)
  const pattern = draft.localMovementPattern
  // Catch-all keys are left out because the "Other" tile stands for them. Before a movement
  // pattern is known, each remaining key of the group is offered.
  return wizardKeysOfGroup(draft, setting).filter(
    (key) => !isOtherKey(key) && (!pattern || isMovementPatternAllowed(key, pattern, setting.equipment)),
  )
}

export function wizardPrimaryOptions(draft: DrillEditorDraft, setting: EditorSetting): EquipmentOption[] {
  return wizardPrimaryKeys(draft, setting).map((key) => {
    const option = equipmentOptionOf(key, setting)
    const visual = equipmentVisualForPattern(key, draft.localMovementPattern)
    // The picture follows the chosen movement where the equipment has one for it, and otherwise
    // shows the plain equipment.
    return { ...option, image: equipmentVisualImageUrl(visual, setting.bodyVariant) ?? option.image }
  })
}

export function offersBodyweight(draft: DrillEditorDraft, setting: EditorSetting): boolean {
  // The surface has no equipment groups to go by, so there the category decides. In the wizard,
  // body weight belongs to one group alone.
  if (setting.policy.showEditorSurface) return canEditEquipment(draft, setting)
  return requiresEquipment(draft, setting) && draft.createEquipmentGroupKey === bodyweightGroupKey
}

/** The key behind the wizard's "Other" tile. */
export function wizardCustomKey(draft: DrillEditorDraft, setting: EditorSetting): string | null {
  // Before a group is chosen, the first card offered stands in for it, and free weights do when
  // there are no cards.
  return defaultKeyOfGroup(
    draft.createEquipmentGroupKey ?? equipmentGroupCards(draft, setting)[0]?.key ?? 'free_weights',
  )
}

export function visualOptions(draft: DrillEditorDraft, { language, bodyVariant }: EditorSetting): EquipmentOption[] {
  return equipmentVisualsOf(draft.localEquipmentKey).map((visual) => ({
    key: visual.key,
    label: equipmentVisualLabel(visual, language),
    image: equipmentVisualImageUrl(visual, bodyVariant),
  }))
}

export function isVisualOf(equipmentKey: string | null, visualKey: string | null): boolean {
  return equipmentVisualsOf(equipmentKey).some(({ key }) => key === visualKey)
}

export function lacksRequiredVisual(
  { localEquipmentKey: key, localEquipmentVisualKey }: DrillEditorDraft,
  { kind }: EditorSetting,
): boolean {
  // A picture is demanded only for a new group, and only where the equipment has pictures to
  // choose from. One left over from other equipment doesn't count.
  return kind === 'new_group' && equipmentVisualsOf(key).length > 0 && !isVisualOf(key, localEquipmentVisualKey)
}

export function surfacePrimaryKeys(draft: DrillEditorDraft, setting: EditorSetting): readonly string[] {
  if (!canEditEquipment(draft, setting)) return []
  // The stored key is added rather than the draft's, so the drill's original equipment can be
  // chosen again after trying another, provided it is usable.
  if (setting.kind === 'edit')
    return usableKeysWith([primaryEquipmentKey(setting.drill) ?? draft.localEquipmentKey], setting)
  const variantKeys = groupVariantKeys(setting.groupById(draft.localGroupId), setting)
  const keys = usableKeysWith([...variantKeys, draft.localEquipmentKey], setting)
  // New exercises aren't made with every equipment, but a variant may go on with its model's.
  const modelKey = primaryEquipmentKey(setting.drillById(draft.createSeedDrillId))
  const offered = modelKey && !keys.includes(modelKey) ? inKeyOrder([...keys, modelKey], setting) : keys
  // This filter comes last so that it also covers the model's key: a catch-all stays closed to a
  // variant even if its model has it.
  return offered.filter((key) => isOpenKey(key, setting))
}

/** The key behind the editing surface's "Other" tile. */
export function surfaceCustomKey(draft: DrillEditorDraft, setting: EditorSetting): string | null {
  // A drill that already has custom equipment keeps the base it was stored with, whatever key the
  // draft holds now.
  if (setting.drill?.customEquipment) return setting.drill.customEquipment.baseEquipmentKey
  if (setting.kind !== 'existing_group') {
    return customBaseOf(draft.localEquipmentKey) ?? customBaseOf(surfacePrimaryKeys(draft, setting)[0] ?? null)
  }
  // The variant keys are sorted, so this is the group's first in catalogue order and doesn't
  // change with what the draft has chosen.
  const [firstVariantKey = null] = groupVariantKeys(setting.groupById(draft.localGroupId), setting)
  return customBaseOf(firstVariantKey) ?? defaultKeyOfGroup('free_weights')
}

export function primaryPickerText(draft: DrillEditorDraft, setting: EditorSetting): string {
  if (draft.customEquipmentEnabled)
    return draft.customEquipmentLabel.trim() || translate('drill.customDrillEquipmentTileLabel')
  // Body weight and "nothing chosen yet" both come without a key but read differently: the first
  // is named as such, while the second shows the first equipment offered.
  const key = isBodyweightChoice(draft) ? null : (draft.localEquipmentKey ?? surfacePrimaryKeys(draft, setting)[0])
  return key ? equipmentKeyLabel(key, setting) : translate('drill.equipBodyweight')
}

function extraOptions(keys: readonly string[], draft: DrillEditorDraft, setting: EditorSetting): EquipmentOption[] {
  if (!requiresEquipment(draft, setting) && !canEditEquipment(draft, setting)) return []
  // Keys that the metadata doesn't know are dropped, as they couldn't be presented properly.
  return inKeyOrder(
    keys.filter((key) => equipmentMetaOf(key)),
    setting,
  ).map((key) => equipmentOptionOf(key, setting))
}

export function supportOptions(draft: DrillEditorDraft, setting: EditorSetting): EquipmentOption[] {
  return extraOptions(
    fittingSupportKeys(draft, setting).filter((key) => isOpenKey(key, setting)),
    draft,
    setting,
  )
}

export function attachmentOptions(draft: DrillEditorDraft, setting: EditorSetting): EquipmentOption[] {
  return extraOptions(fittingAttachmentKeys(draft, setting), draft, setting)
}

export function summarizeOptions(options: readonly EquipmentOption[], chosenKeys: readonly string[]): string {
  // Labels follow the order of the options, not the order of choosing, and chosen keys that are no
  // longer offered are left out.
  const labels = options.filter(({ key }) => chosenKeys.includes(key)).map(({ label }) => label)
  return labels.join(', ') || translate('common.none')
}
