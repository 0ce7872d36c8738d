import { computed, ref, watch } from 'vue'
import { isOffline } from '@/services/api/network-status'
import { useAuthStore } from '@/services/auth/auth-store'
import { useRecordsStore } from '@/services/records/records-store'

/**
 * Asks the backend for the records on arrival, and again when the lifter is signed in anew or the network returns.
 * An empty list is never taken for the truth before the backend has confirmed it on this visit.
 */
export function useRecordsLoading(hasRows: () => boolean) {
  const auth = useAuthStore()
  const records = useRecordsStore()
  const isLoading = ref(false)
  const hasFailed = ref(false)

  async function load(credential: string): Promise<void> {
    if (isLoading.value || (records.hasLoaded && hasRows())) return
    isLoading.value = true
    try {
      await records.ensureLoaded(credential, { force: records.hasLoaded })
      hasFailed.value = false
    } catch (error) {
      console.warn('[RecordsScreen] failed to load records', error)
      hasFailed.value = true
    } finally {
      isLoading.value = false
    }
  }

  watch(
    () => (isOffline() ? '' : auth.credential),
    (credential) => void (credential && load(credential)),
    { immediate: true },
  )

  return computed<'held' | 'loading' | 'none' | 'unavailable'>(() => {
    if (hasRows()) return 'held'
    if (isLoading.value) return 'loading'
    if (records.hasLoaded) return 'none'
    return hasFailed.value || isOffline() ? 'unavailable' : 'loading'
  })
}
