import type { IdentityProvider, IdTokenListener } from '@/services/auth/provider/identity-provider'
import { rememberProviderUid } from '@/services/auth/provider/remembered-user'

/** What the provider's own client keeps on a device, beside the app's storage. */
export interface ProviderSession<UserId extends string = string> {
  userId: UserId | null
  idTokenOf(userId: UserId): string
}

let session: ProviderSession = { userId: null, idTokenOf: () => '' }

export function restoreProviderSession(restored: ProviderSession): void {
  session = restored
}

function later<Result>(answer: () => Result): Promise<Result> {
  return new Promise((resolve) =>
    setTimeout(() => {
      resolve(answer())
      rememberProviderUid(session.userId)
    }, 5),
  )
}

const idToken = () => session.userId && session.idTokenOf(session.userId)
const notSimulated = () => Promise.reject(new Error('The welcome screen is not simulated'))

/** Takes the place of the provider's web client in the bundle: the one part of the app that is not the real one. */
export function createWebProvider(): IdentityProvider {
  const listeners = new Set<IdTokenListener>()
  return {
    signInWithGoogle: notSimulated,
    signUp: notSimulated,
    signIn: notSimulated,
    reloadVerifiedIdToken: notSimulated,
    resendVerificationEmail: notSimulated,
    sendPasswordResetEmail: notSimulated,
    redirectSignInToken: () => later(() => null),
    cachedUid: () => later(() => session.userId),
    firstIdToken: () => later(idToken),
    lastIdToken: null,
    forcedIdToken: () => later(() => (navigator.onLine ? idToken() : null)),
    signOut: () =>
      later(() => {
        session.userId = null
        for (const listener of listeners) listener(null)
      }),
    onIdTokenChange(listener) {
      listeners.add(listener)
      void later(() => listener(idToken()))
      return () => listeners.delete(listener)
    },
  }
}
