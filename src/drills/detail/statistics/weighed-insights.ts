import type {
  DrillHistoryGroup,
  DrillInsightParams,
  DrillInsights,
  DrillObservation,
  InsightDaysById,
} from '@/domain/drill-insights/drill-insights-types'
import { buildLocalHistoryGroups } from '@/domain/drill-insights/history-groups'
import {
  buildDrillObservationPoints,
  deriveLocalDrillInsights,
  type InsightDrill,
  type LocalDrillInsightsInput,
} from '@/domain/drill-insights/local-drill-insights'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { validateBodyweightKg } from '@/domain/units/body-weight'
import { insightDaysOfGroups, insightsFromHistoryPages } from '@/training-log/insights/insights-from-history'

// The builders refuse a set whose day has no own weight, and such days exist. Here that day keeps its place in the
// history and is only left out of the figures.

const hasOwnWeight = (daysById: InsightDaysById, dayId: string) =>
  validateBodyweightKg(daysById.get(dayId)?.ownWeight) !== null

function weighedSets(sets: readonly LoggedSet[], daysById: InsightDaysById): LoggedSet[] {
  return sets.filter((set) => hasOwnWeight(daysById, set.dayId))
}

/** The statistics of the device's own sets of the drill. */
export function deriveWeighedInsights(input: LocalDrillInsightsInput): ReturnType<typeof deriveLocalDrillInsights> {
  const exercises = weighedSets(input.exercises, input.daysById)
  const derived = deriveLocalDrillInsights({ ...input, exercises })
  if (exercises.length === input.exercises.length) return derived
  const historyGroups = buildLocalHistoryGroups(input.exercises, input.daysById, input.drill.id)
  return { ...derived, insights: { ...derived.insights, historyGroups } }
}

/** The statistics of the days that the backend sent. */
export function weighedInsightsOfPages(
  drill: InsightDrill,
  groups: DrillHistoryGroup[],
  params: DrillInsightParams,
  today: string,
): DrillInsights {
  const days = insightDaysOfGroups(groups, drill.id)
  const weighed = groups.filter(({ dayId }) => hasOwnWeight(days, dayId))
  return { ...insightsFromHistoryPages(drill, weighed, params, today), historyGroups: groups }
}

/** The graph of a history that is partly the backend's. The device's own weight of a day holds over the group's. */
export function observeHistoryGroups(
  drill: InsightDrill,
  groups: readonly DrillHistoryGroup[],
  localDays: InsightDaysById,
  params: DrillInsightParams,
  today: string,
): DrillObservation[] {
  const days = insightDaysOfGroups(groups, drill.id)
  for (const { dayId } of groups) {
    const day = localDays.get(dayId)
    if (day) days.set(dayId, day)
  }
  const sets = groups.flatMap(({ exercises }) => exercises)
  return buildDrillObservationPoints(weighedSets(sets, days), days, drill, params, today)
}
