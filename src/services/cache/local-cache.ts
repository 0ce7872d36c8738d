import { captureClientError } from '../errors/capture-client-error'

const prefix = 'korvu-'
const onboardingCompletedKey = 'onboarding-completed'

/** The local-cache key of the user id whose data the caches hold. */
export const cacheOwnerKey = 'cache-uid'
/** Under this name other tabs hear of a change. */
export const cacheOwnerStorageKey = prefix + cacheOwnerKey

/** Account data too, though it is stored without the local cache's prefix. */
export const draftHelpStorageKey = 'draftWorkoutHelp.dismissed:v1'

const listedStorageKeys = new Set(
  [
    'catalog',
    'client-cache-epoch',
    onboardingCompletedKey,
    'session-template-wizard',
    'training-cache-present',
    'training-lastFetched',
    'large-cache-reset-pending',
    'muscle-person-body-variant',
  ].map((key) => prefix + key),
)

export function loadLocalCacheJson(key: string): unknown {
  try {
    const text = readLocalCacheValue(key)
    return text ? JSON.parse(text) : null
  } catch (error) {
    captureClientError(error, { source: 'local-cache.load', severity: 'warning' })
    return null
  }
}

export function saveLocalCacheJson(key: string, value: unknown): boolean {
  try {
    localStorage.setItem(prefix + key, JSON.stringify(value))
    return true
  } catch (error) {
    console.warn('[LocalCache] Failed to save', prefix + key, error)
    return false
  }
}

/** Throws when local storage is unavailable. */
export function readLocalCacheValue(key: string): string | null {
  return localStorage.getItem(prefix + key)
}

export function writeLocalCacheValue(key: string, text: string): void {
  try {
    localStorage.setItem(prefix + key, text)
  } catch (error) {
    captureClientError(error, { source: 'local-cache.meta-write', severity: 'warning' })
  }
}

/** Removes a raw or a JSON value. Throws when local storage is unavailable. */
export function removeLocalCacheValue(key: string): void {
  localStorage.removeItem(prefix + key)
}

/** The keys as the other functions here take them. Throws when local storage is unavailable. */
export function listLocalCacheKeys(): string[] {
  return Object.keys(localStorage).flatMap((key) => (key.startsWith(prefix) ? [key.slice(prefix.length)] : []))
}

export function isOnboardingCompleted(): boolean {
  return readLocalCacheValue(onboardingCompletedKey) === '1'
}

export function setOnboardingCompleted(isCompleted: boolean): void {
  if (isCompleted) writeLocalCacheValue(onboardingCompletedKey, '1')
  else removeLocalCacheValue(onboardingCompletedKey)
}

/** Removes what a new cache epoch makes stale. The owner stays: other tabs take its removal for a sign-out. */
export function clearListedLocalCacheKeys(): void {
  clearMatching((key) => listedStorageKeys.has(key), 'local-cache.clear-all')
}

/** Removes everything that belongs to the account; the device's own settings stay. */
export function clearAccountLocalCache(): void {
  clearMatching((key) => key.startsWith(prefix) || key === draftHelpStorageKey, 'local-cache.clear-account')
}

export function removeMatchingKeys(storage: Storage, matches: (key: string) => boolean): void {
  // Listed first: after a removal a browser may give the remaining keys in another order.
  for (const key of Object.keys(storage).filter(matches)) storage.removeItem(key)
}

function clearMatching(matches: (key: string) => boolean, source: string) {
  try {
    removeMatchingKeys(localStorage, matches)
  } catch (error) {
    captureClientError(error, { source, severity: 'warning' })
  }
}
