/*
 * Runs the refreshes that a user starts by hand, each of which synchronises first and reads days
 * again only if that gave 'synced'. Days read anew are saved to the cache before the histories of
 * their drills are invalidated. Both paths capture the account before their first wait and check
 * it after later ones, so that a result is not applied to another account.
 */
import { ref } from 'vue'
import { distinct } from '@/domain/basics/lists'
import { wasSetRefused } from '@/domain/sets/optimistic-sync'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { isOffline } from '@/services/api/network-status'
import type { ReplicaSession } from './replica-session'
import type { ReplicaSync } from './replica-sync'

export interface DayRefreshResult {
  status: 'updated' | 'missing' | 'offline' | 'deferred' | 'failed'
  recommendationRefreshPending: boolean
}

/**
 * Keyed by the list of sets, not by the day: the answer holds as long as a changed set comes with
 * a new list, and goes when the list does.
 */
const failureBySets = new WeakMap<TrainingDay['exercises'], boolean>()

/** Whether the backend has refused a set of this day. Remembered, as every change of the log asks it of all days. */
export function hasFailedSet({ exercises }: TrainingDay): boolean {
  const known = failureBySets.get(exercises)
  // False is a remembered answer too, so only undefined leads to a new search.
  if (known !== undefined) return known
  const hasFailed = exercises.some(wasSetRefused)
  failureBySets.set(exercises, hasFailed)
  return hasFailed
}

const drillIdsOf = (day: TrainingDay | null) => day?.exercises.map((set) => set.drillId) ?? []

/** The refreshes that the user asks for: the status banner's retry, and pulling a day down. */
export function createExplicitRefresh(session: ReplicaSession, sync: ReplicaSync) {
  const { cache, credential } = session
  const { trainingLog: log, drillInsightsStore: insights } = session.stores
  const isRetrying = ref(false)

  const refetchDay = (dayId: string) => log.fetchDayById(credential.value, dayId, { force: true })

  /** Sends refused sets once more, synchronises, and then reads their days again. */
  async function reconcileFailedSets(): Promise<{ refreshedDayIds: string[]; failedDayIds: string[] }> {
    // Noted before the resend, after which these sets may no longer count as refused.
    const dayIds = log.days.filter(hasFailedSet).map((day) => day.dayId)
    await log.resendRefusedSets()
    const { status } = await sync.synchronizeClientReplica({ explicitRetry: true })
    // One failed read does not stop the others, and results keep the order of the ids: if a is
    // read and b rejects, a is refreshed and b failed. Without a sync both lists stay empty.
    const reads = status === 'synced' ? await Promise.allSettled(dayIds.map(refetchDay)) : []
    return {
      refreshedDayIds: dayIds.filter((_, index) => reads[index]?.status === 'fulfilled'),
      failedDayIds: dayIds.filter((_, index) => reads[index]?.status === 'rejected'),
    }
  }

  async function retryClientReplicaSync(): Promise<void> {
    // A second call during a retry returns at once, without waiting for the first.
    if (isRetrying.value || !credential.value) return
    isRetrying.value = true
    try {
      const isCurrent = session.captureAccount()
      // Taken first: a set that was deleted elsewhere, whose drill's statistics are wrong, is gone afterwards.
      const drillIds = log.days.filter(hasFailedSet).flatMap(drillIdsOf)
      const { refreshedDayIds, failedDayIds } = await reconcileFailedSets()
      if (refreshedDayIds.length > 0 && isCurrent()) {
        await cache.saveTrainingCache()
        const refreshedDrillIds = refreshedDayIds.flatMap((dayId) => drillIdsOf(log.getDayById(dayId)))
        // Asked again because saving was a wait. Drills from before and after the read are joined,
        // so one whose set has vanished is covered too.
        if (isCurrent()) insights.invalidateCachedHistories(distinct([...drillIds, ...refreshedDrillIds]))
      }
      if (failedDayIds.length > 0) {
        console.warn('[TovrikSync] Failed to reconcile days with rejected local sets', { dayIds: failedDayIds })
      }
    } finally {
      isRetrying.value = false
    }
  }

  async function refreshDay(dayId: string, isCurrent: () => boolean): Promise<DayRefreshResult['status']> {
    try {
      const day = await refetchDay(dayId)
      // An account change during the read is reported as failed, even though the read itself
      // succeeded.
      if (!isCurrent()) return 'failed'
      if (!day) return 'missing'
      // So 'updated' also means that the cache was saved.
      if (!(await cache.saveTrainingCache()) || !isCurrent()) return 'failed'
      // The drill of the route is added because the day may hold no set of it.
      insights.invalidateCachedHistories([log.routeContext.drillId, ...drillIdsOf(day)])
      return 'updated'
    } catch (error) {
      // Asked only once something has thrown: being offline is then a plain status and is not
      // logged as an error.
      if (isOffline()) return 'offline'
      console.error('[TovrikSync] Failed to refresh current day after replica synchronization', { dayId, error })
      return 'failed'
    }
  }

  async function refreshDayFromBackend(dayId: string): Promise<DayRefreshResult> {
    const isCurrent = session.captureAccount()
    const { status, recommendationRefreshPending } = await sync.synchronizeClientReplica({ explicitRetry: true })
    // Any other outcome of the synchronisation is handed on as it is, and the day is not read.
    if (status !== 'synced') return { status, recommendationRefreshPending }
    return { status: isCurrent() ? await refreshDay(dayId, isCurrent) : 'failed', recommendationRefreshPending }
  }

  return { isRetrying, retryClientReplicaSync, refreshDayFromBackend }
}
