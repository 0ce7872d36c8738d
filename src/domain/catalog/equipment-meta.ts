import { distinct } from '../basics/lists'
import { isNonEmptyText } from '../basics/unknown-values'
import type { CustomEquipment } from './drill-record'
import type { EquipmentLoadMeta, EquipmentMeta, MaybeCatalog, PlateLoadingMeta } from './equipment-catalog'

type MaybeKey = string | null | undefined

/** Trimmed and in lower case; null when nothing is left. */
export function normalizeEquipmentKey(key: MaybeKey): string | null {
  return key?.trim().toLowerCase() || null
}

export function getEquipmentMeta(key: MaybeKey, catalog: MaybeCatalog): EquipmentMeta | null {
  return (key && catalog?.equipmentMetaByKey[key]) || null
}

export function getEquipmentLoadMeta(key: MaybeKey, catalog: MaybeCatalog): EquipmentLoadMeta | null {
  return getEquipmentMeta(key, catalog)?.load ?? null
}

export function getPlateLoadingMeta(key: MaybeKey, catalog: MaybeCatalog): PlateLoadingMeta | null {
  return getEquipmentMeta(key, catalog)?.plateLoading ?? null
}

/** Whether the equipment is loaded with the location's plates. */
export function usesPlateInventory(key: MaybeKey, catalog: MaybeCatalog): boolean {
  return getEquipmentMeta(key, catalog)?.usesPlateInventory === true
}

/** Whether the key stands for the plates themselves, used on their own. */
export function usesLoosePlates(key: MaybeKey, catalog: MaybeCatalog): boolean {
  const load = getEquipmentLoadMeta(key, catalog)
  return usesPlateInventory(key, catalog) && load?.setupKind === 'plate_inventory' && !load.plateLoadingGeometry
}

export function isPlateLoadedBar(key: MaybeKey, catalog: MaybeCatalog): boolean {
  return usesPlateInventory(key, catalog) && getEquipmentLoadMeta(key, catalog)?.setupKind === 'bar'
}

export function isFreeWeight(key: MaybeKey, catalog: MaybeCatalog): boolean {
  return getEquipmentMeta(key, catalog)?.modalityKey === 'free'
}

/** Whether one range serves the whole equipment, as on a cable stack. */
export function supportsEquipmentDefaults(key: MaybeKey, catalog: MaybeCatalog): boolean {
  return getEquipmentLoadMeta(key, catalog)?.rangeScope === 'equipment'
}

/** Whether each variant family of drills has a range of its own on this equipment. */
export function supportsVariantFamilyDefaults(key: MaybeKey, catalog: MaybeCatalog): boolean {
  return getEquipmentLoadMeta(key, catalog)?.rangeScope === 'variant_family'
}

/** A lifter's own sandbag is filed under the dumbbells, but weighs what it weighs. */
export function isFiledUnderRack(
  drill: { customEquipment?: CustomEquipment | null } | null | undefined,
  key: MaybeKey,
  catalog: MaybeCatalog,
): boolean {
  return Boolean(drill?.customEquipment) && getEquipmentLoadMeta(key, catalog)?.setupKind === 'selectable_values'
}

/** A new drill on equipment with a range for each family is a variant family of its own. */
export function ownVariantFamilyId(drillId: number, key: MaybeKey, catalog: MaybeCatalog): number | null {
  return Number.isSafeInteger(drillId) && drillId > 0 && supportsVariantFamilyDefaults(key, catalog) ? drillId : null
}

export function selectorNodeKeysFor(keys: Iterable<string>, catalog: MaybeCatalog): string[] {
  return distinct([...keys].map((key) => getEquipmentMeta(key, catalog)?.selectorNodeKey).filter(isNonEmptyText))
}

export function requiredSupportKeysFor(key: MaybeKey, catalog: MaybeCatalog): string[] {
  return (key && catalog?.requiredSupportEquipmentKeysByPrimary[key]) || []
}

export function includedEquipmentKeys(key: MaybeKey, catalog: MaybeCatalog): string[] {
  return (key && catalog?.includedEquipmentKeysBySource[key]) || []
}
