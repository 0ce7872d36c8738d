import { computed } from 'vue'
import { useRoute, useRouter } from 'vue-router'
import { isIsoDate } from '@/domain/basics/calendar-dates'
import type { ProgressRange } from '@/domain/prescription/exercise-progress'
import { firstQueryValue } from '@/services/route-context/query-values'

/**
 * The dates behind the overview's headline, which its card puts into the address: the page begins with what the card
 * has shown, whatever the shared filter says. `leave` gives the page to the filter.
 */
export function useHeadlinePeriod() {
  const route = useRoute()
  const router = useRouter()
  const period = computed((): ProgressRange | null => {
    const [startDate, endDate] = [firstQueryValue(route.query.from), firstQueryValue(route.query.to)]
    return isIsoDate(startDate) && isIsoDate(endDate) && startDate < endDate ? { startDate, endDate } : null
  })
  return { period, leave: () => router.replace({ query: {} }) }
}
