import type {
  DrillHistoryGroup,
  DrillInsightParams,
  DrillInsights,
  InsightDay,
} from '@/domain/drill-insights/drill-insights-types'
import { buildLocalDrillInsights, type InsightDrill } from '@/domain/drill-insights/local-drill-insights'
import { useRecordsStore } from '@/services/records/records-store'

/** What the backend's groups tell of their days. A day whose first set has no own weight is left out. */
export function insightDaysOfGroups(groups: readonly DrillHistoryGroup[], drillId: number): Map<string, InsightDay> {
  const days = new Map<string, InsightDay>()
  for (const { dayId, note, exercises } of groups) {
    const ownWeight = exercises[0]?.ownWeight
    if (ownWeight) days.set(dayId, { ownWeight, drillNotes: note ? { [drillId]: note } : {} })
  }
  return days
}

/**
 * The `buildFromHistory` of every caller: statistics of the fetched days, which stay as the backend sent them.
 * Throws when one of them has no own weight.
 */
export function insightsFromHistoryPages(
  drill: InsightDrill,
  groups: DrillHistoryGroup[],
  params: Partial<DrillInsightParams>,
  today: string,
): DrillInsights {
  const insights = buildLocalDrillInsights({
    drill,
    exercises: groups.flatMap((group) => group.exercises),
    daysById: insightDaysOfGroups(groups, drill.id),
    params,
    recordRuntime: useRecordsStore().getRuntime(drill.id),
    today,
  })
  return { ...insights, historyGroups: groups }
}
