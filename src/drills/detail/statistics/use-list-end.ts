import { type Ref, watch } from 'vue'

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
      const reach = `${margin}px 0px`
      // Pages scroll inside an element, which clips the root margin; the scroll margin reaches past that.
      const options = { rootMargin: reach, scrollMargin: reach }
      const observer = new IntersectionObserver((entries) => {
        if (entries.some((entry) => entry.isIntersecting)) onReached()
      }, options)
      observer.observe(element)
      onCleanup(() => observer.disconnect())
    },
    { flush: 'post' },
  )
}
