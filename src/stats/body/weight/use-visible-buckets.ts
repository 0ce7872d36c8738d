import { type Ref, shallowRef, watch } from 'vue'
import { visibleBuckets } from './weight-scale'

/**
 * Which part of the scrolled graph shows, and which buckets in it. It stands at its right end, the newest, until the
 * lifter scrolls, and jumps back there whenever `view` changes.
 */
export function useVisibleBuckets(
  scroller: Readonly<Ref<HTMLElement | null>>,
  chart: () => { bucketCount: number; plotWidth: number },
  view: () => string,
) {
  const visible = shallowRef({ first: 0, last: 0, left: 0, right: 0 })

  function update(): void {
    if (!scroller.value) return
    const { bucketCount, plotWidth } = chart()
    const { scrollLeft: left, clientWidth } = scroller.value
    visible.value = { ...visibleBuckets(bucketCount, plotWidth, scroller.value), left, right: left + clientWidth }
  }

  function jumpToNewest(): void {
    if (!scroller.value) return
    scroller.value.scrollLeft = scroller.value.scrollWidth
    update()
  }

  watch(
    [scroller, view, () => chart().plotWidth],
    (_now, _before, onCleanup) => {
      jumpToNewest()
      // A page that is still arriving may not have its width yet.
      const frame = requestAnimationFrame(jumpToNewest)
      onCleanup(() => cancelAnimationFrame(frame))
    },
    { flush: 'post' },
  )

  return { visible, update }
}
