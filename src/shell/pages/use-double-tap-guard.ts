import { useEventListener } from '@/services/scoped-effects'
import { isInSamePlace, isSecondTap, type TapPoint, tapPointOf } from '@/ui/buttons/double-tap'

interface Tap extends TapPoint {
  layer: WeakRef<Element> | null
  step: string | undefined
}

/** The page, deck, dialog or menu that was tapped. The tabs' pages count as one, since a second tap on a tab is meant for it. */
function layerOf({ target }: MouseEvent): Element | null {
  return target instanceof Element ? target.closest('[data-live-start], [data-tovrik-page="detail"], body > *') : null
}

/** A dialog shows its next step in the place of the last one. */
const stepOf = (layer: Element | null) => (layer instanceof HTMLElement ? layer.dataset.dialogStep : undefined)

/**
 * Keeps the second tap of a double tap off the page, dialog or step that the first one has opened or uncovered, and any
 * tap in that place while a page is still moving in. A tap in another place is meant, however soon it comes.
 */
export function useDoubleTapGuard(isPageMoving: () => boolean): void {
  let lastTap: Tap | null = null

  function isStray(tap: MouseEvent, layer: Element | null): boolean {
    const isKeyPress = tap.detail === 0
    if (!lastTap || isKeyPress) return false
    if (layer === lastTap.layer?.deref() && stepOf(layer) === lastTap.step) return false
    return isSecondTap(lastTap, tap) || (isPageMoving() && isInSamePlace(lastTap, tap))
  }

  function guard(event: Event) {
    if (!(event instanceof MouseEvent)) return
    const layer = layerOf(event)
    if (isStray(event, layer)) {
      event.preventDefault()
      event.stopPropagation()
    } else lastTap = { ...tapPointOf(event), layer: layer && new WeakRef(layer), step: stepOf(layer) }
  }
  useEventListener(window, 'click', guard, { capture: true })
}
