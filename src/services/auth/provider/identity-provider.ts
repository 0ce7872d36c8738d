import { redactedError } from '@/services/errors/describe-error'

export const providerTimeoutMs = 15_000

export interface EmailSignInResult {
  /** Null while the address is not verified. */
  token: string | null
  email: string
  needsEmailVerification: boolean
}

export interface EmailSignUpResult extends EmailSignInResult {
  verificationEmailSent: boolean
}

export type IdTokenListener = (idToken: string | null) => void

/** What the web client and the native plugin both offer. The lookups give null rather than fail. */
export interface IdentityProvider {
  signInWithGoogle(): Promise<string | null>
  signUp(email: string, password: string): Promise<EmailSignUpResult>
  signIn(email: string, password: string): Promise<EmailSignInResult>
  reloadVerifiedIdToken(): Promise<string | null>
  resendVerificationEmail(): Promise<void>
  sendPasswordResetEmail(email: string): Promise<void>
  signOut(): Promise<void>
  /** Returns the function that ends the subscription. */
  onIdTokenChange(listener: IdTokenListener): () => void
  redirectSignInToken(): Promise<string | null>
  cachedUid(): Promise<string | null>
  forcedIdToken(): Promise<string | null>
  firstIdToken(): Promise<string | null>
  /** Held when the app started. It may have expired, or its user be unknown by now. */
  lastIdToken: string | null
}

/** A failure handler that writes the warning and gives null. */
export function warnOfSignIn(warning: string): (error: unknown) => null {
  return (error) => {
    console.warn(`[useFirebaseAuth] ${warning}`, redactedError(error))
    return null
  }
}

interface ProviderAccount {
  email?: string | null
  emailVerified?: boolean
}

export function emailSignInResult(
  account: ProviderAccount | null,
  enteredEmail: string,
  token: string | null,
): EmailSignInResult {
  return { token, email: (account?.email || enteredEmail).trim(), needsEmailVerification: !account?.emailVerified }
}
