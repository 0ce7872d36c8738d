import type { EquipmentCatalog } from '../catalog/equipment-catalog'

/** The selectable keys among `keys` with everything they require, in catalogue order. */
export function expandRequiredEquipmentKeys(catalog: EquipmentCatalog, keys: Iterable<string>): string[] {
  const selectable = new Set(catalog.profileSelectableEquipmentKeys)
  const selected = new Set([...keys].filter((key) => selectable.has(key)))
  // A set's iteration also visits what is added meanwhile, which closes it over the requirements.
  for (const key of selected) {
    for (const required of catalog.requiredProfileEquipmentKeysBySource[key] ?? []) {
      if (selectable.has(required)) selected.add(required)
    }
  }
  return [...selectable].filter((key) => selected.has(key))
}

/**
 * The selection that results when the user changes `previousKeys` into `requestedKeys`. Required equipment is
 * always there; companions come only with newly selected keys, so one that the user removed stays removed.
 */
export function expandEquipmentSelection(
  catalog: EquipmentCatalog,
  previousKeys: Iterable<string>,
  requestedKeys: Iterable<string>,
): string[] {
  const previous = new Set(expandRequiredEquipmentKeys(catalog, previousKeys))
  const selected = new Set(expandRequiredEquipmentKeys(catalog, requestedKeys))
  for (const key of selected) {
    if (previous.has(key)) continue
    const companions = catalog.autoSelectedProfileEquipmentKeysBySource?.[key] ?? []
    for (const added of [...companions, ...expandRequiredEquipmentKeys(catalog, companions)]) selected.add(added)
  }
  return catalog.profileSelectableEquipmentKeys.filter((key) => selected.has(key))
}
