import { useEventListener } from '@/services/scoped-effects'
import { isInSamePlace, isSecondTap, type TapPoint, tapPointOf } from '@/ui/buttons/double-tap'

interface Tap extends TapPoint {
  layer: WeakRef<Element> | null
  view: string
}

/** The page, deck, dialog or menu that was tapped. The tabs' pages count as one, since a second tap on a tab is meant for it. */
function layerOf({ target }: MouseEvent): Element | null {
  return target instanceof Element ? target.closest('[data-live-start], [data-tovrik-page="detail"], body > *') : null
}

/** A page may show another history entry in place, as the exercise guide does, and a dialog its next step. */
function viewOf(layer: Element | null): string {
  const step = layer instanceof HTMLElement ? layer.dataset.dialogStep : undefined
  return `${history.state?.position} ${step}`
}

/**
 * Keeps the second tap of a double tap off the page, dialog or view that the first one has opened or uncovered, and any
 * tap in that place while a page is still moving in. A tap in another place is meant, however soon it comes. Gives the way
 * to ask whether a finger lands where the last tap was.
 */
export function useDoubleTapGuard(isPageMoving: () => boolean): (touch: MouseEvent) => boolean {
  let lastTap: Tap | null = null

  function isStray(tap: MouseEvent, layer: Element | null): boolean {
    const isKeyPress = tap.detail === 0
    if (!lastTap || isKeyPress) return false
    if (layer === lastTap.layer?.deref() && viewOf(layer) === lastTap.view) return false
    return isSecondTap(lastTap, tap) || (isPageMoving() && isInSamePlace(lastTap, tap))
  }

  function guard(event: Event) {
    if (!(event instanceof MouseEvent)) return
    const layer = layerOf(event)
    if (isStray(event, layer)) {
      event.preventDefault()
      event.stopPropagation()
    } else lastTap = { ...tapPointOf(event), layer: layer && new WeakRef(layer), view: viewOf(layer) }
  }
  useEventListener(window, 'click', guard, { capture: true })
  return (touch) => lastTap !== null && isInSamePlace(lastTap, touch)
}
