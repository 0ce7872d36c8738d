/*
 * Pins down two sets of rules without any network: which error the credentials form reports first,
 * and which kind a provider error belongs to.
 */
import { expect, test } from 'vitest'
import { type CredentialsForm, credentialsFormError } from './credentials-form'
import { authErrorKind } from './sign-in-errors'

/**
 * Passes every check, so an expected error can come only from the fields that a row changes. Its
 * password has eight characters, one more than the row that is too short.
 */
const valid: CredentialsForm = {
  mode: 'create',
  email: 'kim@gym',
  password: '12345678',
  passwordConfirmation: '12345678',
}

// Null means that the form may be sent. Where two fields are wrong, the row fixes which one is
// reported.
test.each<[string, Partial<CredentialsForm>, string | null]>([
  ['capitals and blanks around an address without a dot', { email: ' Kim@Gym ' }, null],
  ['a blank address', { email: ' ' }, 'emailRequired'],
  ['a bad address comes before a missing password', { email: 'kim @gym', password: '' }, 'emailInvalid'],
  ['two at signs', { email: 'kim@a@b' }, 'emailInvalid'],
  ['no password', { password: '' }, 'passwordRequired'],
  ['seven characters, also when signing in', { mode: 'signIn', password: '1234567' }, 'passwordTooShort'],
  ['a confirmation with a blank more', { passwordConfirmation: '12345678 ' }, 'passwordsDoNotMatch'],
  ['signing in needs no confirmation', { mode: 'signIn', passwordConfirmation: '' }, null],
])('the form: %s', (_, changes, error) => {
  expect(credentialsFormError({ ...valid, ...changes })).toBe(error)
})

// A code of 17 is no string, so the message is read instead. "constructor" is a string, so its
// message is ignored although it holds a known code. A bare string isn't a record and stays
// unknown.
test.each([
  [{ code: 'auth/wrong-password' }, 'invalidCredentials'],
  [{ code: 'ERROR_TOO_MANY_REQUESTS' }, 'tooManyAttempts'],
  [new Error('Error (AUTH/Email-Already-In-Use).'), 'emailAlreadyInUse'],
  [{ code: 17, message: 'auth/network-request-failed' }, 'networkError'],
  [{ code: 'constructor', message: 'auth/user-disabled' }, 'unknown'],
  ['auth/wrong-password', 'unknown'],
  [null, 'unknown'],
])('the provider error %o is of the kind %s', (error, kind) => {
  expect(authErrorKind(error)).toBe(kind)
})
