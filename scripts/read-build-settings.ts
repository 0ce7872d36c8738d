import { existsSync } from 'node:fs'
import type { BuildSettings } from '../src/services/build-settings.ts'

type Environment = Record<string, string | undefined>

const neededForDeployment = [
  'RELEASE_ID',
  'API_ORIGIN',
  'AUTH_API_KEY',
  'AUTH_PROJECT_ID',
  'AUTH_APP_ID',
  'AUTH_DOMAIN',
  'CONTROLLER_NAME',
  'PRIVACY_EMAIL',
  'PUBLIC_WEB_ORIGIN',
].map((name) => `TOVRIK_${name}`)

/** Only `npm run build` makes a deployment; every other mode runs against the local backend. */
export const isDeployment = (mode: string) => mode === 'production'

function requireDeploymentSettings(environment: Environment): void {
  const missing = neededForDeployment.filter((name) => !environment[name]?.trim())
  if (missing.length > 0)
    throw new Error(`A deployment build needs these settings (see .env.example): ${missing.join(', ')}.`)
}

export function readList(text = ''): string[] {
  return text.split(/[\s,]+/).filter(Boolean)
}

export function readBuildSettings(environment: Environment, mode: string): BuildSettings {
  if (isDeployment(mode)) requireDeploymentSettings(environment)
  const text = (name: string, local = '') => environment[`TOVRIK_${name}`]?.trim() || local
  const list = (name: string) => readList(text(name))
  // A local build never leaves this machine, whatever deployment the environment describes.
  const remote = (name: string, local = '') => (isDeployment(mode) ? text(name) : local)
  const hostingDomains = isDeployment(mode) ? list('HOSTING_DOMAINS') : []
  return {
    clientReleaseId: text('RELEASE_ID', 'local').slice(0, 120),
    productionApiOrigin: remote('API_ORIGIN'),
    configuredApiHost: remote('WEB_API_HOST'),
    configuredNativeApiHost: remote('NATIVE_API_HOST'),
    hostingDomains,
    emulatorApiBase: isDeployment(mode) ? '' : text('EMULATOR_API_BASE'),
    identityProvider: {
      apiKey: remote('AUTH_API_KEY', 'local'),
      projectId: remote('AUTH_PROJECT_ID', 'tovrik-local'),
      appId: remote('AUTH_APP_ID', 'local'),
      defaultAuthDomain: remote('AUTH_DOMAIN'),
      webHosts: isDeployment(mode) ? [...list('WEB_DOMAINS'), ...hostingDomains] : [],
    },
    ownerEmails: list('OWNER_EMAILS'),
    ownerUserIds: list('OWNER_USER_IDS'),
    controllerName: text('CONTROLLER_NAME', 'The owner of this computer'),
    privacyEmail: text('PRIVACY_EMAIL', 'privacy@example.com'),
    publicWebOrigin: remote('PUBLIC_WEB_ORIGIN'),
    hasAndroidPackage: existsSync('public/downloads/tovrik-android.apk'),
    devLoginEnabled: mode === 'development',
  }
}
