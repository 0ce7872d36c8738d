import { expect, test, vi } from 'vitest'
import { computed } from 'vue'

/** A fresh page of a build that has excerpts, each of one text. */
async function openPage(norwegianHome: () => Promise<{ home: string }>) {
  vi.resetModules()
  const { excerptRegistry } = await import('@/locales/excerpts')
  const others = { welcome: async () => ({}), log: async () => ({}) }
  excerptRegistry.en = { ...others, start: async () => ({ start: 'Start' }), home: async () => ({ home: 'Home' }) }
  excerptRegistry.no = { ...others, start: async () => ({ start: 'Begynn' }), home: norwegianHome }
  return import('./message-loading')
}

test('a change of language brings all that the fetched code can show, and redraws the stand-ins', async () => {
  const { findMessage, loadLocale, withMessages } = await openPage(async () => ({ home: 'Hjem' }))
  await loadLocale('en')
  await withMessages('home', Promise.resolve())
  const shown = computed(() => findMessage('no', 'home'))
  expect(shown.value).toBe('Home')
  await loadLocale('no')
  expect(shown.value).toBe('Hjem')

  await withMessages('whole', Promise.resolve())
  expect(findMessage('no', 'dates.today')).toBe('I dag')
})

test('a text that the excerpts lack follows by itself', async () => {
  const { findMessage, loadLocale } = await openPage(async () => ({ home: 'Hjem' }))
  await loadLocale('no')
  const shown = computed(() => findMessage('no', 'dates.today'))
  expect(shown.value).toBeUndefined()
  await expect.poll(() => shown.value, { timeout: 20_000 }).toBe('I dag')
})

test('a piece whose texts can not be fetched gets the English ones', async () => {
  const { findMessage, loadLocale, withMessages } = await openPage(() => Promise.reject(new Error('offline')))
  await loadLocale('no')
  expect(await withMessages('home', Promise.resolve('screen'))).toBe('screen')
  expect([findMessage('no', 'start'), findMessage('no', 'home')]).toEqual(['Begynn', 'Home'])
})
