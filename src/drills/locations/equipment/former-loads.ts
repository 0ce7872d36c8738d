import type { EquipmentCatalog } from '@/domain/catalog/equipment-catalog'
import { usesLoosePlates } from '@/domain/catalog/equipment-meta'
import { withBarsFittingPlates } from '@/domain/equipment/edits/setup-replacement'
import { keepSetups } from '@/domain/equipment/load-defaults'
import type { EquipmentLoadSettings } from '@/domain/equipment/load-settings'

/** A copy in which the equipment, which has no loads there, is loaded as it was in the `former` settings. */
export function withFormerLoads(
  settings: EquipmentLoadSettings,
  former: EquipmentLoadSettings,
  equipmentKey: string,
  catalog: EquipmentCatalog | null,
): EquipmentLoadSettings {
  const isTaken = (setupId: string) => settings.setups.some(({ id }) => id === setupId)
  const own = keepSetups(former, (setup) => setup.equipmentKey === equipmentKey && !isTaken(setup.id))
  const hasPlates = settings.plateWeights.length > 0 || !usesLoosePlates(equipmentKey, catalog)
  // The plates may have changed their unit meanwhile.
  return withBarsFittingPlates({
    ...(hasPlates ? settings : own),
    setups: [...settings.setups, ...own.setups],
    setupSelections: [...settings.setupSelections, ...own.setupSelections],
  })
}
