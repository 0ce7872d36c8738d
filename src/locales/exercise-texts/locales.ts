import type { CatalogLocale } from '../manifest'

/** The languages that a lifter can choose for the exercises. `npm run catalogue` writes the list. */
export const exerciseLocales: readonly CatalogLocale[] = ['de', 'en', 'fi', 'fr', 'no', 'pl', 'sv']
