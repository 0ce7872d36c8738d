import { expect, test } from 'vitest'
import { createApp } from 'vue'
import { translate } from '@/services/i18n/translate'
import { useAppTheme } from '@/ui/appearance/app-theme'
import { readNativeStatusBarTone } from '@/ui/appearance/status-bar-tone'
import { buildWelcomePresentation } from './landing/welcome-presentation'
import WelcomeLanding from './welcome-landing.vue'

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
