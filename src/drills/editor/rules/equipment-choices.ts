/*
 * Turns each equipment choice into a new draft, leaving the given one as it was. Fields that
 * depend on each other, such as key, type, group, count, share and picture, are changed together
 * here so that they keep matching. Choices that the policy doesn't allow return the same draft.
 * The "Other" tile goes through the ordinary choice of main equipment first and then marks the
 * result as custom.
 */
import { defaultPercentOwnWeightOf } from '@/services/catalog/presentation/equipment-metadata'
import { equipmentVisualForPattern } from '@/services/catalog/presentation/equipment-visuals'
import { type DrillEditorDraft, noEquipment, typedShareOf } from '../editor-draft'
import type { EditorSetting } from '../editor-setting'
import { bodyweightShare, equipmentGroupOf, equipTypeOf } from './equipment-keys'
import { isVisualOf, surfaceCustomKey, wizardCustomKey } from './equipment-options'

/** Another kind of equipment starts the equipment and the movement afresh. */
export function chooseEquipmentGroup(draft: DrillEditorDraft, groupKey: string): DrillEditorDraft {
  // Choosing the current group again must not wipe the equipment and movement already chosen.
  if (groupKey === draft.createEquipmentGroupKey) return draft
  return {
    ...draft,
    ...noEquipment,
    createEquipmentGroupKey: groupKey,
    createMovementChoice: null,
    localMovementPattern: null,
  }
}

export function chooseBodyweight(draft: DrillEditorDraft, { policy }: EditorSetting): DrillEditorDraft {
  if (!policy.canChangePrimaryEquipment) return draft
  // Attachments go with the main equipment and are cleared, while support equipment stays. A share
  // that was typed is kept, and otherwise the default of 65 is filled in.
  return {
    ...draft,
    customEquipmentEnabled: false,
    equipType: 'calisthenics',
    localEquipmentKey: null,
    localEquipmentVisualKey: null,
    localAttachmentEquipmentKeys: [],
    localPercent: typedShareOf(draft) === null ? bodyweightShare : draft.localPercent,
  }
}

/**
 * The count and the share belong to a key, so they survive only when the same key is chosen again.
 * The count is also dropped when custom equipment is left, even if its base key is the same.
 * Equipment without a default share gets an empty field.
 */
export function withPrimaryKey(draft: DrillEditorDraft, key: string): DrillEditorDraft {
  return {
    ...draft,
    customEquipmentEnabled: false,
    createEquipmentGroupKey: equipmentGroupOf(key),
    equipType: equipTypeOf(key),
    localEquipmentKey: key,
    localEquipmentCount:
      key === draft.localEquipmentKey && !draft.customEquipmentEnabled ? draft.localEquipmentCount : null,
    localPercent: key === draft.localEquipmentKey ? draft.localPercent : (defaultPercentOwnWeightOf(key) ?? ''),
  }
}

export function withSuggestedVisual(draft: DrillEditorDraft): DrillEditorDraft {
  const visual = equipmentVisualForPattern(draft.localEquipmentKey, draft.localMovementPattern)
  return { ...draft, localEquipmentVisualKey: visual?.key ?? null }
}

export function withPicturedPrimaryKey(draft: DrillEditorDraft, key: string): DrillEditorDraft {
  const chosen = withPrimaryKey(draft, key)
  // The current picture stays if the new equipment has it too, and otherwise the one suggested for
  // the movement pattern replaces it.
  return isVisualOf(key, draft.localEquipmentVisualKey) ? chosen : withSuggestedVisual(chosen)
}

export function choosePrimaryEquipment(
  draft: DrillEditorDraft,
  { policy }: EditorSetting,
  key: string,
): DrillEditorDraft {
  if (!policy.canChangePrimaryEquipment) return draft
  return policy.showFullCreateWizard ? withPicturedPrimaryKey(draft, key) : withPrimaryKey(draft, key)
}

/** Null where there is no "Other" tile. */
export function customTileKey(draft: DrillEditorDraft, setting: EditorSetting): string | null {
  if (!setting.policy.canChangeCustomEquipment) return null
  return setting.policy.showFullCreateWizard ? wizardCustomKey(draft, setting) : surfaceCustomKey(draft, setting)
}

export function chooseCustomEquipment(draft: DrillEditorDraft, setting: EditorSetting): DrillEditorDraft {
  const key = customTileKey(draft, setting)
  if (!key) return draft
  // The later fields must follow the spread, since choosing a main key switches custom equipment
  // off and drops its count. The count is therefore read from the old draft, where it still stands
  // if custom equipment was already on. A typed label wins over the stored one.
  return {
    ...choosePrimaryEquipment(draft, setting, key),
    localEquipmentCount: draft.customEquipmentEnabled ? draft.localEquipmentCount : null,
    customEquipmentEnabled: true,
    customEquipmentLabel: draft.customEquipmentLabel || (setting.drill?.customEquipment?.label ?? ''),
  }
}

export function chooseVisual(draft: DrillEditorDraft, visualKey: string): DrillEditorDraft {
  return isVisualOf(draft.localEquipmentKey, visualKey) ? { ...draft, localEquipmentVisualKey: visualKey } : draft
}

export type ExtraEquipmentList = 'localRequiredSupportEquipmentKeys' | 'localAttachmentEquipmentKeys'

/** A key has one role: put into one list, it leaves the other. */
export function toggleExtraEquipment(
  draft: DrillEditorDraft,
  { policy }: EditorSetting,
  list: ExtraEquipmentList,
  key: string,
): DrillEditorDraft {
  if (!policy.canChangeSupportEquipment || key === draft.localEquipmentKey) return draft
  const without = (keys: string[]) => keys.filter((other) => other !== key)
  // The key leaves both lists before it is added to one. A key among the attachments that is
  // toggled as support thus moves over, and toggling it as support again removes it altogether.
  const cleared = {
    ...draft,
    localRequiredSupportEquipmentKeys: without(draft.localRequiredSupportEquipmentKeys),
    localAttachmentEquipmentKeys: without(draft.localAttachmentEquipmentKeys),
  }
  return draft[list].includes(key) ? cleared : { ...cleared, [list]: [...draft[list], key] }
}
