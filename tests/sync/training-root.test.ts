import { createPinia, setActivePinia } from 'pinia'
import { expect, onTestFinished, test, vi } from 'vitest'
import { watch } from 'vue'
import { longestQuestionMs } from '@/app/training-root/use-guarded-logout'
import { ApiClient } from '@/services/api/api-client'
import { reloginRequiredEvent } from '@/services/api/transport'
import { recordAccountEntry } from '@/services/auth/account-entry'
import { useAuthStore } from '@/services/auth/auth-store'
import { rememberProviderUid } from '@/services/auth/provider/remembered-user'
import { lastSignInEnd } from '@/services/auth/sign-in-end'
import { isDeletionAsked, noteDeletionAsked } from '@/services/cache/cache-owner'
import { occupyStorage } from '@/services/cache/hanging-storage.fixture'
import { listLargeCacheKeys } from '@/services/cache/large-cache'
import {
  cacheOwnerKey,
  cacheOwnerStorageKey,
  readLocalCacheValue,
  removeLocalCacheValue,
  writeLocalCacheValue,
} from '@/services/cache/local-cache'
import { ownerMarkKey } from '@/services/cache/owner-mark'
import { useNotificationStore } from '@/services/notifications/notification-store'
import { damageRecord, failLargeCache } from '@/services/queues/queue-journal.fixture'
import { testDraft, testLoggerState } from '@/training-day/set-logger/core/logger.fixture'
import { persistSetLoggerState } from '@/training-day/set-logger/drafts/logger-state'
import { countStoredChanges, wipeAccount } from '@/training-log/cache/account-wipe'
import type { ClientReplicaSyncPresentation } from '@/ui/status/client-replica-sync-status'
import { deleteIdentity, replacePassword } from '../../server/identity/identities'
import { onboardingPayload } from '../backend/account.fixture'
import { bench, dayPayload, setPayload } from '../backend/training.fixture'
import { type Gym, newPhone, pickUp, startGym } from './device.fixture'
import { mountRoot, until } from './root.fixture'

/** A phone on which the lifter is signed in and has synchronised before. */
async function startOnUsedPhone() {
  const gym = await startGym()
  await gym.trainElsewhere(1, 5)
  const phone = newPhone()
  await (await gym.openSynced(phone)).kill()
  pickUp(phone)
  gym.backend.signIn(gym.lifter)
  gym.backend.requestedPaths.length = 0
  return gym
}

test('a cold start offline shows the cached diary, closes the forgotten workout and sends nothing', async () => {
  const gym = await startOnUsedPhone()
  const unlogged = { drafts: [testDraft('unlogged', { repetitions: 8 })] }
  persistSetLoggerState(testLoggerState({ dayId: 'd1', drillId: bench, ...unlogged }))
  gym.setOnline(false)
  const root = await mountRoot()
  await root.started()

  expect(root.replica.appReady.value).toBe(true)
  await until(() => root.log.getDayById('d1')?.closedReason).toBe('inactive_timeout')
  expect(root.shell.clientReplicaSyncPresentation.value).toEqual({
    active: true,
    isUnderPull: false,
    state: 'offline',
    pendingWriteCount: 1,
    message: 'Offline · Training and suggestions run on this device',
  })
  expect(gym.backend.requestedPaths).toEqual([])

  const { notifications } = useNotificationStore()
  await until(() => notifications).toMatchObject([{ message: 'These sets are not saved yet.' }])
  await notifications[0]?.action?.run()
  expect(root.path()).toBe(`/training/day/d1/drill/${bench}/log`)

  gym.setOnline(true)
  await until(() => root.replica.countPendingEntries()).toBe(0)
})

