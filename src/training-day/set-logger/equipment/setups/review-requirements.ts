/*
 * Works out which equipment of a drill still needs its default loads checked at a training
 * location, and what to record once the user confirms. The requirements come from the drill's
 * primary key, which may bring the location's loose plates along, and each key then yields at most
 * one section to check. The state function runs that calculation twice: on the profile as it is,
 * to see whether a review is due, and on a copy without review marks, to see what a confirmation
 * covers. Nothing is written here; the caller gets merged lists to save.
 */
import { distinct } from '@/domain/basics/lists'
import { isPositiveNumber } from '@/domain/basics/unknown-values'
import { primaryEquipmentKey } from '@/domain/catalog/drill-equipment'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { EquipmentCatalog, EquipmentSetupKind } from '@/domain/catalog/equipment-catalog'
import {
  getEquipmentLoadMeta,
  isFiledUnderRack,
  supportsVariantFamilyDefaults,
  usesLoosePlates,
  usesPlateInventory,
} from '@/domain/catalog/equipment-meta'
import type { EquipmentProfile } from '@/domain/equipment/equipment-profile'
import { type EquipmentSettingsSection, listEquipmentSettingsSections } from '@/domain/equipment/settings-sections'

export interface EquipmentReviewRequirement {
  equipmentKey: string
  section: Exclude<EquipmentSettingsSection, 'equipment'>
}

export interface EquipmentReviewState {
  required: boolean
  /** With `reviewedSections`, what the location holds once the user has confirmed. */
  reviewedEquipmentKeys: string[]
  reviewedSections: string[]
}

export interface EquipmentReviewQuery {
  /**
   * A truthy reviewedAt settles the whole location, reviewedSections settles a section for the
   * keys listed under it, and reviewedEquipmentKeys settles single keys.
   */
  profile: Pick<EquipmentProfile, 'selectedEquipmentKeys' | 'reviewedAt' | 'reviewedSections' | 'reviewedEquipmentKeys'>
  drill: DrillRecord
  catalog: EquipmentCatalog
}

/**
 * Used only for keys that have no settings section of their own. A setup kind that is absent here
 * leads to no requirement.
 */
const sectionBySetupKind: Partial<Record<EquipmentSetupKind, EquipmentReviewRequirement['section']>> = {
  fixed_increment: 'cables',
  selectable_values: 'available_weights',
}

/** The primary key, followed by the location's loose plates when it is loaded with them. */
function equipmentKeysForReview(
  primaryKey: string,
  selectedKeys: readonly string[],
  catalog: EquipmentCatalog,
): string[] {
  if (!usesPlateInventory(primaryKey, catalog)) return [primaryKey]
  const companions = [
    ...(catalog.requiredProfileEquipmentKeysBySource[primaryKey] ?? []),
    ...(catalog.autoSelectedProfileEquipmentKeysBySource?.[primaryKey] ?? []),
  ]
  // The primary key must stay first, because equipmentReviewRequirements may slice it off. A
  // companion can be in both catalogue lists, hence the distinct.
  return distinct([
    primaryKey,
    ...companions.filter((key) => selectedKeys.includes(key) && usesLoosePlates(key, catalog)),
  ])
}

function requirementsOfKey(
  equipmentKey: string,
  { profile, drill, catalog }: EquipmentReviewQuery,
): EquipmentReviewRequirement[] {
  // Defaults of such equipment depend on the variant family, so a drill without a valid family id
  // has nothing to check.
  if (supportsVariantFamilyDefaults(equipmentKey, catalog) && !isPositiveNumber(drill.variantFamilyId)) return []
  if (profile.reviewedEquipmentKeys.includes(equipmentKey) || isFiledUnderRack(drill, equipmentKey, catalog)) return []

  // Only the first section besides 'equipment' counts; a later one is not looked at, even when the
  // first is reviewed.
  const listed = listEquipmentSettingsSections([equipmentKey], catalog).find((section) => section !== 'equipment')
  // One mark in reviewedSections settles this for each key that has the same section. The fallback
  // sections below are settled by key alone.
  if (listed) return profile.reviewedSections.includes(listed) ? [] : [{ equipmentKey, section: listed }]
  const setupKind = getEquipmentLoadMeta(equipmentKey, catalog)?.setupKind
  const section = setupKind && sectionBySetupKind[setupKind]
  return section ? [{ equipmentKey, section }] : []
}

/** The equipment of a drill whose catalogue defaults the user has yet to check at this location, in order. */
export function equipmentReviewRequirements(query: EquipmentReviewQuery): EquipmentReviewRequirement[] {
  const { profile, drill, catalog } = query
  // A calisthenics drill needs a review only when its load modifier is 'assisted'.
  if (profile.reviewedAt || (drill.calisthenics && drill.loadModifier !== 'assisted')) return []
  const primaryKey = primaryEquipmentKey(drill)
  if (!primaryKey || !profile.selectedEquipmentKeys.includes(primaryKey)) return []

  const keys = equipmentKeysForReview(primaryKey, profile.selectedEquipmentKeys, catalog)
  // When the primary key is itself a plate inventory and has plates beside it, checking those
  // plates is enough: [primary, plates] becomes [plates]. Without companions the primary key
  // stays, or nothing would be asked.
  const isReviewedByItsPlates =
    keys.length > 1 && getEquipmentLoadMeta(primaryKey, catalog)?.setupKind === 'plate_inventory'
  return keys.slice(isReviewedByItsPlates ? 1 : 0).flatMap((key) => requirementsOfKey(key, query))
}

/** What confirming the equipment menu settles. Plates count only when the menu shows them. */
export function equipmentReviewState({
  showsPlateInventory,
  ...query
}: EquipmentReviewQuery & { showsPlateInventory: boolean }): EquipmentReviewState {
  const { profile } = query
  // Plates that the menu hides neither make a review necessary nor get recorded as checked.
  const counted = (reviewed: EquipmentReviewQuery['profile']) =>
    equipmentReviewRequirements({ ...query, profile: reviewed }).filter(
      ({ section }) => showsPlateInventory || section !== 'plates',
    )
  // With the marks blanked this lists everything the menu stands for, including what was reviewed
  // before, while the real profile below decides whether a review is required.
  const all = counted({ ...profile, reviewedAt: null, reviewedSections: [], reviewedEquipmentKeys: [] })
  // Only 'plates' is recorded as a section. Marking another section would also settle other
  // equipment under it that the user has not seen, so that is recorded by key.
  const plateSections = all.map(({ section }) => section).filter((section) => section === 'plates')
  return {
    required: counted(profile).length > 0,
    reviewedEquipmentKeys: distinct([...profile.reviewedEquipmentKeys, ...all.map(({ equipmentKey }) => equipmentKey)]),
    reviewedSections: distinct([...profile.reviewedSections, ...plateSections]),
  }
}
