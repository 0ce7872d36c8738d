import { registerPlugin } from '@capacitor/core'
import { isNativeRuntime } from './platform'

declare global {
  var __korvuNativePlugins: Record<string, unknown> | undefined
}

/** One of the app's own native plugins, registered once for the page; null in a browser. */
export function nativePlugin<Plugin>(name: string): Plugin | null {
  if (!isNativeRuntime()) return null
  globalThis.__korvuNativePlugins ??= {}
  globalThis.__korvuNativePlugins[name] ??= registerPlugin(name)
  return globalThis.__korvuNativePlugins[name] as Plugin
}
