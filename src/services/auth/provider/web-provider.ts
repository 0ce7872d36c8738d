/*
 * Runs the Firebase web client as the identity provider for browsers. `createWebProvider` saves
 * the stored ID token, connects the client, and has each change of its user published as identity
 * and remembered uid. Lookups then go through `restoredUser`, which waits until the client has
 * read its storage, while sign-ins use the user that the client returns. Token changes reach
 * listeners through `followIdToken`, which drops answers that a later change has overtaken.
 */
import { FetchProvider } from '@firebase/auth/internal'
import { initializeApp } from 'firebase/app'
import {
  type Auth,
  browserLocalPersistence,
  browserPopupRedirectResolver,
  connectAuthEmulator,
  createUserWithEmailAndPassword,
  GoogleAuthProvider,
  getRedirectResult,
  initializeAuth,
  onIdTokenChanged,
  sendEmailVerification,
  sendPasswordResetEmail,
  signInWithEmailAndPassword,
  signInWithPopup,
  type User,
} from 'firebase/auth'
import { isOneOf, recordOrEmpty, textOrNull } from '@/domain/basics/unknown-values'
import { guardNetworkCall } from '@/services/api/network-guard'
import { buildSettings } from '@/services/build-settings'
import { publishAuthUserIdentity } from '../auth-user-identity'
import {
  emailSignInResult,
  type IdentityProvider,
  type IdTokenListener,
  providerTimeoutMs,
  warnOfSignIn,
} from './identity-provider'
import { installLocalPopupBridge } from './local-popup-bridge'
import { fetchFromProvider } from './provider-answers'
import { rememberProviderUid } from './remembered-user'
import { storedProviderUser } from './stored-user'

/**
 * Both mean that no sign-in came about by the user's own doing, which gives null instead of an
 * error.
 */
const closedPopupCodes = ['auth/popup-closed-by-user', 'auth/cancelled-popup-request']

function connectWebClient(): Auth {
  // Has to be in place before the client sends anything. An answer that isn't the provider's then
  // rejects like a broken connection, and the client keeps its user.
  FetchProvider.initialize((address, request) => fetchFromProvider(String(address), request))
  const { apiKey, projectId, appId, defaultAuthDomain, webHosts } = buildSettings.identityProvider
  // `hostname` has no port, so the list is matched without one, while `host` keeps the port for
  // the address that the client will open.
  const authDomain = __LOCAL_SIGN_IN__ || webHosts.includes(location.hostname) ? location.host : defaultAuthDomain
  // The pop-up resolver is given with each call, not here: phones would load the provider's script with the app.
  const auth = initializeAuth(initializeApp({ apiKey, projectId, appId, authDomain }), {
    persistence: browserLocalPersistence,
  })
  if (__LOCAL_SIGN_IN__) {
    // The client accepts an emulator only before its first request, so this directly follows its
    // creation. Requests then go to the page's own origin.
    connectAuthEmulator(auth, location.origin, { disableWarnings: true })
    installLocalPopupBridge()
  }
  return auth
}

/**
 * Read past the client, without a check of its expiry.
 */
const storedIdToken = () => textOrNull(recordOrEmpty(storedProviderUser().stsTokenManager).accessToken)

function publishUser(user: User | null): User | null {
  publishAuthUserIdentity(user ? [{ displayName: user.displayName, email: user.email, photoUrl: user.photoURL }] : [])
  rememberProviderUid(user?.uid ?? null)
  return user
}

async function signInWithGooglePopup(auth: Auth): Promise<string | null> {
  try {
    const { user } = await signInWithPopup(auth, new GoogleAuthProvider(), browserPopupRedirectResolver)
    // The time limit covers the token alone. The pop-up before it may stay open as long as the
    // user needs.
    return await guardNetworkCall(() => user.getIdToken(), providerTimeoutMs)
  } catch (error) {
    if (isOneOf(closedPopupCodes, recordOrEmpty(error).code)) return null
    throw error
  }
}

function followIdToken(auth: Auth, listener: IdTokenListener): () => void {
  let latestChange = 0
  async function passOn(user: User | null): Promise<void> {
    latestChange += 1
    const change = latestChange
    const idToken = user && (await user.getIdToken())
    // Fetching a token takes time, a sign-out none. If change 1 still waits for its token when
    // change 2 reports null, the listener gets null at once, and the late token is dropped because
    // 1 is no longer the latest.
    if (change === latestChange) listener(idToken)
  }
  const unsubscribe = onIdTokenChanged(auth, (user) => {
    passOn(user).catch(warnOfSignIn('ID-token change lookup failed:'))
  })
  return () => {
    // Outdates a lookup still under way, so that nothing reaches the listener after it has
    // unsubscribed.
    latestChange += 1
    unsubscribe()
  }
}

export function createWebProvider(): IdentityProvider {
  // Must be read before the client starts, since the client may delete the stored user as soon as
  // it finds the sign-in ended.
  const lastIdToken = storedIdToken()
  const auth = connectWebClient()
  onIdTokenChanged(auth, publishUser)

  /** The client restores its user from storage first, and knows nobody until then. */
  const restoredUser = () => auth.authStateReady().then(() => publishUser(auth.currentUser))
  const restoredIdToken = async (isForced: boolean) => (await restoredUser())?.getIdToken(isForced) ?? null

  return {
    signInWithGoogle: () => signInWithGooglePopup(auth),
    async signUp(email, password) {
      const { user } = await createUserWithEmailAndPassword(auth, email, password)
      const isSent = await sendEmailVerification(user).then(
        () => true,
        warnOfSignIn('Failed to send web email verification:'),
      )
      return { ...emailSignInResult(user, email, null), verificationEmailSent: isSent ?? false }
    },
    async signIn(email, password) {
      const { user } = await signInWithEmailAndPassword(auth, email, password)
      return emailSignInResult(user, email, user.emailVerified ? await user.getIdToken(true) : null)
    },
    async reloadVerifiedIdToken() {
      const user = await restoredUser()
      // Updates this same user object, so `emailVerified` below is the new value. The token is
      // forced because the held one still carries the old claim.
      await user?.reload()
      return user?.emailVerified ? user.getIdToken(true) : null
    },
    async resendVerificationEmail() {
      const user = await restoredUser()
      if (!user) throw new Error('No Firebase user is signed in for email verification')
      await sendEmailVerification(user)
    },
    sendPasswordResetEmail: (email) => sendPasswordResetEmail(auth, email),
    // The identity needs no clearing here: the client reports the sign-out to `publishUser` as a
    // null user.
    signOut: () => auth.signOut(),
    onIdTokenChange: (listener) => followIdToken(auth, listener),
    redirectSignInToken: () =>
      getRedirectResult(auth, browserPopupRedirectResolver)
        .then((result) => result?.user.getIdToken() ?? null)
        .catch(warnOfSignIn('Redirect result handling failed:')),
    cachedUid: async () => (await restoredUser())?.uid ?? null,
    forcedIdToken: () => restoredIdToken(true).catch(warnOfSignIn('Firebase token refresh failed:')),
    // Unforced, the client gives the token it holds and asks the server only when that one has
    // expired or is about to.
    firstIdToken: () => restoredIdToken(false).catch(warnOfSignIn('Auth-state token lookup failed:')),
    lastIdToken,
  }
}
