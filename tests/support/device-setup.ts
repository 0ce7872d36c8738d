import 'fake-indexeddb/auto'
import ResponseCache from 'happy-dom/lib/fetch/cache/response/ResponseCache.js'
import { createPinia, setActivePinia } from 'pinia'
import { beforeEach } from 'vitest'
import { setCurrentLocale } from '@/services/i18n/translate'

// A browser hands on a 304 that it didn't ask for, as "/fetch_catalog" sends one; happy-dom's cache hangs on it.
ResponseCache.prototype.add = () => null

beforeEach(async () => {
  localStorage.clear()
  sessionStorage.clear()
  setActivePinia(createPinia())
  await setCurrentLocale('en')
})
