import { type Ref, ref } from 'vue'
import { useTrainingLogStore } from '@/training-log/training-log-store'

/** Opening an ended workout again. */
export function useDayReopening(dayId: Readonly<Ref<string | null>>) {
  const log = useTrainingLogStore()
  const reopening = ref(false)

  async function reopenWorkoutDay(): Promise<void> {
    if (!dayId.value || reopening.value) return
    reopening.value = true
    try {
      await log.apiReopenDay({ dayId: dayId.value })
    } catch (error) {
      console.warn('[DayOverview] reopen day failed', error)
    } finally {
      reopening.value = false
    }
  }

  return { reopening, reopenWorkoutDay }
}
