import { onScopeDispose } from 'vue'
import { isOffline } from '@/services/api/network-status'
import { passesAccountEntryGate } from './account-entry'
import type { AuthSession } from './auth-session'
import { isServerSessionCredential } from './credentials'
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

  return { initialize }
}
