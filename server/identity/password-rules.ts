import { refuse } from './identity-service'
import { hashPassword } from './secrets'

export const minPasswordLength = 6

export function hashNewPassword(password: string): Promise<string> {
  if (password.length < minPasswordLength) {
    refuse(`WEAK_PASSWORD : Password should be at least ${minPasswordLength} characters`)
  }
  return hashPassword(password)
}
