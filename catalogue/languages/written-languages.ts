import type { CatalogLocale } from '@/locales/manifest'
import type { LanguageSource } from './language-source'

export type WrittenLanguages = Readonly<Partial<Record<Exclude<CatalogLocale, 'en' | 'no'>, LanguageSource>>>

/** The languages besides English and Norwegian in which the exercises are written, one line each. */
export const writtenLanguages: WrittenLanguages = {}
