import { payloadOfProfile } from '@/domain/profile/profile-with-payload'
import type { UserProfilePayload } from '@/domain/profile/user-profile'
import { type DrillPreferences, readPreferences } from '../account/preferences'
import { readProfile } from '../account/profile/profile-store'
import type { UserScope } from '../calls/user-scope'
import type { Database } from '../database/database'

export interface Settings extends DrillPreferences {
  /** Null before onboarding and after a reset. */
  profile: UserProfilePayload | null
}

export interface SettingsCopy {
  revision: number
  settings: Settings
}

/** By user. A device that stays away over so many starts, each after a change, keeps the server's settings. */
const keptCopies = 20

export function readSettings(scope: UserScope): Settings {
  const profile = readProfile(scope)
  return { ...readPreferences(scope), profile: profile && payloadOfProfile(profile) }
}

/** The first copy of a revision stays. */
export function copySettings({ db, userId }: UserScope, { revision, settings }: SettingsCopy): void {
  db.run('insert or ignore into settings_copies values (?, ?, ?)', userId, revision, JSON.stringify(settings))
  db.run(
    `delete from settings_copies where user_id = ?1 and revision not in
       (select revision from settings_copies where user_id = ?1 order by revision desc limit ?2)`,
    userId,
    keptCopies,
  )
}

/**
 * At each start the data may be an older copy of those that the server had. Only with the settings from before the first
 * change since can that change be told from what devices then give back.
 */
export function copyChangedSettings(db: Database): void {
  db.transaction(() => {
    const changed = db.all<{ userId: string; revision: number }>(
      `select id as userId, core_revision as revision from users
       where not exists (select 1 from settings_copies where user_id = id and revision = core_revision)`,
    )
    for (const { userId, revision } of changed)
      copySettings({ db, userId }, { revision, settings: readSettings({ db, userId }) })
  })
}

/**
 * What the changes made here after a loss build on, for a device that has heard of `revision`: the latest copy from before
 * the start that followed. Null where no start or no copy did.
 */
export function copyFromBeforeLoss({ db, userId }: UserScope, revision: number): SettingsCopy | null {
  const copy = db.one<{ revision: number; record: string }>(
    `select revision, record from settings_copies
     where user_id = ?1 and revision <
       (select min(next_revision) from revision_gaps where user_id = ?1 and next_revision > ?2)
     order by revision desc limit 1`,
    userId,
    revision,
  )
  return copy ? { revision: copy.revision, settings: JSON.parse(copy.record) } : null
}
