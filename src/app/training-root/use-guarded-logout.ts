import { computed, ref, shallowRef, watch } from 'vue'
import { onAccountBoundary } from '@/services/account/account-generation'
import { dataLostSince } from '@/services/api/data-position'
import { apiTimeoutMs } from '@/services/api/transport'
import { readOwnerMark } from '@/services/cache/cache-owner'
import { countStoredChanges } from '@/training-log/cache/account-wipe'
import type { DeviceReplica } from '@/training-log/sync/device-replica'
import { countUnsentChanges, hydratePendingMutationQueues } from '@/training-log/sync/offline-stores'

/**
 * The longest wait for the backend when nothing is unsent. It is asked even then, since it may just have gone back to
 * an older copy of its data.
 */
export const longestQuestionMs = 4000

const atMost = (durationMs: number, work: Promise<unknown>) =>
  Promise.race([work, new Promise((resolve) => setTimeout(resolve, durationMs))])

/** Signing out deletes the device's data, so it first tries to send what the backend lacks, and then asks. */
export function useGuardedLogout(replica: DeviceReplica) {
  const isSigningOut = ref(false)
  /** How many unsent changes the dialog asks about; 0 while it is closed. */
  const unsentCount = ref(0)
  /** The next account's sign-in, which waits while the dialog asks whether to discard a former one's unsent changes. */
  const admitNext = shallowRef<(() => Promise<void>) | null>(null)

  function closeDialog(): void {
    unsentCount.value = 0
    admitNext.value = null
  }
  onAccountBoundary(closeDialog)

  async function exclusively(work: () => Promise<void>): Promise<void> {
    if (isSigningOut.value) return
    isSigningOut.value = true
    await work().finally(() => (isSigningOut.value = false))
  }

  /** The unsent changes, and the workouts that the backend has lost by going back to an older copy of its data. */
  function countUnsent(): number {
    const count = countUnsentChanges(replica.stores)
    const lostSince = dataLostSince()
    if (lostSince === null) return count
    const { days } = replica.stores.trainingLog
    return count + Math.max(1, days.filter(({ revision }) => revision > lostSince).length)
  }

  const synchronize = () => replica.synchronizeClientReplica({ explicitRetry: true })

  /** A synchronisation, also when nothing is unsent: only the backend's answer shows that it has lost data. */
  async function sendWhatBackendLacks(isCurrent: () => boolean): Promise<void> {
    await replica.stores.trainingLog.resendRefusedSets()
    const run = synchronize()
    await atMost(longestQuestionMs, run)
    // Each change would wait that long by itself for a backend that never answers.
    if (countUnsent() > 0) await atMost(apiTimeoutMs, run)
    if (!isCurrent() || countUnsent() > 0) return
    // What another tab has queued is stored, but not in this tab's memory.
    await hydratePendingMutationQueues(replica.stores)
    if (countUnsent() > 0) await atMost(apiTimeoutMs, synchronize())
  }

  /** How many changes the device would lose; null when its data is no longer that user's, or they go on using it. */
  async function countLosses(uid: string, isCurrent: () => boolean): Promise<number | null> {
    if (isCurrent()) return countUnsent()
    // A sign-in that was refused on the way has emptied the queues in memory only. The diary goes all the same: another tab
    // would go on showing it.
    const isRefused = replica.userId.value === '' && (await readOwnerMark())?.uid === uid
    return isRefused ? countStoredChanges() : null
  }

  function logout(): Promise<void> {
    return exclusively(async () => {
      const isCurrent = replica.captureAccount()
      const uid = replica.userId.value
      await sendWhatBackendLacks(isCurrent)
      const losses = await countLosses(uid, isCurrent)
      unsentCount.value = losses ?? 0
      if (losses === 0) await replica.cache.logout()
    })
  }

  // The question would be untrue once the backend has them, as when the connection returns meanwhile.
  const asksAboutOwn = () => unsentCount.value > 0 && !admitNext.value && !isSigningOut.value
  watch(
    () => (asksAboutOwn() && replica.isAccountReady.value ? countUnsent() : null),
    (count) => {
      if (count === null) return
      unsentCount.value = count
      if (count === 0) return logout()
    },
  )

  function logoutAnyway(): Promise<void> {
    return exclusively(async () => {
      const admit = admitNext.value
      closeDialog()
      if (!admit) return replica.cache.logout()
      await replica.cache.discardAccount()
      await admit()
    })
  }

  /** The former account may be gone for good, and its changes keep every other one out. */
  async function discardFormerAccount(admit: () => Promise<void>): Promise<void> {
    const count = await countStoredChanges()
    // Another tab may have sent them meanwhile.
    if (count === 0) return admit()
    admitNext.value = admit
    unsentCount.value = count
  }

  function cancelLogout(): void {
    if (!isSigningOut.value) closeDialog()
  }

  const isDiscarding = computed(() => admitNext.value !== null)
  return { isSigningOut, isDiscarding, unsentCount, logout, logoutAnyway, cancelLogout, discardFormerAccount }
}
