import { computed, onScopeDispose, type Ref, ref } from 'vue'
import { dateKeyOf } from '@/domain/basics/calendar-dates'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { useAuthStore } from '@/services/auth/auth-store'
import { apiFetchAll } from '@/training-log/reads/list-read'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { dayDateLabel } from './day-date-label'
import { createDaySwipe, type DayDirection } from './day-swipe'

const olderDaysPageSize = 20
const restingScrollPx = 2
const hiddenStripMarginPx = 8

export interface DayNavigationInputs {
  currentDay: Readonly<Ref<TrainingDay | null>>
  currentTimeMs: Readonly<Ref<number>>
  timeZone: Readonly<Ref<string>>
  /** The strip with the day's date. */
  dayTabsScroller: Readonly<Ref<HTMLElement | null>>
  onSelectDay: (dayId: string) => void
}

/** Stepping to the workout before or after this one, and fetching older ones when the device runs out of them. */
export function useDayNavigation({
  currentDay,
  currentTimeMs,
  timeZone,
  dayTabsScroller,
  onSelectDay,
}: DayNavigationInputs) {
  const log = useTrainingLogStore()
  const auth = useAuthStore()
  const loadingOlderDayTabs = ref(false)
  const dayTabsHiddenByScroll = ref(false)
  let isOnScreen = true
  onScopeDispose(() => {
    isOnScreen = false
  })

  const canLoadOlderDays = computed(() => Boolean(auth.credential) && !log.hasFullHistoryLoaded)
  const today = computed(() => dateKeyOf(currentTimeMs.value) ?? '')

  function neighbour(direction: DayDirection): TrainingDay | null {
    const dayId = currentDay.value?.dayId
    return direction === 'previous' ? log.getPrevDayById(dayId) : log.getNextDayById(dayId)
  }

  function fetchDaysUntil(until: string, excludeUntil: 'true' | 'false') {
    const query = { until, excludeUntil, limit: String(olderDaysPageSize) }
    const options = { merge: true, detailLevel: 'summary', includeDrillRecords: false } as const
    return apiFetchAll(log.sharedState(), auth.credential, query, options)
  }

  async function loadOlderDayTabs(): Promise<void> {
    const oldest = log.days.findLast((day) => day.date)
    if (loadingOlderDayTabs.value || !canLoadOlderDays.value || !oldest) return
    const heldIds = new Set(log.dayById.keys())
    loadingOlderDayTabs.value = true
    try {
      // The oldest date may have a second workout, so it is left out only once asking for it leads nowhere.
      const reply = await fetchDaysUntil(oldest.date, 'false')
      const isStuck = reply?.hasMore && log.days.every(({ dayId }) => heldIds.has(dayId))
      if (isStuck) await fetchDaysUntil(oldest.date, 'true')
    } catch (error) {
      console.warn('[DayOverview] loadOlderDayTabs failed', error)
    } finally {
      loadingOlderDayTabs.value = false
    }
  }

  async function navigateAdjacentDay(direction: DayDirection): Promise<void> {
    const fromDayId = currentDay.value?.dayId
    if (!fromDayId) return
    if (direction === 'previous' && !neighbour(direction)) await loadOlderDayTabs()
    const target = neighbour(direction)
    if (target && isOnScreen && currentDay.value?.dayId === fromDayId) onSelectDay(target.dayId)
  }

  function handleOverviewScroll({ target }: Event): void {
    const strip = dayTabsScroller.value
    dayTabsHiddenByScroll.value =
      strip !== null &&
      target instanceof Element &&
      target.scrollTop > restingScrollPx &&
      strip.getBoundingClientRect().bottom <= target.getBoundingClientRect().top + hiddenStripMarginPx
  }

  return {
    canNavigateNextDay: computed(() => neighbour('next') !== null),
    canNavigatePreviousDay: computed(() => neighbour('previous') !== null || canLoadOlderDays.value),
    currentDayDateLabel: computed(() =>
      currentDay.value ? dayDateLabel(currentDay.value, today.value, timeZone.value) : '',
    ),
    dayTabsHiddenByScroll,
    loadingOlderDayTabs,
    ...createDaySwipe((direction) => void navigateAdjacentDay(direction)),
    handleOverviewScroll,
    navigateAdjacentDay,
  }
}
