import { computed, watch } from 'vue'
import { isOffline } from '@/services/api/network-status'
import { useAuthStore } from '@/services/auth/auth-store'
import { translate } from '@/services/i18n/translate'
import { useRecordsStore } from '@/services/records/records-store'
import { useTimer } from '@/services/scoped-effects'
import type { SummaryDay } from './use-summary-day'
import { useSummaryLoad } from './use-summary-load'

const credentialWaitMs = 3500

/** Decides when the summary's day is loaded: on arrival, once signed in, and when it changes and lacks something. */
export function useSummaryLoading(summaryDay: SummaryDay, onDeleted: () => Promise<unknown>) {
  const { dayId, shownDay } = summaryDay
  const auth = useAuthStore()
  const records = useRecordsStore()
  const credentialWait = useTimer()
  const { status, load, reset } = useSummaryLoad(summaryDay, onDeleted)

  function ensureRecords(credential: string): void {
    if (!credential || isOffline() || records.hasLoaded) return
    records
      .ensureLoaded(credential)
      .catch((error: unknown) => console.warn('[HomeWorkoutSummaryScreen] ensureRecordsLoaded failed', error))
  }

  async function signIn(): Promise<void> {
    status.value = 'loading'
    credentialWait.start(credentialWaitMs, () => {
      status.value = 'failed'
    })
    try {
      await auth.initialize()
      await auth.refreshCredential()
    } catch (error) {
      console.warn('[HomeWorkoutSummaryScreen] auth refresh before summary load failed', error)
    }
  }

  watch(
    [dayId, () => auth.credential],
    ([id, credential]) => {
      credentialWait.cancel()
      reset()
      if (!id) return
      if (!shownDay.value?.daySummary) void (credential ? load(credential) : signIn())
    },
    { immediate: true },
  )

  watch([() => auth.credential, isOffline], ([credential]) => ensureRecords(credential), { immediate: true })

  watch(
    [shownDay, () => auth.credential],
    ([day, credential]) => {
      if (day && credential && !day.daySummary) void load(credential)
    },
    { immediate: true },
  )

  return {
    loading: computed(() => status.value === 'loading'),
    errorMessage: computed(() => (status.value === 'failed' ? translate('day.summary.loadError') : '')),
    clearError(): void {
      if (status.value === 'failed') status.value = 'idle'
    },
  }
}
