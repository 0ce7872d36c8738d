import { computed, type Ref } from 'vue'

/** A tap that ends a swipe comes within this time. */
const tapAfterSwipeMs = 500
const shortestSwipePx = 45
/** A swipe goes this much further to the side than up or down. */
const swipeSlant = 1.4

export type Direction = 'previous' | 'next'

/** Which of some pictures in a ring is shown. It moves only when asked: by a button, a tap or a swipe. */
export function useCarousel(index: Ref<number>, count: () => number, onMove: (direction: Direction) => void) {
  let touchStart: Touch | undefined
  let lastSwipeAt = Number.NEGATIVE_INFINITY

  const at = (position: number) => (position + count()) % count()
  const previous = computed(() => at(index.value - 1))
  const next = computed(() => at(index.value + 1))

  function move(direction: Direction) {
    const target = direction === 'next' ? next.value : previous.value
    if (target === index.value) return
    index.value = target
    onMove(direction)
  }

  /** A click from the keyboard counts no presses, and no swipe can have caused it. */
  function tap({ detail }: MouseEvent, direction: Direction) {
    if (detail === 0 || Date.now() - lastSwipeAt >= tapAfterSwipeMs) move(direction)
  }

  function startTouch({ touches }: TouchEvent) {
    touchStart = touches.length === 1 ? touches[0] : undefined
  }

  function endTouch({ changedTouches: [end] }: TouchEvent) {
    const start = touchStart
    touchStart = undefined
    if (!start || !end) return
    const across = end.clientX - start.clientX
    const isSwipe =
      Math.abs(across) >= shortestSwipePx && Math.abs(across) > swipeSlant * Math.abs(end.clientY - start.clientY)
    if (!isSwipe) return
    lastSwipeAt = Date.now()
    move(across < 0 ? 'next' : 'previous')
  }

  function cancelTouch() {
    touchStart = undefined
  }

  const swipeListeners = {
    onTouchstartPassive: startTouch,
    onTouchendPassive: endTouch,
    onTouchcancelPassive: cancelTouch,
  }
  return { previous, next, move, tap, swipeListeners }
}
