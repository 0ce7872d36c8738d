import { type Ref, ref, shallowRef, watch } from 'vue'
import { reloginRequiredEvent } from '@/services/api/transport'
import { authClearedEvent } from '@/services/auth/auth-session'
import { lastSignInEnd } from '@/services/auth/sign-in-end'
import { cacheOwnerKey, cacheOwnerStorageKey, readLocalCacheValue } from '@/services/cache/local-cache'
import { redactedError } from '@/services/errors/describe-error'
import { useEventListener } from '@/services/scoped-effects'
import { accountEmptiedEvent } from '@/training-log/cache/account-wipe'
import type { DeviceReplica } from '@/training-log/sync/device-replica'
import type { AccountOpening } from './account-opening'

/** The welcome screen's film must not play on behind the app. */
function silenceMedia(): void {
  for (const media of document.querySelectorAll<HTMLMediaElement>('video, audio')) {
    media.pause()
    media.muted = true
  }
}

const betweenRenewedSyncsMs = 60_000

/** After a refused credential only a failed refresh signs out, never the synchronisation that follows it. */
function useReloginHandler(replica: DeviceReplica): void {
  const { authStore } = replica.stores
  let isRunning = false
  let lastSyncAt = Number.NEGATIVE_INFINITY

  async function renewCredential(): Promise<boolean> {
    const refused = authStore.credential
    try {
      if (await authStore.attemptSilentRefresh()) return true
    } catch (error) {
      if (authStore.credential === refused) console.warn('[TrainingRoot] re-login handler failed', redactedError(error))
    }
    if (authStore.credential === refused) {
      authStore.clearCredential()
      replica.cache.applyLoggedOutUi()
    }
    return false
  }

  useEventListener(window, reloginRequiredEvent, async () => {
    if (isRunning) return
    isRunning = true
    try {
      // What is refused with any credential would be read again after each synchronisation, and ask for the next.
      if (!(await renewCredential()) || performance.now() - lastSyncAt < betweenRenewedSyncsMs) return
      lastSyncAt = performance.now()
      await replica.synchronizeClientReplica({ explicitRetry: true })
    } finally {
      isRunning = false
    }
  })
}

/** Follows the credential after the start: a sign-in opens the account, and a lost one closes it. */
export function useCredentialBootstrap(
  replica: DeviceReplica,
  opening: AccountOpening,
  startup: { failed: Ref<boolean>; isInProgress: Ref<boolean> },
) {
  const { cache, appReady } = replica
  const { authStore } = replica.stores
  const isRunning = ref(false)
  /** Read before the data of a deleted account goes, and the reason with it. */
  const signInEnd = shallowRef(lastSignInEnd())

  async function bootstrap(failureWarning: string, signIn?: () => Promise<unknown>): Promise<void> {
    isRunning.value = true
    startup.failed.value = false
    appReady.value = false
    try {
      await signIn?.()
      await opening.hydrate()
      await replica.synchronizeClientReplica({ explicitRetry: true })
    } catch (error) {
      console.warn(failureWarning, redactedError(error))
      // Without its queues or its older days the account must not open: the loader stays and offers another try.
      startup.failed.value = authStore.isAuthenticated
    }
    if (!authStore.isAuthenticated) cache.applyLoggedOutUi()
    // Ahead of the paint: who can press something on the screen can also sign in.
    isRunning.value = false
    if (!startup.failed.value) await opening.showContent()
  }

  /** Takes the identity provider's token from the welcome step. */
  async function loggedIn(token: string): Promise<void> {
    if (token && !isRunning.value)
      await bootstrap('[TrainingRoot] login bootstrap failed', () => authStore.establishSession(token))
  }

  watch(
    () => opening.isDue.value && !isRunning.value && !startup.isInProgress.value,
    (isDue) => isDue && bootstrap('[TrainingRoot] credential bootstrap failed'),
  )
  watch(
    () => authStore.isAuthenticated,
    (isSignedIn) => isSignedIn && silenceMedia(),
    { flush: 'post' },
  )

  useEventListener(window, authClearedEvent, () => {
    signInEnd.value = lastSignInEnd()
    void cache.onAuthCleared()
    // A start that lost the account before its sign-in has left the loader standing.
    if (!isRunning.value && !startup.isInProgress.value) void opening.showContent()
  })
  useEventListener(window, accountEmptiedEvent, () => bootstrap('[TrainingRoot] opening the emptied account failed'))
  useEventListener(window, 'storage', (event) => {
    const owner = readLocalCacheValue(cacheOwnerKey)
    if (owner === replica.userId.value) return
    // Another tab has signed out, or opened another account. A tab whose start has failed would open its own again.
    const isChange = event instanceof StorageEvent && event.key === cacheOwnerStorageKey
    const isOpen = replica.isAccountReady.value
    if ((isOpen && owner) || (isChange && (isOpen || startup.failed.value))) authStore.clearCredential()
  })
  useReloginHandler(replica)

  return { loggedIn, signInEnd }
}
