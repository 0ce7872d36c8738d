import { useEventListener } from '@/services/scoped-effects'

/** The two taps of a double tap lie no further apart, in place and in time. */
const doubleTapRadiusPx = 24
const doubleTapMs = 350

/** Not the event itself, which would keep the page that was tapped in memory. */
interface Tap extends Pick<MouseEvent, 'clientX' | 'clientY' | 'timeStamp'> {
  layer: WeakRef<Element> | null
}

/** The page, dialog or menu that was tapped. The tabs' pages count as one, since a second tap on a tab is meant for it. */
function layerOf({ target }: MouseEvent): Element | null {
  return target instanceof Element ? target.closest('[data-tovrik-page="detail"], body > *') : null
}

/**
 * Keeps the second tap of a double tap off the page or dialog that the first one has opened or uncovered, and any tap in
 * that place while a page is still moving in. A tap in another place is meant, however soon it comes. A mouse counts its
 * clicks.
 */
export function useDoubleTapGuard(isPageMoving: () => boolean): void {
  let lastTap: Tap | null = null

  function isStray(tap: MouseEvent, layer: Element | null): boolean {
    const isKeyPress = tap.detail === 0
    if (!lastTap || isKeyPress || layer === lastTap.layer?.deref()) return false
    if (Math.hypot(tap.clientX - lastTap.clientX, tap.clientY - lastTap.clientY) > doubleTapRadiusPx) return false
    const isFirstClick = tap instanceof PointerEvent && tap.pointerType === 'mouse' && tap.detail === 1
    return isPageMoving() || (!isFirstClick && Math.abs(tap.timeStamp - lastTap.timeStamp) <= doubleTapMs)
  }

  function guard(event: Event) {
    if (!(event instanceof MouseEvent)) return
    const layer = layerOf(event)
    if (isStray(event, layer)) {
      event.preventDefault()
      event.stopPropagation()
    } else {
      const { clientX, clientY, timeStamp } = event
      lastTap = { clientX, clientY, timeStamp, layer: layer && new WeakRef(layer) }
    }
  }
  useEventListener(window, 'click', guard, { capture: true })
}
