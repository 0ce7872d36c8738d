import * as v from 'valibot'
import type { DrillHistoryGroup, DrillHistoryPage } from '@/domain/drill-insights/drill-insights-types'
import { buildLocalHistoryGroups } from '@/domain/drill-insights/history-groups'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { defineRead } from '../../calls/define-call'
import { queryNumberShape } from '../../calls/shapes'
import { endOfLog } from '../store/day-position'
import { requireDay } from '../store/day-store'
import { listDrillDays } from '../store/drill-days'

const maxPageSize = 200

const queryShape = v.object({
  drillId: queryNumberShape,
  /** The position of the last day of the page before. */
  cursor: v.optional(v.string(), endOfLog),
  pageSize: v.optional(queryNumberShape, '30'),
})

function historyGroupsOf(day: TrainingDay, drillId: number): DrillHistoryGroup[] {
  const sets = day.exercises.filter((set) => set.drillId === drillId)
  const v2Sets = day.v2Sets.filter((score) => score.exerciseId === drillId)
  return buildLocalHistoryGroups(sets, new Map([[day.dayId, day]]), drillId).map((group) => ({ ...group, v2Sets }))
}

export const fetchDrillHistory = defineRead(
  { method: 'GET', path: '/fetch_drill_history', input: queryShape },
  (call, { drillId, cursor, pageSize }): DrillHistoryPage => {
    const size = Math.min(pageSize, maxPageSize)
    const found = listDrillDays(call, drillId, cursor, size + 1)
    const page = found.slice(0, size)
    const hasMore = found.length > size
    return {
      historyGroups: page.flatMap(({ dayId }) => historyGroupsOf(requireDay(call, dayId), drillId)),
      nextCursor: hasMore ? (page.at(-1)?.position ?? null) : null,
      hasMore,
    }
  },
)
