/*
 * Checks that dismissed hints belong to an account: they return after an account boundary, and one
 * of them is stored only under a known cache owner.
 */
import { expect, test } from 'vitest'
import { computed } from 'vue'
import { cacheOwnerKey, clearAccountLocalCache, writeLocalCacheValue } from '@/services/cache/local-cache'
import { raiseAccountGeneration } from './account-generation'
import {
  dismissDraftHelp,
  dismissRirSkipExplanation,
  isDraftHelpDismissed,
  isRirSkipExplanationDismissed,
} from './concept-intros'

test('a screen that stays open shows the draft help again to the next account', () => {
  const isDismissed = computed(isDraftHelpDismissed)
  expect(isDismissed.value).toBe(false)
  dismissDraftHelp()
  expect(isDismissed.value).toBe(true)
  clearAccountLocalCache()
  // Raised after the cache is cleared, so that the computed value, when it is read anew, finds
  // nothing stored.
  raiseAccountGeneration()
  expect(isDismissed.value).toBe(false)
})

test('the skip explanation is dismissed only for the account that owns the caches', () => {
  dismissRirSkipExplanation()
  // No owner has been written yet, so this dismissal does not last.
  expect(isRirSkipExplanationDismissed()).toBe(false)
  writeLocalCacheValue(cacheOwnerKey, 'ada')
  dismissRirSkipExplanation()
  expect(isRirSkipExplanationDismissed()).toBe(true)
  writeLocalCacheValue(cacheOwnerKey, 'bo')
  expect(isRirSkipExplanationDismissed()).toBe(false)
})
