import { ref } from 'vue'
import { onAccountBoundary } from '@/services/account/account-generation'
import { dataLostSince } from '@/services/api/data-position'
import { countStoredChanges } from '@/training-log/cache/account-wipe'
import { hydratePendingMutationQueues } from '@/training-log/queues/offline-stores'
import type { DeviceReplica } from '@/training-log/sync/device-replica'

/** Signing out deletes the device's data, so it first tries to send what the backend lacks, and then asks. */
export function useGuardedLogout(replica: DeviceReplica) {
  const isSigningOut = ref(false)
  /** How many unsent changes the dialog asks about; 0 while it is closed. */
  const unsentCount = ref(0)

  onAccountBoundary(() => (unsentCount.value = 0))

  async function exclusively(work: () => Promise<void>): Promise<void> {
    if (isSigningOut.value) return
    isSigningOut.value = true
    await work().finally(() => (isSigningOut.value = false))
  }

  /** With the workouts that a backend has lost by going back to an older copy, until it has them back from here. */
  function countUnsent(): number {
    const lostSince = dataLostSince()
    if (lostSince === null) return replica.countPendingWrites()
    const lostDays = replica.stores.trainingLog.days.filter(({ revision }) => revision > lostSince)
    return replica.countPendingWrites() + Math.max(1, lostDays.length)
  }

  const synchronize = () => replica.synchronizeClientReplica({ explicitRetry: true })

  async function sendUnsent(): Promise<void> {
    if (countUnsent() > 0) await synchronize()
  }

  function logout(): Promise<void> {
    return exclusively(async () => {
      const isCurrent = replica.captureAccount()
      // The backend may have lost what is about to go here, and says so only when it is asked.
      await synchronize()
      if (isCurrent() && countUnsent() === 0) {
        // What another tab has queued is stored, but not in this tab's memory.
        await hydratePendingMutationQueues(replica.stores)
        await sendUnsent()
      }
      // A sign-in lost on the way has emptied the queues in memory only: they are still unsent.
      if (!isCurrent()) return
      unsentCount.value = countUnsent()
      if (unsentCount.value === 0) await replica.cache.logout()
    })
  }

  function logoutAnyway(): Promise<void> {
    return exclusively(() => {
      unsentCount.value = 0
      return replica.cache.logout()
    })
  }

  /** The way out when the former account can't be signed in to any more, and its changes keep every other one out. */
  async function discardFormerAccount(): Promise<void> {
    unsentCount.value = await countStoredChanges()
  }

  function cancelLogout(): void {
    if (!isSigningOut.value) unsentCount.value = 0
  }

  return { isSigningOut, unsentCount, logout, logoutAnyway, cancelLogout, discardFormerAccount }
}
