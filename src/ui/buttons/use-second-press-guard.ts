import { type Ref, watchEffect } from 'vue'
import { isSecondTap, type TapPoint, tapPointOf } from './double-tap'

const controls = 'button, a, label, input, [role]'

/**
 * After a press something else may stand under the thumb: the next stage, or the next row of a list. The second half of a
 * double press must miss it. Vue's own listener won't do: it marks the event, and skips controls that are as young.
 */
export function useSecondPressGuard(layer: Readonly<Ref<HTMLElement | null>>): void {
  let lastPressed: Element | null = null
  let lastTap: TapPoint | null = null

  function guard(event: MouseEvent): void {
    const pressed = event.target instanceof Element ? (event.target.closest(controls) ?? event.target) : null
    const isStray = lastTap !== null && pressed !== lastPressed && isSecondTap(lastTap, event)
    // A third tap that follows as fast belongs to the first as well.
    lastTap = tapPointOf(event)
    if (isStray) {
      event.preventDefault()
      event.stopPropagation()
    } else lastPressed = pressed
  }

  /** A key that is held down would go on to press what has got the focus meanwhile. */
  function guardHeldKey(event: KeyboardEvent): void {
    const isOtherButton = event.target instanceof HTMLButtonElement && event.target !== lastPressed
    if (event.repeat && isOtherButton && /^(Enter| )$/.test(event.key)) event.preventDefault()
  }

  watchEffect((onCleanup) => {
    const element = layer.value
    element?.addEventListener('click', guard, { capture: true })
    element?.addEventListener('keydown', guardHeldKey, { capture: true })
    onCleanup(() => {
      element?.removeEventListener('click', guard, { capture: true })
      element?.removeEventListener('keydown', guardHeldKey, { capture: true })
    })
  })
}
