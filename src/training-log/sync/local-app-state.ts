import { roundTo } from '@/domain/basics/numbers'
import { captureAccountGeneration } from '@/services/account/account-generation'
import { logPerfEvent } from '@/services/api/perf-debug'
import { restoreTypedRecords } from '@/services/cache/typed-records'
import type { AccountStores } from '../cache/account-stores'
import { completeCachedTrainingState, hydrateCachedTrainingState } from '../cache/cached-training-state'
import { isRefusedSet } from '../queues/unsent-changes'
import { hydratePendingMutationQueues } from './offline-stores'
import type { ReplicaSession } from './replica-session'

/**
 * A set that is cached as waiting though nothing of its day waits to be sent was confirmed or deleted just before the app
 * died, or by another tab.
 */
export function distrustDaysWithOrphanedSets({ trainingLog: log }: AccountStores): void {
  for (const { dayId, exercises } of log.days) {
    const holdsWaitingSet = exercises.some((set) => set.optimisticSyncStatus === 'pending')
    if (holdsWaitingSet && log.getPendingExerciseMutationsForDay(dayId).every(isRefusedSet)) log.distrustDay(dayId)
  }
}

/**
 * Proves that the device's data is the signed-in user's, and fills the stores and queues with what the home screen needs.
 * Rejects when the storage fails, or another account's changes are in the way: what an account opened without, its next
 * save would overwrite.
 */
export async function hydrateLeadingState(session: ReplicaSession): Promise<void> {
  const { stores, cache } = session
  const userId = session.userId.value
  if (!userId) return
  const startedAtMs = performance.now()
  const isSameUser = () => session.userId.value === userId

  session.readyAccountId.value = ''
  stores.trainingLog.markRecommendationStartupManifestUnconfirmed()
  // Not awaited: the loader is painted while the storage is being read.
  void session.advancePhase('local')
  await cache.finishInterruptedCacheReset()
  if (!isSameUser()) return
  await cache.validateCacheOwnership()

  // Only from here: clearing another account's data crosses a boundary itself.
  const isSameGeneration = captureAccountGeneration()
  // A start that failed has left its exercises. Another tab may have stored new ones by the time of the next try.
  const rereadExercises = async () => stores.catalogStore.isLoaded && stores.catalogStore.rereadCatalogCache()
  let unsentPlanIds: readonly string[] = []
  const hydrateRecords = async () => {
    const [record] = await Promise.all([
      hydrateCachedTrainingState(stores, cache),
      restoreTypedRecords(isSameGeneration),
    ])
    unsentPlanIds = record?.unsentPlanIds ?? []
  }
  for (const hydrate of [rereadExercises, hydrateRecords, () => hydratePendingMutationQueues(stores)]) {
    if (isSameUser()) await hydrate()
    if (!isSameUser() || !isSameGeneration()) return
  }
  for (const plans of [stores.programStore, stores.sessionTemplateStore]) plans.settleUnqueuedPlans(unsentPlanIds)
  session.readyAccountId.value = userId
  logPerfEvent('startup:local-state-ready', {
    durationMs: roundTo(performance.now() - startedAtMs, 2),
    cachedDayCount: stores.trainingLog.days.length,
    cachedDrillCount: stores.catalogStore.drills.length,
  })
}

/** Follows `hydrateLeadingState`, and makes the history whole. Rejects when the storage fails. */
export async function hydrateRemainingState({ stores, cache, isAccountReady }: ReplicaSession): Promise<void> {
  if (!isAccountReady.value) return
  await completeCachedTrainingState(stores, cache)
  if (!isAccountReady.value) return
  distrustDaysWithOrphanedSets(stores)
  stores.trainingLog.followChangedWeighings()
  // The lifter's first change makes the queue whole on the disk. The days must count as old there by then.
  if (stores.trainingLog.lacksQueuedSets()) await cache.saveTrainingCache()
  // A set that was logged just before the app died lies in the queue alone. Should that be damaged, the diary must have it.
  else if (stores.trainingLog.pendingExerciseMutations.length > 0) void cache.saveTrainingCache()
}

export async function hydrateLocalAppState(session: ReplicaSession): Promise<void> {
  await hydrateLeadingState(session)
  await hydrateRemainingState(session)
}
