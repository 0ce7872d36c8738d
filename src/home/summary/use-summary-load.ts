import { onScopeDispose, ref } from 'vue'
import { isEmptyDay } from '@/domain/training-days/active-workout-policy'
import { useTimer } from '@/services/scoped-effects'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { createSummaryDayRequests } from './summary-day-requests'
import type { SummaryDay } from './use-summary-day'

const retryDelayMs = 250
const retryLimit = 40

export type SummaryLoadStatus = 'idle' | 'loading' | 'failed'

type Outcome = 'idle' | 'failed' | 'deleted' | 'retry'

/** Brings a day to where it can be summarised. Of loads that overlap, only the latest has an effect. */
export function useSummaryLoad({ dayId, storedDay, shownDay }: SummaryDay, onDeleted: () => Promise<unknown>) {
  const log = useTrainingLogStore()
  const requests = createSummaryDayRequests()
  const retryTimer = useTimer()
  const status = ref<SummaryLoadStatus>('idle')
  let generation = 0
  let retryCount = 0

  async function cleanUpEmptyDay(id: string): Promise<Outcome | null> {
    try {
      return (await requests.deleteIfEmpty(id)) ? 'deleted' : null
    } catch (error) {
      console.warn('[HomeWorkoutSummaryScreen] cleanupEmptySummaryDay failed', error)
      return 'failed'
    }
  }

  /** Null while the day needs something of the backend. */
  async function settleOnDevice(isLatest: () => boolean): Promise<Outcome | null> {
    const day = storedDay.value
    const cleanup = isLatest() && day && isEmptyDay(day) ? await cleanUpEmptyDay(day.dayId) : null
    return cleanup ?? (!isLatest() || shownDay.value?.daySummary ? 'idle' : null)
  }

  /** The day itself, then its sets: whichever the log lacks. */
  async function completeDay(credential: string, isLatest: () => boolean): Promise<Outcome> {
    const id = dayId.value
    let outcome = await settleOnDevice(isLatest)
    if (outcome || !isLatest()) return outcome ?? 'idle'
    if (log.isProtectedDayId(id)) return 'retry'

    if (!storedDay.value) {
      await log.fetchDayById(credential, id)
      outcome = await settleOnDevice(isLatest)
    }
    if (!outcome && storedDay.value?.detailLoaded === false) {
      await requests.loadDetail(credential, storedDay.value)
      outcome = await settleOnDevice(isLatest)
    }
    return outcome ?? (storedDay.value ? 'idle' : 'failed')
  }

  function retryLater(credential: string): void {
    if (retryCount >= retryLimit) {
      status.value = 'failed'
      return
    }
    retryCount += 1
    retryTimer.start(retryDelayMs, () => void load(credential))
  }

  async function load(credential: string): Promise<void> {
    const own = ++generation
    const isLatest = () => own === generation
    retryTimer.cancel()
    status.value = 'loading'
    const outcome = await completeDay(credential, isLatest).catch((error: unknown): Outcome => {
      console.warn('[HomeWorkoutSummaryScreen] ensureSummaryLoaded failed', error)
      return 'failed'
    })
    if (!isLatest()) return
    if (outcome === 'retry') return retryLater(credential)
    if (outcome === 'deleted') await onDeleted()
    if (isLatest()) status.value = outcome === 'failed' ? 'failed' : 'idle'
  }

  /** Ends what is under way, for another day or credential. */
  function reset(): void {
    generation += 1
    retryCount = 0
    retryTimer.cancel()
    status.value = 'idle'
  }

  onScopeDispose(reset)
  return { status, load, reset }
}