test('the lifter is told that the server can’t be reached, until a later run reaches it by itself', async () => {
  const gym = await startOnUsedPhone()
  const root = await mountRoot()
  await root.started()
  await until(() => root.replica.replicaSyncState.value).toBe('idle')
  const { clientReplicaSyncPresentation: presentation } = root.shell
  // A run that the start has left behind would share its result.
  await root.shell.synchronizeClientReplica()
  gym.backend.loseNextRequest('/sync_client')
  expect((await root.replica.synchronizeClientReplica({ explicitRetry: true })).status).toBe('failed')
  expect(presentation.value).toMatchObject({ state: 'failed', message: expect.stringContaining('reach the server') })

  const states: string[] = []
  const stopWatching = watch(root.replica.replicaSyncState, (state) => states.push(state), { flush: 'sync' })
  onTestFinished(stopWatching)
  expect((await root.replica.synchronizeClientReplica({ background: true })).status).toBe('synced')
  expect([states, presentation.value.message]).toEqual([['idle'], ''])
})

test('a change that was stuck is no longer called so once it has gone out, though the run goes on', async () => {
  const gym = await startOnUsedPhone()
  const root = await mountRoot()
  await root.started()
  await root.shell.synchronizeClientReplica()
  // A run by itself sends twice, and days have two turns each time.
  for (let turn = 0; turn < 4; turn++) gym.backend.loseNextRequest('/add_day')
  root.log.queuePendingDayCreate(dayPayload(2))
  const { clientReplicaSyncPresentation: presentation } = root.shell
  await until(() => presentation.value.message).toContain('reach the server')

  const alarms: number[] = []
  const noteAlarm = ({ state, pendingWriteCount }: ClientReplicaSyncPresentation) =>
    state === 'blocked' && alarms.push(pendingWriteCount)
  onTestFinished(watch(presentation, noteAlarm))
  expect((await root.replica.synchronizeClientReplica({ background: true })).status).toBe('synced')
  expect(alarms).not.toContain(0)
})

test('a change that a slow run has passed by is sent right after it, and not taken for stuck', async () => {
  const gym = await startOnUsedPhone()
  const root = await mountRoot()
  await root.started()
  await root.shell.synchronizeClientReplica()
  root.log.queuePendingDayCreate(dayPayload(2))
  const answer = gym.backend.holdNextAnswer('/add_day')
  const run = root.shell.synchronizeClientReplica()
  await answer.arrived
  await root.log.setDrillNote(bench, 'Seat 4')
  // Longer than the run that follows a change lets it wait.
  await new Promise((resolve) => setTimeout(resolve, 1000))
  answer.release()
  await run
  expect(root.replica.replicaSyncState.value).toBe('idle')
  await until(() => root.replica.countPendingEntries()).toBe(0)
})

test('what the backend refuses with any credential does not bring on one synchronisation after another', async () => {
  await startOnUsedPhone()
  const { replica, started } = await mountRoot()
  await started()
  const auth = useAuthStore()
  const renew = vi.spyOn(auth, 'attemptSilentRefresh').mockImplementation(async () => auth.credential)
  const synchronize = vi.spyOn(replica, 'synchronizeClientReplica')
  for (const count of [1, 2, 3]) {
    window.dispatchEvent(new Event(reloginRequiredEvent))
    await until(() => renew.mock.settledResults.length).toBe(count)
    await until(() => synchronize.mock.settledResults.map(({ type }) => type)).toEqual(['fulfilled'])
  }
})

test('a damaged queue doesn’t keep the app shut, and the lifter hears of it', async () => {
  const gym = await startOnUsedPhone()
  gym.setOnline(false)
  damageRecord('training-pending-exercise-mutations')
  const root = await mountRoot()
  await root.started()
  expect(root.replica.appReady.value).toBe(true)
  expect(useNotificationStore().notifications).toMatchObject([
    { message: expect.stringContaining('could not be read') },
  ])

  root.log.queuePendingDayCreate(dayPayload(2))
  await root.log.addExercise(setPayload(2, 1, { repetitions: 6 }))
  gym.setOnline(true)
  await until(() => gym.repetitionsOnServer(2)).toEqual([6])
})

