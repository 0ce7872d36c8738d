import { computed, type Ref, ref } from 'vue'
import { useRoute, useRouter } from 'vue-router'
import { captureClientError } from '@/services/errors/capture-client-error'
import { firstQueryValue } from '@/services/route-context/query-values'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { clampCalendarMonth, monthOf } from './calendar-months'

/**
 * The month lives in the address. A chosen one shows at once, while the address is still changing; but right after a
 * start the address waits for the older days, and so does the month.
 */
export function useDisplayedMonth(today: Readonly<Ref<string>>, latestMonth: Readonly<Ref<string>>) {
  const route = useRoute()
  const router = useRouter()
  const log = useTrainingLogStore()
  const pendingMonth = ref<string | null>(null)
  let changeCount = 0

  const clamped = (month: string | null) => clampCalendarMonth(month, today.value, latestMonth.value)
  const queryDayId = computed(() => firstQueryValue(route.query.dayId))
  const month = computed(() => {
    const queryDay = log.getDayById(queryDayId.value)
    const chosen = log.isReadingHistory ? null : pendingMonth.value
    return clamped(chosen ?? (queryDay ? monthOf(queryDay.date) : firstQueryValue(route.query.month)))
  })

  async function selectMonth(chosen: string): Promise<void> {
    const change = ++changeCount
    const { dayId: _dayId, ...kept } = route.query
    pendingMonth.value = clamped(chosen)
    try {
      await router.replace({ query: { ...kept, month: pendingMonth.value } })
    } catch (error) {
      captureClientError(error, { source: 'session-calendar.month-navigation', severity: 'warning' })
    }
    if (change === changeCount) pendingMonth.value = null
  }

  return { month, queryDayId, selectMonth }
}
