import { ref } from 'vue'
import { clamp } from '@/domain/basics/numbers'

const decidePx = 10
const flatness = 1.3
const pagePx = 48
const maxOffsetPx = 24
const clickSuppressionMs = 750

interface Drag {
  pointerId: number
  x: number
  y: number
  /** It has gone far enough to tell, and sideways; a drag that went up or down is forgotten. */
  isHorizontal: boolean
}

function travelOf(drag: Drag, { clientX, clientY }: PointerEvent) {
  const dx = clientX - drag.x
  const dy = clientY - drag.y
  return {
    dx,
    hasMoved: Math.max(Math.abs(dx), Math.abs(dy)) >= decidePx,
    isFlat: Math.abs(dx) > flatness * Math.abs(dy),
  }
}

/** Pages the calendar by a sideways swipe: +1 is the next month. The click that may follow a swipe is swallowed. */
export function useCalendarSwipe(onSwipe: (step: 1 | -1) => void) {
  const offset = ref(0)
  let drag: Drag | null = null
  let suppressUntilMs = 0

  function end(event: PointerEvent, hasMoved: boolean): void {
    if (hasMoved) suppressUntilMs = event.timeStamp + clickSuppressionMs
    drag = null
    offset.value = 0
  }

  function handlePointerDown(event: PointerEvent): void {
    offset.value = 0
    suppressUntilMs = 0
    const canSwipe = event.isPrimary && event.button === 0 && event.pointerType !== 'mouse'
    drag = canSwipe ? { pointerId: event.pointerId, x: event.clientX, y: event.clientY, isHorizontal: false } : null
  }

  function handlePointerMove(event: PointerEvent): void {
    if (drag?.pointerId !== event.pointerId) return
    const { dx, hasMoved, isFlat } = travelOf(drag, event)
    if (!drag.isHorizontal) {
      if (!hasMoved) return
      if (!isFlat) {
        drag = null
        return
      }
      drag.isHorizontal = true
      if (event.currentTarget instanceof Element) event.currentTarget.setPointerCapture(event.pointerId)
    }
    offset.value = clamp(dx / 4, -maxOffsetPx, maxOffsetPx)
    if (event.cancelable) event.preventDefault()
  }

  function handlePointerUp(event: PointerEvent): void {
    if (drag?.pointerId !== event.pointerId) {
      end(event, false)
      return
    }
    const { dx, hasMoved, isFlat } = travelOf(drag, event)
    end(event, drag.isHorizontal || hasMoved)
    if (Math.abs(dx) >= pagePx && isFlat) onSwipe(dx < 0 ? 1 : -1)
  }

  function handlePointerCancel(event: PointerEvent): void {
    end(event, drag?.isHorizontal ?? false)
  }

  function handleClick(event: MouseEvent): void {
    if (event.detail > 0 && event.timeStamp < suppressUntilMs) {
      event.preventDefault()
      event.stopPropagation()
    }
    suppressUntilMs = 0
  }

  return { offset, handlePointerDown, handlePointerMove, handlePointerUp, handlePointerCancel, handleClick }
}
