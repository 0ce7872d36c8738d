import { computed, type Ref, watch } from 'vue'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { presentSessionOf } from '@/training-log/sets/present-session'
import { useTrainingLogStore } from '@/training-log/training-log-store'

/** Whoever corrects last week's sets because today's loads are odd comes back to the right ones. */
export function usePresentLoads(currentDay: Readonly<Ref<TrainingDay | null>>): void {
  const log = useTrainingLogStore()

  const update = computed(() => {
    // Nothing changes under the fingers of who enters a set.
    const day = log.getCurrentDrill ? null : currentDay.value
    const activeProgramSession = day && presentSessionOf(day, log.days)
    return activeProgramSession && activeProgramSession !== day.activeProgramSession
      ? { dayId: day.dayId, activeProgramSession }
      : null
  })

  async function renewLoads(): Promise<void> {
    if (!update.value) return
    await log.apiUpdateDay(update.value).catch((error: unknown) => {
      console.warn('[DayOverview] A workout keeps the loads that it began with', error)
    })
  }

  watch(update, renewLoads, { immediate: true })
}
