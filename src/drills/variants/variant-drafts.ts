/*
 * Builds the drafts from which a new variant of an existing drill group is saved, either as a
 * renamed copy of a drill or as the group's exercise on other equipment. Both builders take their
 * names from variantNames and return null as long as a required part is missing, so null can be
 * read as not ready to save. The list that variantEquipmentKeysForGroup offers is also the check
 * that the second builder runs on the chosen key.
 */
import type { CustomDrillDraft } from '@/domain/api/drill-wire'
import { isMovementPatternAllowed, isUnitAllowedForEquipment } from '@/domain/catalog/drill-creation-choices'
import { primaryEquipmentKey } from '@/domain/catalog/drill-equipment'
import type { DrillGroupRecord } from '@/domain/catalog/drill-group-record'
import type { DrillNameModifier, DrillRecord, MuscleShare } from '@/domain/catalog/drill-record'
import type { EquipmentCatalog } from '@/domain/catalog/equipment-catalog'
import { getEquipmentMeta } from '@/domain/catalog/equipment-meta'
import { drillDescription } from '@/domain/naming/drill-descriptions'
import { cleanVariantLabel, composeGroupedDisplayName } from '@/domain/naming/variant-names'
import type { UnitId } from '@/domain/units/tracking-types'
import type { AppLocale } from '@/locales/manifest'

export const maxVariantNameLength = 120
/**
 * The accepted numbers of pieces. They are checked only for equipment whose load uses a count.
 */
export const variantEquipmentCounts: readonly number[] = [1, 2]

/**
 * Null stands for a choice not made yet. A null equipmentCount blocks the draft only when the
 * equipment is counted.
 */
export interface OtherEquipmentVariantInput {
  group: DrillGroupRecord
  catalog: EquipmentCatalog
  equipmentKey: string | null
  unitId: UnitId | null
  equipmentCount: number | null
  variantName: string
}

/** The equipment that a new variant of the group may use, in the catalogue's display order. */
export function variantEquipmentKeysForGroup(
  { movementPattern }: DrillGroupRecord,
  catalog: EquipmentCatalog,
): string[] {
  // What is allowed depends on the movement pattern, so a group without one gets no equipment.
  if (!movementPattern) return []
  const isOffered = (key: string) => {
    // Equipment is offered on the strength of its selector node; when no node is found the test
    // below is not met and the key is left out.
    const node = catalog.selectorTreeNodeMetaByKey[getEquipmentMeta(key, catalog)?.selectorNodeKey ?? '']
    return node?.scope === 'primary' && node.selectableInDrillCreate && node.selectableInSelector
  }
  // A key without a sort order counts as 0, ahead of those with a positive one. Ties keep the
  // catalogue's own order, as the sort is stable.
  const orderOf = (key: string) => catalog.sortOrderByEquipmentKey[key] ?? 0
  // filter returns a new array, so the sort in place does not reorder the catalogue's list.
  return catalog.allEquipmentKeys
    .filter((key) => isOffered(key) && isMovementPatternAllowed(key, movementPattern, catalog))
    .sort((first, second) => orderOf(first) - orderOf(second))
}

export function drillsOfGroupWithEquipment(
  drills: readonly DrillRecord[],
  groupId: number,
  equipmentKey: string,
): DrillRecord[] {
  return drills.filter((drill) => drill.groupId === groupId && primaryEquipmentKey(drill) === equipmentKey)
}

/** Every name field of a variant; null without a base label in either language. */
function variantNames(english: string | null, norwegian: string | null, variantName: string) {
  // The || lets a label of nothing but spaces fall through to the other language, which ?? would
  // not. Without an English label, ' Benkpress ' gives 'Benkpress' for both.
  const baseLabelEn = english?.trim() || norwegian?.trim()
  if (!baseLabelEn) return null
  const baseLabelNo = norwegian?.trim() || baseLabelEn
  // Cleaning can leave nothing, as with '( [] )'. The modifiers are then empty, which the named
  // variant refuses and the one on other equipment accepts.
  const name = cleanVariantLabel(variantName)
  const groupedDisplayNameNo = composeGroupedDisplayName(baseLabelNo, '', [name])
  // The typed name is not translated, so both languages carry the same label.
  const nameModifiers: DrillNameModifier[] = name
    ? [{ modifierType: 'custom', renderStyle: 'parenthetical', sortOrder: 1000, labelEn: name, labelNo: name }]
    : []
  return {
    desc: groupedDisplayNameNo,
    baseLabelEn,
    baseLabelNo,
    groupedDisplayNameEn: composeGroupedDisplayName(baseLabelEn, '', [name]),
    groupedDisplayNameNo,
    nameModifiers,
  }
}

