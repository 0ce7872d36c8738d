/*
 * Decides whether a draft for an own drill describes one the catalogue already holds, so that the
 * same drill isn't made twice. The search tries the drills in order, and each is first compared by
 * place and equipment, then by name. Names are compared in a normalized form, and missing names
 * are kept from counting as equal.
 */
import type { CustomDrillDraft } from '@/domain/api/drill-wire'
import { compareText } from '@/domain/basics/lists'
import { getDrillEquipmentCount, primaryEquipmentKey } from '@/domain/catalog/drill-equipment'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { baseEquipmentKey, customDrillTargetGroupId } from '@/domain/catalog/own-drill'

type MaybeText = string | null | undefined

/**
 * Missing text becomes an empty string, and case and runs of spaces don't count: ' BENCH  press'
 * gives 'bench press'.
 */
function normalizeDrillText(text: MaybeText): string {
  return (text ?? '').trim().replace(/\s+/g, ' ').toLocaleLowerCase()
}

/** The same text for the same modifiers in any order. */
function nameModifierSignature(modifiers: CustomDrillDraft['nameModifiers'] = []): string {
  // A modifier without a render style equals one marked 'parenthetical'. The sort runs on the new
  // array from `map`, so the draft's own order stays.
  return modifiers
    .map(({ modifierType, labelEn, labelNo, renderStyle = 'parenthetical' }) =>
      [modifierType, labelEn, labelNo, renderStyle].map(normalizeDrillText).join(':'),
    )
    .sort(compareText)
    .join('|')
}

const isSameText = (first: MaybeText, second: MaybeText) => normalizeDrillText(first) === normalizeDrillText(second)

/**
 * Needed beside `isSameText`, for which two missing texts are equal.
 */
const areBothNamed = (first: MaybeText, second: MaybeText) => Boolean(first?.trim() && second?.trim())

function sameCustomEquipment(
  { customEquipment: drafted }: CustomDrillDraft,
  { customEquipment: held }: DrillRecord,
): boolean {
  // When either side lacks custom equipment, they match only if both lack it.
  if (!drafted || !held) return !drafted && !held
  return isSameText(drafted.baseEquipmentKey, held.baseEquipmentKey) && isSameText(drafted.label, held.label)
}

/**
 * One language in which both names are given and equal is enough.
 */
function sharesDisplayName(draft: CustomDrillDraft, drill: DrillRecord): boolean {
  return (['groupedDisplayNameEn', 'groupedDisplayNameNo'] as const).some(
    (field) => areBothNamed(draft[field], drill[field]) && isSameText(draft[field], drill[field]),
  )
}

/**
 * One differing language is enough to tell the drills apart. An empty label falls back to the
 * description.
 */
function differsInBaseLabel(draft: CustomDrillDraft, drill: DrillRecord): boolean {
  return (['baseLabelEn', 'baseLabelNo'] as const).some((field) => {
    const drafted = draft[field] || draft.desc
    const held = drill[field] || drill.desc
    return areBothNamed(drafted, held) && !isSameText(drafted, held)
  })
}

/** Whether the draft describes a drill that exists: in the same place, on the same equipment, under the same name. */
export function isSameCustomDrill(draft: CustomDrillDraft, drill: DrillRecord): boolean {
  const groupId = customDrillTargetGroupId(draft)
  // With a target group, only the group is compared; the category counts only without one.
  if (groupId ? drill.groupId !== groupId : drill.categoryId !== draft.categoryId) return false
  const equipmentKey = baseEquipmentKey(draft)
  if (primaryEquipmentKey(drill) !== equipmentKey || !sameCustomEquipment(draft, drill)) return false
  if (getDrillEquipmentCount(drill, equipmentKey) !== (draft.defaultEquipmentCount ?? 1)) return false
  // A shared display name settles it, even when base labels or modifiers differ.
  if (sharesDisplayName(draft, drill)) return true
  return (
    !differsInBaseLabel(draft, drill) &&
    nameModifierSignature(draft.nameModifiers) === nameModifierSignature(drill.nameModifiers)
  )
}

export function findMatchingCustomDrill(draft: CustomDrillDraft, drills: readonly DrillRecord[]): DrillRecord | null {
  return drills.find((drill) => isSameCustomDrill(draft, drill)) ?? null
}
