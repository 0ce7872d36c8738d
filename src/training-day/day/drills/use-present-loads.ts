import { computed, type Ref, watch } from 'vue'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { withPresentLoads } from '@/planning/day-plans/present-loads'
import { upToDateProgramStates } from '@/planning/progression/slot-states'
import { useProgramsStore } from '@/planning/stores/programs-store'
import { useTrainingLogStore } from '@/training-log/training-log-store'

/** Whoever corrects last week's sets because today's loads are odd comes back to the right ones. */
export function usePresentLoads(currentDay: Readonly<Ref<TrainingDay | null>>): void {
  const log = useTrainingLogStore()
  const programs = useProgramsStore()

  const update = computed(() => {
    // Nothing changes under the fingers of who enters a set.
    const day = log.getCurrentDrill ? null : currentDay.value
    const planned = day?.activeProgramSession
    if (!planned || !day.detailLoaded || day.closedAt || day.entryMode !== 'live' || day.sessionMode !== 'program')
      return null
    const { programId } = planned
    const states = upToDateProgramStates(
      programs.getProgramExerciseStates(programId),
      programs.getProgramSessions(programId),
    )
    const activeProgramSession = withPresentLoads(planned, states, day, log.days)
    return activeProgramSession === planned ? null : { dayId: day.dayId, activeProgramSession }
  })

  async function renewLoads(): Promise<void> {
    if (!update.value) return
    await log.apiUpdateDay(update.value).catch((error: unknown) => {
      console.warn('[DayOverview] A workout keeps the loads that it began with', error)
    })
  }

  watch(update, renewLoads, { immediate: true })
}
