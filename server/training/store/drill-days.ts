import { resolveSetHss } from '@/domain/muscles/hard-set-score'
import { buildEvidenceDays } from '@/domain/prescription/build-evidence-days'
import type { EvidenceDay } from '@/domain/prescription/evidence-days'
import { toRecordLift } from '@/domain/sets/personal-records'
import { isWarmupSet } from '@/domain/sets/rir-scale'
import type { TrainingDay } from '@/domain/training-days/training-day'
import type { UserScope } from '../../calls/user-scope'
import { positionOf } from './day-position'

export interface DrillDay {
  dayId: string
  position: string
}

/** The two kinds of day that a later session is compared with. */
const comparableKinds = ['has_work', 'has_hss'] as const

export function removeDrillDay({ db, userId }: UserScope, day: TrainingDay, drillId: number): void {
  db.run('delete from drill_days where user_id = ? and drill_id = ? and position = ?', userId, drillId, positionOf(day))
}

/** Writes nothing when the day has no set of the drill. */
export function writeDrillDay({ db, userId }: UserScope, day: TrainingDay, drillId: number): void {
  const sets = day.exercises.filter((set) => set.drillId === drillId)
  if (sets.length === 0) return
  const [evidence] = buildEvidenceDays(sets)
  db.run(
    'insert into drill_days values (?, ?, ?, ?, ?, ?, ?, ?, ?)',
    userId,
    drillId,
    positionOf(day),
    day.dayId,
    sets.length,
    Number(sets.some((set) => !isWarmupSet(set))),
    Number(sets.some((set) => resolveSetHss(set) > 0)),
    Number(sets.some((set) => toRecordLift(set))),
    evidence
      ? JSON.stringify({ ...evidence, sessionStartedAt: day.startedAt, sessionRegisteredAt: day.registered })
      : null,
  )
}

/** Newest first. */
export function listDrillDays({ db, userId }: UserScope, drillId: number, before: string, limit: number): DrillDay[] {
  return db.all(
    `select day_id as dayId, position from drill_days
     where user_id = ? and drill_id = ? and position < ? order by position desc limit ?`,
    userId,
    drillId,
    before,
    limit,
  )
}

export function readEvidenceBefore({ db, userId }: UserScope, drillId: number, position: string): EvidenceDay[] {
  // As one text: fetching hundreds of rows costs more than parsing them.
  const days = db.record<EvidenceDay[]>(
    `select '[' || coalesce(group_concat(evidence), '') || ']' as record from drill_days
     where user_id = ? and drill_id = ? and position < ?`,
    userId,
    drillId,
    position,
  )
  return days ?? []
}

/** The days that a session at that position is compared with. */
export function listPreviousDrillDays({ db, userId }: UserScope, drillId: number, position: string): DrillDay[] {
  return comparableKinds.flatMap((kind) =>
    db.all<DrillDay>(
      `select day_id as dayId, position from drill_days
       where user_id = ? and drill_id = ? and position < ? and ${kind} = 1 order by position desc limit 1`,
      userId,
      drillId,
      position,
    ),
  )
}

/** The days that may be compared with a session at that position: all up to the next one that has HSS or work. */
export function listNextDrillDays({ db, userId }: UserScope, drillId: number, position: string): DrillDay[] {
  const next = (kind: string) =>
    `(select min(position) from drill_days where user_id = ?1 and drill_id = ?2 and position > ?3 and ${kind} = 1)`
  return db.all(
    `select day_id as dayId, position from drill_days
     where user_id = ?1 and drill_id = ?2 and position > ?3
       and position <= coalesce(${next('has_hss')}, ${next('has_work')}, '~')`,
    userId,
    drillId,
    position,
  )
}