test('an account without a profile is taken through onboarding, which fails visibly when nothing can be stored', async () => {
  const gym = await startGym()
  pickUp(newPhone())
  gym.backend.signIn()
  const root = await mountRoot()
  await until(root.path).toBe('/training/onboarding/1')

  const complete = () =>
    root.shell.handleOnboardingComplete({ profile: { bodyVariant: 'male', birthYear: 1990 }, nextAction: 'session' })
  const restoreStorage = failLargeCache('put')
  await expect(complete()).rejects.toThrow()
  expect(root.path()).toBe('/training/onboarding/1')
  restoreStorage()
  await complete()
  expect(root.path()).toBe('/training/new?free=1')
  expect((await root.shell.synchronizeClientReplica()).status).toBe('updated')
})

test('a lifter whose diary has not reached the phone is not taken for a newcomer without plans at the next start', async () => {
  const gym = await startGym()
  const phone = newPhone()
  const app = await gym.open(phone)
  expect(await app.cache.saveTrainingCache()).toBe(true)
  await app.kill()

  pickUp(phone)
  gym.backend.signIn(gym.lifter)
  gym.setOnline(false)
  const root = await mountRoot()
  await root.started()
  expect(root.path()).toBe('/training')
  const { programStore, sessionTemplateStore } = root.replica.stores
  expect([programStore.getHasFetched, sessionTemplateStore.getHasFetched]).toEqual([false, false])
})

test.each(['the cold start', 'a sign-in'])(
  'unreadable queues stop %s, also offline, until a retry reads them',
  async (moment) => {
    const gym = await startOnUsedPhone()
    const isColdStart = moment === 'the cold start'
    if (!isColdStart) await useAuthStore().signOut()
    const restoreStorage = failLargeCache('get')
    const root = await mountRoot()
    await root.started()
    if (!isColdStart) gym.backend.signIn(gym.lifter)
    await until(() => root.startup.failed.value).toBe(true)
    gym.setOnline(false)
    expect(root.replica.appReady.value).toBe(false)

    restoreStorage()
    await root.startup.run()
    expect([root.replica.appReady.value, root.log.days.length]).toEqual([true, 1])
  },
)

test('the start ends when the sign-in is lost during it, and the next sign-in opens the account', async () => {
  const gym = await startGym()
  pickUp(newPhone())
  gym.backend.signIn(gym.lifter)
  const answer = gym.backend.holdNextAnswer('/sync_client')
  const root = await mountRoot()
  await answer.arrived
  useAuthStore().clearCredential()
  answer.release()
  await root.started()
  expect([root.replica.appReady.value, root.log.userProfile]).toEqual([true, null])

  await root.loggedIn(gym.lifter.idToken())
  expect([root.replica.appReady.value, root.log.userProfile?.birthYear]).toEqual([true, 1990])
})

test.each([
  ['succeeds keeps the user signed in, though the run after it fails', true],
  ['fails signs out and keeps the device’s data', false],
])('after a 401, a refresh that %s', async (_, isRefreshed) => {
  const gym = await startOnUsedPhone()
  const root = await mountRoot()
  await root.started()
  const auth = useAuthStore()
  const refresh = vi.spyOn(auth, 'attemptSilentRefresh').mockResolvedValue(isRefreshed ? auth.credential : null)
  for (const status of [401, 500]) gym.backend.failNext('/sync_client', status)
  await root.shell.synchronizeClientReplica()
  await root.shell.synchronizeClientReplica()

  expect(refresh).toHaveBeenCalledOnce()
  expect(auth.isAuthenticated).toBe(isRefreshed)
  expect(await listLargeCacheKeys()).toContain('training')
})

test('signing out sends what is unsent, and asks when it can’t', async () => {
  const gym = await startOnUsedPhone()
  const root = await mountRoot()
  await root.started()
  await root.shell.synchronizeClientReplica()
  gym.setOnline(false)
  root.log.queuePendingDayCreate(dayPayload(2))
  await root.shell.addExercise(setPayload(2, 1, { registeredAt: new Date().toISOString() }))
  await root.shell.logout()
  expect([root.signOut.unsentCount.value, useAuthStore().isAuthenticated]).toEqual([2, true])

  root.signOut.cancelLogout()
  gym.setOnline(true)
  gym.backend.failNext('/add_exercise', 400)
  await root.shell.logout()
  expect([root.signOut.unsentCount.value, useAuthStore().isAuthenticated]).toEqual([1, true])

  root.signOut.cancelLogout()
  gym.setOnline(false)
  await root.shell.retryClientReplicaSync()
  await root.shell.logout()
  expect([root.signOut.unsentCount.value, useAuthStore().isAuthenticated]).toEqual([1, true])

  // While the question stands.
  gym.setOnline(true)
  await root.shell.retryClientReplicaSync()
  await until(() => useAuthStore().isAuthenticated).toBe(false)
  await until(listLargeCacheKeys).toEqual([ownerMarkKey])
  expect(await gym.repetitionsOnServer(2)).toEqual([8])
})

