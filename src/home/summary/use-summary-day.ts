import { computed, type Ref } from 'vue'
import { buildDaySummary } from '@/domain/summary/build-day-summary'
import { hasPreviousSessionCounts } from '@/domain/summary/previous-session-counts'
import { hasUnprojectedExerciseMutationForDay } from '@/training-log/queues/queue-dependencies'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { shownDayOf } from './shown-day'

export type SummaryDay = ReturnType<typeof useSummaryDay>

/** The workout of the summary screen, as the log holds it and as it is shown. */
export function useSummaryDay(dayId: Readonly<Ref<string>>) {
  const log = useTrainingLogStore()
  const storedDay = computed(() => (dayId.value ? log.getDayById(dayId.value) : null))
  const hasUnsentSets = computed(() => hasUnprojectedExerciseMutationForDay(log.pendingExerciseMutations, dayId.value))
  const shownDay = computed(() => storedDay.value && shownDayOf(storedDay.value, hasUnsentSets.value, Date.now()))

  /** Gives a day without a summary one from its sets. True when the day can be shown without loading. */
  function fillDay(): boolean {
    const day = storedDay.value
    if (!day?.detailLoaded) return false
    if (day.daySummary) return hasPreviousSessionCounts(day)
    const daySummary = buildDaySummary(day, Date.now())
    if (daySummary && !hasUnsentSets.value) log.applyDayPatch(day.dayId, { daySummary })
    return daySummary !== null
  }

  return { dayId, storedDay, shownDay, fillDay }
}
