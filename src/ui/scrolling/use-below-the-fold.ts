import { inject, type Ref, ref, watch } from 'vue'
import { afterPaintUnlessStale } from '@/services/after-paint'
import { savedScrollTopKey } from './route-page-context'

/**
 * Whether to draw the rest of a page, which follows the element `above`. It is there at the first paint if any of it
 * would show or the page comes back scrolled, else a frame later.
 */
export function useBelowTheFold(above: () => Element | null | undefined): Readonly<Ref<boolean>> {
  const isDrawn = ref((inject(savedScrollTopKey, null)?.() ?? 0) > 0)
  const draw = () => (isDrawn.value = true)
  watch(
    above,
    (element, _previous, onCleanup) => {
      if (!element || isDrawn.value) return
      if (element.getBoundingClientRect().bottom < innerHeight) draw()
      else afterPaintUnlessStale(onCleanup, draw)
    },
    { flush: 'post' },
  )
  return isDrawn
}
