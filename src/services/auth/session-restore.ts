/*
 * Recovers a credential in falling order of worth: a backend session by way of a fresh or held ID
 * token, then a local identity for a user known only by uid, then the dev login. `restoreOrClear`
 * walks through these and ends the session when none helps and no fallback holds.
 * `refreshCredential` and `attemptSilentRefresh` both lead there and differ in whether the present
 * credential may survive.
 */
import { isOffline } from '@/services/api/network-status'
import { hasAccountEntry, passesAccountEntryGate } from './account-entry'
import type { AuthSession, CredentialResult } from './auth-session'
import { isLocalIdentity, isServerSessionCredential, makeLocalIdentity, uidFromCredential } from './credentials'
import type { SessionExchange } from './session-exchange'
import { cachedFirebaseUid, firstIdToken, forcedIdToken } from './sign-in'

export type SessionRestore = ReturnType<typeof createSessionRestore>

/** Gets a credential back from the identity provider without asking the user. */
export function createSessionRestore(
  session: AuthSession,
  exchange: SessionExchange,
  endSession: () => Promise<CredentialResult>,
) {
  const { state, flights } = session
  const { setCredential, clearCredential } = session.actions

  async function restoreLocalFirebaseIdentity(): Promise<CredentialResult> {
    if (session.isSignedOut()) return null
    const isStale = session.watchStaleness()
    const before = session.current()
    const uid = await cachedFirebaseUid()
    if (isStale() || !uid || !hasAccountEntry(uid)) return null
    // A credential of somebody else is cleared, not swapped for this uid's.
    if (session.holdsAnotherUser(uid)) return clearCredential()
    // A server session that arrived during the lookup outranks a local identity and stays. One
    // that was there before, unchanged, doesn't count.
    const gotSessionMeanwhile = session.current() !== before && isServerSessionCredential(state.credential.value)
    return gotSessionMeanwhile ? session.current() : setCredential(makeLocalIdentity(uid))
  }

  async function restoreRuntimeCredentialFromFirebase(): Promise<CredentialResult> {
    if (session.isSignedOut()) return null
    // Offline the present credential is the answer, which also keeps `restoreOrClear` from ending
    // the session.
    if (isOffline()) return session.current()
    const isStale = session.watchStaleness()
    let idToken = await forcedIdToken()
    // When no new token is to be had, the one the provider holds may still do for the exchange.
    if (!idToken && !isStale()) idToken = await firstIdToken()
    if (isStale()) return null
    if (!idToken) return restoreLocalFirebaseIdentity()
    if (!passesAccountEntryGate(idToken)) return null
    if (session.holdsAnotherUser(uidFromCredential(idToken))) return clearCredential()
    return exchange.renewSession(idToken)
  }

  /** When nothing can be restored, `fallback` stays in use if it is still the credential; else the user is signed out. */
  async function restoreOrClear(fallback: CredentialResult): Promise<CredentialResult> {
    const isStale = session.watchStaleness()
    for (const restore of [restoreRuntimeCredentialFromFirebase, exchange.establishDevSession]) {
      const credential = await restore()
      // Something newer has taken over, so this run must neither try further nor end the session.
      if (isStale()) return null
      if (credential) return credential
    }
    return fallback && fallback === session.current() ? fallback : endSession()
  }

  async function refreshCredential(): Promise<CredentialResult> {
    if (session.isSignedOut()) return null
    // Joins the exchange under way instead of starting another restore.
    if (state.refreshing.value) return flights.exchange.running() ?? session.current()
    const credential = state.credential.value
    // A server session is replaced only after the backend has refused it, through
    // `attemptSilentRefresh`.
    if (isOffline() || isServerSessionCredential(credential)) return session.current()
    // An ID token may stay in use if nothing better is found; a local identity may not, so null is
    // passed for it.
    return flights.refresh.run(() => restoreOrClear(isLocalIdentity(credential) ? null : credential))
  }

  /** After the backend refused the credential: gets a new one, or signs the user out. */
  async function attemptSilentRefresh(): Promise<CredentialResult> {
    if (session.isSignedOut()) return null
    return flights.silentRefresh.run(() => restoreOrClear(null))
  }

  return { restoreLocalFirebaseIdentity, refreshCredential, attemptSilentRefresh }
}
