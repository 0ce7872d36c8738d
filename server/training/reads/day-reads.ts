import * as v from 'valibot'
import type { DayRuntimeMetaReply, FetchAllReply, FetchDayBatchReply, FetchDayReply } from '@/domain/api/day-wire'
import { distinct } from '@/domain/basics/lists'
import { readPreferences } from '../../account/preferences'
import { readProfile } from '../../account/profile/profile-store'
import { defineRead } from '../../calls/define-call'
import { idListShape, idShape, queryNumberShape } from '../../calls/shapes'
import type { UserScope } from '../../calls/user-scope'
import { dayStateOf } from '../day-state'
import { listDayIds, listDayIdsUpdatedSince } from '../store/day-lists'
import { endOfDate } from '../store/day-position'
import { requireDay, requireSummaryDay } from '../store/day-store'
import { readDrillRecords } from '../store/drill-records'
import { dateShape, momentShape, queryFlagShape } from '../value-shapes'

const oneDayShape = v.object({ dayId: idShape })

const fetchDay = defineRead(
  { method: 'GET', path: '/fetch_day', input: oneDayShape },
  (call, { dayId }): FetchDayReply => ({ day: requireDay(call, dayId) }),
)

const fetchDayBatch = defineRead(
  { method: 'POST', path: '/fetch_day', input: v.object({ dayIds: idListShape(idShape) }) },
  (call, { dayIds }): FetchDayBatchReply => ({
    success: true,
    days: distinct(dayIds).map((dayId) => requireDay(call, dayId)),
  }),
)

const fetchDayRuntimeMeta = defineRead(
  { method: 'GET', path: '/fetch_day_runtime_meta', input: oneDayShape },
  (call, { dayId }): DayRuntimeMetaReply => {
    const day = requireSummaryDay(call, dayId)
    const { drillProgress, daySummary, guidedDrillPreload } = day
    return { dayState: dayStateOf(day), drillProgress: drillProgress ?? [], daySummary, guidedDrillPreload }
  },
)

const listShape = v.object({
  detailLevel: v.optional(v.picklist(['summary', 'full'])),
  includeDays: v.optional(queryFlagShape, 'true'),
  includeDrillRecords: v.optional(queryFlagShape),
  limit: v.optional(queryNumberShape),
  since: v.optional(dateShape),
  until: v.optional(dateShape),
  excludeUntil: v.optional(queryFlagShape),
  updatedSince: v.optional(momentShape),
})

function listedDays(scope: UserScope, query: v.InferOutput<typeof listShape>): FetchAllReply {
  const { since, until, limit, updatedSince } = query
  const before = until && !query.excludeUntil ? endOfDate(until) : until
  const { dayIds, hasMore } = listDayIds(scope, { from: since, before, limit })
  const updatedIds = updatedSince && new Set(listDayIdsUpdatedSince(scope, updatedSince))
  const readDay = query.detailLevel === 'full' ? requireDay : requireSummaryDay
  return {
    days: dayIds.filter((dayId) => !updatedIds || updatedIds.has(dayId)).map((dayId) => readDay(scope, dayId)),
    dayErrors: [],
    hasMore,
    allDayIds: listDayIds(scope).dayIds,
  }
}

const fetchAll = defineRead(
  { method: 'GET', path: '/fetch_exercises', input: listShape },
  (call, query): FetchAllReply => {
    const { favoriteDrillIds, hiddenDrillIds, neverSuggestDrillIds } = readPreferences(call)
    return {
      ...(query.includeDays && listedDays(call, query)),
      ...(query.includeDrillRecords && { drill_records: readDrillRecords(call) }),
      favorite_drill_ids: favoriteDrillIds,
      hidden_drill_ids: hiddenDrillIds,
      never_suggest_drill_ids: neverSuggestDrillIds,
      // Always there: the device reads its absence as "no profile".
      userProfile: readProfile(call),
    }
  },
)

export const dayReads = [fetchDay, fetchDayBatch, fetchDayRuntimeMeta, fetchAll]
