import { shiftIsoDate } from '@/domain/basics/calendar-dates'
import { distinctBy } from '@/domain/basics/lists'
import { type WorkGuidanceSession, workGuidanceHistoryDays } from '@/domain/muscles/work-guidance'
import type { EvidenceHistory } from '@/domain/prescription/evidence-days'
import { overlayLocalEvidence } from '@/domain/prescription/evidence-retention'
import type { LoggedSet } from '@/domain/sets/logged-set'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { keptPerUser } from '../../calls/kept-per-user'
import type { Change, UserScope } from '../../calls/user-scope'
import { latestRevisionBeside, stampOfDaysBefore } from '../store/day-lists'
import { positionOf } from '../store/day-position'
import { readSessionsBetween } from '../store/day-store'
import { listPreviousDrillDays, readEvidenceBefore } from '../store/drill-days'
import { type EarlierLifts, readLiftsBefore } from '../store/drill-records'
import { readSetsOfDrill } from '../store/set-store'

interface PreviousSessions {
  sets: LoggedSet[]
  /** By day id. */
  positions: Map<string, string>
}

/** What a day is judged by: the part of the log that lies before it. Each piece is read once, when it is asked for. */
export interface EarlierTraining {
  recentSessions(): WorkGuidanceSession[]
  evidenceOf(drillId: number): EvidenceHistory
  liftsOf(drillId: number): EarlierLifts
  previousSessionsOf(drillId: number): PreviousSessions
}

const noEvidence: EvidenceHistory = {
  starterEvidenceDays: [],
  totalHistoryDayCount: 0,
  latestSessionDate: null,
  latestCapacityObservationDate: null,
}

const kept = keptPerUser<{ key: string; earlier: EarlierTraining }>()

function oncePerDrill<Value>(read: (drillId: number) => Value): (drillId: number) => Value {
  const values = new Map<number, Value>()
  return (drillId) => {
    const value = values.get(drillId) ?? read(drillId)
    values.set(drillId, value)
    return value
  }
}

function readPreviousSessions(scope: UserScope, drillId: number, position: string): PreviousSessions {
  const days = distinctBy(listPreviousDrillDays(scope, drillId, position), (day) => day.dayId)
  return {
    sets: days.flatMap((day) => readSetsOfDrill(scope, day.dayId, drillId)),
    positions: new Map(days.map((day) => [day.dayId, day.position])),
  }
}

function lookBack(scope: UserScope, position: string, date: string): EarlierTraining {
  let sessions: WorkGuidanceSession[] | undefined
  return {
    recentSessions: () =>
      (sessions ??= readSessionsBetween(scope, shiftIsoDate(date, -workGuidanceHistoryDays), position)),
    evidenceOf: oncePerDrill((drillId) => {
      const replacementEvidenceDays = readEvidenceBefore(scope, drillId, position)
      return overlayLocalEvidence(noEvidence, { replacementEvidenceDays, replacedDayIds: [] }, date)
    }),
    liftsOf: oncePerDrill((drillId) => readLiftsBefore(scope, drillId, position)),
    previousSessionsOf: oncePerDrill((drillId) => readPreviousSessions(scope, drillId, position)),
  }
}

/** Kept from set to set while no earlier day changes, so that logging is as fast after years as on the first day. */
export function earlierTrainingOf(change: Change, day: TrainingDay): EarlierTraining {
  const { db, userId } = change
  const position = positionOf(day)
  const key = `${stampOfDaysBefore(change, position, day.dayId)} ${position}`
  const known = kept.get(change)
  if (known?.key === key) return known.earlier
  const earlier = lookBack({ db, userId }, position, day.date)
  // What this very change wrote to another day may yet be rolled back.
  if (latestRevisionBeside(change, day.dayId) < change.revise('training')) kept.set(change, { key, earlier })
  return earlier
}
