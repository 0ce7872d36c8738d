import { nextTick, onMounted, type Ref, watch } from 'vue'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { prefersReducedMotion } from '@/ui/appearance/reduced-motion'

/** Brings the card of the day that the address names to the middle, once, as soon as the list holds it. */
export function useScrollToDay(
  list: Readonly<Ref<Element | null>>,
  dayId: Readonly<Ref<string | null>>,
  days: () => readonly TrainingDay[],
): void {
  let scrolledToId: string | null = null

  async function scrollToDay(): Promise<void> {
    const wantedId = dayId.value
    if (wantedId === null) scrolledToId = null
    if (wantedId === null || !days().some((day) => day.dayId === wantedId)) return
    await nextTick()
    if (dayId.value !== wantedId || scrolledToId === wantedId) return
    const card = list.value?.querySelector(`[data-session-day-id="${CSS.escape(wantedId)}"]`)
    if (!card) return
    card.scrollIntoView({ block: 'center', behavior: prefersReducedMotion() ? 'auto' : 'smooth' })
    scrolledToId = wantedId
  }

  onMounted(scrollToDay)
  watch([dayId, days], scrollToDay)
}
