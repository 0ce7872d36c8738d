import { computed, type Ref } from 'vue'
import { toFiguredDay } from '@/domain/summary/figured-day'
import { catalogMuscleModel } from '@/training-log/sets/muscle-work-history'
import { useTrainingLogStore } from '@/training-log/training-log-store'

export type SummaryDay = ReturnType<typeof useSummaryDay>

/** The workout of the summary screen, as the log holds it and as it is shown. */
export function useSummaryDay(dayId: Readonly<Ref<string>>) {
  const log = useTrainingLogStore()
  const storedDay = computed(() => (dayId.value ? log.getDayById(dayId.value) : null))
  const shownDay = computed(() => {
    if (!storedDay.value) return null
    const context = { profile: log.userProfile, muscleModel: catalogMuscleModel(), nowMs: Date.now() }
    return toFiguredDay(storedDay.value, log.days, context)
  })
  return { dayId, storedDay, shownDay }
}
