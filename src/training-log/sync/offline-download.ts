/*
 * Fetches what the device lacks for use without a network, and stores it. One run goes through the
 * days, then the complete history of each body metric, then the drills without detail, and asks
 * `isCurrent` between these steps. A failed step rejects the run and skips the rest, except for
 * the binding of older days, which only warns.
 */
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { bodyMetricKeys } from '@/domain/health/body-metric'
import type { DayRevisionIndex } from '@/domain/training-days/stale-days'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { nextPaint } from '@/services/after-paint'
import { ApiClient } from '@/services/api/api-client'
import { isRefusedSet } from '../queues/unsent-changes'
import { drillsWithoutDetail } from './offline-completeness'
import { downloadOfflineHistory } from './offline-history'
import type { ReplicaSession } from './replica-session'

/** Returns early, with what it has by then, once `isCurrent` turns false. */
export type OfflineDownload = (index: DayRevisionIndex, isCurrent: () => boolean) => Promise<void>

/**
 * A failed or malformed reply becomes an error here, so it cannot pass for an empty batch.
 */
async function fetchDayBatch(credential: string, dayIds: string[]): Promise<TrainingDay[]> {
  const reply = await ApiClient.fetchDayBatch(credential, dayIds)
  if (!reply?.success || !Array.isArray(reply.days)) throw new Error('Offline history unavailable')
  return reply.days
}

/** Downloads what one account lacks for offline use. `showRemaining` hears how many days are still to come. */
export function createOfflineDownload(
  session: ReplicaSession,
  showRemaining: (dayCount: number) => void,
): OfflineDownload {
  const { stores, credential } = session
  const { trainingLog: log, catalogStore, bodyMetricsStore } = stores
  // Outlives a single run: details that were added but not yet saved are saved by a later run,
  // even if that one fetches nothing.
  let hasUnsavedDrillDetail = false

  function downloadDays(index: DayRevisionIndex, isCurrent: () => boolean): Promise<void> {
    // A day held with detail revision 5 refuses a fetched revision 4 and takes 5. A day that is
    // not held counts as 0, and so takes what comes.
    const isNoOlderThanHeld = (day: TrainingDay) =>
      (log.getDayById(day.dayId)?.detailRevision ?? 0) <= (day.revision ?? 0)
    return downloadOfflineHistory({
      index,
      isCurrent,
      getDay: log.getDayById,
      fetchDays: (dayIds) => fetchDayBatch(credential.value, dayIds),
      mergeDays: (days) => log.mergeFetchedDays(days.filter(isNoOlderThanHeld)),
      // A refused set may stay for long. It is laid over whatever comes.
      isProtected: (dayId) =>
        log.pendingDayMutations.some((entry) => entry.dayId === dayId) ||
        log.getPendingExerciseMutationsForDay(dayId).some((entry) => !isRefusedSet(entry)),
      yieldToUi: nextPaint,
      persist: session.cache.saveTrainingCache,
      progress: showRemaining,
    })
  }

  async function downloadDrillDetails(isCurrent: () => boolean): Promise<void> {
    // Asked apart from `isCurrent`, which may turn false while the account stays the same. Only a
    // change of account makes the fetched details useless.
    const isSameAccount = session.captureAccount()
    const copies = new Map<DrillRecord, unknown>()
    try {
      for (const drill of drillsWithoutDetail(stores)) {
        const reply = await ApiClient.fetchDrill(drill.id, credential.value)
        // The `finally` block still runs on this return, but the save below does not. The flag
        // then stays set for the next run.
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
    // Cleared only after a successful save, so a failed one is tried again.
    hasUnsavedDrillDetail = false
  }

  /** Only makes the next start faster, so its failure interrupts no download. */
  const bindOlderDays = (): Promise<void> =>
    session.cache.bindOlderDays().catch((error: unknown) => {
      console.warn('[OfflinePreparation] Could not bind the older days', error)
    })

  return async function download(index, isCurrent) {
    await downloadDays(index, isCurrent)
    if (isCurrent()) await bindOlderDays()
    for (const key of bodyMetricKeys) {
      if (isCurrent()) await bodyMetricsStore.loadCompleteMetricHistory(credential.value, key, isCurrent)
    }
    if (isCurrent()) await downloadDrillDetails(isCurrent)
  }
}
