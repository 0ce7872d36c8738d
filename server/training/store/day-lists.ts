import type { UserScope } from '../../calls/user-scope'
import { dateOfPosition, endOfLog } from './day-position'
import type { DayState } from './day-store'

export interface DayRange {
  /** Positions or dates: from the first up to the second, which is left out. */
  from?: string
  before?: string
  limit?: number
}

export interface DayChange {
  id: string
  revision: number
  state: DayState
}

/** Newest first. A page ends with a whole date, also beyond its limit, as the next page is asked for by date. */
export function listDayIds({ db, userId }: UserScope, range: DayRange = {}): { dayIds: string[]; hasMore: boolean } {
  const { from = '', before = endOfLog, limit } = range
  const inRange =
    "from days where user_id = ? and state = 'kept' and position >= ? and position < ? order by position desc"
  const last =
    limit &&
    db.one<{ position: string }>(`select position ${inRange} limit 1 offset ?`, userId, from, before, limit - 1)
  const pageStart = last ? dateOfPosition(last.position) : from
  return {
    dayIds: db.all<{ id: string }>(`select id ${inRange}`, userId, pageStart, before).map((row) => row.id),
    hasMore: db.one(`select id ${inRange} limit 1`, userId, from, pageStart) !== undefined,
  }
}

export function listDayIdsUpdatedSince({ db, userId }: UserScope, instant: string): string[] {
  return db
    .all<{ id: string }>('select id from days where user_id = ? and updated_at >= ?', userId, instant)
    .map((row) => row.id)
}

/** The days that were changed or removed after a revision; all of them without one. Newest first: a device fetches so. */
export function listDayChanges({ db, userId }: UserScope, sinceRevision = 0): DayChange[] {
  return db.all(
    'select id, revision, state from days where user_id = ? and revision > ? order by position desc',
    userId,
    sinceRevision,
  )
}

/** Differs after any change of the other days before a position. One that moves past it shows only in their number. */
export function stampOfDaysBefore({ db, userId }: UserScope, position: string, dayId: string): string {
  const latest = db.one<{ revision: number }>(
    `select revision from days indexed by days_by_revision
     where user_id = ? and id <> ? and (position is null or position < ?) order by revision desc limit 1`,
    userId,
    dayId,
    position,
  )
  const kept = db.one<{ count: number }>(
    "select count(*) as count from days where user_id = ? and state = 'kept' and position < ? and id <> ?",
    userId,
    position,
    dayId,
  )
  return `${latest?.revision} ${kept?.count}`
}

/** The last change of any day but this one. */
export function latestRevisionBeside({ db, userId }: UserScope, dayId: string): number {
  const row = db.one<{ revision: number }>(
    'select revision from days where user_id = ? and id <> ? order by revision desc limit 1',
    userId,
    dayId,
  )
  return row?.revision ?? 0
}
