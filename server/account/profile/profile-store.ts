import { payloadOfProfile } from '@/domain/profile/profile-with-payload'
import type { UserProfile } from '@/domain/profile/user-profile'
import type { Change, UserScope } from '../../calls/user-scope'
import { noteSettingsChange } from '../last-changes'

/** Null before onboarding and after a reset. */
export function readProfile({ db, userId }: UserScope): UserProfile | null {
  return db.record<UserProfile>('select record from profiles where user_id = ?', userId) ?? null
}

export function storeProfile(change: Change, profile: UserProfile | null): void {
  const { db, userId } = change
  const before = readProfile(change)
  noteSettingsChange(
    change,
    { profile: before && payloadOfProfile(before) },
    { profile: profile && payloadOfProfile(profile) },
  )
  if (profile) db.run('insert or replace into profiles values (?, ?)', userId, JSON.stringify(profile))
  else db.run('delete from profiles where user_id = ?', userId)
}
