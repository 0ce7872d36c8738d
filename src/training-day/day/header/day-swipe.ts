import { isIosDevice } from '@/services/native/platform'
import { edgeSwipeWidth } from '@/shell/pages/use-edge-swipe'

export type DayDirection = 'previous' | 'next'

const dayTabSwipeMinPx = 58
const dayTabSwipeMaxSlope = 0.75

const fieldSelector = 'input, textarea, select, [contenteditable="true"], [data-touch-input-field], [data-form-type]'

export function daySwipeDirection(dx: number, dy: number): DayDirection | null {
  if (Math.abs(dx) < dayTabSwipeMinPx || Math.abs(dy) > dayTabSwipeMaxSlope * Math.abs(dx)) return null
  return dx < 0 ? 'next' : 'previous'
}

function mayStartSwipe({ pointerType, target, clientX }: PointerEvent): boolean {
  if (pointerType === 'mouse' || (target instanceof Element && target.closest(fieldSelector))) return false
  // The left edge belongs to the swipe that goes back a page.
  return !(isIosDevice() && clientX <= edgeSwipeWidth)
}

/**
 * The pointer stays with the element that was touched, from which its events bubble: captured by the container,
 * a tap would never reach the card under it. The capture ends by itself with the touch.
 */
function keepPointer({ target, pointerId }: PointerEvent): void {
  try {
    if (target instanceof Element) target.setPointerCapture(pointerId)
  } catch {
    // The finger has already left.
  }
}

export function createDaySwipe(onSwipe: (direction: DayDirection) => void) {
  let start: { pointerId: number; x: number; y: number } | null = null
  return {
    handleDaySwipeStart(event: PointerEvent): void {
      start = mayStartSwipe(event) ? { pointerId: event.pointerId, x: event.clientX, y: event.clientY } : null
      if (start) keepPointer(event)
    },
    handleDaySwipeEnd(event: PointerEvent): void {
      if (start?.pointerId !== event.pointerId) return
      const direction = daySwipeDirection(event.clientX - start.x, event.clientY - start.y)
      start = null
      if (direction) onSwipe(direction)
    },
    handleDaySwipeCancel(): void {
      start = null
    },
  }
}
