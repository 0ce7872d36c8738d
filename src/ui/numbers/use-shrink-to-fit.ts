import { type Ref, ref, watch } from 'vue'

type ElementRef = Readonly<Ref<HTMLElement | null>>

/** The scale, at most 1, at which `line` fits the width of `box`. */
export function useShrinkToFit(box: ElementRef, line: ElementRef): Readonly<Ref<number>> {
  const scale = ref(1)
  watch(
    [box, line],
    ([boxElement, lineElement], _previous, onCleanup) => {
      if (!boxElement || !lineElement) return
      const sizes = new ResizeObserver(() => {
        scale.value = Math.min(1, boxElement.clientWidth / lineElement.offsetWidth) || 1
      })
      sizes.observe(boxElement)
      sizes.observe(lineElement)
      onCleanup(() => sizes.disconnect())
    },
    { flush: 'post' },
  )
  return scale
}
