/*
 * Runs the account entry's requests and writes their outcome into the shared entry state, which is
 * the only way the form learns of it, apart from the login callback. Each action first asks
 * whether it may start, then checks its input where it has any, and only then sends. Email
 * requests go through one wrapper that handles the busy flag, the messages and failures; Google
 * sign-in does this itself because its answer can come too late to count. Every token ends in the
 * same final step, which records the entry before it reports the login.
 */
import { recordAccountEntry } from '@/services/auth/account-entry'
import { legalRecord } from '@/services/auth/legal-record'
import type { EmailSignInResult, EmailSignUpResult } from '@/services/auth/provider/identity-provider'
import {
  reloadVerifiedIdToken,
  resendVerificationEmail,
  sendPasswordResetEmail,
  signInWithEmailPassword,
  signInWithGoogle,
  signUpWithEmailPassword,
} from '@/services/auth/sign-in'
import { redactedError } from '@/services/errors/describe-error'
import { credentialsFormError, emailValidationError, normalizeEmail } from './credentials-form'
import { clearedMessages, clearedPasswords, type EntryState } from './entry-state'
import { authErrorKind, type SignInErrorKind } from './sign-in-errors'

/** What the account entry asks of the identity provider, one request at a time and only past the age gate. */
export function createSignInActions(state: EntryState, onLogin: (idToken: string) => void) {
  // A running request refuses the new one and leaves the view alone. A missing age confirmation
  // also returns the view to the chooser.
  function mayStart(): boolean {
    if (state.busy) return false
    if (!state.ageGatePassed) state.emailAuthView = 'chooser'
    return state.ageGatePassed
  }

  function showError(kind: SignInErrorKind) {
    state.error = kind
  }

  // An error that is thrown reaches onFailure as a kind. An outcome that is no exception, such as
  // an unverified address, is written to the state by send itself and stays, since messages are
  // cleared only at the start. The flag is released either way, or no later action could start.
  async function request(send: () => Promise<void>, warning: string, onFailure = showError) {
    Object.assign(state, clearedMessages, { busy: true })
    try {
      await send()
    } catch (error) {
      console.warn(`[WelcomeStep] ${warning}`, redactedError(error))
      onFailure(authErrorKind(error))
    } finally {
      state.busy = false
    }
  }

  /** The record comes first: no session is accepted for an account without it. */
  function completeSignIn(idToken: string | null) {
    const { minimumAge, accountEntryDisclosureVersion } = legalRecord
    // The age gate is asked again because the state may have changed during the wait. A missing
    // token, a closed gate and a record that fails all end in the same general error.
    if (idToken && state.ageGatePassed && recordAccountEntry(idToken, minimumAge, accountEntryDisclosureVersion)) {
      onLogin(idToken)
    } else {
      showError('unknown')
    }
  }

  function openVerification(result: EmailSignInResult | EmailSignUpResult) {
    // The address is kept apart from the form field, with the typed one as a fallback when the
    // result brings none. The passwords are cleared, as this view no longer needs them.
    const pendingEmail = result.email || normalizeEmail(state.email)
    Object.assign(state, clearedPasswords, { emailAuthView: 'verify', pendingEmail })
    // A result without this field says nothing about a mail, so the user is only told that
    // verification is required. With the field, its value decides between success and error.
    if (!('verificationEmailSent' in result)) state.info = 'login.verificationRequired'
    else if (result.verificationEmailSent) state.info = 'login.verificationSent'
    else showError('verificationNotSent')
  }

  async function submitForm() {
    if (!mayStart()) return
    const formError = credentialsFormError(state)
    // A form error ends the action before anything is sent, so the busy flag is never raised for
    // it.
    if (formError) return showError(formError)
    await request(async () => {
      const authenticate = state.mode === 'create' ? signUpWithEmailPassword : signInWithEmailPassword
      const result = await authenticate(normalizeEmail(state.email), state.password)
      if (result.needsEmailVerification) openVerification(result)
      else completeSignIn(result.token)
    }, 'Email authentication failed:')
  }

  async function checkVerification() {
    if (!mayStart()) return
    await request(async () => {
      const idToken = await reloadVerifiedIdToken()
      // No token here means that the address is still unverified. It is an answer, not a failure,
      // so nothing is logged.
      if (idToken) completeSignIn(idToken)
      else showError('emailNotVerified')
    }, 'Email verification check failed:')
  }

  async function resendVerification() {
    if (!mayStart()) return
    await request(
      async () => {
        await resendVerificationEmail()
        state.info = 'login.verificationSentAgain'
      },
      'Resending email verification failed:',
      (kind) => showError(kind === 'tooManyAttempts' ? kind : 'verificationNotSent'),
    )
  }

  async function resetPassword() {
    if (!mayStart()) return
    const emailError = emailValidationError(state.email)
    if (emailError) return showError(emailError)
    const confirm = () => {
      state.info = 'login.passwordResetSent'
    }
    // A provider code such as "auth/user-not-found" becomes the kind invalidCredentials and
    // therefore ends in the same confirmation as a mail that was sent.
    await request(
      () => sendPasswordResetEmail(normalizeEmail(state.email)).then(confirm),
      'Password reset request failed:',
      // An unknown address gets the same answer, so that nobody can ask who has an account.
      (kind) => (kind === 'invalidCredentials' ? confirm() : showError(kind)),
    )
  }

  async function continueWithGoogle() {
    if (!mayStart()) return
    const attempt = ++state.googleAttempt
    Object.assign(state, clearedMessages, { busy: true })
    const result = await signInWithGoogle().catch((error: unknown) => {
      console.error('[WelcomeStep] Google login failed:', redactedError(error))
      return null
    })
    // If the number in the state has moved on during the wait, this answer is dropped. The return
    // comes before the busy flag is cleared, because the flag may by then belong to something
    // newer.
    if (attempt !== state.googleAttempt) return
    state.busy = false
    // Null stands for the failure logged above. A result without a token counts as cancelled by
    // the user.
    if (!result) showError('unknown')
    else if (result.token) completeSignIn(result.token)
    else showError('cancelled')
  }

  return { submitForm, checkVerification, resendVerification, resetPassword, continueWithGoogle }
}
