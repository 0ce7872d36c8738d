import type { LoggedSet } from '@/domain/sets/logged-set'
import { toRecordLift } from '@/domain/sets/personal-records'
import { sortLoggedSets } from '@/domain/sets/set-order'
import type { UserScope } from '../../calls/user-scope'

/** Null for a deleted set, undefined for one that never was. */
export function readSet({ db, userId }: UserScope, id: string): LoggedSet | null | undefined {
  return db.record("select coalesce(record, 'null') as record from sets where user_id = ? and id = ?", userId, id)
}

export function readSetsOfDay({ db, userId }: UserScope, dayId: string): LoggedSet[] {
  return sortLoggedSets(
    db.records<LoggedSet>('select record from sets where user_id = ? and day_id = ?', userId, dayId),
  )
}

export function readSetsOfDrill({ db, userId }: UserScope, dayId: string, drillId: number): LoggedSet[] {
  return sortLoggedSets(
    db.records<LoggedSet>(
      'select record from sets where user_id = ? and day_id = ? and drill_id = ?',
      userId,
      dayId,
      drillId,
    ),
  )
}

export function writeSet({ db, userId }: UserScope, set: LoggedSet, position: string): void {
  const lift = toRecordLift(set)
  db.run(
    'insert or replace into sets values (?, ?, ?, ?, ?, ?, ?, ?)',
    userId,
    set.id,
    set.dayId,
    set.drillId,
    position,
    lift?.reps ?? null,
    lift?.weight ?? null,
    JSON.stringify(set),
  )
}

export function burySet({ db, userId }: UserScope, id: string): void {
  db.run('insert or replace into sets (user_id, id) values (?, ?)', userId, id)
}
