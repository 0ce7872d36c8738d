import { ref, watch } from 'vue'
import { nextPaint } from '@/services/after-paint'
import { refreshNativeFirebaseUser } from '@/services/auth/sign-in'
import type { DeviceReplica } from '@/training-log/sync/device-replica'
import { hydrateLeadingState, hydrateRemainingState } from '@/training-log/sync/local-app-state'

export type AccountOpening = ReturnType<typeof createAccountOpening>

/** The steps that a cold start and a sign-in share. */
export function createAccountOpening(replica: DeviceReplica) {
  const { userId, isAccountReady, appReady } = replica
  /** Somebody has signed in whose data nothing has begun to load. */
  const isDue = ref(false)
  watch(userId, (id) => (isDue.value = id !== ''), { flush: 'sync' })

  /** `onLeadingState` is awaited when the home screen could be drawn, before the older days are read. */
  async function hydrate(onLeadingState?: () => Promise<void>): Promise<void> {
    isDue.value = false
    if (userId.value) await Promise.all([refreshNativeFirebaseUser(), hydrateLeadingState(replica)])
    await onLeadingState?.()
    await hydrateRemainingState(replica).catch((error: unknown) => {
      // Everything but the home screen would wait for ever. The loader comes back, and offers another try.
      appReady.value = false
      throw error
    })
  }

  /** Takes the loader away, also when the sign-in was lost meanwhile; never before an account's queues are read. */
  async function showContent(): Promise<void> {
    if (userId.value && !isAccountReady.value) return
    appReady.value = true
    await nextPaint()
  }

  return { isDue, hydrate, showContent }
}
