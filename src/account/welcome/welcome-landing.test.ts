/*
 * Covers two things that depend on state outside the landing: the tone of the native status bar,
 * and the language that an address opens.
 */
import { expect, test } from 'vitest'
import { createApp } from 'vue'
import { appLocales } from '@/locales/manifest'
import { languageStorageKey, resolveStartLocale } from '@/services/i18n/start-locale'
import { translate } from '@/services/i18n/translate'
import { useAppTheme } from '@/ui/appearance/app-theme'
import { readNativeStatusBarTone } from '@/ui/appearance/status-bar-tone'
import { buildWelcomePresentation, localeLandingPath } from './landing/welcome-presentation'
import WelcomeLanding from './welcome-landing.vue'

// The theme is set before mounting, and the tone is read while the landing is still mounted.
// Unmounting afterwards keeps it from reaching into the next test.
test('the phone’s clock stays readable on a light landing after signing out of the dark-headed home', () => {
  useAppTheme().setTheme('light')
  const app = createApp(WelcomeLanding, {
    presentation: buildWelcomePresentation(translate, 'en'),
    nativeApp: true,
    hideAndroidDownload: true,
    accountEntryActive: false,
  })
  app.mount(document.createElement('div'))
  expect(readNativeStatusBarTone()).toBe('light')
  app.unmount()
})

test('the address of a language opens the app in it, whichever was chosen before', () => {
  const openedLocales = appLocales.map((locale) => {
    // Stores a language other than the one in the address: "en" for "no", and "no" for the rest. A
    // start that followed the stored choice would therefore fail.
    localStorage.setItem(languageStorageKey, locale === 'no' ? 'en' : 'no')
    // Changes the address without loading a page, so the start language can be resolved right
    // away.
    history.replaceState(null, '', localeLandingPath(locale))
    return resolveStartLocale()
  })
  expect(openedLocales).toEqual(appLocales)
})
