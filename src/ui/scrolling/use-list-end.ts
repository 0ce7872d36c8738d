import { type Ref, watch } from 'vue'
import { scrollParentOf } from './scroll-parent'

/**
 * Calls `onReached` whenever the element after a list comes within `margin` pixels of the screen. The watch begins
 * anew when the list has grown, since an end that is still in view would not be reported again.
 */
export function useListEnd(
  end: Readonly<Ref<HTMLElement | null>>,
  margin: number,
  shownCount: () => number,
  onReached: () => unknown,
): void {
  watch(
    [end, shownCount],
    ([element], _, onCleanup) => {
      if (!element || typeof IntersectionObserver === 'undefined') return
      // Measured from the screen itself, the margin would end where a page clips what it scrolls.
      const options = { root: scrollParentOf(element), rootMargin: `${margin}px 0px` }
      const observer = new IntersectionObserver((entries) => {
        if (entries.some((entry) => entry.isIntersecting)) onReached()
      }, options)
      observer.observe(element)
      onCleanup(() => observer.disconnect())
    },
    { flush: 'post' },
  )
}
