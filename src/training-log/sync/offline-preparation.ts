import { computed, ref, watch } from 'vue'
import { isOffline } from '@/services/api/network-status'
import { useOfflineCompleteness } from './offline-completeness'
import type { OfflineDownload } from './offline-download'
import type { ReplicaSession } from './replica-session'

/** Downloads in the background what offline use needs: every day's sets, all measurements, every drill's texts. */
export function useOfflinePreparation(session: ReplicaSession, onFailed?: (error: unknown) => unknown) {
  const { trainingLog: log } = session.stores
  const preparing = ref(false)
  const failed = ref(false)
  /** The days still to download. */
  const remaining = ref(0)
  const isComplete = useOfflineCompleteness(session.stores)
  let generation = 0
  let running: Promise<void> | null = null
  let isRerunDue = false
  let download: OfflineDownload | null = null

  function startAfresh(): void {
    generation += 1
    preparing.value = false
    failed.value = false
    isRerunDue = false
    download = null
  }
  watch(session.userId, startAfresh, { flush: 'sync' })

  async function prepareOnce(): Promise<void> {
    const startedIn = generation
    const index = log.offlineDayRevisions
    const isSameAccount = session.captureAccount()
    const isInTurn = session.cache.keeper.captureTurn()
    const isCurrent = () =>
      log.offlineDayRevisions === index &&
      generation === startedIn &&
      isSameAccount() &&
      isInTurn() &&
      session.appReady.value &&
      !isOffline()
    if (!index || !isCurrent()) return

    preparing.value = true
    failed.value = false
    try {
      // Like all that synchronises, it comes after the home screen.
      const { createOfflineDownload } = await import('./offline-download')
      if (!isCurrent()) return
      download ??= createOfflineDownload(session, (dayCount) => (remaining.value = dayCount))
      await download(index, isCurrent)
    } catch (error) {
      onFailed?.(error)
      if (generation !== startedIn || isOffline()) return
      failed.value = true
      console.warn('[OfflinePreparation] Preparation paused; saved data retained', error)
    } finally {
      if (generation === startedIn) preparing.value = false
    }
  }

  async function runWhileDue(): Promise<void> {
    do {
      isRerunDue = false
      await prepareOnce()
    } while (isRerunDue)
    running = null
  }

  /** Starts a preparation; during one, asks for another after it. Never rejects. */
  function prepare(): Promise<void> {
    isRerunDue = true
    running ??= runWhileDue()
    return running
  }

  // Days that are still being read from the device are not missing from it.
  const incomplete = computed(() => preparing.value || failed.value || !(log.isReadingHistory || isComplete.value))
  return { prepare, preparing, failed, remaining, incomplete }
}
