import { distinct } from '@/domain/basics/lists'
import type { DrillHistoryGroup, DrillInsightParams, DrillInsights } from '@/domain/drill-insights/drill-insights-types'
import { buildLocalDrillInsights, type InsightDrill } from '@/domain/drill-insights/local-drill-insights'
import { calendarDateInZone, timeZoneOrDefault } from '@/domain/time/time-zones'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { useRecordsStore } from '@/services/records/records-store'
import { useDrillInsightsStore } from '../insights/drill-insights-store'
import { mergeHistoryGroups } from '../insights/history-paging'
import { insightDaysOfGroups } from '../insights/insights-from-history'
import { getDayById, isHistoryComplete } from './day-lookups'
import { getExercisesByDrillId } from './set-lookups'
import type { TrainingLogState } from './training-log-state'

/** A drill's statistics from the days held in detail, and from the backend's groups for all other days. */
export function rebuildDrillInsights(
  state: TrainingLogState,
  drill: InsightDrill,
  params: Partial<DrillInsightParams>,
  cachedGroups: readonly DrillHistoryGroup[],
): DrillInsights {
  const isDetailed = (group: DrillHistoryGroup) => getDayById(state, group.dayId)?.detailLoaded === true
  const keptGroups = cachedGroups.filter((group) => !isDetailed(group))
  // A set logged into a summary day may be in its group as well.
  const sets = [...keptGroups.flatMap((group) => group.exercises), ...getExercisesByDrillId(state, drill.id)]
  const insights = buildLocalDrillInsights({
    drill,
    exercises: [...new Map(sets.map((set) => [set.id, set])).values()],
    daysById: new Map([...insightDaysOfGroups(keptGroups, drill.id), ...state.dayById]),
    params,
    recordRuntime: useRecordsStore().getRuntime(drill.id),
    today: calendarDateInZone(Date.now(), timeZoneOrDefault(state.userProfile?.timeZone)),
  })
  const localGroups = insights.historyGroups
    .filter(isDetailed)
    .map((group) => ({ ...group, v2Sets: state.dayById.get(group.dayId)?.v2Sets ?? [] }))
  return { ...insights, historyGroups: mergeHistoryGroups(keptGroups, localGroups) }
}

/**
 * Brings the loaded statistics of these drills up to date after their sets have changed on the device. A device with
 * the whole history only lets go of them: the views then derive their own, and storing each anew takes megabytes.
 */
export function refreshLocalDrillInsights(
  state: TrainingLogState,
  drillIds: Iterable<number | string | null | undefined>,
): void {
  for (const drillId of distinct(Array.from(drillIds, Number)).filter((id) => id > 0)) {
    const insights = useDrillInsightsStore()
    const drill = useCatalogStore().getDrillById(drillId)
    if (drill && !isHistoryComplete(state))
      insights.refreshDrillFromLocal(drillId, (params, groups) => rebuildDrillInsights(state, drill, params, groups))
    else insights.clearDrill(drillId)
  }
}
