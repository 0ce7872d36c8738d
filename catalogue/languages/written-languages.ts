/*
 * Gathers the separately written language sources into one lookup by locale code, so that a caller
 * needs a single import.
 */
import type { CatalogLocale } from '@/locales/manifest'
import { danish } from './da/language'
import { german } from './de/language'
import { spanish } from './es/language'
import { finnish } from './fi/language'
import { french } from './fr/language'
import { italian } from './it/language'
import type { LanguageSource } from './language-source'
import { dutch } from './nl/language'
import { polish } from './pl/language'
import { portuguese } from './pt/language'
import { swedish } from './sv/language'

/**
 * Partial lets a locale go without an entry, so a lookup is typed as possibly undefined and has to
 * be checked before use.
 */
export type WrittenLanguages = Readonly<Partial<Record<Exclude<CatalogLocale, 'en' | 'no'>, LanguageSource>>>

/** The languages besides English and Norwegian in which the exercises are written, one line each. */
export const writtenLanguages: WrittenLanguages = {
  da: danish,
  de: german,
  es: spanish,
  fi: finnish,
  fr: french,
  it: italian,
  nl: dutch,
  pl: polish,
  pt: portuguese,
  sv: swedish,
}
