import { fileURLToPath } from 'node:url'
import { compileFunction } from 'node:vm'
import { build, type Plugin } from 'vite'
import { readBuildSettings } from '../../../scripts/read-build-settings'
import type { Page } from '../world/page'
import type { RunningApp, startApp } from './app-entry'
import type { ProviderSession } from './identity-provider'

export type StartApp = (page: Page, provider: ProviderSession) => RunningApp

const pathOf = (relative: string) => fileURLToPath(new URL(relative, import.meta.url))

const standIns: Plugin = {
  name: 'stand-ins',
  enforce: 'pre',
  resolveId: (source) => (source.endsWith('/web-provider') ? pathOf('./identity-provider.ts') : null),
  load(id) {
    if (id.endsWith('.vue')) return 'export default {}'
    // Nobody reads the texts, and every start would prepare them all.
    return id.endsWith('/en/messages.ts') ? 'export const enMessages = {}' : null
  },
}

async function bundleApp(): Promise<string> {
  const built = await build({
    configFile: false,
    logLevel: 'error',
    publicDir: false,
    plugins: [standIns],
    resolve: { alias: { '@': pathOf('../../../src') } },
    define: {
      'process.env.NODE_ENV': '"production"',
      __VUE_OPTIONS_API__: 'false',
      __VUE_PROD_DEVTOOLS__: 'false',
      __VUE_PROD_HYDRATION_MISMATCH_DETAILS__: 'false',
      __LOCAL_SIGN_IN__: 'true',
      __BUILD_SETTINGS__: JSON.stringify(readBuildSettings({}, 'diary')),
    },
    build: {
      write: false,
      minify: false,
      target: 'es2022',
      lib: { entry: pathOf('./app-entry.ts'), formats: ['iife'], name: 'app' },
    },
  })
  const [bundle] = [built].flat()
  if (!bundle || !('output' in bundle)) throw new Error('The app could not be bundled')
  return bundle.output[0].code
}

/**
 * The app without its screens, as the body of a function whose parameters hide the globals. Each call is a new
 * page: no variable of any module is shared with another device, or survives a kill.
 */
export async function loadApp(): Promise<StartApp> {
  const body = `${await bundleApp()}\nreturn app`
  let evaluate: ReturnType<typeof compileFunction> | undefined
  return (page, provider) => {
    const globals = { ...page, window: page, self: page, globalThis: page }
    evaluate ??= compileFunction(body, Object.keys(globals), { filename: 'simulated-app.js' })
    const app: { startApp: typeof startApp } = evaluate(...Object.values(globals))
    return app.startApp(provider)
  }
}
