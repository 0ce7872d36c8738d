/*
 * Trades ID tokens for the backend's own session credential and decides what a failed trade means
 * for the sign-in. `establishSession` serves users who come through the screens and passes on to
 * `renewSession`, which runs the exchange; `establishDevSession` is a separate way for local
 * builds. Each wait for the backend is followed by a staleness check, so a late answer can't
 * overwrite a newer sign-in or sign-out.
 */
import { errorStatusOf, isAuthStatus } from '@/services/api/api-error'
import { accountEndpoints, devLogin } from '@/services/api/endpoints/account-endpoints'
import { buildSettings } from '@/services/build-settings'
import { admitToSignedOutCache } from '@/services/cache/cache-owner'
import { redactedError } from '@/services/errors/describe-error'
import { hasAccountEntry, passesAccountEntryGate } from './account-entry'
import type { AuthSession, CredentialResult } from './auth-session'
import { isLocalIdentity, isServerSessionCredential, uidFromCredential } from './credentials'
import { signInEndOf } from './session-end'
import { noteSignInEnd } from './sign-in-end'
import { isDevAutoLoginSuppressed } from './stored-credential'

const devUserId = 'dev-user'

export type SessionExchange = ReturnType<typeof createSessionExchange>

/** The two ways to get a server session from the backend. */
export function createSessionExchange(session: AuthSession) {
  const { state, flights } = session
  const { setCredential, clearCredential, invalidateAuthRequests } = session.actions
  // Whose token the latest exchange carries. It counts only while `flights.exchange` is running.
  let exchangeUid = ''

  async function exchange(idToken: string, uid: string): Promise<CredentialResult> {
    const isStale = session.watchStaleness()
    exchangeUid = uid
    state.refreshing.value = true
    try {
      const { credential } = await accountEndpoints.refreshSessionToken(idToken)
      if (isStale()) return null
      return credential ? setCredential(credential) : clearCredential()
    } catch (error) {
      if (isStale()) return null
      console.warn('[authStore] establishSession failed', redactedError(error))
      // Only a refusal by the backend ends the sign-in. The reason is noted for the uid, then the
      // credential goes.
      if (isAuthStatus(errorStatusOf(error))) {
        noteSignInEnd(uid, signInEndOf(error))
        return clearCredential()
      }
      // The backend is only out of reach: the ID token serves until the next exchange.
      return session.current() && !session.holdsAnotherUser(uid) ? session.current() : setCredential(idToken)
    } finally {
      // A stale run leaves the flag alone, as it may belong to a newer one by now.
      if (!isStale()) state.refreshing.value = false
    }
  }

  const isAcceptable = (idToken: string) =>
    !state.signingOut.value && !isLocalIdentity(idToken) && passesAccountEntryGate(idToken)

  /** For a user whom the provider knows already. */
  async function renewSession(idToken: string): Promise<CredentialResult> {
    if (!isAcceptable(idToken)) return null
    const uid = uidFromCredential(idToken)
    const isExchangingForAnother = flights.exchange.running() !== null && exchangeUid !== uid
    // With A's exchange running and a token for B coming in, A's requests are invalidated first,
    // so that their answer isn't taken for B's. A second token for A invalidates nothing.
    if (isExchangingForAnother || session.holdsAnotherUser(uid)) invalidateAuthRequests()
    // This is the backend's credential already, so there is nothing to exchange.
    if (isServerSessionCredential(idToken)) return setCredential(idToken)
    return flights.exchange.run(() => exchange(idToken, uid))
  }

  /** For somebody who has come in through the screens, which alone ends a sign-out. */
  async function establishSession(idToken: string | null | undefined): Promise<CredentialResult> {
    // Checked before any flag changes: a token that isn't acceptable must not undo an explicit
    // sign-out.
    if (!idToken || !isAcceptable(idToken)) return null
    state.explicitlySignedOut.value = false
    state.hasSignedIn.value = true
    void admitToSignedOutCache(uidFromCredential(idToken))
    return renewSession(idToken)
  }

  async function establishDevSession(): Promise<CredentialResult> {
    // A function, because it is asked again after the login call, during which the user may have
    // signed out.
    const isAllowed = () => !state.explicitlySignedOut.value && !isDevAutoLoginSuppressed()
    if (!__LOCAL_SIGN_IN__ || !buildSettings.devLoginEnabled) return null
    if (!isAllowed() || !hasAccountEntry(devUserId)) return null
    const isStale = session.watchStaleness()
    try {
      const { credential } = await devLogin(devUserId)
      return credential && !isStale() && isAllowed() ? setCredential(credential) : null
    } catch (error) {
      console.warn('[authStore] dev_login failed', redactedError(error))
      return null
    }
  }

  return { establishSession, renewSession, establishDevSession }
}
