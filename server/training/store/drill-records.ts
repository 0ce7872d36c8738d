import { isPresent } from '@/domain/basics/lists'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { buildRecordRows } from '@/domain/drill-insights/record-rows'
import type { DrillRecordsMap, RecordRow } from '@/domain/drill-insights/record-runtime'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { estimateOneRepMax } from '@/domain/sets/one-rep-max'
import { listUnmatchedLifts, type RecordLift, toRecordLift } from '@/domain/sets/personal-records'
import { relativeLoadKindOf } from '@/domain/units/bodyweight-load-labels'
import { resolveLoadMode } from '@/domain/units/load-modes'
import { readUserCatalogue } from '../../account/catalogue/user-catalogue'
import type { Change, UserScope } from '../../calls/user-scope'
import { dateOfPosition, endOfLog } from './day-position'

export interface EarlierLifts {
  /** At least those that no other matches. */
  lifts: RecordLift[]
  dayCount: number
}

/** The drill, if the lifter's body is a part of its load. How much of a lift that was stands in the set alone. */
function readBodyDrill(scope: UserScope, drillId: number): DrillRecord | null {
  const drill = readUserCatalogue(scope).drillsById.get(drillId)
  return drill && relativeLoadKindOf(resolveLoadMode(drill)) !== 'external_load' ? drill : null
}

function readLiftedSetsBefore({ db, userId }: UserScope, drillId: number, position: string): LoggedSet[] {
  return db.records(
    `select record from sets where user_id = ? and drill_id = ? and lift_kg is not null and position < ?
     order by position`,
    userId,
    drillId,
    position,
  )
}

function readHeaviestLiftsBefore({ db, userId }: UserScope, drillId: number, position: string): RecordLift[] {
  return db.all(
    `select lift_reps as reps, max(lift_kg) as weight from sets
     where user_id = ? and drill_id = ? and lift_kg is not null and position < ? group by lift_reps`,
    userId,
    drillId,
    position,
  )
}

function readLifts(scope: UserScope, drillId: number, before: string): RecordLift[] {
  const drill = readBodyDrill(scope, drillId)
  if (!drill) return readHeaviestLiftsBefore(scope, drillId, before)
  const sets = readLiftedSetsBefore(scope, drillId, before)
  return sets.map((set) => toRecordLift(set, drill)).filter(isPresent)
}

export function readLiftsBefore(scope: UserScope, drillId: number, position: string): EarlierLifts {
  const days = scope.db.one<{ count: number }>(
    'select count(*) as count from drill_days where user_id = ? and drill_id = ? and position < ? and has_lift = 1',
    scope.userId,
    drillId,
    position,
  )
  return { lifts: readLifts(scope, drillId, position), dayCount: days?.count ?? 0 }
}

type Frontier = Pick<RecordRow, 'reps' | 'weight' | 'dayId' | 'date'>[]

/** The lifts that no other matches in both repetitions and weight, each on the day it was first made. */
function readFrontier(scope: UserScope, drillId: number): Frontier {
  const bodyDrill = readBodyDrill(scope, drillId)
  if (bodyDrill) return buildRecordRows(bodyDrill, readLiftedSetsBefore(scope, drillId, endOfLog))
  const { db, userId } = scope
  const heaviest = db.all<RecordLift & { dayId: string; position: string }>(
    `select reps, weight, day_id as dayId, min(position) as position
     from (select lift_reps as reps, max(lift_kg) as weight from sets
           where user_id = ?1 and drill_id = ?2 and lift_kg is not null group by lift_reps)
     cross join sets on user_id = ?1 and drill_id = ?2 and lift_reps = reps and lift_kg = weight
     group by reps order by reps desc`,
    userId,
    drillId,
  )
  return listUnmatchedLifts(heaviest).map((lift) => ({ ...lift, date: dateOfPosition(lift.position) }))
}

/** After the drill's sets and days are written. */
export function rebuildDrillRecords(change: Change, drillId: number): void {
  const { db, userId, revise } = change
  const counts = db.one<Pick<RecordRow, 'historyDayCount' | 'historySetCount'>>(
    'select count(*) as historyDayCount, sum(set_count) as historySetCount from drill_days where user_id = ? and drill_id = ?',
    userId,
    drillId,
  )
  const rows = readFrontier(change, drillId).map(({ dayId, date, reps, weight }) => ({
    drillId,
    dayId,
    date,
    reps,
    weight,
    oneRm: estimateOneRepMax(reps, weight),
    ...counts,
  }))
  db.run(
    'insert or replace into drill_records values (?, ?, ?, ?)',
    userId,
    drillId,
    revise('training'),
    JSON.stringify(rows),
  )
}

/** The records of the drills that changed after a revision, of all without one. A drill that has none left is named too. */
export function readDrillRecords({ db, userId }: UserScope, sinceRevision = 0): DrillRecordsMap {
  const rows = db.all<{ drillId: number; record: string }>(
    'select drill_id as drillId, record from drill_records where user_id = ? and revision > ?',
    userId,
    sinceRevision,
  )
  return Object.fromEntries(rows.map((row) => [row.drillId, JSON.parse(row.record)]))
}
