import { describe, expect, test } from 'vitest'
import type { AppLocale } from '@/locales/manifest'
import type { Wording } from '@/locales/message-types'
import { recordOrEmpty } from '../basics/unknown-values'
import { amountWord, countText, metersWord, repetitionsText, workSetsWord } from './counted-words'

/** Names the text that is taken, as most languages don't have theirs yet. */
const wordingOf = (locale: AppLocale): Wording => ({
  locale,
  translate: (key: string, ...[values]: unknown[]) =>
    [recordOrEmpty(values).count, key.split('.').at(-1)].filter(Boolean).join(' '),
})

describe('sets are counted by the plural forms of the language', () => {
  test.each([
    ['en', 1, '1 setOne'],
    ['en', 0, '0 setOther'],
    ['en', 1200, '1,200 setOther'],
    ['no', 1, '1 setOne'],
    ['pl', 2, '2 setFew'],
    ['pl', 5, '5 setMany'],
    ['pl', 22, '22 setFew'],
  ] as const)('%s, %d', (locale, count, text) => {
    expect(countText('set', count, wordingOf(locale))).toBe(text)
  })
})

test.each([
  ['en', 1, 'suggestionBasisEvidenceSets'],
  ['en', 25, 'workSets'],
  ['pl', 22, 'setFew'],
  ['pl', 1225, 'setMany'],
] as const)('the word beside a number of work sets in %s, %d', (locale, count, word) => {
  expect(workSetsWord(count, wordingOf(locale))).toBe(word)
})

test.each([
  ['en', 1, '1 requiredrirestimaterepsingular'],
  ['no', '8–12', '8–12 settablereps'],
  ['sv', 8, '8 settablereps'],
  ['de', '8–12', '8–12 repetitionsShort'],
  ['pl', 1, '1 repetitionsShort'],
] as const)('repetitions in %s, %s', (locale, repetitions, text) => {
  expect(repetitionsText(repetitions, wordingOf(locale))).toBe(text)
})

test.each([
  ['en', 1.004, 'one'],
  ['en', 0.5, 'other'],
  ['fr', 1.5, 'one'],
  ['fr', 2, 'other'],
] as const)('the word for a measured amount in %s, %d', (locale, amount, form) => {
  const translate = (_key: string, _values?: unknown, count?: unknown) => (count === 1 ? 'one' : 'other')
  expect(amountWord('day.sessionTonnesUnit', amount, { locale, translate })).toBe(form)
})

test("metres have the platform's word", () => {
  expect([metersWord(1, 'en'), metersWord(400, 'en'), metersWord(400, 'no'), metersWord(5, 'pl')]).toEqual([
    'meter',
    'meters',
    'meter',
    'metrów',
  ])
})
