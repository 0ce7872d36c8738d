import { onBeforeUnmount, type Ref, watch } from 'vue'
import { focusableElementsOf } from '../overlays/focusable-elements'
import { holdPageBehind } from '../overlays/page-hold'
import { indexOfFocused, keepTabInside } from '../overlays/use-dialog-focus-trap'

/** A menu is drawn at the end of the page, so the keyboard is brought to it, kept there, and taken back to its opener. */
export function useMenuFocus(panel: Readonly<Ref<HTMLElement | null>>, isOpen: () => boolean) {
  let opener: Element | null = null
  let releasePage: (() => void) | undefined

  function takeFocus(element: HTMLElement | null) {
    if (!element) return
    opener = document.activeElement
    releasePage = holdPageBehind(element)
    element.focus({ preventScroll: true })
  }

  // Runs before the next render, so whatever the chosen item opens finds the focus on the opener and may take it.
  function returnFocus() {
    releasePage?.()
    if (opener instanceof HTMLElement && panel.value?.contains(document.activeElement))
      opener.focus({ preventScroll: true })
  }

  function onKeydown(event: KeyboardEvent) {
    if (!panel.value) return
    if (event.key !== 'ArrowDown' && event.key !== 'ArrowUp') return keepTabInside(event, panel.value, panel.value)
    const rows = focusableElementsOf(panel.value).filter((element) => element.closest('[role="menu"]'))
    const index = indexOfFocused(rows)
    if (index < 0 && event.target !== panel.value) return
    event.preventDefault()
    rows.at(event.key === 'ArrowDown' ? (index + 1) % rows.length : Math.max(index, 0) - 1)?.focus()
  }

  watch(panel, takeFocus, { flush: 'post' })
  watch(isOpen, (open) => open || returnFocus())
  onBeforeUnmount(returnFocus)
  return { onKeydown }
}
