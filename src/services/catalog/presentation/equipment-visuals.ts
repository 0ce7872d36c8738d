/*
 * Finds the pictures that the active catalogue offers for one piece of equipment and resolves
 * their labels and addresses.
 */
import { compareText, isPresent } from '@/domain/basics/lists'
import type { EquipmentVisualMeta } from '@/domain/catalog/equipment-catalog'
import { localizedLabelOf } from '@/domain/naming/localized-text'
import type { BodyVariant } from '@/domain/profile/user-profile'
import type { AppLocale } from '@/locales/manifest'
import { activeCatalog } from '../catalog-store'
import { picturedUrl } from './catalog-pictures'

type Text = string | null | undefined

/** The ways in which one piece of equipment can be pictured, in their sort order. */
export function equipmentVisualsOf(equipmentKey: Text): EquipmentVisualMeta[] {
  const equipment = activeCatalog()?.equipmentCatalog
  if (!equipmentKey || !equipment) return []
  // Keys without metadata are skipped. The filters build new arrays, so the sort doesn't reorder
  // the catalogue's own list, and equal sort orders are settled by key to keep the result the same
  // on every call.
  return equipment.equipmentVisualKeys
    .map((key) => equipment.equipmentVisualMetaByKey[key])
    .filter(isPresent)
    .filter((visual) => visual.equipmentKey === equipmentKey)
    .sort((first, second) => first.sortOrder - second.sortOrder || compareText(first.key, second.key))
}

export function equipmentVisualForPattern(equipmentKey: Text, pattern: Text): EquipmentVisualMeta | null {
  const suits = (visual: EquipmentVisualMeta) => visual.suggestedMovementPatterns.some((suited) => suited === pattern)
  // Several visuals may suggest the same pattern; the first in sort order wins. Null means that
  // none suits, or that the equipment has no visuals, and the caller has to choose another.
  return equipmentVisualsOf(equipmentKey).find(suits) ?? null
}

export function equipmentVisualLabel(visual: EquipmentVisualMeta | null | undefined, language: AppLocale): string {
  return localizedLabelOf(visual, language)
}

export function equipmentVisualImageUrl(
  visual: EquipmentVisualMeta | null | undefined,
  bodyVariant?: BodyVariant | null,
): string | null {
  return picturedUrl(visual, bodyVariant)
}
