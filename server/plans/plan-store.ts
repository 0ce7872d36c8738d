import type { ProgramDetail } from '@/domain/plans/program-types'
import type { SessionTemplateRecord } from '@/domain/plans/template-types'
import { notFound } from '../calls/call-error'
import type { Change, UserScope } from '../calls/user-scope'

function planTable<Plan>(table: 'programs' | 'templates', noun: string) {
  /** Null for a deleted plan, undefined for one that never was. */
  const read = ({ db, userId }: UserScope, id: string) =>
    db.record<Plan | null>(
      `select coalesce(record, 'null') as record from ${table} where user_id = ? and id = ?`,
      userId,
      id,
    )

  return {
    read,
    require(scope: UserScope, id: string): Plan {
      const plan = read(scope, id)
      if (!plan) throw notFound(noun)
      return plan
    },
    list: ({ db, userId }: UserScope) =>
      db.records<Plan>(`select record from ${table} where user_id = ? and record is not null order by id`, userId),
    /** Null leaves a tombstone. */
    write({ db, userId, revise }: Change, id: string, plan: Plan | null): void {
      db.run(`insert or replace into ${table} values (?, ?, ?)`, userId, id, plan && JSON.stringify(plan))
      revise('planning')
    },
    buryAll({ db, userId, revise }: Change): void {
      db.run(`update ${table} set record = null where user_id = ?`, userId)
      revise('planning')
    },
  }
}

export const storedPrograms = planTable<ProgramDetail>('programs', 'program')
export const storedTemplates = planTable<SessionTemplateRecord>('templates', 'template')

export function storeProgram(change: Change, detail: ProgramDetail): ProgramDetail {
  storedPrograms.write(change, detail.program.id, detail)
  return detail
}

/** Removes every program and saved workout. The workouts that ran them keep their sessions. */
export function clearPlanning(change: Change): void {
  storedPrograms.buryAll(change)
  storedTemplates.buryAll(change)
  change.db.run('delete from program_completions where user_id = ?', change.userId)
}