test('signing out waits a few seconds for a backend that never answers, and goes on', async () => {
  const gym = await startOnUsedPhone()
  const root = await mountRoot()
  await root.started()
  await root.shell.synchronizeClientReplica()
  const request = gym.backend.holdNextRequest('/sync_client')
  const start = globalThis.setTimeout
  vi.spyOn(globalThis, 'setTimeout').mockImplementation((task, delayMs = 0) =>
    delayMs === longestQuestionMs ? start(() => request.arrived.then(() => task()), 0) : start(task, delayMs),
  )
  await root.shell.logout()
  request.release()
  expect([useAuthStore().isAuthenticated, await listLargeCacheKeys()]).toEqual([false, [ownerMarkKey]])
})

test.each([
  ['takes the diary along, or another tab would go on showing it', false],
  ['asks about what is unsent', true],
])('a sign-out whose sign-in is refused on the way %s', async (_, hasUnsent) => {
  const gym = await startOnUsedPhone()
  const root = await mountRoot()
  await root.started()
  await root.shell.synchronizeClientReplica()
  vi.spyOn(useAuthStore(), 'attemptSilentRefresh').mockResolvedValue(null)
  gym.backend.failNext(hasUnsent ? '/add_day' : '/sync_client', 401)
  if (hasUnsent) root.log.queuePendingDayCreate(dayPayload(2))
  await root.shell.logout()
  expect([useAuthStore().isAuthenticated, root.signOut.unsentCount.value]).toEqual([false, hasUnsent ? 1 : 0])
  if (hasUnsent) await root.signOut.logoutAnyway()
  expect(await listLargeCacheKeys()).toEqual([ownerMarkKey])
})

test('a sign-out that the hanging storage carries out late ends the account, which nothing could be stored for', async () => {
  await startOnUsedPhone()
  const root = await mountRoot()
  await root.started()
  const release = await occupyStorage()
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] })
  onTestFinished(() => void vi.useRealTimers())
  const abort = vi.spyOn(IDBTransaction.prototype, 'abort').mockImplementation(() => {
    throw new DOMException('It is being committed', 'InvalidStateError')
  })
  const begin = vi.spyOn(IDBDatabase.prototype, 'transaction')
  const signOut = root.replica.cache.logout()
  await until(() => begin.mock.calls.length).toBeGreaterThan(0)
  vi.advanceTimersByTime(3000)
  await expect(signOut).rejects.toThrow()
  expect(root.log.days).toHaveLength(1)

  abort.mockRestore()
  release()
  await until(() => useAuthStore().isAuthenticated).toBe(false)
  expect([root.log.days, readLocalCacheValue(cacheOwnerKey)]).toEqual([[], null])
})

test('signing out also asks about what another tab has queued', async () => {
  const gym = await startOnUsedPhone()
  const root = await mountRoot()
  await root.started()
  await root.shell.synchronizeClientReplica()
  gym.setOnline(false)
  const otherTab = await gym.openTab()
  await otherTab.train(2, {})
  otherTab.scope.stop()

  await root.shell.logout()
  expect(root.signOut.unsentCount.value).toBeGreaterThanOrEqual(2)
  expect(root.replica.isAccountReady.value).toBe(true)
})

const changesElsewhere = [
  ['another account in another tab', () => writeLocalCacheValue(cacheOwnerKey, 'somebody else')],
  ['a sign-out in another tab', () => removeLocalCacheValue(cacheOwnerKey)],
] as const