/**
 * Takes over just these three fields and makes new rows, so the draft shares no row object with
 * the drill or group.
 */
function copyMuscleShares(rows: readonly MuscleShare[]): MuscleShare[] {
  return rows.map(({ muscleGroupId, percentage, stimulusFactor }) => ({ muscleGroupId, percentage, stimulusFactor }))
}

/** A copy of the source drill under a name of its own, described in that language; null while that can't be saved. */
export function buildNamedVariantDraft(
  source: DrillRecord,
  variantName: string,
  language: AppLocale,
): CustomDrillDraft | null {
  const names = variantNames(source.baseLabelEn, source.baseLabelNo, variantName)
  // These are tests for truthiness, so an id of 0 is refused just like a missing one.
  if (!names?.nameModifiers.length || !source.groupId || !source.categoryId || !source.unitId) return null
  // Badges, equipment rows and muscle shares are copied, so a change to the draft does not reach
  // the source drill. Of the badges only those for equipment come along, and an empty description
  // is stored as null.
  return {
    ...names,
    groupTarget: { kind: 'existing_group', groupId: source.groupId },
    seedDrillId: source.id,
    categoryId: source.categoryId,
    unitId: source.unitId,
    titleBadges: source.titleBadges.filter(({ kind }) => kind === 'equipment').map((badge) => ({ ...badge })),
    equipmentDetails: source.equipmentDetails.map((row) => ({ ...row })),
    defaultEquipmentCount: source.defaultEquipmentCount,
    machine: source.machine,
    calisthenics: source.calisthenics,
    percentOwnWeight: source.percentOwnWeight,
    movementPattern: source.movementPattern,
    loadModifier: source.loadModifier,
    image: source.image,
    equipmentVisualKey: source.equipmentVisualKey,
    customEquipment: source.customEquipment && { ...source.customEquipment },
    fulldesc: drillDescription(source, language) || null,
    muscleGroups: copyMuscleShares(source.muscleGroups),
  }
}

/** The group's exercise on other equipment; null while that can't be saved. */
export function buildOtherEquipmentVariantDraft(input: OtherEquipmentVariantInput): CustomDrillDraft | null {
  const { group, catalog, equipmentKey, unitId, equipmentCount } = input
  // Checks the key against this group's own list, so one chosen for another group gives no draft
  // unless it is offered here too.
  if (!equipmentKey || !variantEquipmentKeysForGroup(group, catalog).includes(equipmentKey)) return null
  const meta = getEquipmentMeta(equipmentKey, catalog)
  const names = variantNames(group.defaultBaseLabelEn, group.defaultBaseLabelNo, input.variantName)
  if (!meta || !names || !group.id || !group.categoryId || group.defaultMuscleGroups.length === 0) return null
  if (!isUnitAllowedForEquipment(unitId, equipmentKey, group.movementPattern, catalog)) return null
  const isCounted = Boolean(meta.load?.usesEquipmentCount)
  // A missing count is read as 0, which is not among 1 and 2, so it blocks the draft.
  if (isCounted && !variantEquipmentCounts.includes(equipmentCount ?? 0)) return null
  const calisthenics = meta.modalityKey === 'calisthenics'
  const percentOwnWeight = meta.defaultPercentOwnWeight ?? null
  // Only a missing share blocks the draft; a share of 0 passes, because the test is for null.
  if (calisthenics && percentOwnWeight === null) return null
  // No drill serves as the source here, so there is no seedDrillId, and image, badges and
  // description start out empty. Uncounted equipment gets a null count whatever was entered.
  return {
    ...names,
    groupTarget: { kind: 'existing_group', groupId: group.id },
    categoryId: group.categoryId,
    unitId,
    titleBadges: [],
    equipmentDetails: [{ equipmentKey, role: 'primary', equipmentCount: null, usageEn: null, usageNo: null }],
    defaultEquipmentCount: isCounted ? equipmentCount : null,
    machine: meta.modalityKey === 'machine',
    calisthenics,
    percentOwnWeight,
    movementPattern: group.movementPattern,
    loadModifier: null,
    image: null,
    equipmentVisualKey: null,
    customEquipment: null,
    fulldesc: null,
    muscleGroups: copyMuscleShares(group.defaultMuscleGroups),
  }
}
