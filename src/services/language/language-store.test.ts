import { expect, test } from 'vitest'
import { translate } from '@/services/i18n/translate'
import { useLanguageStore } from './language-store'

test.each([
  [null, 'no'],
  ['klingon', 'no'],
  ['en', 'en'],
])('with the stored drill language %s, a Norwegian interface names drills in %s', async (stored, drillLanguage) => {
  if (stored) localStorage.setItem('app.drillLanguage', stored)
  const store = useLanguageStore()
  await store.setLanguage('no')
  expect(store.drillLanguage).toBe(drillLanguage)
  expect([localStorage.getItem('app.language'), document.documentElement.lang]).toEqual(['no', 'no'])
  expect(translate('dates.today')).toBe('I dag')
})
