import { buildLocalDrillInsights } from '@/domain/drill-insights/local-drill-insights'
import { normalizeInsightParams } from '@/domain/drill-insights/request-key'
import { calendarDateInZone, timeZoneOrDefault } from '@/domain/time/time-zones'
import { isOffline } from '@/services/api/network-status'
import { insightsFromHistoryPages } from '@/training-log/insights/insights-from-history'
import type { DeviceReplica } from '@/training-log/sync/device-replica'

const params = normalizeInsightParams({ perType: 'week', perPeriod: 'all', perWeight: 'all' })

export async function loadRoutedDrillDetail({ stores }: DeviceReplica, drillId: number): Promise<void> {
  if (!stores.catalogStore.hasDrillDetail(drillId) && !isOffline()) await stores.catalogStore.fetchDrill(drillId)
}

async function loadInsights(replica: DeviceReplica, drillId: number): Promise<void> {
  const { trainingLog: log, drillInsightsStore: insights, catalogStore, recordsStore } = replica.stores
  const isCurrent = replica.captureAccount()
  const drill = catalogStore.getDrillById(drillId)
  const today = calendarDateInZone(Date.now(), timeZoneOrDefault(log.userProfile?.timeZone))

  const held = insights.getInsights(drillId, params)
  if (drill && !held) {
    const exercises = log.getExercisesByDrillId(drillId)
    const recordRuntime = recordsStore.getRuntime(drillId)
    insights.seedInsights(
      drillId,
      params,
      buildLocalDrillInsights({ drill, exercises, daysById: log.dayById, params, recordRuntime, today }),
    )
  }
  const cached = held ?? (await insights.hydrateFromPersistentCache(drillId, params))
  if (!drill || isOffline() || !isCurrent()) return
  await insights.fetchDrillInsights(replica.credential.value, drillId, params, {
    force: !held && cached !== null,
    buildFromHistory: (groups) => insightsFromHistoryPages(drill, groups, params, today),
  })
}

/** Only while the history is incomplete: a complete one serves the statistics by itself. */
export async function loadRoutedDrillInsights(replica: DeviceReplica, drillId: number): Promise<void> {
  if (replica.stores.trainingLog.isHistoryComplete) return
  try {
    await loadInsights(replica, drillId)
  } catch (error) {
    console.warn(`[TrainingRoot] failed to load the statistics of routed drill ${drillId}`, error)
  }
}
