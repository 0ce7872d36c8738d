import type { SuperCategory } from '@/domain/catalog/catalog-payload'
import { metadataLocaleLabel } from '@/domain/naming/label-maps'
import { localizedLabelOf } from '@/domain/naming/localized-text'
import { movementPatternOptions } from '@/domain/naming/movement-pattern-options'
import type { AppLocale } from '@/locales/manifest'
import type { MessageKey } from '@/locales/message-types'
import { translate } from '@/services/i18n/translate'
import { activeCatalog } from '../catalog-store'
import type { Fallback } from './catalog-labels'
import { writtenLabel } from './equipment-metadata'

/** The catalogue names them in English and Norwegian only. These stand on the selector's tabs and the guide's pages, too. */
const superCategoryTexts = new Map<number | undefined, MessageKey>([
  [1, 'drill.selectorTabStrength'],
  [2, 'drill.selectorTabCardio'],
])

export function superCategoryLabel(
  superCategory: SuperCategory | null | undefined,
  language: AppLocale,
  fallback?: Fallback,
): string {
  const text = superCategoryTexts.get(superCategory?.id)
  const label = text ? translate(text, {}, { locale: language }) : localizedLabelOf(superCategory, language)
  return label || fallback?.trim() || translate('drill.unknownSuperCategory', {}, { locale: language })
}

/** The equipment's name in the label maps; empty when they have none. */
export function equipmentMetadataLabel(equipmentKey: string | null | undefined, language: AppLocale): string {
  const written = writtenLabel('equipmentNames', equipmentKey, language)
  return written ?? metadataLocaleLabel(activeCatalog()?.metadataLocales, 'equipment', equipmentKey, language) ?? ''
}

/** Empty for a value that is no movement pattern. */
export function movementPatternLabel(pattern: string | null | undefined, language: AppLocale): string {
  const option = movementPatternOptions.find(({ value }) => value === pattern)
  return option ? translate(option.labelKey, {}, { locale: language }) : ''
}
