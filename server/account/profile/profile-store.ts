import type { UserProfile } from '@/domain/profile/user-profile'
import type { Change, UserScope } from '../../calls/user-scope'

/** Null before onboarding and after a reset. */
export function readProfile({ db, userId }: UserScope): UserProfile | null {
  return db.record<UserProfile>('select record from profiles where user_id = ?', userId) ?? null
}

export function storeProfile({ db, userId, revise }: Change, profile: UserProfile | null): void {
  if (profile) db.run('insert or replace into profiles values (?, ?)', userId, JSON.stringify(profile))
  else db.run('delete from profiles where user_id = ?', userId)
  revise('core')
}
