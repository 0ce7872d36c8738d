import { defineStore } from 'pinia'
import { computed, ref } from 'vue'
import { calendarDateInZone } from '@/domain/time/time-zones'
import {
  isReplicaComplete,
  type OverlaidSnapshot,
  overlayLocalRecommendationEvidence,
} from '@/planning/suggestion/evidence/evidence-overlay'
import { onAccountBoundary } from '@/services/account/account-generation'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { useTrainingLogStore } from '../training-log-store'
import { changesEvidence, type LocalDayChanges, listLocalDayChanges } from './local-day-changes'
import { readValidSnapshot } from './suggestion-inputs'

const maxRememberedDates = 4

/** The evidence that a training day prescribes from: the server's snapshot with the device's days laid over it. */
export const useLocalRecommendationStore = defineStore('localRecommendation', () => {
  const log = useTrainingLogStore()
  const catalog = useCatalogStore()
  const resetCount = ref(0)
  const validatedSnapshot = computed(readValidSnapshot)

  // Stays the same record through the queues' bookkeeping, such as a stamped attempt, which thus costs no overlay.
  const localChanges = computed<LocalDayChanges>((previous) => {
    const changes = listLocalDayChanges(log.pendingDayMutations.filter(changesEvidence), log.pendingExerciseMutations)
    const { allDays: days, offlineDayRevisions } = log
    // Each set enters the queue and leaves it. Beside a whole history that means nothing, and prescribes nothing anew.
    if (days && changes.locallyChangedDayIds.length > 0 && isReplicaComplete({ days, offlineDayRevisions, ...changes }))
      changes.locallyChangedDayIds = []
    return previous && JSON.stringify(previous) === JSON.stringify(changes) ? previous : changes
  })

  const context = computed(() => {
    void resetCount.value
    return {
      snapshot: validatedSnapshot.value,
      drills: catalog.drills,
      days: log.allDays,
      offlineDayRevisions: log.offlineDayRevisions,
      ...localChanges.value,
      byDate: new Map<string, OverlaidSnapshot | null>(),
    }
  })

  /**
   * The same record until an input changes; null until a start has read all days. Without a date, today in the snapshot's
   * time zone.
   */
  function evidenceForDate(date?: string | null): OverlaidSnapshot | null {
    const { byDate, days, ...request } = context.value
    if (!request.snapshot || !days) return null
    const now = Date.now()
    const referenceDate = date ?? calendarDateInZone(now, request.snapshot.manifest.timeZone)
    const remembered = byDate.get(referenceDate)
    if (remembered !== undefined) return remembered

    const evidence = overlayLocalRecommendationEvidence({ ...request, days, referenceDate }, now)
    const [oldestDate] = byDate.keys()
    if (oldestDate && byDate.size >= maxRememberedDates) byDate.delete(oldestDate)
    byDate.set(referenceDate, evidence)
    return evidence
  }

  function reset(): void {
    resetCount.value++
  }

  onAccountBoundary(reset)

  return { validatedSnapshot, evidenceForDate, reset }
})
