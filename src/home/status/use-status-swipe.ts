/**
 * Decides whether a pointer has travelled far and flat enough for a swipe, and otherwise lets the
 * click be a tap. `pointerdown` stores the start, `pointerup` measures from it and notes where a
 * swipe ended, and `click` uses that place once to drop the click that belongs to the swipe.
 */
const minimumTravelPx = 40
const flatness = 1.2
const sameSpotPx = 12

interface Point {
  x: number
  y: number
}

/** Tells a sideways swipe from a tap on the same area. A mouse only taps. */
export function useStatusSwipe(actions: { swipe: (direction: 'left' | 'right') => void; tap: () => void }) {
  let start: (Point & { pointerId: number }) | null = null
  let swipeEnd: Point | null = null

  return {
    pointerdown(event: PointerEvent): void {
      const canSwipe = event.isPrimary && event.button === 0 && event.pointerType !== 'mouse'
      start = canSwipe ? { pointerId: event.pointerId, x: event.clientX, y: event.clientY } : null
      swipeEnd = null
    },
    pointerup(event: PointerEvent): void {
      if (start?.pointerId !== event.pointerId) return
      const dx = event.clientX - start.x
      const dy = event.clientY - start.y
      start = null
      // 50 px across and 45 px down is no swipe, as 1.2 × 45 is 54.
      if (Math.abs(dx) < minimumTravelPx || Math.abs(dx) <= flatness * Math.abs(dy)) return
      swipeEnd = { x: event.clientX, y: event.clientY }
      actions.swipe(dx < 0 ? 'left' : 'right')
    },
    pointercancel(): void {
      start = null
    },
    /** Some web views send a click where a swipe ended. */
    click(event: MouseEvent): void {
      // A click from the keyboard has a detail of 0, so it is a tap even after a swipe.
      const end = event.detail > 0 ? swipeEnd : null
      swipeEnd = null
      const endsSwipe =
        end && Math.abs(event.clientX - end.x) <= sameSpotPx && Math.abs(event.clientY - end.y) <= sameSpotPx
      if (!endsSwipe) actions.tap()
    },
  }
}
