import { computed, type Ref } from 'vue'
import { toFiguredDay } from '@/domain/summary/figured-day'
import { heldPlanExercises, summaryCompletion } from '@/domain/summary/summary-verdict'
import { catalogMuscleModel } from '@/training-log/sets/muscle-work-history'
import { withOwnSetCounts } from '@/training-log/store/typed-sets'
import { useTrainingLogStore } from '@/training-log/training-log-store'

export type SummaryDay = ReturnType<typeof useSummaryDay>

/** The workout of the summary screen, as the log holds it and as it is shown. */
export function useSummaryDay(dayId: Readonly<Ref<string>>) {
  const log = useTrainingLogStore()
  const storedDay = computed(() => (dayId.value ? log.getDayById(dayId.value) : null))
  const shownDay = computed(() => {
    const day = storedDay.value
    if (!day) return null
    return toFiguredDay(day, log.days, {
      profile: log.userProfile,
      muscleModel: catalogMuscleModel(),
      nowMs: Date.now(),
      completion: summaryCompletion(day, withOwnSetCounts(heldPlanExercises(day), day)),
    })
  })
  return { dayId, storedDay, shownDay }
}
