import 'fake-indexeddb/auto'
import { createPinia, setActivePinia } from 'pinia'
import { beforeEach } from 'vitest'
import { setCurrentLocale } from '@/services/i18n/translate'

beforeEach(async () => {
  localStorage.clear()
  sessionStorage.clear()
  setActivePinia(createPinia())
  await setCurrentLocale('en')
})
