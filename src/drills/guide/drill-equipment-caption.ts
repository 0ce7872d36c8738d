import { primaryEquipmentKey } from '@/domain/catalog/drill-equipment'
import type { DrillRecord, SelectorModalityKey } from '@/domain/catalog/drill-record'
import type { AppLocale } from '@/locales/manifest'
import { equipmentModalityOf, equipmentName } from '@/services/catalog/presentation/equipment-metadata'
import { translate } from '@/services/i18n/translate'

export function drillFinderModality(drill: DrillRecord): SelectorModalityKey | null {
  return drill.selectorModalityKey ?? equipmentModalityOf(primaryEquipmentKey(drill))
}

/** The key itself stands in for equipment that the catalogue doesn't know. */
export function guideEquipmentLabel(key: string, drillLanguage: AppLocale): string {
  return equipmentName(key, drillLanguage) || key
}

/** What the drill is done with; empty when that is not known. */
export function drillEquipmentCaption(drill: DrillRecord, drillLanguage: AppLocale): string {
  const key = primaryEquipmentKey(drill)
  if (key) return guideEquipmentLabel(key, drillLanguage)
  const modality = drillFinderModality(drill)
  if (modality === 'bodyweight') return translate('drill.exerciseFinderEquipmentBodyweight')
  return modality === 'band' ? translate('drill.exerciseFinderEquipmentBand') : ''
}
