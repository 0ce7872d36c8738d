import { isDeepStrictEqual } from 'node:util'
import { shiftIsoDate } from '@/domain/basics/calendar-dates'
import { distinct } from '@/domain/basics/lists'
import { type WorkGuidanceSession, workGuidanceHistoryDays } from '@/domain/muscles/work-guidance'
import { buildDaySummary } from '@/domain/summary/build-day-summary'
import { weeklyReachDays } from '@/domain/summary/figured-day'
import type { FiguredDay } from '@/domain/training-days/training-day'
import type { Change } from '../../calls/user-scope'
import { listDayIds } from '../store/day-lists'
import { endOfDate, positionOf } from '../store/day-position'
import { readSessionsBetween, requireStoredDay, writeDayRow } from '../store/day-store'
import { listNextDrillDays } from '../store/drill-days'
import { drillProgressOf, weeklyFiguresOf } from './day-comparisons'
import { readScoringContext } from './day-scores'
import { earlierTrainingOf } from './earlier-training'

const startOfRecent = (date: string) => shiftIsoDate(date, -workGuidanceHistoryDays)

/** The days whose weekly figures count this one, each with its recent sessions: those are read once for all. */
function weeksLookingBackAt(change: Change, day: FiguredDay): [dayId: string, recent: WorkGuidanceSession[]][] {
  const before = endOfDate(shiftIsoDate(day.date, weeklyReachDays))
  const laterIds = listDayIds(change, { from: positionOf(day), before }).dayIds.filter((dayId) => dayId !== day.dayId)
  if (laterIds.length === 0) return []
  const sessions = readSessionsBetween(change, startOfRecent(day.date), before)
  return sessions.flatMap(({ dayId, date }, place) => {
    const from = startOfRecent(date)
    return laterIds.includes(dayId) ? [[dayId, sessions.slice(0, place).filter((session) => session.date >= from)]] : []
  })
}

function refreshDay(change: Change, dayId: string, figuresOf: (day: FiguredDay) => Partial<FiguredDay>): void {
  const stored = requireStoredDay(change, dayId)
  const compared = { ...stored.day, ...figuresOf(stored.day) }
  if (isDeepStrictEqual(compared, stored.day)) return
  const day = { ...compared, revision: change.revise('training'), daySummary: buildDaySummary(compared, change.nowMs) }
  writeDayRow(change, { ...stored, day })
}

/**
 * After the past has changed, the days that compare themselves with it follow. Their scores and records stay as they
 * were earned. `places` are the changed day where it lay and where it lies.
 */
export function refreshLaterDays(change: Change, places: readonly FiguredDay[], drillIds: readonly number[]): void {
  const recentByDayId = new Map(places.flatMap((day) => weeksLookingBackAt(change, day)))
  const nextSessionIds = places.flatMap((day) =>
    drillIds
      .flatMap((drillId) => listNextDrillDays(change, drillId, positionOf(day)))
      .map((next) => next.dayId)
      .filter((dayId) => dayId !== day.dayId),
  )
  const dayIds = distinct([...recentByDayId.keys(), ...nextSessionIds])
  if (dayIds.length === 0) return
  const context = readScoringContext(change)
  for (const dayId of dayIds) {
    const recent = recentByDayId.get(dayId)
    refreshDay(change, dayId, (day) => ({
      ...(recent && { v2Weekly: weeklyFiguresOf(day, context, recent) }),
      ...(nextSessionIds.includes(dayId) && { drillProgress: drillProgressOf(day, earlierTrainingOf(change, day)) }),
    }))
  }
}
