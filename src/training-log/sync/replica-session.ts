import { computed, onScopeDispose, ref, watch } from 'vue'
import { captureAccountGeneration, onAccountBoundary } from '@/services/account/account-generation'
import { nextPaint } from '@/services/after-paint'
import { isOffline } from '@/services/api/network-status'
import { uidFromCredential } from '@/services/auth/credentials'
import type { AccountStores } from '../cache/account-stores'
import type { TrainingCacheController } from '../cache/training-cache-controller'
import { countPendingMutations, totalPendingMutations, totalPendingWrites } from './offline-stores'

export type StartupPhase = 'account' | 'local' | 'training' | 'catalog' | 'saving'

export type ReplicaSession = ReturnType<typeof createReplicaSession>

export function isDocumentVisible(): boolean {
  return document.visibilityState === 'visible'
}

/** The session of use that every step of the synchronisation works for. It ends with its effect scope. */
export function createReplicaSession(stores: AccountStores, cache: TrainingCacheController) {
  const isMounted = ref(false)
  /** The start-up loader is gone and the content shows. */
  const appReady = ref(false)
  const startupPhase = ref<StartupPhase>('account')
  /** The user whose data and queues the stores hold; empty while they are being filled. */
  const readyAccountId = ref('')
  /** The connection as the last event told it. */
  const isOnline = ref(!isOffline())

  const credential = computed(() => stores.authStore.credential)
  const userId = computed(() => uidFromCredential(credential.value))
  const isAccountReady = computed(() => userId.value !== '' && userId.value === readyAccountId.value)
  const pendingCounts = computed(() => countPendingMutations(stores))

  watch(
    appReady,
    (isReady) => {
      if (!isReady) startupPhase.value = 'account'
    },
    { flush: 'sync' },
  )
  onAccountBoundary(() => (readyAccountId.value = ''))
  onScopeDispose(() => (isMounted.value = false))

  /** While the loader shows, waits until its new text is painted. */
  async function advancePhase(phase: StartupPhase): Promise<void> {
    if (appReady.value) return
    startupPhase.value = phase
    await nextPaint()
  }

  /** Call before a wait; the test it gives tells afterwards whether the session still serves the same account. */
  function captureAccount(): () => boolean {
    const captured = userId.value
    const isSameGeneration = captureAccountGeneration()
    return () => isMounted.value && isSameGeneration() && isAccountReady.value && userId.value === captured
  }

  return {
    stores,
    cache,
    isMounted,
    appReady,
    startupPhase,
    readyAccountId,
    isOnline,
    credential,
    userId,
    isAccountReady,
    pendingCounts,
    countPendingEntries: (): number => totalPendingMutations(pendingCounts.value),
    countPendingWrites: (): number => totalPendingWrites(pendingCounts.value),
    advancePhase,
    captureAccount,
  }
}
