/*
 * Turns calls of the Capacitor Firebase plugin into the identity provider that the phone apps sign
 * in with. Methods that sign somebody in take the user from the plugin, publish them through
 * `remember`, and only then ask for a token. `createNativeUser` holds the state they share: one
 * subscription to the plugin's user and the token lookups under way.
 */
import { registerPlugin } from '@capacitor/core'
import type { FirebaseAuthenticationPlugin } from '@capacitor-firebase/authentication'
import { guardNetworkCall } from '@/services/api/network-guard'
import {
  emailSignInResult,
  type IdentityProvider,
  type IdTokenListener,
  providerTimeoutMs,
  warnOfSignIn,
} from './identity-provider'
import { createNativeUser } from './native-user'

/** The plugin is registered by name: its package would bring a second wrapping of the web client along. */
export function createNativeProvider(
  plugin = registerPlugin<FirebaseAuthenticationPlugin>('FirebaseAuthentication'),
): IdentityProvider {
  const nativeUser = createNativeUser(plugin)

  async function signInWithGoogle(): Promise<string | null> {
    await nativeUser.subscribe()
    const result = await plugin.signInWithGoogle().catch(warnOfSignIn('Native Google sign-in failed:'))
    // The plugin can report a failure although the user did get signed in.
    if (!result) return guardNetworkCall((signal) => nativeUser.lookUpIdToken(false, signal), providerTimeoutMs)
    if (result.user) nativeUser.remember(result.user)
    else console.warn('[useFirebaseAuth] Native Google sign-in returned without user')
    // Up to eight forced lookups, with waits of 200 to 1100 ms between them (4550 ms in all),
    // unless `providerTimeoutMs` runs out first.
    return nativeUser.awaitForcedIdToken()
  }

  function onIdTokenChange(listener: IdTokenListener): () => void {
    void nativeUser.subscribe()
    const handle = plugin
      .addListener('idTokenChange', ({ token }) => listener(token || null))
      .catch(warnOfSignIn('Failed to subscribe to native auth state:'))
    // The plugin adds the listener asynchronously, so removal waits for the handle. If adding
    // failed there is none, and nothing to remove.
    return () => void handle.then((added) => added?.remove())
  }

  return {
    signInWithGoogle,
    onIdTokenChange,
    async signUp(email, password) {
      const { user } = await plugin.createUserWithEmailAndPassword({ email, password })
      nativeUser.remember(user)
      // The account exists by now, so a mail that fails must not reject the sign-up: it only makes
      // `verificationEmailSent` false.
      const isSent = await plugin
        .sendEmailVerification()
        .then(() => true, warnOfSignIn('Failed to send native email verification:'))
      return { ...emailSignInResult(user, email, null), verificationEmailSent: isSent ?? false }
    },
    async signIn(email, password) {
      const { user } = await plugin.signInWithEmailAndPassword({ email, password })
      nativeUser.remember(user)
      return emailSignInResult(user, email, user?.emailVerified ? await nativeUser.awaitForcedIdToken() : null)
    },
    async reloadVerifiedIdToken() {
      // Must precede the lookup, which would otherwise read `emailVerified` as it was before the
      // user followed the link.
      await plugin.reload()
      const user = await nativeUser.lookUp()
      return user?.emailVerified ? nativeUser.awaitForcedIdToken() : null
    },
    resendVerificationEmail: () => plugin.sendEmailVerification(),
    sendPasswordResetEmail: (email) => plugin.sendPasswordResetEmail({ email }),
    async signOut() {
      // The identity is withdrawn only after the plugin has signed out. A failure is logged and
      // doesn't reject.
      await plugin.signOut().then(() => nativeUser.remember(null), warnOfSignIn('Native Firebase sign-out failed:'))
    },
    redirectSignInToken: async () => null,
    async cachedUid() {
      await nativeUser.subscribe()
      return (await nativeUser.lookUp())?.uid ?? null
    },
    // A single attempt, without the retries that follow a fresh sign-in.
    forcedIdToken: () => nativeUser.lookUpIdToken(true),
    firstIdToken: nativeUser.heldIdToken,
    lastIdToken: null,
  }
}
