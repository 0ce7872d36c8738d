import { computed, ref, watch } from 'vue'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { bodyMetricKeys } from '@/domain/health/body-metric'
import { isValidRecommendationSnapshot } from '@/domain/plans/snapshot-check'
import type { DayRevisionIndex } from '@/domain/training-days/stale-days'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { nextPaint } from '@/services/after-paint'
import { ApiClient } from '@/services/api/api-client'
import { isOffline } from '@/services/api/network-status'
import type { AccountStores } from '../cache/account-stores'
import { downloadOfflineHistory } from './offline-history'
import type { ReplicaSession } from './replica-session'

function drillsWithoutDetail({ catalogStore }: AccountStores): DrillRecord[] {
  return catalogStore.drills.filter((drill) => !catalogStore.hasDrillDetail(drill.id))
}

/** Whether the stores hold all that the app needs without a network. */
function useOfflineCompleteness(stores: AccountStores) {
  const { trainingLog: log, catalogStore, bodyMetricsStore } = stores
  // On its own, because the check hashes the whole snapshot.
  const hasEvidence = computed(() => isValidRecommendationSnapshot(log.homeRecommendationEvidence))
  return computed(
    () =>
      hasEvidence.value &&
      catalogStore.isLoaded &&
      drillsWithoutDetail(stores).length === 0 &&
      log.isHistoryComplete &&
      bodyMetricKeys.every((key) => bodyMetricsStore.completeHistoryMetricKeys.includes(key)),
  )
}

async function fetchDayBatch(credential: string, dayIds: string[]): Promise<TrainingDay[]> {
  const reply = await ApiClient.fetchDayBatch(credential, dayIds)
  if (!reply?.success || !Array.isArray(reply.days)) throw new Error('Offline history unavailable')
  return reply.days
}

/** Downloads in the background what offline use needs: every day's sets, all measurements, every drill's texts. */
export function useOfflinePreparation(session: ReplicaSession) {
  const { stores, credential } = session
  const { trainingLog: log, catalogStore, bodyMetricsStore } = stores
  const preparing = ref(false)
  const failed = ref(false)
  /** The days still to download. */
  const remaining = ref(0)
  const isComplete = useOfflineCompleteness(stores)
  let generation = 0
  let running: Promise<void> | null = null
  let isRerunDue = false
  let hasUnsavedDrillDetail = false

  function startAfresh(): void {
    generation += 1
    preparing.value = false
    failed.value = false
    isRerunDue = false
    hasUnsavedDrillDetail = false
  }
  watch(session.userId, startAfresh, { flush: 'sync' })

  function downloadDays(index: DayRevisionIndex, isCurrent: () => boolean): Promise<boolean> {
    const isNoOlderThanHeld = (day: TrainingDay) =>
      (log.getDayById(day.dayId)?.detailRevision ?? 0) <= (day.revision ?? 0)
    return downloadOfflineHistory({
      index,
      isCurrent,
      getDay: log.getDayById,
      fetchDays: (dayIds) => fetchDayBatch(credential.value, dayIds),
      mergeDays: (days) => log.mergeFetchedDays(days.filter(isNoOlderThanHeld)),
      isProtected: (dayId) =>
        log.pendingDayMutations.some((entry) => entry.dayId === dayId) ||
        log.getPendingExerciseMutationsForDay(dayId).length > 0,
      yieldToUi: nextPaint,
      persist: session.cache.saveTrainingCache,
      progress: (count) => (remaining.value = count),
    })
  }

  async function downloadDrillDetails(isCurrent: () => boolean): Promise<void> {
    const isSameAccount = session.captureAccount()
    const copies = new Map<DrillRecord, unknown>()
    try {
      for (const drill of drillsWithoutDetail(stores)) {
        const reply = await ApiClient.fetchDrill(drill.id, credential.value)
        if (!isCurrent()) return
        if (!reply?.drill) throw new Error(`Offline exercise detail ${drill.id} unavailable`)
        copies.set(drill, reply.drill)
      }
    } finally {
      // A set that is logged meanwhile interrupts the download. What has come by then is kept.
      if (copies.size > 0 && isSameAccount()) {
        catalogStore.addDrillDetails(copies)
        hasUnsavedDrillDetail = true
      }
    }
    if (!hasUnsavedDrillDetail) return
    if (!(await catalogStore.persistCatalogCache())) throw new Error('Offline catalog detail could not be saved')
    hasUnsavedDrillDetail = false
  }

  async function downloadAll(index: DayRevisionIndex, isCurrent: () => boolean): Promise<void> {
    const hasWholeHistory = await downloadDays(index, isCurrent)
    if (isCurrent()) await session.cache.bindOlderDays()
    for (const key of bodyMetricKeys) {
      if (isCurrent()) await bodyMetricsStore.loadCompleteMetricHistory(credential.value, key, isCurrent)
    }
    if (isCurrent()) await downloadDrillDetails(isCurrent)
    if (!isCurrent()) return
    log.hasFullHistoryLoaded = hasWholeHistory
    if (hasWholeHistory) log.hasMoreOlderDays = false
  }

  async function prepareOnce(): Promise<void> {
    const startedIn = generation
    const index = log.offlineDayRevisions
    const isSameAccount = session.captureAccount()
    const isCurrent = () =>
      log.offlineDayRevisions === index &&
      generation === startedIn &&
      isSameAccount() &&
      session.appReady.value &&
      !isOffline()
    if (!index || !isCurrent()) return

    preparing.value = true
    failed.value = false
    try {
      await downloadAll(index, isCurrent)
    } catch (error) {
      if (generation !== startedIn || isOffline()) return
      failed.value = true
      console.warn('[OfflinePreparation] Preparation paused; saved data retained', error)
    } finally {
      if (generation === startedIn) preparing.value = false
    }
  }

  async function runWhileDue(): Promise<void> {
    do {
      isRerunDue = false
      await prepareOnce()
    } while (isRerunDue)
    running = null
  }

  /** Starts a preparation; during one, asks for another after it. Never rejects. */
  function prepare(): Promise<void> {
    isRerunDue = true
    running ??= runWhileDue()
    return running
  }

  // Days that are still being read from the device are not missing from it.
  const incomplete = computed(() => preparing.value || failed.value || !(log.isReadingHistory || isComplete.value))
  return { prepare, preparing, failed, remaining, incomplete }
}
