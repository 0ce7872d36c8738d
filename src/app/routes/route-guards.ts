/*
 * Decides whether a navigation may go on: each guard answers true or names the route to go to
 * instead. The guards for the owner and the onboarding wait for stored or restored data first,
 * while the others decide from the route alone.
 */
import type { RouteLocationNormalized } from 'vue-router'
import { isActivityCategoryKey } from '@/domain/activity/activity-categories'
import { useAuthStore } from '@/services/auth/auth-store'
import { authUserIdentity } from '@/services/auth/auth-user-identity'
import { isOwnerAccount } from '@/services/auth/owner-account'
import { cachedFirebaseUid } from '@/services/auth/sign-in'
import { loadLargeCacheEntry } from '@/services/cache/large-cache'
import { isOnboardingCompleted, setOnboardingCompleted } from '@/services/cache/local-cache'
import { firstQueryValue } from '@/services/route-context/query-values'
import { type NamedRouteTarget, namedRoute } from '@/shell/routes/route-names'

type Verdict = true | NamedRouteTarget

/**
 * Replaces the history entry, so that going back doesn't lead to the refused page again.
 */
const homeInstead: NamedRouteTarget = { name: 'training-home', replace: true }

/** "?overlay=profile" on a tab is another address of the profile page. */
export function redirectProfileOverlay({ meta, query: { overlay, ...query }, hash }: RouteLocationNormalized): Verdict {
  // Of a repeated parameter only the first value counts. The redirect drops all its values and
  // keeps the rest of the query and the hash.
  if (!meta.primary || firstQueryValue(overlay) !== 'profile') return true
  return { name: 'training-profile', query, hash, replace: true }
}

export async function requireOwnerAccount(): Promise<Verdict> {
  const auth = useAuthStore()
  await cachedFirebaseUid() // the provider has restored its user afterwards
  await auth.initialize()
  return isOwnerAccount(authUserIdentity) || homeInstead
}

/**
 * The local flag answers first. Without it the cached training record decides, and a failed read
 * counts as not completed. A completed record sets the flag, which spares the next visit the
 * import.
 */
export async function redirectCompletedOnboarding(): Promise<Verdict> {
  if (isOnboardingCompleted()) return homeInstead
  // It comes with the home screen, and a visitor's start does without.
  const { isValidTrainingCacheRecord, trainingCacheKey } = await import('@/training-log/cache/training-cache-record')
  const cached = await loadLargeCacheEntry(trainingCacheKey).catch(() => null)
  if (!isValidTrainingCacheRecord(cached) || !cached.userProfile?.onboardingCompletedAt) return true
  setOnboardingCompleted(true)
  return homeInstead
}

export function requireActivityCategory({ params }: RouteLocationNormalized): Verdict {
  return isActivityCategoryKey(params.category) || namedRoute('training-home')
}
