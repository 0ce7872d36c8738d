import './device-globals'
import { createPinia, setActivePinia } from 'pinia'
import { effectScope } from 'vue'
import type { ClientDataManifest } from '@/domain/sync/client-data-manifest'
import { ApiClient } from '@/services/api/api-client'
import { makeLocalIdentity } from '@/services/auth/credentials'
import { type DeviceReplica, useDeviceReplica } from '@/training-log/sync/device-replica'
import { hydrateLocalAppState } from '@/training-log/sync/local-app-state'
import { type Figure, timedAsync } from './figures'
import { dayCount, referenceDay } from './reference-days'

const manifest: ClientDataManifest = {
  clientDataKey: 'key',
  catalogVersion: 'version',
  sourceMutationRevision: 1,
  domainRevisions: { core: 1, catalog: 1, training: 1, planning: 1, health: 1 },
  recommendationSnapshotKey: null,
  recommendationProfileReady: false,
  recommendationReady: false,
}

async function startApp(): Promise<DeviceReplica> {
  setActivePinia(createPinia())
  const replica = effectScope().run(() => useDeviceReplica())
  if (!replica) throw new Error('The replica did not start')
  replica.stores.authStore.credential = makeLocalIdentity('lifter')
  replica.isMounted.value = true
  await hydrateLocalAppState(replica)
  return replica
}

async function synchronize(replica: DeviceReplica): Promise<void> {
  const { status } = await replica.synchronizeClientReplica()
  if (status !== 'synced') throw new Error(`The run ended as ${status}`)
}

async function countWrites(work: () => Promise<unknown>): Promise<number> {
  const { put } = IDBObjectStore.prototype
  let count = 0
  IDBObjectStore.prototype.put = function (...request) {
    count += 1
    return put.apply(this, request)
  }
  await work()
  IDBObjectStore.prototype.put = put
  return count
}

/** The device's share alone: the backend answers at once that nothing has changed. */
export async function measure(): Promise<Figure[]> {
  ApiClient.syncClient = async () => ({
    manifest,
    unchanged: true,
    retryRequired: false,
    refreshPending: false,
    recommendationStartupManifest: null,
  })
  const first = await startApp()
  first.stores.trainingLog.hydrateCachedDays(Array.from({ length: dayCount }, (_, age) => referenceDay(age)))
  first.appReady.value = true
  await synchronize(first)

  const coldStart = await timedAsync('reading the cached history at a cold start', 1000, startApp, 3)
  const replica = await startApp()
  replica.appReady.value = true
  const idleRun = () => synchronize(replica)
  let edits = 0
  function saveOneChange() {
    replica.stores.trainingLog.applyDayPatch('day-0', { note: `Edit ${edits++}` })
    return replica.cache.saveTrainingCache()
  }

  return [
    coldStart,
    {
      name: 'writes of the first run, when nothing is new',
      value: await countWrites(idleRun),
      goal: 0,
      unit: 'writes',
    },
    await timedAsync('a run that finds nothing new', 10, idleRun),
    await timedAsync('saving the cache after a change of one day', 50, saveOneChange),
  ]
}
