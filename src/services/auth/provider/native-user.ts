import type { FirebaseAuthenticationPlugin, User } from '@capacitor-firebase/authentication'
import { guardNetworkCall, throwIfAborted } from '@/services/api/network-guard'
import { publishAuthUserIdentity } from '../auth-user-identity'
import { createSingleFlight } from '../single-flight'
import { providerTimeoutMs, warnOfSignIn } from './identity-provider'

/** Right after a sign-in the plugin can need some seconds before it knows the user. */
const retryWaitsMs = [200, 350, 500, 650, 800, 950, 1100]

function wait(durationMs: number, signal: AbortSignal): Promise<void> {
  return new Promise((resolve) => {
    const end = () => {
      clearTimeout(timer)
      signal.removeEventListener('abort', end)
      resolve()
    }
    const timer = setTimeout(end, durationMs)
    signal.addEventListener('abort', end)
  })
}

/** The native plugin's current user and their ID tokens. */
export function createNativeUser(plugin: FirebaseAuthenticationPlugin) {
  const plainLookup = createSingleFlight<string | null>()
  const forcedLookup = createSingleFlight<string | null>()
  let subscription: Promise<unknown> | null = null

  function remember(user: User | null): User | null {
    publishAuthUserIdentity(user ? [user, ...(user.providerData ?? [])] : [])
    return user
  }

  async function lookUp(): Promise<User | null> {
    const found = await plugin.getCurrentUser().catch(warnOfSignIn('Native Firebase user lookup failed:'))
    return remember(found?.user ?? null)
  }

  /** Follows the plugin's user from the first need on; a failed subscription is tried again at the next. */
  async function subscribe(): Promise<void> {
    subscription ??= plugin
      .addListener('authStateChange', ({ user }) => remember(user))
      .catch((error: unknown) => {
        subscription = null
        warnOfSignIn('Failed to subscribe to native auth state:')(error)
      })
      .then(lookUp)
    await subscription
  }

  async function lookUpIdToken(forceRefresh: boolean, signal?: AbortSignal): Promise<string | null> {
    const unlessCancelled = async <Result>(step: () => Promise<Result>) => {
      throwIfAborted(signal)
      const result = await step()
      throwIfAborted(signal)
      return result
    }
    try {
      await unlessCancelled(subscribe)
      const { user } = await unlessCancelled(() => plugin.getCurrentUser())
      if (!remember(user)) return null
      const { token } = await unlessCancelled(() => plugin.getIdToken({ forceRefresh }))
      return token || null
    } catch (error) {
      throwIfAborted(signal)
      return warnOfSignIn('Native Firebase token lookup failed:')(error)
    }
  }

  async function retryForcedLookup(signal: AbortSignal): Promise<string | null> {
    for (const waitMs of retryWaitsMs) {
      const token = await lookUpIdToken(true, signal)
      if (token) return token
      await wait(waitMs, signal)
    }
    return lookUpIdToken(true, signal)
  }

  return {
    remember,
    lookUp,
    subscribe,
    lookUpIdToken,
    /** The token as the plugin holds it; a running forced lookup serves as well. */
    heldIdToken: () => forcedLookup.running() ?? plainLookup.run(() => lookUpIdToken(false)),
    /** A forced token for a user who has just signed in. Fails while offline and when time runs out. */
    awaitForcedIdToken: () => forcedLookup.run(() => guardNetworkCall(retryForcedLookup, providerTimeoutMs)),
  }
}
