import { type AppLocale, type CatalogLocale, catalogLocaleOf, dateLocaleOf } from '@/locales/manifest'
import { textOrNull } from '../basics/unknown-values'

type Text = string | null | undefined

/** Norwegian for Norwegian and English for every other locale; each stands in for the other. */
function pickCatalogText(locale: CatalogLocale, norwegian: Text, english: Text, fallback: string): string {
  const [first, second] = locale === 'no' ? [norwegian, english] : [english, norwegian]
  return textOrNull(first) ?? textOrNull(second) ?? fallback
}

/** The Norwegian or the English text for a language; empty when both are missing. */
export function pickLocalizedPair(language: AppLocale, norwegian: Text, english: Text): string {
  return pickCatalogText(catalogLocaleOf(language), norwegian, english, '')
}

/** The `labelNo` or `labelEn` of a catalogue record; empty without one. */
export function localizedLabelOf(
  record: { labelNo?: Text; labelEn?: Text } | null | undefined,
  language: AppLocale,
): string {
  return pickLocalizedPair(language, record?.labelNo, record?.labelEn)
}

// Making a collator costs far more than using one, and lists of hundreds are sorted with it.
const collators = new Map<AppLocale, Intl.Collator>()

export function compareLocaleText(first: Text, second: Text, language: AppLocale): number {
  const collator = collators.get(language) ?? new Intl.Collator(dateLocaleOf(language))
  collators.set(language, collator)
  return collator.compare(first ?? '', second ?? '')
}
