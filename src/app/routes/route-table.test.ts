/*
 * Follows addresses through the real route table and its guards to the route where they end.
 * Screens are left out and the history is kept in memory, so only redirects, matching and guards
 * are at work. Each result is the route's name and its full path in one string.
 */
import { expect, test, vi } from 'vitest'
import { createMemoryHistory, createRouter, type RouteRecordRaw } from 'vue-router'
import { publishAuthUserIdentity } from '@/services/auth/auth-user-identity'
import { buildSettings } from '@/services/build-settings'
import { setOnboardingCompleted } from '@/services/cache/local-cache'
import { redirectProfileOverlay } from './route-guards'
import { appRoutes } from './route-table'

// The provider would look for its service on the network.
vi.mock('@/services/auth/provider/web-provider', () => ({
  // Whatever is asked of the provider is a function that returns null. Only "then" is undefined:
  // otherwise awaiting the provider would take it for a promise and never finish.
  createWebProvider: () => new Proxy({}, { get: (_, name) => (name === 'then' ? undefined : () => null) }),
}))

/**
 * An empty component keeps the router from loading the real screen. Records without a component,
 * such as plain redirects, pass unchanged.
 */
const withoutScreen = (record: RouteRecordRaw) => (record.component ? { ...record, component: {} } : record)

async function open(address: string) {
  const router = createRouter({ history: createMemoryHistory(), routes: appRoutes.map(withoutScreen) })
  // This guard is added to the router itself, as the table alone doesn't bring it.
  router.beforeEach(redirectProfileOverlay)
  await router.push(address)
  const { name, fullPath } = router.currentRoute.value
  return `${String(name)} ${fullPath}`
}

// "undefined" as a name means that no route matched, as for step 9 of the onboarding. The last two
// rows belong together: the overlay leads to the profile from a tab, but on a day's page it is
// left in the address. Of the two overlay values the first decides, and both disappear while x and
// the hash stay.
test.each([
  ['/?lang=no&entry=login', 'training-home /training?lang=no&entry=login'],
  ['/de/?entry=start', 'training-home /training?entry=start'],
  ['/privacy-policy', 'privacy /privacy-policy'],
  ['/training/injuries/info', 'training-home /training'],
  ['/training/day/new', 'training-historical-session-new /training/day/new'],
  ['/training/drill/new', 'training-drill-new /training/drill/new'],
  ['/training/drill/new/details', 'training-drill-new /training/drill/new/details'],
  ['/training/templates/new', 'training-template-create /training/templates/new/1'],
  ['/training/program/new', 'training-program-new-step /training/program/new/1'],
  ['/training/program/new/2b', 'training-program-new-step /training/program/new/2b'],
  ['/training/onboarding', 'training-onboarding /training/onboarding/1'],
  ['/training/onboarding/9', 'undefined /training/onboarding/9'],
  ['/dev/test-user-login', 'undefined /dev/test-user-login'],
  ['/training/activity-status/timedRepetitions', 'training-activity-status /training/activity-status/timedRepetitions'],
  ['/training/activity-status/constructor', 'training-home /training'],
  ['/training/stats?overlay=profile&overlay=menu&x=1#top', 'training-profile /training/profile?x=1#top'],
  ['/training/day/7?overlay=profile', 'training-day /training/day/7?overlay=profile'],
])('%s leads to %s', async (address, landing) => {
  expect(await open(address)).toBe(landing)
})

// The flag is set after the rows above, one of which still has to reach the onboarding.
test('who has finished the onboarding is turned away from it', async () => {
  setOnboardingCompleted(true)
  expect(await open('/training/onboarding/3')).toBe('training-home /training')
})

// No address and a stranger's address are both sent home. The owner's gets through although its
// capital differs from the setting, and the address asked for leads on to the editor's current
// one.
test.each([
  [null, 'training-home /training'],
  ['lifter@example.com', 'training-home /training'],
  ['Owner@example.com', 'muscle-mask-editor /muscle-mask-editor'],
])("the owner's tools take %s to %s", async (email, landing) => {
  buildSettings.ownerEmails = ['owner@example.com']
  publishAuthUserIdentity([{ email }])
  expect(await open('/muscle-map-editor')).toBe(landing)
})
