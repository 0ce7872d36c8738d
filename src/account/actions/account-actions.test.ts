import { beforeEach, expect, onTestFinished, test, vi } from 'vitest'
import { ApiClient } from '@/services/api/api-client'
import { useAuthStore } from '@/services/auth/auth-store'
import { uidFromCredential } from '@/services/auth/credentials'
import { lastSignInEnd } from '@/services/auth/sign-in-end'
import { listLargeCacheKeys, saveLargeCacheEntry } from '@/services/cache/large-cache'
import { cacheOwnerKey, writeLocalCacheValue } from '@/services/cache/local-cache'
import { ownerMarkKey, writeFor } from '@/services/cache/owner-mark'
import { setCurrentLocale } from '@/services/i18n/translate'
import { useNotificationStore } from '@/services/notifications/notification-store'
import { failLargeCache } from '@/services/queues/queue-journal.fixture'
import { openAt } from '@/shell/navigation/navigation.fixture'
import { useBodyMetricsStore } from '@/training-log/health/body-metrics-store'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { onboardingPayload } from '../../../tests/backend/account.fixture'
import { startBackend } from '../../../tests/support/backend'
import { newPhone, pickUp } from '../../../tests/sync/device.fixture'
import { useOnboardingWizardStore } from '../onboarding/onboarding-wizard-store'
import { useAccountDeletion } from './use-account-deletion'
import { useProfileReset } from './use-profile-reset'

// The provider's web client needs a real browser.
const provider = vi.hoisted(() => ({ idToken: null as string | null, uid: null as string | null }))
vi.mock('@/services/auth/sign-in', () => ({
  forcedIdToken: async () => provider.idToken,
  cachedFirebaseUid: async () => provider.uid,
  signOutFirebase: async () => Object.assign(provider, { idToken: null, uid: null }),
}))

beforeEach(() => {
  pickUp(newPhone())
  vi.spyOn(console, 'error').mockImplementation(() => {})
  onTestFinished(() => void vi.restoreAllMocks())
})

async function openDeletion() {
  const backend = await startBackend()
  const lifter = backend.signIn()
  Object.assign(provider, { idToken: lifter.idToken(), uid: lifter.userId })
  writeFor(lifter.userId)
  await saveLargeCacheEntry('training', 'a diary')
  const { scope, setUp } = await openAt('/training')
  const page = setUp(useAccountDeletion)
  page.typedText.value = ' Delete account '
  return { backend, lifter, scope, ...page }
}

test('only the exact phrase of the present language frees the button', async () => {
  const { typedText, canDelete } = await openDeletion()
  expect(canDelete.value).toBe(true)
  typedText.value = 'delete account'
  expect(canDelete.value).toBe(false)
  await setCurrentLocale('no')
  expect(typedText.value).toBe('')
  typedText.value = 'Slett konto'
  expect(canDelete.value).toBe(true)
})

type Opened = Awaited<ReturnType<typeof openDeletion>>

test.each<[string, (page: Opened) => unknown, string]>([
  ['no network', () => (provider.idToken = null), 'failed'],
  [
    'a provider that asks for a new sign-in',
    () => Object.assign(provider, { idToken: null, uid: null }),
    'recent-login',
  ],
  [
    'another user at the provider',
    ({ backend }) => (provider.idToken = backend.createAccount().idToken()),
    'recent-login',
  ],
  ['a 401', ({ backend }) => backend.failNext('/delete_account', 401), 'recent-login'],
  ['a 403', ({ backend }) => backend.failNext('/delete_account', 403), 'failed'],
])('%s keeps the account and the diary', async (_, obstruct, reason) => {
  const page = await openDeletion()
  obstruct(page)
  await page.deleteAccount()
  expect([page.error.value, page.typedText.value, page.isDeleting.value]).toEqual([reason, '', false])
  expect([useAuthStore().isAuthenticated, await listLargeCacheKeys()]).toEqual([
    true,
    expect.arrayContaining(['training']),
  ])
})

test.each([
  ['the lifter leaves the page', (page: Opened) => page.scope.stop()],
  ['the sign-in ends with the account', () => useAuthStore().clearCredential()],
])('a deletion during which %s still wipes the device', async (_, interfere) => {
  const page = await openDeletion()
  const answer = page.backend.holdNextAnswer('/delete_account')
  const deletion = page.deleteAccount()
  await answer.arrived
  interfere(page)
  answer.release()
  await deletion
  expect([useAuthStore().isAuthenticated, await listLargeCacheKeys()]).toEqual([false, [ownerMarkKey]])
})

