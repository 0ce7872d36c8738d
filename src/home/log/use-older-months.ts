import { computed, inject, nextTick, type Ref, ref, watch } from 'vue'
import { sumOf } from '@/domain/basics/numbers'
import { savedScrollTopKey } from '@/ui/scrolling/route-page-context'
import { scrollParentOf } from '@/ui/scrolling/scroll-parent'
import { isCalendarMonth, shiftMonth } from './calendar/calendar-months'

/** In pixels. */
export const lowestCardHeight = 100

/** The months below the displayed one: one more whenever the marker at the list's end comes into view. */
export function useOlderMonths(
  displayedMonth: Readonly<Ref<string>>,
  daysByMonth: () => ReadonlyMap<string, readonly unknown[]>,
  marker: Readonly<Ref<Element | null>>,
) {
  const addedCount = ref(0)
  let isAdding = false

  const earliestMonth = computed(() => [...daysByMonth().keys()].filter(isCalendarMonth).sort()[0])
  const olderMonths = computed(() =>
    Array.from({ length: addedCount.value }, (_, index) => shiftMonth(displayedMonth.value, -index - 1)),
  )
  const hasOlderMonths = computed(
    () =>
      earliestMonth.value !== undefined && shiftMonth(displayedMonth.value, -addedCount.value) > earliestMonth.value,
  )

  async function addMonth(): Promise<void> {
    if (isAdding || !hasOlderMonths.value) return
    isAdding = true
    addedCount.value++
    await nextTick()
    isAdding = false
  }

  // A list that comes back scrolled has its months down to that place at once, or it could not be scrolled there.
  const savedScrollTop = inject(savedScrollTopKey, null)?.() ?? 0
  let neededCards = savedScrollTop && (savedScrollTop + innerHeight) / lowestCardHeight
  const cardsOfMonth = (month: string) => daysByMonth().get(month)?.length ?? 0
  watch(
    earliestMonth,
    () => {
      while (hasOlderMonths.value && sumOf([displayedMonth.value, ...olderMonths.value], cardsOfMonth) < neededCards)
        addedCount.value++
    },
    { immediate: true },
  )

  watch(displayedMonth, () => {
    neededCards = 0
    addedCount.value = 0
  })

  // An observer reports only changes, so a marker that stays in view needs a new one after each month.
  watch(
    [marker, olderMonths, hasOlderMonths],
    ([element, , mayAdd], _, onCleanup) => {
      if (!element || !mayAdd || typeof IntersectionObserver === 'undefined') return
      const observer = new IntersectionObserver(
        (entries) => entries.some((entry) => entry.isIntersecting) && addMonth(),
        { root: scrollParentOf(element) },
      )
      observer.observe(element)
      onCleanup(() => observer.disconnect())
    },
    { flush: 'post' },
  )

  return { olderMonths, hasOlderMonths }
}
