import { onScopeDispose } from 'vue'
import { isOffline } from '@/services/api/network-status'
import { cacheOwnerKey, readLocalCacheValue } from '@/services/cache/local-cache'
import { passesAccountEntryGate } from './account-entry'
import type { AuthSession } from './auth-session'
import { isServerSessionCredential, makeLocalIdentity } from './credentials'
import { rememberedProviderUid } from './provider/remembered-user'
import type { SessionExchange } from './session-exchange'
import type { SessionRestore } from './session-restore'
import { onIdTokenChange, redirectSignInToken } from './sign-in'

/** The sign-in at start-up, and following the provider's user from then on. */
export function createSessionStart(session: AuthSession, exchange: SessionExchange, restore: SessionRestore) {
  const holdsServerSession = () => isServerSessionCredential(session.state.credential.value)
  let stopListening: (() => void) | undefined
  onScopeDispose(() => stopListening?.())

  function followIdToken(idToken: string | null): void {
    if (session.isSignedOut() || holdsServerSession()) return
    if (idToken && !isOffline()) void exchange.establishSession(idToken)
    if (!idToken && session.current()) session.actions.clearCredential()
  }

  async function signInAtStart(): Promise<void> {
    stopListening ??= onIdTokenChange(followIdToken)
    if (holdsServerSession()) return
    const isStale = session.watchStaleness()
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
