/** What differs between deployments. `.env.example` names the setting behind each field. */
export interface BuildSettings {
  clientReleaseId: string
  /** The canonical HTTPS origin of the API; empty in a local build, which talks to its own origin. */
  productionApiOrigin: string
  configuredApiHost: string
  configuredNativeApiHost: string
  /** Pages served from these hosts always use the production API. */
  hostingDomains: readonly string[]
  /** A separately running backend that a page on a local host falls back on; empty for none. */
  emulatorApiBase: string
  identityProvider: {
    apiKey: string
    projectId: string
    appId: string
    defaultAuthDomain: string
    /** On these hosts the page's own host is the auth domain. */
    webHosts: readonly string[]
  }
  ownerEmails: readonly string[]
  ownerUserIds: readonly string[]
  controllerName: string
  privacyEmail: string
  /** Where links that leave the phone apps lead; empty in a local build. */
  publicWebOrigin: string
  /** The build holds the Android app, which the landing then offers to phones. */
  hasAndroidPackage: boolean
  /** The development sign-in, on under `npm run dev` only. */
  devLoginEnabled: boolean
}

export const buildSettings: BuildSettings = __BUILD_SETTINGS__
