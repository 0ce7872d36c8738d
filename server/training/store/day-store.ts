import type { MuscleScores } from '@/domain/muscles/muscle-scores'
import type { WorkGuidanceSession } from '@/domain/muscles/work-guidance'
import type { ProgramLinkedDay } from '@/domain/plans/program-run-types'
import { allPartsAt, type PartRevisions } from '@/domain/training-days/day-parts'
import { isLiveDraft } from '@/domain/training-days/lifecycle/day-lifecycle'
import type { FiguredDay } from '@/domain/training-days/training-day'
import { programLinkedDayOf } from '@/planning/programs/linked-day'
import { notFound } from '../../calls/call-error'
import type { Change, UserScope } from '../../calls/user-scope'
import { dateOfPosition, positionOf } from './day-position'
import { readSetsOfDay } from './set-store'

/** "cleared" days were tidied away as empty and come back with a late set or note; "deleted" ones never do. */
export type DayState = 'kept' | 'cleared' | 'deleted'

export interface StoredDay {
  day: FiguredDay
  state: Exclude<DayState, 'deleted'>
  /** The last update of the day itself, with which an older one conflicts. Its end and a move of its sets are none. */
  fieldsRevision: number
  partRevisions: PartRevisions
}

export type DayWithoutSets = Omit<FiguredDay, 'detailLoaded' | 'exercises'>

type StoredRecord = Omit<DayWithoutSets, 'revision' | 'muscleScoresV2'>

interface DayRow {
  state: DayState
  revision: number
  fieldsRevision: number
  muscles: string
  record: string
}

export function withoutSets({ detailLoaded: _loaded, exercises: _sets, ...fields }: FiguredDay): DayWithoutSets {
  return fields
}

function readRow({ db, userId }: UserScope, dayId: string): DayRow | undefined {
  return db.one(
    'select state, revision, fields_revision as fieldsRevision, muscles, record from days where user_id = ? and id = ?',
    userId,
    dayId,
  )
}

function parseRow({ record, revision, fieldsRevision, muscles }: DayRow) {
  const { partRevisions: known, ...parsed }: StoredRecord = JSON.parse(record)
  // The day may have been written before one of its parts was told apart.
  const partRevisions = { ...allPartsAt(fieldsRevision), ...known }
  const fields: DayWithoutSets = { ...parsed, revision, muscleScoresV2: JSON.parse(muscles) }
  return { fields, fieldsRevision, partRevisions }
}

/** With its sets. Null for a deleted day, undefined for one that never was. */
export function readStoredDay(scope: UserScope, dayId: string): StoredDay | null | undefined {
  const row = readRow(scope, dayId)
  if (!row) return undefined
  if (row.state === 'deleted') return null
  const { fields, ...revisions } = parseRow(row)
  const day = { ...fields, detailLoaded: true, exercises: readSetsOfDay(scope, dayId) }
  return { day, state: row.state, ...revisions }
}

/** A cleared day takes changes too: the device that sends them may have sets for it on the way. */
export function requireStoredDay(scope: UserScope, dayId: string): StoredDay {
  const stored = readStoredDay(scope, dayId)
  if (!stored) throw notFound('day')
  return stored
}

/** A day of the diary, with its sets. */
export function requireDay(scope: UserScope, dayId: string): FiguredDay {
  const { day, state, partRevisions } = requireStoredDay(scope, dayId)
  if (state !== 'kept') throw notFound('day')
  return { ...day, partRevisions }
}

/** A day of the diary as lists show it. */
export function requireSummaryDay(scope: UserScope, dayId: string): FiguredDay {
  const row = readRow(scope, dayId)
  if (row?.state !== 'kept') throw notFound('day')
  const { fields, partRevisions } = parseRow(row)
  return { ...fields, partRevisions, detailLoaded: false, exercises: [], v2Sets: [] }
}

export function findLiveDraftId({ db, userId }: UserScope): string | undefined {
  return db.one<{ id: string }>("select id from days where user_id = ? and state = 'kept' and is_draft = 1", userId)?.id
}

/** The muscle scores of the days from one position up to another, that one left out. */
export function readSessionsBetween({ db, userId }: UserScope, from: string, before: string): WorkGuidanceSession[] {
  return db
    .all<{ id: string; position: string; muscles: string }>(
      `select id, position, muscles from days
       where user_id = ? and state = 'kept' and position >= ? and position < ? order by position`,
      userId,
      from,
      before,
    )
    .map((row) => {
      const muscles: MuscleScores = JSON.parse(row.muscles)
      return { dayId: row.id, date: dateOfPosition(row.position), muscles }
    })
}

export function readLinkedDays({ db, userId }: UserScope, programId: string): ProgramLinkedDay[] {
  return db.records(
    `select linked_day as record from days indexed by days_by_program
     where user_id = ? and program_id = ? and state = 'kept' order by position`,
    userId,
    programId,
  )
}

/** Only the day's own row; `saveDay` keeps all that hangs on it in step. */
export function writeDayRow({ db, userId, nowIso }: Change, stored: StoredDay): void {
  const { day, state, fieldsRevision, partRevisions } = stored
  const { revision, muscleScoresV2, ...fields } = withoutSets(day)
  const record: StoredRecord = { ...fields, partRevisions }
  const linkedDay = programLinkedDayOf(day)
  db.run(
    'insert or replace into days values (?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?)',
    userId,
    day.dayId,
    state,
    revision,
    fieldsRevision,
    nowIso,
    positionOf(day),
    day.startedAt,
    Number(isLiveDraft(day)),
    day.activeProgramSession?.programId ?? null,
    linkedDay && JSON.stringify(linkedDay),
    JSON.stringify(muscleScoresV2),
    JSON.stringify(record),
  )
}

/** Also for an id that is not known yet, so that a create which was held up on its way brings nothing back. */
export function buryDay({ db, userId, nowIso, revise }: Change, dayId: string): void {
  db.run(
    "insert or replace into days (user_id, id, state, revision, updated_at) values (?, ?, 'deleted', ?, ?)",
    userId,
    dayId,
    revise('training'),
    nowIso,
  )
}
