import { type BuildSettings, buildSettings } from '@/services/build-settings'
import { isNativeRuntime } from '@/services/native/platform'
import { isLocalHost } from './local-host'

/** Entries without a value are left out; the empty text is a value. */
export type ApiQuery = Readonly<Record<string, string | null | undefined>>

/** Development only: the page's own origin has no API, and a backend runs beside it. */
let isEmulatorChosen = false

function parseUrl(text: string): URL | null {
  try {
    return new URL(text)
  } catch {
    return null
  }
}

/** Throws when a build would send credentials anywhere but to the production API. */
export function checkApiHostSettings(settings: BuildSettings): void {
  for (const name of ['configuredApiHost', 'configuredNativeApiHost'] as const) {
    if (!settings[name]) continue
    const url = parseUrl(settings[name])
    const isCanonical = url?.origin === settings.productionApiOrigin && url.pathname === '/' && !url.search && !url.hash
    if (!isCanonical) throw new Error(`${name} must use the canonical HTTPS production API origin in production builds`)
  }
}

checkApiHostSettings(buildSettings)

function remoteWebApiHost(): string {
  const url = parseUrl(buildSettings.configuredApiHost)
  return url && !isLocalHost(url.hostname) ? buildSettings.configuredApiHost : ''
}

function nativeApiBaseUrl(): string {
  const { configuredNativeApiHost, configuredApiHost, productionApiOrigin } = buildSettings
  if (configuredNativeApiHost) return configuredNativeApiHost
  if (configuredApiHost && !parseUrl(configuredApiHost)) {
    console.warn('[apiClient] Invalid configured native API host; using production')
  }
  return remoteWebApiHost() || productionApiOrigin || location.origin
}

function resolveApiBaseUrl(): string {
  if (isNativeRuntime()) return nativeApiBaseUrl()
  if (buildSettings.hostingDomains.includes(location.hostname)) return buildSettings.productionApiOrigin
  const emulator = isEmulatorChosen && isLocalHost(location.hostname) ? buildSettings.emulatorApiBase : ''
  return remoteWebApiHost() || emulator || location.origin
}

export function buildApiUrl(path: string, query: ApiQuery = {}, base = resolveApiBaseUrl()): string {
  const url = new URL(path.replace(/^\/+/, ''), `${base.replace(/\/+$/, '')}/`)
  for (const [name, value] of Object.entries(query)) {
    if (typeof value === 'string') url.searchParams.set(name, value)
  }
  return url.href
}

/**
 * Notes how a request ended (null: without a reply), and tells whether the local emulator should get it instead.
 * That is so only on a development host whose own origin turned out to have no API.
 */
export function fallsBackOnEmulator(url: string, response: Response | null): boolean {
  if (!buildSettings.emulatorApiBase || !isLocalHost(location.hostname)) return false
  if (new URL(url).origin !== location.origin) return false
  isEmulatorChosen = response === null || (response.status === 404 && !isJsonReply(response))
  return isEmulatorChosen
}

export function isJsonReply(response: Response): boolean {
  return response.headers.get('Content-Type')?.includes('application/json') ?? false
}
