/**
 * Checks the credentials form and names the first error, leaving its text to the caller. The
 * address is checked before the password, and the confirmation counts only when an account is
 * created.
 */
export const minimumPasswordLength = 8

export type EmailMode = 'signIn' | 'create'

export type CredentialsFormError =
  'emailRequired' | 'emailInvalid' | 'passwordRequired' | 'passwordTooShort' | 'passwordsDoNotMatch'

export interface CredentialsForm {
  mode: EmailMode
  email: string
  password: string
  passwordConfirmation: string
}

export function normalizeEmail(text: string): string {
  return text.trim().toLowerCase()
}

export function emailValidationError(text: string): 'emailRequired' | 'emailInvalid' | null {
  const email = normalizeEmail(text)
  if (!email) return 'emailRequired'
  // Asks for exactly one @ with something on both sides and no blanks within, so "a@b" passes and
  // "a@" doesn't.
  return /^[^\s@]+@[^\s@]+$/.test(email) ? null : 'emailInvalid'
}

/** The first thing that is wrong with the form. Passwords count as typed, blanks and all. */
export function credentialsFormError(form: CredentialsForm): CredentialsFormError | null {
  const emailError = emailValidationError(form.email)
  if (emailError) return emailError
  if (!form.password) return 'passwordRequired'
  if (form.password.length < minimumPasswordLength) return 'passwordTooShort'
  return form.mode === 'create' && form.passwordConfirmation !== form.password ? 'passwordsDoNotMatch' : null
}
