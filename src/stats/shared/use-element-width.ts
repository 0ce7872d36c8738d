/*
 * Follows an element's width with a `ResizeObserver`, and starts over when the ref points to
 * another element.
 */
import { type Ref, ref, watch } from 'vue'

/** In whole pixels; 0 until the element is laid out. */
export function useElementWidth(element: Readonly<Ref<Element | null>>): Readonly<Ref<number>> {
  const width = ref(0)
  watch(
    element,
    (measured, _previous, onCleanup) => {
      // Without an element nothing is observed, and the last measured width stays.
      if (!measured) return
      const sizes = new ResizeObserver(() => {
        width.value = Math.round(measured.getBoundingClientRect().width)
      })
      sizes.observe(measured)
      onCleanup(() => sizes.disconnect())
    },
    { flush: 'post' },
  )
  return width
}
