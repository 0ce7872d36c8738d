import { accountDeletedCode } from '@/domain/api/account-wire'
import { errorDataOf, errorStatusOf, isAuthStatus } from '@/services/api/api-error'
import { accountEndpoints } from '@/services/api/endpoints/account-endpoints'
import { guardNetworkCall } from '@/services/api/network-guard'
import type { AuthSession, CredentialResult } from './auth-session'
import { isLocalIdentity, isServerSessionCredential, uidFromCredential } from './credentials'
import { lastIdToken } from './sign-in'
import { noteSignInEnd, type SignInEnd } from './sign-in-end'

/** Whoever needs the sign-in next asks again. */
const questionTimeoutMs = 5000

export const signInEndOf = (refusal: unknown): SignInEnd =>
  errorDataOf(refusal).code === accountDeletedCode ? 'accountDeleted' : 'ended'

/**
 * Why a sign-in can't be renewed. To the identity provider a deleted account looks like one with a new password, so the
 * backend is asked, with a credential that it will refuse. Null without its answer.
 */
export async function askForEnd(credential: string): Promise<SignInEnd | null> {
  try {
    await guardNetworkCall(() => accountEndpoints.refreshSessionToken(credential), questionTimeoutMs)
    return 'ended'
  } catch (error) {
    return isAuthStatus(errorStatusOf(error)) ? signInEndOf(error) : null
  }
}

/**
 * Ends a sign-in that can't be renewed, but not by the provider's word alone: the browser may have cleared the site's data, and
 * the provider's user with it. Then unsent changes lie in memory alone until they are stored anew.
 */
export function createSessionEnd(session: AuthSession) {
  async function end(): Promise<CredentialResult> {
    const isStale = session.watchStaleness()
    const held = session.current()
    const credential = held && !isLocalIdentity(held) ? held : await lastIdToken()
    const signInEnd = credential ? await askForEnd(credential) : 'ended'
    if (isStale()) return null
    // Another tab may have signed in meanwhile, which this one follows.
    if (session.current() !== held) return session.current()
    // The backend's own session comes here only once the backend has refused it.
    if (!signInEnd && !isServerSessionCredential(held ?? '')) return held
    noteSignInEnd(uidFromCredential(credential ?? held), signInEnd ?? 'ended')
    return session.actions.clearCredential()
  }

  return () => session.flights.ending.run(end)
}
