import type { Database } from './database'
import { identityTables } from './migrations/001-identity'
import { accountTables } from './migrations/002-account'
import { trainingTables } from './migrations/003-training'
import { planTables } from './migrations/004-plans'
import { revisionGapTable } from './migrations/005-revision-gaps'
import { settingsCopyTable } from './migrations/006-settings-copies'
import { lastSettingChangeTable } from './migrations/007-last-setting-changes'
import { formerWeighingTable } from './migrations/008-former-weighings'
import { deletedAccountTable } from './migrations/009-deleted-accounts'

/** A migration's place in this list is its number. One that has been released is never changed: add the next. */
const migrations: readonly string[] = [
  identityTables,
  accountTables,
  trainingTables,
  planTables,
  revisionGapTable,
  settingsCopyTable,
  lastSettingChangeTable,
  formerWeighingTable,
  deletedAccountTable,
]

export function migrate(database: Database, steps = migrations): void {
  const applied = database.one<{ user_version: number }>('pragma user_version')?.user_version ?? 0
  if (applied > steps.length) throw new Error('The database was written by a newer version of Tovrik.')
  for (const [index, step] of steps.entries()) {
    if (index < applied) continue
    database.transaction(() => database.script(`${step}; pragma user_version = ${index + 1}`))
  }
}
