import { isDeepStrictEqual } from 'node:util'
import { shiftIsoDate } from '@/domain/basics/calendar-dates'
import { distinct } from '@/domain/basics/lists'
import { buildDaySummary } from '@/domain/summary/build-day-summary'
import type { TrainingDay } from '@/domain/training-days/training-day'
import type { Change } from '../../calls/user-scope'
import { listDayIds } from '../store/day-lists'
import { endOfDate, positionOf } from '../store/day-position'
import { requireStoredDay, writeDayRow } from '../store/day-store'
import { listNextDrillDays } from '../store/drill-days'
import { withComparisons } from './day-comparisons'
import { readScoringContext } from './day-scores'
import { earlierTrainingOf } from './earlier-training'

/** A day's weekly figures reach back over its own week and the one before. */
const weeklyReachDays = 13

function dayIdsLookingBackAt(change: Change, day: TrainingDay, drillIds: readonly number[]): string[] {
  const position = positionOf(day)
  return [
    ...listDayIds(change, { from: position, before: endOfDate(shiftIsoDate(day.date, weeklyReachDays)) }).dayIds,
    ...drillIds.flatMap((drillId) => listNextDrillDays(change, drillId, position)).map((next) => next.dayId),
  ].filter((dayId) => dayId !== day.dayId)
}

function refreshComparisons(change: Change, dayId: string): void {
  const stored = requireStoredDay(change, dayId)
  const compared = withComparisons(stored.day, readScoringContext(change), earlierTrainingOf(change, stored.day))
  if (isDeepStrictEqual(compared, stored.day)) return
  const day = { ...compared, revision: change.revise('training'), daySummary: buildDaySummary(compared, change.nowMs) }
  writeDayRow(change, { ...stored, day })
}

/**
 * After the past has changed, the days that compare themselves with it follow. Their scores and records stay as they
 * were earned. `places` are the changed day where it lay and where it lies.
 */
export function refreshLaterDays(change: Change, places: readonly TrainingDay[], drillIds: readonly number[]): void {
  const dayIds = distinct(places.flatMap((day) => dayIdsLookingBackAt(change, day, drillIds)))
  for (const dayId of dayIds) refreshComparisons(change, dayId)
}
