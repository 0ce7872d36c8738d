import { swipeDirection } from './weight-choices'

/** Handlers, for `v-bind`, that turn a page on a swipe and keep the click that ends it from the buttons. */
export function usePageSwipe(turnPage: (direction: -1 | 1) => void) {
  let press: { id: number; x: number; y: number } | null = null
  let hasSwiped = false

  return {
    onPointerdown({ isPrimary, pointerId, clientX, clientY }: PointerEvent) {
      if (!isPrimary) return
      // A swipe by touch ends without a click, so its mark is still there.
      hasSwiped = false
      press = { id: pointerId, x: clientX, y: clientY }
    },
    // Captured from the start, a mouse would click the grid instead of its button.
    onPointermove({ pointerId, clientX, buttons, currentTarget }: PointerEvent) {
      if (press?.id !== pointerId || buttons === 0 || !(currentTarget instanceof Element)) return
      if (swipeDirection({ deltaX: clientX - press.x, deltaY: 0 }) !== 0) currentTarget.setPointerCapture(pointerId)
    },
    onPointerup({ pointerId, clientX, clientY }: PointerEvent) {
      if (press?.id !== pointerId) return
      const direction = swipeDirection({ deltaX: clientX - press.x, deltaY: clientY - press.y })
      press = null
      if (direction === 0) return
      hasSwiped = true
      turnPage(direction)
    },
    onPointercancel() {
      press = null
    },
    onClickCapture(event: MouseEvent) {
      const isByKeyboard = event.detail === 0
      if (hasSwiped && !isByKeyboard) event.stopPropagation()
      hasSwiped = false
    },
  }
}
