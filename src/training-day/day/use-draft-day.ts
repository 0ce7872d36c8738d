import { computed, watch } from 'vue'
import { calendarDateInZone } from '@/domain/time/time-zones'
import { isDraftHelpDismissed } from '@/services/account/concept-intros'
import { isWorkoutBegun } from '@/training-log/store/typed-sets'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import type { DayState } from './use-day-state'

/** A live workout that has not begun belongs to today, whenever it was prepared. */
export function useDraftDay({ currentDay, dayId, isDraft, timeZone }: DayState) {
  const log = useTrainingLogStore()

  async function moveDraftToToday(): Promise<void> {
    const day = currentDay.value
    if (!day || !isDraft.value) return
    try {
      const date = calendarDateInZone(Date.now(), timeZone.value)
      if (day.date !== date) await log.apiUpdateDay({ dayId: day.dayId, date })
    } catch (error) {
      console.warn('[DayOverview] Failed to move draft workout to the current date:', error)
    }
  }

  watch([dayId, isDraft, timeZone], moveDraftToToday, { immediate: true })

  /** It says that the workout has yet to begin. */
  const showDraftHelp = computed(
    () => isDraft.value && !isDraftHelpDismissed() && !(currentDay.value && isWorkoutBegun(currentDay.value)),
  )
  return { showDraftHelp }
}
