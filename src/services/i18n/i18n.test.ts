import { afterEach, expect, onTestFinished, test, vi } from 'vitest'
import { computed, effectScope } from 'vue'
import { periodKeyOf } from '@/domain/basics/calendar-dates'
import { localeFromBrowserLanguage } from '@/locales/manifest'
import { formatMessage, prepareMessage } from '@/locales/message-format'
import { formatTimeOfDay, relativeDateLabel, useDateLabelRenewal } from './date-labels'
import { loadLocale } from './message-loading'
import { resolveStartLocale } from './start-locale'
import { translate } from './translate'

afterEach(() => {
  vi.useRealTimers()
  history.replaceState(null, '', '/')
})

test.each([
  ['{count} set | {count} sets', { count: 0 }, undefined, '0 sets'],
  ['{count} set | {count} sets', { count: 1 }, undefined, '1 set'],
  ['none | one | many', { count: 0 }, undefined, 'none'],
  ['none | one | many', { count: 1 }, 7, 'many'],
  ["a{'@'}b {name} {time}", { name: '{time}' }, undefined, 'a@b {time} {time}'],
])('formats %s with %o', (text, values, count, expected) => {
  expect(formatMessage(prepareMessage(text), values, count)).toBe(expected)
})

test('the empty text is a text, and a locale option overrides the interface language', async () => {
  await loadLocale('no')
  expect(translate('drill.createWizardTypeHint')).toBe('')
  expect(translate('dates.today', {}, { locale: 'no' })).toBe('I dag')
})

test.each([
  ['nb-NO', 'no'],
  ['nob', 'no'],
  ['EN-GB', 'en'],
  ['pt-PT', 'pt'],
  ['fil-PH', 'en'],
])('a browser in %s chooses %s', (language, code) => {
  expect(localeFromBrowserLanguage(language)).toBe(code)
})

test('a link decides the language for later visits too, unless it names none', () => {
  for (const address of ['/no/', '/?lang=xx', '/xx/', '/']) {
    history.replaceState(null, '', address)
    expect(resolveStartLocale()).toBe('no')
  }
  history.replaceState(null, '', '/no?lang=en')
  expect(resolveStartLocale()).toBe('en')
})

test.each([
  ['2026-03-04T23:30:00Z', 'Today'],
  ['2026-03-02', 'Monday'],
  ['2026-03-05', 'Mar 5, 2026'],
  ['soon', 'soon'],
])('on 4 March, %s reads right', (value, label) => {
  vi.setSystemTime(new Date(2026, 2, 4, 12))
  expect(relativeDateLabel(value)).toBe(label)
})

test('a week carries its ISO year', () => {
  expect(['2027-01-01', '2026-01-26'].map((date) => periodKeyOf(date, 'week'))).toEqual(['2026-W53', '2026-W05'])
})

test('a label on the screen follows the date when the user comes back the next day', () => {
  const scope = effectScope()
  scope.run(useDateLabelRenewal)
  vi.setSystemTime(new Date(2026, 2, 4, 12))
  const label = computed(() => relativeDateLabel('2026-03-04'))
  expect(label.value).toBe('Today')
  vi.setSystemTime(new Date(2026, 2, 5, 8))
  window.dispatchEvent(new Event('focus'))
  expect(label.value).toBe('Yesterday')
  scope.stop()
})

test('a time on the screen follows the clock of a phone that has flown to another zone', () => {
  onTestFinished(() => void vi.unstubAllEnvs())
  const timeIn = (zone: string) => {
    vi.stubEnv('TZ', zone)
    return formatTimeOfDay(Date.UTC(2026, 0, 13, 19, 5))
  }
  expect([timeIn('Europe/Oslo'), timeIn('Asia/Tokyo')]).toEqual(['20:05', '04:05'])
})
