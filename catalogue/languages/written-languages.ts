import type { CatalogLocale } from '@/locales/manifest'
import { german } from './de/language'
import { finnish } from './fi/language'
import { french } from './fr/language'
import type { LanguageSource } from './language-source'
import { polish } from './pl/language'
import { swedish } from './sv/language'

export type WrittenLanguages = Readonly<Partial<Record<Exclude<CatalogLocale, 'en' | 'no'>, LanguageSource>>>

/** The languages besides English and Norwegian in which the exercises are written, one line each. */
export const writtenLanguages: WrittenLanguages = { de: german, fi: finnish, fr: french, pl: polish, sv: swedish }
