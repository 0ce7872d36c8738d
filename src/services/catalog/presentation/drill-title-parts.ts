import {
  getDrillEquipmentCount,
  listAttachmentKeys,
  listRequiredSupportKeys,
  primaryEquipmentKey,
} from '@/domain/catalog/drill-equipment'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { drillBaseLabel, drillVariantLabel } from '@/domain/naming/drill-labels'
import { localizedLabelOf } from '@/domain/naming/localized-text'
import type { AppLocale } from '@/locales/manifest'
import { equipmentMetadataLabel } from './classification-labels'
import { writtenItemName, writtenLabel } from './equipment-metadata'

export interface DrillTitleParts {
  title: string
  /** The variant and the equipment; empty when the drill has neither. */
  subtitle: string
}

interface DrillTitleSubject {
  drill: DrillRecord | null | undefined
  drillLanguage: AppLocale
  /** The interface language, in which the equipment is named. */
  language: AppLocale
  fallbackTitle: string
}

/** The word that the names of exercises use. Badges and label maps know Norwegian and English only. */
function equipmentWord(drill: DrillRecord, equipmentKey: string | undefined, language: AppLocale): string | undefined {
  if (!equipmentKey || drill.customEquipment) return undefined
  const isPair = getDrillEquipmentCount(drill, equipmentKey) > 1
  return (isPair && writtenLabel('equipmentPairs', equipmentKey, language)) || writtenItemName(equipmentKey, language)
}

/** What the drill is done with; empty when nothing applies. */
function drillEquipmentSubtitle(drill: DrillRecord, language: AppLocale): string {
  const badge = drill.titleBadges.find(({ kind }) => kind === 'equipment')
  const equipmentKey = primaryEquipmentKey(drill) ?? listRequiredSupportKeys(drill)[0] ?? listAttachmentKeys(drill)[0]
  return (
    equipmentWord(drill, equipmentKey, language) ||
    localizedLabelOf(badge, language) ||
    drill.customEquipment?.label.trim() ||
    equipmentMetadataLabel(equipmentKey, language).trim()
  )
}

/** How lists and headers name a drill: "Bench press" over "Close grip · Barbell". */
export function drillTitleParts({ drill, drillLanguage, language, fallbackTitle }: DrillTitleSubject): DrillTitleParts {
  if (!drill) return { title: fallbackTitle, subtitle: '' }
  const title = (drillBaseLabel(drill, drillLanguage) || fallbackTitle).trim()
  const variant = drillVariantLabel(drill, drillLanguage)
  const equipment = drillEquipmentSubtitle(drill, language)
  // Most variants are named after their equipment, and so is the treadmill: that need not be said twice. The variant
  // and the equipment may stand in two languages, so the English ones are compared too.
  const isNamedAfter = (name: string, part: string) => name.toLowerCase().includes(part.toLowerCase())
  const isSaid =
    title === equipment ||
    isNamedAfter(variant, equipment) ||
    isNamedAfter(drillVariantLabel(drill, 'en'), drillEquipmentSubtitle(drill, 'en'))
  const details = isSaid ? [variant] : [variant, equipment]
  return { title, subtitle: details.filter(Boolean).join(' · ') }
}
