export interface ProfileNames {
  firstName: string
  displayName: string
  email: string
}

/** The letter on the profile button of somebody without a picture. */
export function profileInitialOf({ firstName, displayName, email }: ProfileNames): string {
  const mailboxName = (email.split('@')[0] ?? '').replace(/[._-]+/g, ' ')
  const [initial = 'U'] = firstName.trim() || displayName.trim() || mailboxName.trim()
  return initial.toUpperCase()
}