test.each([
  ['done where the account is gone', 'loseNextAnswer', null],
  ['refused where it lives', 'loseNextRequest', 'recent-login'],
] as const)('a deletion without an answer, tried again once the sign-in has ended, is %s', async (_, loss, reason) => {
  const { backend, typedText, error, deleteAccount } = await openDeletion()
  backend[loss]('/delete_account')
  await deleteAccount()
  expect([error.value, useAuthStore().isAuthenticated]).toEqual(['failed', true])

  Object.assign(provider, { idToken: null, uid: null })
  typedText.value = 'Delete account'
  await deleteAccount()
  expect([error.value, useAuthStore().isAuthenticated]).toEqual([reason, reason !== null])
  expect((await listLargeCacheKeys()).includes('training')).toBe(reason !== null)
})

test('a device that can’t be cleared after the deletion knows at least that the account is gone', async () => {
  const { backend, lifter, deleteAccount } = await openDeletion()
  writeLocalCacheValue(cacheOwnerKey, lifter.userId)
  const answer = backend.holdNextAnswer('/delete_account')
  const deletion = deleteAccount()
  await answer.arrived
  failLargeCache('get')
  answer.release()
  await deletion
  expect([useAuthStore().isAuthenticated, lastSignInEnd()]).toEqual([false, 'accountDeleted'])
})

test('a deletion leaves somebody who has signed in meanwhile alone', async () => {
  const { backend, deleteAccount } = await openDeletion()
  const answer = backend.holdNextAnswer('/delete_account')
  const deletion = deleteAccount()
  await answer.arrived
  const next = backend.signIn()
  answer.release()
  await deletion
  expect(uidFromCredential(useAuthStore().credential)).toBe(next.userId)
  expect(await listLargeCacheKeys()).toContain('training')
})

test('a deletion leaves the sign-in of somebody whom another tab has let in meanwhile', async () => {
  const { backend, deleteAccount } = await openDeletion()
  const answer = backend.holdNextAnswer('/delete_account')
  const deletion = deleteAccount()
  await answer.arrived
  provider.uid = 'somebody else'
  answer.release()
  await deletion
  expect([useAuthStore().isAuthenticated, provider.uid]).toEqual([false, 'somebody else'])
})

async function openReset() {
  const backend = await startBackend()
  const lifter = backend.signIn()
  const log = useTrainingLogStore()
  const payload = { ...onboardingPayload, ownWeight: { value: 80, unit: 'kg' }, preferredWeightUnit: 'lb' } as const
  await ApiClient.saveUserProfile(lifter.credential, payload)
  log.applyUserProfilePayload(payload)
  const { setUp, route } = await openAt('/training')
  return { backend, lifter, log, route, ...setUp(useProfileReset) }
}

test('a reset waits until every change has been sent', async () => {
  const { backend, resetProfile, route } = await openReset()
  const online = vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(false)
  for (const value of [79, 80]) {
    const weighing = { metricKey: 'bodyweight', value: { value, unit: 'kg' }, source: 'manual', note: null } as const
    await useBodyMetricsStore().saveMetric({ ...weighing, measuredAt: `2026-03-0${value - 78}T08:00:00Z` })
  }
  await resetProfile()
  online.mockRestore()
  expect(useNotificationStore().notifications).toMatchObject([{ message: expect.stringContaining('2 local changes') }])
  expect([route().path, backend.requestedPaths]).toEqual([
    '/training',
    expect.not.arrayContaining(['/reset_user_profile']),
  ])
})

test('a reset empties the device, and hands the body weight to the onboarding in the lifter’s unit', async () => {
  const { lifter, log, resetProfile, route } = await openReset()
  await saveLargeCacheEntry('training', 'a diary')
  await resetProfile()
  const { ownWeight, preferredWeightUnit } = useOnboardingWizardStore()
  expect([route().path, ownWeight, preferredWeightUnit]).toEqual(['/training/onboarding/1', 176.37, 'lb'])
  expect([log.userProfile, await listLargeCacheKeys()]).toEqual([null, [ownerMarkKey]])
  expect(uidFromCredential(useAuthStore().credential)).toBe(lifter.userId)
})

test('what is entered during a reset reaches the backend before the device is emptied', async () => {
  const { lifter, resetProfile } = await openReset()
  const { resetUserProfile } = ApiClient
  vi.spyOn(ApiClient, 'resetUserProfile').mockImplementation(async (...request) => {
    const reply = await resetUserProfile(...request)
    const weighing = {
      metricKey: 'bodyweight',
      value: { value: 79, unit: 'kg' },
      source: 'manual',
      note: null,
    } as const
    await useBodyMetricsStore().saveMetric({ ...weighing, measuredAt: '2026-03-01T08:00:00Z' })
    return reply
  })
  await resetProfile()
  const { entries } = await ApiClient.fetchBodyMetricHistory(lifter.credential, 'bodyweight', { pageSize: 5 })
  expect(entries).toMatchObject([{ value: { value: 79 } }])
})
