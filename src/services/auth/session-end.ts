import { accountDeletedCode } from '@/domain/api/account-wire'
import { errorDataOf } from '@/services/api/api-error'
import { accountEndpoints } from '@/services/api/endpoints/account-endpoints'
import { guardNetworkCall } from '@/services/api/network-guard'
import type { AuthSession, CredentialResult } from './auth-session'
import { isLocalIdentity, uidFromCredential } from './credentials'
import { lastIdToken } from './sign-in'
import { noteSignInEnd, type SignInEnd } from './sign-in-end'

/** The sign-in is over in any case, so nobody waits long to learn why. */
const questionTimeoutMs = 5000

export const signInEndOf = (refusal: unknown): SignInEnd =>
  errorDataOf(refusal).code === accountDeletedCode ? 'accountDeleted' : 'ended'

/**
 * Why a sign-in can't be renewed. To the identity provider a deleted account looks like one with a new password, so the
 * backend is asked, with a credential that it will refuse.
 */
export async function askForEnd(credential: string): Promise<SignInEnd> {
  try {
    await guardNetworkCall(() => accountEndpoints.refreshSessionToken(credential), questionTimeoutMs)
    return 'ended'
  } catch (error) {
    return signInEndOf(error)
  }
}

/** Ends a sign-in that can't be renewed. */
export function createSessionEnd(session: AuthSession) {
  async function end(): Promise<CredentialResult> {
    const isStale = session.watchStaleness()
    const held = session.current()
    const credential = held && !isLocalIdentity(held) ? held : await lastIdToken()
    const signInEnd = credential ? await askForEnd(credential) : 'ended'
    if (isStale()) return null
    // Another tab may have signed in meanwhile, which this one follows.
    if (session.current() !== held) return session.current()
    noteSignInEnd(uidFromCredential(credential ?? held), signInEnd)
    return session.actions.clearCredential()
  }

  return () => session.flights.ending.run(end)
}
