import 'fake-indexeddb/auto'
import { IDBFactory } from 'fake-indexeddb'
import { createPinia, setActivePinia } from 'pinia'
import { afterAll, beforeEach, vi } from 'vitest'

// A worker's files share one window, since each window would compile the whole app anew. So this runs before each file:
// its modules load afresh, from the code at hand, and nothing that an earlier one has stored, shown or started is left.

function clearDevice(): void {
  globalThis.indexedDB = new IDBFactory()
  globalThis.localStorage = new Storage()
  globalThis.sessionStorage = new Storage()
  location.href = 'http://localhost:3000/'
  for (const element of [document.documentElement, document.body]) {
    for (const name of element.getAttributeNames()) element.removeAttribute(name)
  }
  document.head.replaceChildren()
  document.body.replaceChildren()
}

/** Else a delayed save, for one, would reach the next file's storage. */
function endTimersWithFile(name: 'setTimeout' | 'setInterval'): void {
  const start: (...request: [task: () => void, delayMs?: number]) => NodeJS.Timeout = globalThis[name]
  const timers: NodeJS.Timeout[] = []
  const startAndNote = new Proxy(start, {
    apply(_target, _this, request: Parameters<typeof start>) {
      const timer = start(...request)
      timers.push(timer)
      return timer
    },
  })
  Object.assign(globalThis, { [name]: startAndNote })
  afterAll(() => {
    Object.assign(globalThis, { [name]: start })
    timers.forEach(clearTimeout)
  })
}

function endListenersWithFile(target: EventTarget): void {
  const { addEventListener } = target
  const listeners: Parameters<EventTarget['addEventListener']>[] = []
  target.addEventListener = (...listener) => {
    listeners.push(listener)
    addEventListener.apply(target, listener)
  }
  afterAll(() => {
    target.addEventListener = addEventListener
    for (const [type, listener, options] of listeners) target.removeEventListener(type, listener, options)
  })
}

vi.resetModules()
vi.useRealTimers()
vi.unstubAllGlobals()
clearDevice()
endTimersWithFile('setTimeout')
endTimersWithFile('setInterval')
endListenersWithFile(window)
endListenersWithFile(document)

const { raiseAccountGeneration } = await import('@/services/account/account-generation')
const { setCurrentLocale } = await import('@/services/i18n/translate')

beforeEach(async () => {
  localStorage.clear()
  sessionStorage.clear()
  // Lets go of what the modules themselves hold of an account.
  raiseAccountGeneration()
  setActivePinia(createPinia())
  await setCurrentLocale('en')
})
afterAll(raiseAccountGeneration)
