// Import this first: it gives a script what the app's stores expect of a browser and of the build.
import 'fake-indexeddb/auto'
import { readBuildSettings } from '../scripts/read-build-settings'

const settings = new Map<string, string>()

Object.assign(globalThis, {
  __BUILD_SETTINGS__: readBuildSettings({}, 'test'),
  __LOCAL_SIGN_IN__: false,
  localStorage: {
    getItem: (key: string) => settings.get(key) ?? null,
    setItem: (key: string, text: string) => settings.set(key, text),
    removeItem: (key: string) => settings.delete(key),
  },
  sessionStorage: { getItem: () => null },
  dispatchEvent: () => true,
  addEventListener: () => {},
  location: new URL('http://localhost/'),
  navigator: { onLine: true },
  document: { hidden: true, createElement: () => ({}), addEventListener: () => {} },
  window: globalThis,
})
