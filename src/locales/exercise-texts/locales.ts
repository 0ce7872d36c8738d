import type { CatalogLocale } from '../manifest'

/** The languages that a lifter can choose for the exercises. `npm run catalogue` writes the list. */
export const exerciseLocales: readonly CatalogLocale[] = ['da', 'de', 'en', 'es', 'fi', 'fr', 'it', 'nl', 'no', 'pl', 'pt', 'sv']
