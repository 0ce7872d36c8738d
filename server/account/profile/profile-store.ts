import { payloadOfProfile } from '@/domain/profile/profile-with-payload'
import type { UserProfile, UserProfilePayload } from '@/domain/profile/user-profile'
import type { Change, UserScope } from '../../calls/user-scope'
import { noteSettingsChange, readLastChanges } from '../last-changes'

/** Null before onboarding and after a reset. */
export function readProfile({ db, userId }: UserScope): UserProfile | null {
  return db.record<UserProfile>('select record from profiles where user_id = ?', userId) ?? null
}

/**
 * An account's first profile has changed only what the onboarding asks of the lifter. The server may have lost the account, and
 * a phone may give back the rest: the height, or the locations as they were fitted out.
 */
function beforeFirst(profile: UserProfilePayload): object {
  const answers = { bodyVariant: null, birthYear: null, ownWeight: null, preferredWeightUnit: null }
  return { ...profile, ...answers, experienceLevel: null, timeZone: null }
}

export function storeProfile(change: Change, profile: UserProfile | null): void {
  const { db, userId } = change
  const [before, after] = [readProfile(change), profile].map((known) => known && payloadOfProfile(known))
  const isFirst = !before && readLastChanges(change).profile === undefined
  noteSettingsChange(change, { profile: isFirst && after ? beforeFirst(after) : before }, { profile: after })
  if (profile) db.run('insert or replace into profiles values (?, ?)', userId, JSON.stringify(profile))
  else db.run('delete from profiles where user_id = ?', userId)
}
