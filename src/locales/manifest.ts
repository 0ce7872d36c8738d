/**
 * Describes the app's languages in one table and derives the rest from it: the locale types, the
 * picker order, the lookups and the matching of a browser language. A string from outside becomes
 * an `AppLocale` through `isAppLocale`, which rejects unknown values, or through
 * `localeFromBrowserLanguage`, which falls back to English. The three lookup functions then index
 * the table without a check of their own, so they rely on that step having been done.
 */
interface LocaleEntry {
  nativeName: string
  /** Primary subtags of the browser languages that choose this one. */
  browserPrefixes: readonly string[]
  /**
   * A language tag for dates, which may differ from the row's key: `no` uses `nb-NO`, and `pt`
   * uses `pt-BR`.
   */
  dateLocale: string
  /**
   * Names the message catalogue to use. It equals the row's key in all present rows, but callers
   * should go through `catalogLocaleOf` so that a row may point to another catalogue.
   */
  catalogLocale: string
}

/**
 * `as const` keeps each code as a literal, which the types below need, while `satisfies` checks
 * the rows without widening them to `LocaleEntry`. The order of the rows matters: it becomes the
 * order of `appLocales`, and the first row that claims a browser prefix wins.
 */
const locales = {
  no: {
    nativeName: 'Norsk',
    browserPrefixes: ['nb', 'nn', 'no', 'nob', 'nno', 'nor'],
    dateLocale: 'nb-NO',
    catalogLocale: 'no',
  },
  en: { nativeName: 'English', browserPrefixes: ['en'], dateLocale: 'en', catalogLocale: 'en' },
  sv: { nativeName: 'Svenska', browserPrefixes: ['sv'], dateLocale: 'sv-SE', catalogLocale: 'sv' },
  da: { nativeName: 'Dansk', browserPrefixes: ['da'], dateLocale: 'da-DK', catalogLocale: 'da' },
  de: { nativeName: 'Deutsch', browserPrefixes: ['de'], dateLocale: 'de-DE', catalogLocale: 'de' },
  es: { nativeName: 'Español', browserPrefixes: ['es'], dateLocale: 'es-ES', catalogLocale: 'es' },
  fr: { nativeName: 'Français', browserPrefixes: ['fr'], dateLocale: 'fr-FR', catalogLocale: 'fr' },
  fi: { nativeName: 'Suomi', browserPrefixes: ['fi'], dateLocale: 'fi-FI', catalogLocale: 'fi' },
  nl: { nativeName: 'Nederlands', browserPrefixes: ['nl'], dateLocale: 'nl-NL', catalogLocale: 'nl' },
  it: { nativeName: 'Italiano', browserPrefixes: ['it'], dateLocale: 'it-IT', catalogLocale: 'it' },
  pt: { nativeName: 'Português (Brasil)', browserPrefixes: ['pt'], dateLocale: 'pt-BR', catalogLocale: 'pt' },
  pl: { nativeName: 'Polski', browserPrefixes: ['pl'], dateLocale: 'pl-PL', catalogLocale: 'pl' },
} as const satisfies Record<string, LocaleEntry>

/**
 * A new row in the table extends this union by itself.
 */
export type AppLocale = keyof typeof locales
/**
 * Collects the literal `catalogLocale` values of all rows; without `as const` on the table it
 * would be plain `string`.
 */
export type CatalogLocale = (typeof locales)[AppLocale]['catalogLocale']

/**
 * Its type is the literal `'en'`, so `localeFromBrowserLanguage` can return it as an `AppLocale`,
 * and removing the `en` row would stop the build there.
 */
export const fallbackLocale = 'en'

/** Every language of the manifest, in the order of the language picker. */
export const appLocales = Object.keys(locales) as AppLocale[]

export const nativeNameOf = (code: AppLocale): string => locales[code].nativeName
export const dateLocaleOf = (code: AppLocale): string => locales[code].dateLocale
export const catalogLocaleOf = (code: AppLocale): CatalogLocale => locales[code].catalogLocale

/**
 * Compares against the list instead of testing for a property on `locales`, so an inherited name
 * such as `toString` is not taken for a language. Values that are not strings give false.
 */
export function isAppLocale(value: unknown): value is AppLocale {
  // `some` is used because `includes` on an `AppLocale[]` does not accept an `unknown` argument in
  // TypeScript.
  return appLocales.some((code) => code === value)
}

/** The whole primary subtag must match: "fil-PH" is not Finnish. */
export function localeFromBrowserLanguage(language: string): AppLocale {
  // Lower case comes first because the prefixes are stored that way, and both separators are
  // accepted: `pt_BR` and `PT-br` each give `pt`. An empty string gives an empty subtag, which
  // matches no row.
  const [subtag] = language.toLowerCase().split(/[-_]/)
  // `nn-NO` gives `nn`, which the `no` row lists, so the result is `no`. The region plays no part:
  // `pt-PT` also gets `pt`. A language without a row, such as `ja`, makes `find` return undefined
  // and ends at the fallback.
  return appLocales.find((code) => locales[code].browserPrefixes.some((prefix) => prefix === subtag)) ?? fallbackLocale
}
