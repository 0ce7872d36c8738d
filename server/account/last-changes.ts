import { type LastChanges, withChangeAt } from '@/domain/profile/last-changes'
import type { UserProfilePayload } from '@/domain/profile/user-profile'
import type { Change, UserScope } from '../calls/user-scope'

export interface Settings {
  /** Null before onboarding and after a reset. */
  profile: UserProfilePayload | null
  favoriteDrillIds: number[]
  hiddenDrillIds: number[]
  neverSuggestDrillIds: number[]
  drillNotes: Record<number, string>
}

export function readLastChanges({ db, userId }: UserScope): LastChanges {
  return db.record('select record from last_setting_changes where user_id = ?', userId) ?? {}
}

export function storeLastChanges({ db, userId }: UserScope, changes: LastChanges): void {
  db.run('insert or replace into last_setting_changes values (?, ?)', userId, JSON.stringify(changes))
}

/** Every write of settings tells what they were before and are now. */
export function noteSettingsChange(change: Change, before: object, after: Partial<Settings>): void {
  storeLastChanges(change, withChangeAt(change.revise('core'), readLastChanges(change), before, after))
}
