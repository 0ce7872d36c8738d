import { sumOf } from '../basics/numbers'
import { textOrNull } from '../basics/unknown-values'
import { resolveSetHss } from '../muscles/hard-set-score'
import type { LoggedSet } from '../sets/logged-set'
import { compareLoggedSets } from '../sets/set-order'
import type { DrillHistoryGroup, InsightDaysById } from './drill-insights-types'
import { compareWorkoutsLatestFirst } from './workout-order'

/** The sets of one drill by day, most recent first. */
export function buildLocalHistoryGroups(
  sets: readonly LoggedSet[],
  daysById: InsightDaysById,
  drillId: number,
): DrillHistoryGroup[] {
  const groups = new Map<string, DrillHistoryGroup>()
  for (const set of sets) {
    const { dayId, date } = set
    if (!dayId || !date) continue
    const group = groups.get(dayId)
    if (group) {
      group.exercises.push(set)
    } else {
      const note = textOrNull(daysById.get(dayId)?.drillNotes?.[drillId])
      groups.set(dayId, { dayId, date, note, totalHss: 0, exercises: [set], v2Sets: [] })
    }
  }
  for (const group of groups.values()) {
    group.totalHss = sumOf(group.exercises, (set) => resolveSetHss(set))
    group.exercises.sort(compareLoggedSets)
  }
  return [...groups.values()].sort(compareWorkoutsLatestFirst(daysById))
}