test.each(changesElsewhere)('%s closes this tab’s account', async (_, change) => {
  await startOnUsedPhone()
  const root = await mountRoot()
  await root.started()
  change()
  window.dispatchEvent(new StorageEvent('storage', { key: cacheOwnerStorageKey }))
  expect([useAuthStore().isAuthenticated, root.log.days]).toEqual([false, []])
})

test.each(changesElsewhere)('%s ends also the sign-in of one whose start has failed', async (_, change) => {
  await startOnUsedPhone()
  const restoreStorage = failLargeCache('get')
  const root = await mountRoot()
  await until(() => root.startup.failed.value).toBe(true)
  change()
  window.dispatchEvent(new StorageEvent('storage', { key: cacheOwnerStorageKey }))
  restoreStorage()
  await root.startup.run()
  expect([useAuthStore().isAuthenticated, root.replica.appReady.value, root.log.days]).toEqual([false, true, []])
})

test('who has signed out stays so after a crash, until they come through the screens', async () => {
  const gym = await startOnUsedPhone()
  rememberProviderUid(gym.lifter.userId)
  const settingsBefore = Object.entries(localStorage)
  await (await gym.openTab()).cache.logout()

  for (const [key, value] of settingsBefore) localStorage.setItem(key, value)
  setActivePinia(createPinia())
  useAuthStore().resumeRememberedUser()
  const root = await mountRoot()
  const open = vi.fn()
  watch(root.replica.isAccountReady, open)
  expect(useAuthStore().isAuthenticated).toBe(true)
  await root.started()
  expect([open.mock.calls, useAuthStore().isAuthenticated]).toEqual([[], false])

  await root.loggedIn(gym.lifter.idToken())
  expect(root.log.days).toHaveLength(1)
})

test.each(['while the app runs', 'just before it starts'])(
  'a phone whose account can’t be signed in to any more is freed for another that signs in %s',
  async (moment) => {
    const gym = await startOnUsedPhone()
    gym.setOnline(false)
    const otherTab = await gym.openTab()
    await otherTab.train(2, {})
    otherTab.scope.stop()
    useAuthStore().clearCredential()
    gym.setOnline(true)

    const signIn = () => gym.backend.signIn()
    const early = moment === 'just before it starts' && signIn()
    const root = await mountRoot()
    await root.started()
    const other = early || signIn()
    await until(() => useNotificationStore().notifications[0]?.action?.label).toBe('Discard')
    expect(useAuthStore().isAuthenticated).toBe(false)
    await useNotificationStore().notifications[0]?.action?.run()
    expect(root.signOut.unsentCount.value).toBe(2)
    await root.signOut.logoutAnyway()
    expect([useNotificationStore().notifications, root.log.days]).toEqual([[], []])
    expect([root.replica.isAccountReady.value, root.replica.userId.value]).toEqual([true, other.userId])
  },
)

test.each([
  ['was signed out from elsewhere', 'ended', (gym: Gym) => replacePassword(gym.backend.db, gym.lifter.userId, '')],
  ['was deleted elsewhere', 'accountDeleted', (gym: Gym) => deleteIdentity(gym.backend.db, gym.lifter.userId)],
  [
    'was lost by the server',
    'ended',
    ({ backend, lifter }: Gym) => backend.db.run('delete from identities where id = ?', lifter.userId),
  ],
])('a phone whose account %s knows it, and keeps what is unsent', async (_, signInEnd, end) => {
  const gym = await startOnUsedPhone()
  const root = await mountRoot('/training/day/d1')
  await root.started()
  await root.shell.synchronizeClientReplica()
  end(gym)
  root.log.queuePendingDayCreate(dayPayload(2))
  await until(() => useAuthStore().isAuthenticated).toBe(false)
  expect(lastSignInEnd()).toBe(signInEnd)
  expect(await countStoredChanges()).toBe(1)
})

