/*
 * Turns whatever the identity provider throws into one of a fixed set of error kinds, and ties
 * each kind to its message and, where there is one, its form field. An error passes through three
 * steps: its code is found, brought to one spelling, and looked up. What can't be read or isn't
 * listed becomes "unknown".
 */
import { isRecord } from '@/domain/basics/unknown-values'
import type { MessageKey } from '@/locales/message-types'

/**
 * The kinds are the keys of this object, so a new kind can't exist without a message. Not all come
 * from the provider: "cancelled" and "emailNotVerified", for instance, are set by the sign-in
 * actions.
 */
export const signInErrorMessages = {
  emailRequired: 'login.emailRequired',
  emailInvalid: 'login.emailInvalid',
  passwordRequired: 'login.passwordRequired',
  passwordTooShort: 'login.passwordTooShort',
  passwordsDoNotMatch: 'login.passwordsDoNotMatch',
  emailAlreadyInUse: 'login.emailAlreadyInUse',
  invalidCredentials: 'login.invalidEmailCredentials',
  accountDisabled: 'login.emailAccountDisabled',
  tooManyAttempts: 'login.tooManyEmailAttempts',
  networkError: 'login.emailNetworkError',
  emailSignInUnavailable: 'login.emailSignInUnavailable',
  verificationNotSent: 'login.verificationSendError',
  emailNotVerified: 'login.emailNotVerified',
  cancelled: 'login.loginCancelled',
  unknown: 'login.loginError',
} as const satisfies Record<string, MessageKey>

export type SignInErrorKind = keyof typeof signInErrorMessages

/** The field that an error is about; the others are about the whole attempt. */
export const fieldsInError: Partial<Record<SignInErrorKind, 'email' | 'password' | 'confirmation'>> = {
  emailRequired: 'email',
  emailInvalid: 'email',
  emailAlreadyInUse: 'email',
  passwordRequired: 'password',
  passwordTooShort: 'password',
  passwordsDoNotMatch: 'confirmation',
}

/**
 * Keys must be in the normalised spelling: lower case, hyphens, no prefix. A Map has no inherited
 * keys, so a code such as "constructor" finds nothing.
 */
const kindsByCode = new Map<string, SignInErrorKind>([
  ['invalid-email', 'emailInvalid'],
  ['weak-password', 'passwordTooShort'],
  ['email-already-in-use', 'emailAlreadyInUse'],
  ['account-exists-with-different-credential', 'emailAlreadyInUse'],
  ['credential-already-in-use', 'emailAlreadyInUse'],
  ['invalid-credential', 'invalidCredentials'],
  ['invalid-login-credentials', 'invalidCredentials'],
  ['wrong-password', 'invalidCredentials'],
  ['user-not-found', 'invalidCredentials'],
  ['user-disabled', 'accountDisabled'],
  ['too-many-requests', 'tooManyAttempts'],
  ['network-request-failed', 'networkError'],
  ['operation-not-allowed', 'emailSignInUnavailable'],
])

/**
 * A code that is a string wins, even an unlisted one; the message is searched only without it.
 * From "Error (AUTH/Email-Already-In-Use)." the pattern takes "AUTH/Email-Already-In-Use" and
 * stops at the bracket.
 */
function rawCodeOf({ code, message }: Record<string, unknown>): string {
  if (typeof code === 'string') return code
  return typeof message === 'string' ? (/auth\/[a-z-]+/i.exec(message)?.[0] ?? '') : ''
}

/** One spelling for the web client's "auth/wrong-password" and the native plugin's "ERROR_WRONG_PASSWORD". */
function authErrorCode(error: unknown): string {
  if (!isRecord(error)) return ''
  // "ERROR_WRONG_PASSWORD" loses its prefix, becomes "WRONG-PASSWORD" and then "wrong-password".
  // The prefixes are matched in either case because lowering comes last.
  return rawCodeOf(error)
    .replace(/^auth\//i, '')
    .replace(/^error[_-]/i, '')
    .replaceAll('_', '-')
    .toLowerCase()
}

export function authErrorKind(error: unknown): SignInErrorKind {
  return kindsByCode.get(authErrorCode(error)) ?? 'unknown'
}
