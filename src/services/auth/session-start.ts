import { onScopeDispose } from 'vue'
import { isOffline } from '@/services/api/network-status'
import { readOwnerMark } from '@/services/cache/cache-owner'
import { cacheOwnerKey, readLocalCacheValue } from '@/services/cache/local-cache'
import { passesAccountEntryGate } from './account-entry'
import type { AuthSession, CredentialResult } from './auth-session'
import { isServerSessionCredential, makeLocalIdentity, uidFromCredential } from './credentials'
import { rememberedProviderUid } from './provider/remembered-user'
import type { SessionExchange } from './session-exchange'
import type { SessionRestore } from './session-restore'
import { cachedFirebaseUid, onIdTokenChange, redirectSignInToken } from './sign-in'

/** The sign-in at start-up, and following the provider's user from then on. */
export function createSessionStart(
  session: AuthSession,
  exchange: SessionExchange,
  restore: SessionRestore,
  { signOut, endSession }: { signOut: () => Promise<void>; endSession: () => Promise<CredentialResult> },
) {
  const holdsServerSession = () => isServerSessionCredential(session.state.credential.value)
  let stopListening: (() => void) | undefined
  onScopeDispose(() => stopListening?.())

  /** After a crash the provider may know somebody again who has signed out since, or given way to another. */
  async function isExpected(uid: string): Promise<boolean> {
    const mark = await readOwnerMark().catch(() => null)
    return !mark || mark.uid === uid || session.state.hasSignedIn.value
  }

  async function followIdToken(idToken: string | null): Promise<void> {
    // Offline nobody can tell whether the sign-in has ended, or the provider has only lost its storage.
    if (session.isSignedOut() || holdsServerSession() || isOffline()) return
    if (!idToken && session.current()) await endSession()
    if (!idToken) return
    const isStale = session.watchStaleness()
    const isWelcome = await isExpected(uidFromCredential(idToken))
    if (isWelcome && !isStale() && !holdsServerSession()) await exchange.renewSession(idToken)
  }

  async function signInAtStart(): Promise<void> {
    stopListening ??= onIdTokenChange((idToken) => void followIdToken(idToken))
    if (holdsServerSession()) return
    const isStale = session.watchStaleness()
    const uid = await cachedFirebaseUid()
    if (uid && !(await isExpected(uid)) && !isStale()) return signOut()
    const redirectToken = await redirectSignInToken()
    if (isStale()) return
    if (redirectToken && passesAccountEntryGate(redirectToken)) {
      await exchange.establishSession(redirectToken)
      return
    }
    // The listener may have been quicker, and a local identity would be a step back from its session.
    if (holdsServerSession()) return
    await restore.restoreLocalFirebaseIdentity()
    if (!isStale() && !session.current()) await exchange.establishDevSession()
  }

  async function initialize(): Promise<void> {
    if (!session.isSignedOut()) await session.flights.initialization.run(signInAtStart)
  }

  /**
   * Lets the user whom the provider knew last into their own diary on this device, as an offline start would.
   * `initialize` must follow: it closes the diary again when the provider knows nobody by now, or somebody else.
   */
  function resumeRememberedUser(): void {
    const uid = rememberedProviderUid()
    if (!uid || session.current() || uid !== readLocalCacheValue(cacheOwnerKey)) return
    session.actions.setCredential(makeLocalIdentity(uid))
  }

  return { initialize, resumeRememberedUser }
}
