/** A value of local storage under its bare key; null when it is missing or the storage is unavailable. */
export function readDeviceSetting(key: string): string | null {
  try {
    return localStorage.getItem(key)
  } catch {
    return null
  }
}

/** Stores the value, or removes it for null. When the storage refuses, the choice lasts only for this visit. */
export function writeDeviceSetting(key: string, value: string | null): void {
  try {
    if (value === null) localStorage.removeItem(key)
    else localStorage.setItem(key, value)
  } catch (error) {
    console.warn('[LocalCache] Failed to save', key, error)
  }
}
