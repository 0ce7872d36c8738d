import { isIosDevice } from '@/services/native/platform'
import { edgeSwipeWidth } from '@/shell/pages/use-edge-swipe'
import type { MuscleStatusView } from '@/widgets/muscles/use-muscle-status'

const minimumTravelPx = 48
const flatness = 1.2
const controlSelector = 'button, a, input, textarea, select, [role="button"], [contenteditable="true"]'

function mayStartSwipe({ isPrimary, button, pointerType, target, clientX }: PointerEvent): boolean {
  if (!isPrimary || button !== 0 || pointerType === 'mouse') return false
  // The left edge belongs to the swipe that goes back a page.
  if (isIosDevice() && clientX <= edgeSwipeWidth) return false
  return !(target instanceof Element && target.closest(controlSelector))
}

/** A swipe to the left asks for the recovery, one to the right for the load. Listens before the page's own controls. */
export function useMuscleStatusSwipe(show: (view: MuscleStatusView) => void) {
  let start: { pointerId: number; x: number; y: number } | null = null
  return {
    onPointerdownCapture(event: PointerEvent): void {
      start = mayStartSwipe(event) ? { pointerId: event.pointerId, x: event.clientX, y: event.clientY } : null
    },
    onPointerupCapture(event: PointerEvent): void {
      const from = start
      start = null
      if (from?.pointerId !== event.pointerId) return
      const dx = event.clientX - from.x
      const dy = event.clientY - from.y
      if (Math.abs(dx) < minimumTravelPx || Math.abs(dx) <= flatness * Math.abs(dy)) return
      show(dx < 0 ? 'recovery' : 'load')
    },
    onPointercancelCapture(): void {
      start = null
    },
  }
}
