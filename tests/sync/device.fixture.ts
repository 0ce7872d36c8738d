import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { IDBFactory } from 'fake-indexeddb'
import { createPinia, setActivePinia } from 'pinia'
import { expect, onTestFinished, vi } from 'vitest'
import { effectScope } from 'vue'
import type { AddExerciseRequest } from '@/domain/api/set-wire'
import { raiseAccountGeneration } from '@/services/account/account-generation'
import { ApiClient } from '@/services/api/api-client'
import { allEarlierWrites } from '@/services/cache/large-cache-order'
import { writeFor } from '@/services/cache/owner-mark'
import { useDeviceReplica } from '@/training-log/sync/device-replica'
import { hydrateLocalAppState } from '@/training-log/sync/local-app-state'
import { pendingEntriesWaitMs, projectionWaitMs } from '@/training-log/sync/sync-rounds'
import type { BackendOptions } from '../../server/backend'
import { onboardingPayload } from '../backend/account.fixture'
import { at, dayPayload, setPayload } from '../backend/training.fixture'
import { startBackend, type TestAccount } from '../support/backend'

/** What outlives the app on one phone. */
export function newPhone() {
  return { database: new IDBFactory(), settings: {} as Record<string, string> }
}

export type Phone = ReturnType<typeof newPhone>

/** Gives the process this phone's storage, and empty stores. */
export function pickUp(phone: Phone): void {
  // Else the process would remember what the last phone, or the test itself, has heard from the backend.
  raiseAccountGeneration()
  vi.stubGlobal('indexedDB', phone.database)
  localStorage.clear()
  sessionStorage.clear()
  for (const [key, value] of Object.entries(phone.settings)) localStorage.setItem(key, value)
  setActivePinia(createPinia())
}

/** Ends all work under way, as the death of the app does, and keeps what had reached the storage. */
async function putDown(phone: Phone): Promise<void> {
  phone.settings = Object.fromEntries(Object.keys(localStorage).map((key) => [key, localStorage.getItem(key) ?? '']))
  raiseAccountGeneration()
  await allEarlierWrites()
}

function useConnection() {
  const online = vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(true)
  onTestFinished(() => online.mockRestore())
  return (isOnline: boolean) => {
    online.mockReturnValue(isOnline)
    window.dispatchEvent(new Event(isOnline ? 'online' : 'offline'))
  }
}

/**
 * Takes the wall clock out of a test. The pauses within a run end at once. Every other timer (the delayed cache
 * save, polls, retries, time-outs) never fires, so that a slow machine can't slip one in between two steps.
 */
export function stopTimers(): void {
  const start = globalThis.setTimeout
  const pausesMs = [0, projectionWaitMs, pendingEntriesWaitMs]
  const timers = vi
    .spyOn(globalThis, 'setTimeout')
    .mockImplementation((task, delayMs = 0) => start(pausesMs.includes(delayMs) ? task : () => {}, 0))
  onTestFinished(() => timers.mockRestore())
}

/** The local backend with an onboarded lifter, and the means to run their app on one phone after another. */
export async function startGym(options?: Partial<BackendOptions>) {
  const backend = await startBackend({ hasSmallCatalogue: true, ...options })
  backend.setNow(at(20))
  const lifter = backend.createAccount()
  await ApiClient.saveUserProfile(lifter.credential, onboardingPayload)
  for (const level of ['warn', 'error', 'info'] as const) vi.spyOn(console, level).mockImplementation(() => {})
  onTestFinished(async () => {
    // Else what is still under way would reach the next test's backend, or its phone.
    raiseAccountGeneration()
    // Else a later write would bring back from the phone how far this backend had come. The next test's backend, which gives
    // its lifter the same id, would take that for lost data.
    writeFor(null)
    await allEarlierWrites()
    vi.restoreAllMocks()
  })

  /** Starts the app on the storage at hand, as far as its cached content. */
  async function openTab(account: TestAccount = lifter) {
    setActivePinia(createPinia())
    backend.signIn(account)
    const scope = effectScope()
    onTestFinished(() => scope.stop())
    const replica = scope.run(() => useDeviceReplica())
    if (!replica) throw new Error('The scope has ended')
    replica.isMounted.value = true
    await hydrateLocalAppState(replica)
    replica.appReady.value = true
    const log = replica.stores.trainingLog

    return {
      ...replica,
      log,
      scope,
      /** A run and the download that follows it. Gives the run's status. */
      async sync() {
        const { status } = await replica.synchronizeClientReplica({ explicitRetry: true })
        if (status === 'synced') await replica.preparation.prepare()
        return status
      },
      async train(day: number, ...sets: Partial<AddExerciseRequest>[]) {
        log.queuePendingDayCreate(dayPayload(day))
        for (const [index, fields] of sets.entries()) await log.addExercise(setPayload(day, index + 1, fields))
      },
      /** Each day with its sets: "d1: 8 5" are two sets of eight and five repetitions. */
      diary: () => log.days.map((day) => `${day.dayId}: ${day.exercises.map((set) => set.repetitions).join(' ')}`),
    }
  }

  async function open(phone: Phone, account?: TestAccount) {
    pickUp(phone)
    const app = await openTab(account)
    async function kill() {
      app.scope.stop()
      await putDown(phone)
    }
    return { ...app, kill }
  }

  /** A phone that has the whole account, with the app running. */
  async function openSynced(phone = newPhone()) {
    const app = await open(phone)
    await app.sync()
    return app
  }

  /** A workout that reaches the backend from somewhere else. */
  async function trainElsewhere(day: number, ...repetitions: number[]) {
    await ApiClient.addDay(lifter.credential, dayPayload(day))
    for (const [index, count] of repetitions.entries()) {
      await ApiClient.addExercise(lifter.credential, setPayload(day, index + 1, { repetitions: count }))
    }
  }

  const repetitionsOnServer = async (day: number) =>
    (await ApiClient.fetchDay(lifter.credential, `d${day}`)).day.exercises.map((set) => set.repetitions)

  return { backend, lifter, open, openTab, openSynced, trainElsewhere, repetitionsOnServer, setOnline: useConnection() }
}

export type Gym = Awaited<ReturnType<typeof startGym>>
export type App = Awaited<ReturnType<Gym['open']>>

/** A run ends at the first change that must wait for another; in the app, the next one follows by itself. */
export async function syncUntilSettled(app: Pick<App, 'sync'>): Promise<void> {
  let status = await app.sync()
  for (let run = 0; run < 30 && status !== 'synced'; run++) status = await app.sync()
  expect(status).toBe('synced')
}

/** Runs the app on one phone after another, each until nothing is left to send. */
export async function syncInTurn(gym: Gym, phones: readonly Phone[]): Promise<void> {
  for (const phone of phones) {
    const app = await gym.open(phone)
    await syncUntilSettled(app)
    await app.kill()
  }
}

/** A gym whose server can be set back to a copy of its data. No timer fires in the test. */
export async function startGymWithFile() {
  const folder = mkdtempSync(join(tmpdir(), 'tovrik-'))
  const gym = await startGym({ dataFile: join(folder, 'diary.db') })
  onTestFinished(() => rmSync(folder, { recursive: true }))
  stopTimers()
  return gym
}

/** A phone that holds one workout, "d1", with a set for each of these repetitions. No timer fires in the test. */
export async function openWithWorkout(...repetitions: number[]) {
  const gym = await startGym()
  stopTimers()
  await gym.trainElsewhere(1, ...repetitions)
  const phone = newPhone()
  return { gym, phone, app: await gym.openSynced(phone) }
}
