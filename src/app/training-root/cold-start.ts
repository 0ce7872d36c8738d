import { whenIdle } from '@/services/after-paint'
import { isOffline } from '@/services/api/network-status'
import { logPerfEvent } from '@/services/api/perf-debug'
import { redactedError } from '@/services/errors/describe-error'
import { evictDerivedCaches, requestPersistentStorage } from '@/training-log/cache/storage-upkeep'
import type { DeviceReplica } from '@/training-log/sync/device-replica'
import { recordSyncDiagnostic } from '@/training-log/sync/sync-diagnostics'
import type { AccountOpening } from './account-opening'
import type { TrainingRootApi } from './use-training-root-api'

async function makeRoomInStorage(): Promise<void> {
  const { evicted, usageRatio = 0 } = await evictDerivedCaches()
  if (evicted === 0) return
  const message = `Evicted ${evicted} derived cache entries at ${Math.round(usageRatio * 100)}% usage`
  recordSyncDiagnostic({ phase: 'cache_evicted', pendingBefore: 0, pendingAfter: 0, message })
}

async function initializeOnline(replica: DeviceReplica, api: TrainingRootApi, isInitialized: boolean): Promise<void> {
  const { authStore } = replica.stores
  if (!isInitialized) await authStore.initialize()
  if (!authStore.isAuthenticated) return
  try {
    await authStore.refreshCredential()
  } catch (error) {
    console.warn('[TrainingRoot] refreshCredential failed', redactedError(error))
  }
  if (!authStore.isAuthenticated) return
  await replica.synchronizeClientReplica()
  await api.redirectCompletedOnboardingToHome()
  logPerfEvent('startup:online-initialization-complete')
}

/**
 * From the loader to the content. What the device has cached shows before any network work, and a page that
 * `mayShowEarly` even before the older days are read.
 */
export async function startTrainingRoot(
  replica: DeviceReplica,
  api: TrainingRootApi,
  opening: AccountOpening,
  mayShowEarly: () => boolean,
): Promise<void> {
  const { authStore, trainingLog: log } = replica.stores
  replica.startupPhase.value = 'account'
  logPerfEvent('startup:mounted')
  const hadStoredCredential = authStore.isAuthenticated
  if (!hadStoredCredential) await authStore.initialize()
  const showEarly = async () => {
    if (!log.hasFetchedDays || !log.userProfile || !mayShowEarly()) return
    await opening.showContent()
    // A tap that follows at once goes before the older days.
    await new Promise<void>(whenIdle)
  }
  await opening.hydrate(showEarly).catch((error: unknown) => {
    // An account that had to give way to another's unsent changes is signed out by now, and the welcome shows.
    if (authStore.isAuthenticated) throw error
  })
  void requestPersistentStorage()
  void makeRoomInStorage()
  // Who left the onboarding goes on with it, also offline: without the body weight it asks for, no workout starts.
  const mayBeNewcomer = log.offlineDayRevisions !== null && log.days.length === 0
  await (mayBeNewcomer ? api.routeByProfile() : api.redirectCompletedOnboardingToHome())

  if (authStore.isAuthenticated && log.hasFetchedDays) await opening.showContent()
  if (replica.isAccountReady.value && !isOffline()) await initializeOnline(replica, api, !hadStoredCredential)
  else if (hadStoredCredential) void authStore.initialize()
  logPerfEvent('startup:first-render-ready', {
    hadStoredCredential,
    authenticated: authStore.isAuthenticated,
    cachedDayCount: log.days.length,
  })
  await opening.showContent()
  if (replica.appReady.value) logPerfEvent('startup:first-paint')
}
