import { compareText } from '../basics/lists'
import type { DrillHistoryGroup, DrillInsights } from './drill-insights-types'

/** A backend may send a day's id as a number. */
const idOf = ({ dayId }: DrillHistoryGroup) => String(dayId)

function layOver(server: readonly DrillHistoryGroup[], local: readonly DrillHistoryGroup[]): DrillHistoryGroup[] {
  const groups = new Map(server.map((group) => [idOf(group), group]))
  for (const group of local) {
    const sent = groups.get(idOf(group)) ?? group
    const v2Sets = group.v2Sets.length > 0 ? group.v2Sets : sent.v2Sets
    groups.set(idOf(group), { ...group, note: group.note ?? sent.note, v2Sets })
  }
  return [...groups.values()].sort((first, second) => compareText(second.date, first.date))
}

/** The backend's statistics with the device's days laid over them. Record lists only ever come from the backend. */
export function mergeDrillInsights(server: DrillInsights | null, local: DrillInsights): DrillInsights {
  if (!server) return { ...local, topRepetitions: [], topOneRepMax: [], topFastestTime: [], topFastestTimeByGroup: [] }
  return {
    ...server,
    historyGroups: layOver(server.historyGroups, local.historyGroups),
    graphPoints: local.graphPoints.length > server.graphPoints.length ? local.graphPoints : server.graphPoints,
    countExercises: Math.max(server.countExercises, local.countExercises),
    countSets: Math.max(server.countSets, local.countSets),
  }
}
