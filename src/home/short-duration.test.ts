/*
 * Checks that 65 minutes is written with the language's own letters.
 */
import { afterEach, expect, test } from 'vitest'
import type { AppLocale } from '@/locales/manifest'
import { setCurrentLocale } from '@/services/i18n/translate'
import { formatShortDuration } from './short-duration'

afterEach(() => setCurrentLocale('en'))

test.each<[AppLocale, string]>([
  ['en', '1h 5m'],
  ['nl', '1 u 5 min'],
])('in %s minutes do not read as metres', async (language, text) => {
  await setCurrentLocale(language)
  // Intl may separate number and unit with a no-break space, so whitespace is evened out first.
  expect(formatShortDuration(65).replace(/\s/g, ' ')).toBe(text)
})
