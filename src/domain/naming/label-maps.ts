import type { AppLocale } from '@/locales/manifest'
import type { CatalogMetadataKind, CatalogMetadataLocales } from '../catalog/catalog-payload'
import { pickLocalizedPair } from './localized-text'

/** A label from the catalogue's label maps, of which only the Norwegian and the English one are read. */
export function metadataLocaleLabel(
  maps: CatalogMetadataLocales | null | undefined,
  kind: CatalogMetadataKind,
  id: number | string | null | undefined,
  language: AppLocale,
): string | null {
  if (id === null || id === undefined || id === '') return null
  return pickLocalizedPair(language, maps?.no?.[kind]?.[id], maps?.en?.[kind]?.[id]) || null
}