test('who is signed out in mid-workout goes on there after the next sign-in, unless somebody else signs in', async () => {
  const gym = await startOnUsedPhone()
  const root = await mountRoot('/training/day/d1')
  await root.started()
  await root.shell.synchronizeClientReplica()
  useAuthStore().clearCredential()
  await until(root.path).toBe('/training')
  await root.loggedIn(gym.lifter.idToken())
  await until(root.path).toBe('/training/day/d1')

  useAuthStore().clearCredential()
  await until(root.path).toBe('/training')
  const other = gym.backend.createAccount()
  await ApiClient.saveUserProfile(other.credential, onboardingPayload)
  recordAccountEntry(other.credential, 16, '2026-09-19')
  await root.loggedIn(other.idToken())
  expect([root.replica.userId.value, root.path()]).toEqual([other.userId, '/training'])

  await root.router.push('/training/records')
  writeLocalCacheValue(cacheOwnerKey, gym.lifter.userId)
  window.dispatchEvent(new StorageEvent('storage', { key: cacheOwnerStorageKey }))
  await until(root.path).toBe('/training')
  await root.loggedIn(gym.lifter.idToken())
  expect([root.replica.userId.value, root.path()]).toEqual([gym.lifter.userId, '/training'])
})

test('a synchronisation long after a deletion without an answer shows that the account lives', async () => {
  const gym = await startOnUsedPhone()
  const { userId } = gym.lifter
  await noteDeletionAsked(userId, Date.now() - 3_600_000)
  const root = await mountRoot()
  await root.started()
  await until(() => isDeletionAsked(userId)).toBe(false)
})

test.each([
  ['the account, all of it goes', (gym: Gym) => deleteIdentity(gym.backend.db, gym.lifter.userId), 0],
  ['the password, all of it stays', (gym: Gym) => replacePassword(gym.backend.db, gym.lifter.userId, ''), 1],
])('when a sign-in ends after a deletion without an answer, with %s', async (_, end, unsentCount) => {
  const gym = await startOnUsedPhone()
  const root = await mountRoot()
  await root.started()
  await root.shell.synchronizeClientReplica()
  await noteDeletionAsked(gym.lifter.userId, Date.now())
  end(gym)
  root.log.queuePendingDayCreate(dayPayload(2))
  await until(() => useAuthStore().isAuthenticated).toBe(false)
  await until(countStoredChanges).toBe(unsentCount)
  expect((await listLargeCacheKeys()).length > 1).toBe(unsentCount > 0)
  expect(root.signInEnd.value).toBe(unsentCount > 0 ? 'ended' : 'accountDeleted')
})

test('a start during which the account goes makes way for the next sign-in', async () => {
  const gym = await startOnUsedPhone()
  const root = await mountRoot()
  await wipeAccount(root.replica.stores, { uid: gym.lifter.userId })
  await root.started()
  expect(root.replica.appReady.value).toBe(false)
  useAuthStore().clearCredential()
  await until(() => root.replica.appReady.value).toBe(true)
})

test('an account that is emptied while it stays signed in opens anew', async () => {
  const gym = await startOnUsedPhone()
  const root = await mountRoot()
  await root.started()
  const ask = vi.spyOn(ApiClient, 'syncClient')
  await wipeAccount(root.replica.stores, { uid: gym.lifter.userId, staysSignedIn: true })
  await until(() => root.log.days.length).toBe(1)
  expect(ask.mock.lastCall?.[1].knownClientDataKey).toBeNull()
})

test('the route follows a day that gets another id, and leaves one that the backend doesn’t know', async () => {
  const gym = await startOnUsedPhone()
  gym.setOnline(false)
  const root = await mountRoot()
  await root.started()
  root.log.queuePendingDayCreate(dayPayload(2))
  await root.router.push('/training/day/d2')
  await root.router.push(`/training/day/d2/drill/${bench}/log`)
  root.log.rekeyClientDayId('d2', 'server')
  await until(root.path).toBe(`/training/day/server/drill/${bench}/log`)
  root.router.back()
  await until(root.path).toBe('/training/day/server')

  gym.setOnline(true)
  await root.router.push('/training/day/unknown')
  await until(root.path).toBe('/training')
})
