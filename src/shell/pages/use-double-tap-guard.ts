import { useEventListener } from '@/services/scoped-effects'

/** The two taps of a double tap lie no further apart, in place and in time. */
const doubleTapRadiusPx = 24
const doubleTapMs = 350

/** Not the event itself, which would keep the page that was tapped in memory. */
type Tap = Pick<MouseEvent, 'clientX' | 'clientY' | 'timeStamp'>

/** The second tap of a double tap arrives while the next page is still moving in, and was not meant for it. */
export function ignoreTap(event: MouseEvent) {
  const isKeyPress = event.detail === 0
  if (isKeyPress) return
  event.preventDefault()
  event.stopPropagation()
}

/**
 * Keeps the second tap off the next page also where pages change without motion. A tap in another place is meant for the
 * new page, however soon it comes. A mouse counts its clicks.
 */
export function useDoubleTapGuard() {
  let lastTap: Tap | null = null
  let openingTap: Tap | null = null

  function isSecondTap(tap: MouseEvent): boolean {
    const isFirstClick = tap instanceof PointerEvent && tap.pointerType === 'mouse' && tap.detail === 1
    if (!openingTap || isFirstClick) return false
    const betweenMs = Math.abs(tap.timeStamp - openingTap.timeStamp)
    const distancePx = Math.hypot(tap.clientX - openingTap.clientX, tap.clientY - openingTap.clientY)
    return betweenMs <= doubleTapMs && distancePx <= doubleTapRadiusPx
  }

  function guard(event: Event) {
    if (!(event instanceof MouseEvent)) return
    if (isSecondTap(event)) ignoreTap(event)
    else lastTap = { clientX: event.clientX, clientY: event.clientY, timeStamp: event.timeStamp }
  }
  useEventListener(window, 'click', guard, { capture: true })

  return {
    noteArrival() {
      openingTap = lastTap
      lastTap = null
    },
  }
}
