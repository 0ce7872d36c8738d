import 'fake-indexeddb/auto'
import { createPinia, setActivePinia } from 'pinia'
import { beforeEach } from 'vitest'
import { raiseAccountGeneration } from '@/services/account/account-generation'
import { setCurrentLocale } from '@/services/i18n/translate'

beforeEach(async () => {
  localStorage.clear()
  sessionStorage.clear()
  // Lets go of what the modules themselves hold of an account.
  raiseAccountGeneration()
  setActivePinia(createPinia())
  await setCurrentLocale('en')
})
