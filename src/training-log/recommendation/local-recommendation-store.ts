import { defineStore } from 'pinia'
import { computed, ref } from 'vue'
import { keepIfSame } from '@/domain/basics/lists'
import { calendarDateInZone } from '@/domain/time/time-zones'
import type { TrainingDay } from '@/domain/training-days/training-day'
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

  /** What the evidence follows from; with a day to leave out, of all the others. */
  function createContext(leftOutDayId: string | null) {
    // The same list while sets are logged into the day that is left out.
    const days = computed<TrainingDay[] | null>((former) => {
      const others = log.allDays?.filter(({ dayId }) => dayId !== leftOutDayId)
      return others ? keepIfSame(others, former ?? undefined) : null
    })

    // Stays the same record through the queues' bookkeeping, such as a stamped attempt, which thus costs no overlay.
    const localChanges = computed<LocalDayChanges>((previous) => {
      const changes = listLocalDayChanges(
        log.pendingDayMutations.filter(changesEvidence),
        log.pendingExerciseMutations,
        leftOutDayId,
      )
      const { offlineDayRevisions } = log
      // Each set enters the queue and leaves it. Beside a whole history that means nothing, and prescribes nothing anew.
      const isQueued = changes.locallyChangedDayIds.length > 0
      if (isQueued && days.value && isReplicaComplete({ days: days.value, offlineDayRevisions, ...changes }))
        changes.locallyChangedDayIds = []
      return previous && JSON.stringify(previous) === JSON.stringify(changes) ? previous : changes
    })

    return computed(() => {
      void resetCount.value
      return {
        snapshot: validatedSnapshot.value,
        drills: catalog.drills,
        days: days.value,
        offlineDayRevisions: log.offlineDayRevisions,
        ...localChanges.value,
        byDate: new Map<string, OverlaidSnapshot | null>(),
      }
    })
  }

  const contextOfAllDays = createContext(null)
  /** A lifter trains one day at a time. */
  let latestBeside = { dayId: '', context: contextOfAllDays }

  function contextBeside(dayId: string) {
    if (latestBeside.dayId !== dayId) latestBeside = { dayId, context: createContext(dayId) }
    return latestBeside.context
  }

  /**
   * The same record until an input changes; null until a start has read all days. Without a date, today in the snapshot's
   * time zone. What prescribes a day names it as `besideDayId`: it reads that day's sets from the day itself, and gets the
   * same evidence after each.
   */
  function evidenceForDate(date?: string | null, besideDayId?: string): OverlaidSnapshot | null {
    const context = besideDayId ? contextBeside(besideDayId) : contextOfAllDays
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
