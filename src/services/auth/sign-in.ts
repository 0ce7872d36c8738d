import { openLargeCacheDatabase } from '@/services/cache/large-cache-database'
import { isNativeRuntime } from '@/services/native/platform'
import {
  type EmailSignInResult,
  type EmailSignUpResult,
  type IdentityProvider,
  type IdTokenListener,
  warnOfSignIn,
} from './provider/identity-provider'
import { rememberedProviderUid } from './provider/remembered-user'
import { createSingleFlight } from './single-flight'

export interface GoogleSignInResult {
  /** Null when the user closed the sign-in. */
  token: string | null
  redirecting: false
}

const googleSignIn = createSingleFlight<GoogleSignInResult>()
let loadedProvider: Promise<IdentityProvider> | null = null

/** The web client counts its use in a database of its own, and each of its requests waits for that, if need be for ever. */
async function requireStorage(): Promise<void> {
  const database = await openLargeCacheDatabase()
  if (!database) throw new Error('The storage does not answer')
  database.close()
}

async function loadProvider(): Promise<IdentityProvider> {
  if (isNativeRuntime()) return (await import('./provider/native-provider')).createNativeProvider()
  const [{ createWebProvider }] = await Promise.all([import('./provider/web-provider'), requireStorage()])
  return createWebProvider()
}

/** The provider's code is fetched at the first need, and again at the next when that failed. */
function provider(): Promise<IdentityProvider> {
  loadedProvider ??= loadProvider().catch((error: unknown) => {
    loadedProvider = null
    throw error
  })
  return loadedProvider
}

/** Like every lookup, gives null rather than fail. */
function lookUp<Result>(ask: (loaded: IdentityProvider) => Result | Promise<Result>): Promise<Result | null> {
  return provider().then(ask).catch(warnOfSignIn('Identity provider lookup failed:'))
}

export function signInWithGoogle(): Promise<GoogleSignInResult> {
  return googleSignIn.run(async () => ({ token: await (await provider()).signInWithGoogle(), redirecting: false }))
}

/** Creates the account and sends the verification mail; a mail that can't be sent does not fail it. */
export async function signUpWithEmailPassword(email: string, password: string): Promise<EmailSignUpResult> {
  return (await provider()).signUp(email, password)
}

export async function signInWithEmailPassword(email: string, password: string): Promise<EmailSignInResult> {
  return (await provider()).signIn(email, password)
}

/** A fresh ID token once the current user's address is verified, else null. */
export async function reloadVerifiedIdToken(): Promise<string | null> {
  return (await provider()).reloadVerifiedIdToken()
}

export async function resendVerificationEmail(): Promise<void> {
  return (await provider()).resendVerificationEmail()
}

export async function sendPasswordResetEmail(email: string): Promise<void> {
  return (await provider()).sendPasswordResetEmail(email)
}

export async function signOutFirebase(): Promise<void> {
  return (await provider()).signOut()
}

/**
 * The provider's current user, once it has restored its state. `authUserIdentity` is up to date afterwards. A provider that
 * can't be asked, as while the phone's storage fails, has forgotten nobody: then it is the user whom it knew last.
 */
export function cachedFirebaseUid(): Promise<string | null> {
  return provider()
    .then((loaded) => loaded.cachedUid(), rememberedProviderUid)
    .catch(warnOfSignIn('Identity provider lookup failed:'))
}

/** Brings `authUserIdentity` up to date in the phone apps. In a browser the web client keeps it so. */
export async function refreshNativeFirebaseUser(): Promise<void> {
  if (isNativeRuntime()) await cachedFirebaseUid()
}

export function redirectSignInToken(): Promise<string | null> {
  return lookUp((loaded) => loaded.redirectSignInToken())
}

/** An ID token that the provider has just issued. */
export function forcedIdToken(): Promise<string | null> {
  return lookUp((loaded) => loaded.forcedIdToken())
}

/** The ID token as the provider holds it. */
export function firstIdToken(): Promise<string | null> {
  return lookUp((loaded) => loaded.firstIdToken())
}

/** The one that the device held when the app started, though the user may be unknown by now. */
export function lastIdToken(): Promise<string | null> {
  return lookUp((loaded) => loaded.lastIdToken)
}

/** Calls the listener with every new ID token, and with null at a sign-out. Returns the function that ends it. */
export function onIdTokenChange(listener: IdTokenListener): () => void {
  let isListening = true
  const subscribed = lookUp((loaded) =>
    loaded.onIdTokenChange((idToken) => {
      if (isListening) listener(idToken)
    }),
  )
  return () => {
    isListening = false
    void subscribed.then((unsubscribe) => unsubscribe?.())
  }
}
