import type { DrillRecordsMap, RecordRow } from '@/domain/drill-insights/record-runtime'
import { estimateOneRepMax } from '@/domain/sets/one-rep-max'
import { listUnmatchedLifts, type RecordLift, toRecordLift } from '@/domain/sets/personal-records'
import { resolveLoadMode } from '@/domain/units/load-modes'
import { readUserCatalogue } from '../../account/catalogue/user-catalogue'
import type { Change, UserScope } from '../../calls/user-scope'
import { dateOfPosition } from './day-position'
import { readSetsOfDrill } from './set-store'

export interface EarlierLifts {
  /** The heaviest lift of each repetition count. */
  lifts: RecordLift[]
  dayCount: number
}

export function readLiftsBefore({ db, userId }: UserScope, drillId: number, position: string): EarlierLifts {
  const lifts = db.all<RecordLift>(
    `select lift_reps as reps, max(lift_kg) as weight from sets
     where user_id = ? and drill_id = ? and lift_kg is not null and position < ? group by lift_reps`,
    userId,
    drillId,
    position,
  )
  const days = db.one<{ count: number }>(
    'select count(*) as count from drill_days where user_id = ? and drill_id = ? and position < ? and has_lift = 1',
    userId,
    drillId,
    position,
  )
  return { lifts, dayCount: days?.count ?? 0 }
}

interface DatedLift extends RecordLift {
  dayId: string
  position: string
}

/** The lifts that no other matches in both repetitions and weight, each on the day it was first made. */
function readFrontier(scope: UserScope, drillId: number): DatedLift[] {
  const { db, userId } = scope
  const heaviest = db.all<DatedLift>(
    `select reps, weight, day_id as dayId, min(position) as position
     from (select lift_reps as reps, max(lift_kg) as weight from sets
           where user_id = ?1 and drill_id = ?2 and lift_kg is not null group by lift_reps)
     cross join sets on user_id = ?1 and drill_id = ?2 and lift_reps = reps and lift_kg = weight
     group by reps order by reps desc`,
    userId,
    drillId,
  )
  const drill = readUserCatalogue(scope).drillsById.get(drillId)
  if (resolveLoadMode(drill) !== 'bodyweight') return listUnmatchedLifts(heaviest)
  // The row tells the whole load only. What of it hung on the body is in the set.
  const withBody = (lift: DatedLift) => {
    const liftsOfDay = readSetsOfDrill(scope, lift.dayId, drillId).map((set) => toRecordLift(set, drill))
    return { ...lift, ...liftsOfDay.find((made) => made?.reps === lift.reps && made.weight === lift.weight) }
  }
  return listUnmatchedLifts(heaviest.map(withBody))
}

/** After the drill's sets and days are written. */
export function rebuildDrillRecords(change: Change, drillId: number): void {
  const { db, userId, revise } = change
  const counts = db.one<Pick<RecordRow, 'historyDayCount' | 'historySetCount'>>(
    'select count(*) as historyDayCount, sum(set_count) as historySetCount from drill_days where user_id = ? and drill_id = ?',
    userId,
    drillId,
  )
  const rows = readFrontier(change, drillId).map(({ dayId, position, reps, weight }) => ({
    drillId,
    dayId,
    date: dateOfPosition(position),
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
