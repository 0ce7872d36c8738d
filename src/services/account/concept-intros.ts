import { ref } from 'vue'
import { readDeviceSetting, writeDeviceSetting } from '@/services/cache/device-settings'
import {
  cacheOwnerKey,
  draftHelpStorageKey,
  readLocalCacheValue,
  writeLocalCacheValue,
} from '@/services/cache/local-cache'
import { currentAccountGeneration } from './account-generation'

const dismissals = ref(0)

/** Rises with every dismissal and every account boundary; whatever reads it while reactive follows the flags. */
function conceptIntroRevision(): number {
  return dismissals.value + currentAccountGeneration()
}

/** Whether the help on a live draft was dismissed. Reactive. */
export function isDraftHelpDismissed(): boolean {
  conceptIntroRevision()
  return readDeviceSetting(draftHelpStorageKey) === '1'
}

export function dismissDraftHelp(): void {
  writeDeviceSetting(draftHelpStorageKey, '1')
  dismissals.value += 1
}

/** Whether this account asked not to be told again what skipping RIR means. Reactive. */
export function isRirSkipExplanationDismissed(): boolean {
  conceptIntroRevision()
  const key = rirSkipExplanationKey()
  return key !== null && readLocalCacheValue(key) === '1'
}

/** Without an account that owns the caches nothing is stored, and the explanation keeps showing. */
export function dismissRirSkipExplanation(): void {
  const key = rirSkipExplanationKey()
  if (key !== null) writeLocalCacheValue(key, '1')
  dismissals.value += 1
}

/** Null also where the device's storage is out of reach: that must not keep a set from being logged. */
function rirSkipExplanationKey(): string | null {
  try {
    const userId = readLocalCacheValue(cacheOwnerKey)
    return userId ? `rir-skip-explanation-dismissed:v1:${userId}` : null
  } catch {
    return null
  }
}
