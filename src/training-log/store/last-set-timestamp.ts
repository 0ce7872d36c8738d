const storageKey = 'timer.lastSetTimestamp'

/** When the last set was logged, so that the rest timer survives a restart; 0 for none. */
export function loadLastSetTimestamp(): number {
  try {
    const stored = Number.parseInt(localStorage.getItem(storageKey) ?? '', 10)
    return Number.isFinite(stored) && stored > 0 ? stored : 0
  } catch (error) {
    console.warn('[trainingLogStore] Failed to restore rest timer:', error)
    return 0
  }
}

export function persistLastSetTimestamp(timestampMs: number): void {
  try {
    if (timestampMs > 0) localStorage.setItem(storageKey, String(timestampMs))
    else localStorage.removeItem(storageKey)
  } catch (error) {
    console.warn('[trainingLogStore] Failed to persist rest timer:', error)
  }
}
