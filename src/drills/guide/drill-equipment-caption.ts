import { primaryEquipmentKey } from '@/domain/catalog/drill-equipment'
import type { DrillRecord, SelectorModalityKey } from '@/domain/catalog/drill-record'
import type { AppLocale } from '@/locales/manifest'
import { drillDisplayName } from '@/services/catalog/presentation/catalog-labels'
import { equipmentModalityOf, equipmentName } from '@/services/catalog/presentation/equipment-metadata'
import { translate } from '@/services/i18n/translate'

export function drillFinderModality(drill: DrillRecord): SelectorModalityKey | null {
  return drill.selectorModalityKey ?? equipmentModalityOf(primaryEquipmentKey(drill))
}

/** The key itself stands in for equipment that the catalogue doesn't know. */
export function guideEquipmentLabel(key: string, drillLanguage: AppLocale): string {
  return equipmentName(key, drillLanguage) || key
}

function resistanceName(drill: DrillRecord, drillLanguage: AppLocale): string {
  if (drill.customEquipment) return drill.customEquipment.label
  const key = primaryEquipmentKey(drill)
  if (key) return guideEquipmentLabel(key, drillLanguage)
  const modality = drillFinderModality(drill)
  if (modality === 'bodyweight') return translate('drill.exerciseFinderEquipmentBodyweight')
  return modality === 'band' ? translate('drill.exerciseFinderEquipmentBand') : ''
}

/** What the drill is done with; empty when that is not known, or when the drill's name says it. */
export function drillEquipmentCaption(drill: DrillRecord, drillLanguage: AppLocale): string {
  const caption = resistanceName(drill, drillLanguage)
  const name = drillDisplayName(drill, drillLanguage)
  return name.toLowerCase().includes(caption.toLowerCase()) ? '' : caption
}
