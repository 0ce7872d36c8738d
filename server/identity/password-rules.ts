import { refuse } from './identity-service'
import { hashPassword } from './secrets'

/** The app asks for as many, also when signing in. */
export const minPasswordLength = 8

export function hashNewPassword(password: string): Promise<string> {
  if (password.length < minPasswordLength) {
    refuse(`WEAK_PASSWORD : Password should be at least ${minPasswordLength} characters`)
  }
  return hashPassword(password)
}
