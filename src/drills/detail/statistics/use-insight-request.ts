/*
 * Turns the shared statistics filter into a normalised request and ties it to the builders of the
 * figures. `deriveLocal` works at once on the device's sets, while `historyBuilder` returns a
 * function for groups that arrive later.
 */
import { computed } from 'vue'
import type { DrillHistoryGroup, DrillInsightParams } from '@/domain/drill-insights/drill-insights-types'
import type { InsightDrill } from '@/domain/drill-insights/local-drill-insights'
import { normalizeInsightParams } from '@/domain/drill-insights/request-key'
import { useDrillRecords } from '@/training-log/records/use-drill-records'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { useTrainingStatsFilter } from '@/widgets/statistics/use-training-stats-filter'
import { deriveWeighedInsights, weighedInsightsOfPages } from './weighed-insights'

/** The request that the shared statistics filter names, and the two ways to build its statistics. */
export function useInsightRequest(perWeight: () => string = () => 'all') {
  const log = useTrainingLogStore()
  const records = useDrillRecords()
  const { filters, filterLabel } = useTrainingStatsFilter()

  // `perWeight` is a getter, so `params` follows when the caller's weight changes.
  const weight = computed(perWeight)
  // For the range 'all' the start date is dropped, so that a date left in the filter doesn't limit
  // the request.
  const params = computed(() =>
    normalizeInsightParams({
      perType: filters.selectedType,
      perPeriod: filters.selectedRange,
      perWeight: weight.value,
      startDate: filters.selectedRange === 'all' ? undefined : filters.selectedStartDate,
      endDate: filters.selectedEndDate,
    }),
  )

  // Reads `params` on each call, so a computed value that calls it is worked out again when the
  // filter changes.
  const deriveLocal = (drill: InsightDrill) =>
    deriveWeighedInsights({
      drill,
      exercises: log.getExercisesByDrillId(drill.id),
      daysById: log.dayById,
      recordRuntime: records.getRuntime(drill.id),
      params: params.value,
      today: filters.today,
    })

  // The request is fixed when the builder is made, so groups that arrive after a change of filter
  // are still built for the request that fetched them.
  const historyBuilder = (drill: InsightDrill, request: DrillInsightParams) => (groups: DrillHistoryGroup[]) =>
    weighedInsightsOfPages(drill, groups, request, filters.today)

  return { filters, filterLabel, params, deriveLocal, historyBuilder }
}
