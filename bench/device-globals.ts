// Import this first: it gives a script what the app's stores expect of a browser and of the build.
import 'fake-indexeddb/auto'
import { readBuildSettings } from '../scripts/read-build-settings'

Object.assign(globalThis, {
  __BUILD_SETTINGS__: readBuildSettings({}, 'test'),
  __LOCAL_SIGN_IN__: false,
  localStorage: { getItem: () => null, setItem: () => {} },
  dispatchEvent: () => true,
  addEventListener: () => {},
  location: new URL('http://localhost/'),
  navigator: { onLine: true },
  document: { hidden: true, createElement: () => ({}), addEventListener: () => {} },
  window: globalThis,
})
