import { onMounted } from 'vue'
import { afterPaint } from '@/services/after-paint'
import { prefersReducedMotion } from '@/ui/appearance/reduced-motion'

let isAwaited = false

/** To be called as an exercise is finished: the day's page, which follows, then shows what comes next. */
export function awaitNextExercise(): void {
  isAwaited = true
}

/**
 * Scrolls to the next exercise if one has just been finished, since the page comes back to where that one stands. Gives
 * whether it does.
 */
export function useNextExercise(card: () => Element | null | undefined): boolean {
  const isShown = isAwaited
  isAwaited = false
  // The page takes its former place first.
  const scroll = () =>
    card()?.scrollIntoView({ block: 'nearest', behavior: prefersReducedMotion() ? 'auto' : 'smooth' })
  if (isShown) onMounted(() => afterPaint(scroll))
  return isShown
}
