/*
 * Works out which parts of the load-settings screen to show for the selected equipment. Each key
 * is checked against the catalog and may add several sections to one shared set, so duplicates
 * merge. The constant list at the top then decides the order.
 */
import type { EquipmentCatalog } from '../catalog/equipment-catalog'
import {
  getEquipmentLoadMeta,
  isPlateLoadedBar,
  normalizeEquipmentKey,
  supportsEquipmentDefaults,
  usesLoosePlates,
} from '../catalog/equipment-meta'

const equipmentSettingsSections = [
  'equipment',
  'bars',
  'plates',
  'cables',
  'dumbbells',
  'kettlebells',
  'available_weights',
] as const
export type EquipmentSettingsSection = (typeof equipmentSettingsSections)[number]

/** The sections of the load-settings screen that the selected equipment calls for, in order. */
export function listEquipmentSettingsSections(
  selectedKeys: readonly string[],
  catalog: EquipmentCatalog | null | undefined,
): EquipmentSettingsSection[] {
  // Stays in the result even when nothing is selected.
  const needed = new Set<EquipmentSettingsSection>(['equipment'])
  for (const key of selectedKeys) {
    if (isPlateLoadedBar(key, catalog)) needed.add('bars')
    if (usesLoosePlates(key, catalog)) needed.add('plates')
    if (supportsEquipmentDefaults(key, catalog)) needed.add('cables')
    const load = getEquipmentLoadMeta(normalizeEquipmentKey(key), catalog)
    if (load?.weightDisplayUserConfigurable) needed.add(freeWeightSection(load.visualKind))
  }
  // Filtering the constant list keeps its order: a key that adds 'plates' before another adds
  // 'bars' still yields 'bars' first.
  return equipmentSettingsSections.filter((section) => needed.has(section))
}

/**
 * A missing kind falls to 'available_weights', as does any other than these two.
 */
function freeWeightSection(visualKind: string | undefined): EquipmentSettingsSection {
  if (visualKind === 'dumbbell') return 'dumbbells'
  return visualKind === 'kettlebell' ? 'kettlebells' : 'available_weights'
}
