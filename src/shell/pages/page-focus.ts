import { focusInUse } from '@/ui/buttons/hand-presses'
import { focusableElementsOf } from '@/ui/overlays/focusable-elements'
import { focusTop } from './focus-top'
import type { FocusMark, RoutePageState } from './route-page-state'

/** A control whose words change while another page is open has a `data-focus-key` that stays. */
const labelOf = (element: HTMLElement) =>
  element.dataset.focusKey ?? element.getAttribute('aria-label') ?? element.textContent

/** By its place, or by its words where others came or went before it. */
function findMarked(content: HTMLElement, { index, label }: FocusMark): HTMLElement | undefined {
  const controls = focusableElementsOf(content)
  const hasLabel = (control: HTMLElement | undefined) => control !== undefined && labelOf(control) === label
  return hasLabel(controls[index]) ? controls[index] : controls.find(hasLabel)
}

/**
 * For a page that is left: marks the control on which a keyboard or a screen reader stands. A field would open a phone's own
 * keyboard.
 */
export function markFocus(page: RoutePageState, content: HTMLElement): void {
  const focused = content.querySelector<HTMLElement>(`${focusInUse()}:not(h1, input, textarea, select)`)
  page.focusMark = focused && { index: focusableElementsOf(content).indexOf(focused), label: labelOf(focused) }
}

const longestWaitMs = 2000

/** For a control in a part of the page that is drawn later. Whoever moves on from the top meanwhile is left alone. */
function focusOnceDrawn(content: HTMLElement, mark: FocusMark): void {
  const waitingAt = document.activeElement
  const observer = new MutationObserver(() => {
    const marked = document.activeElement === waitingAt ? findMarked(content, mark) : undefined
    marked?.focus({ preventScroll: true })
    if (document.activeElement !== waitingAt) observer.disconnect()
  })
  observer.observe(content, { childList: true, subtree: true })
  setTimeout(() => observer.disconnect(), longestWaitMs)
}

/** Lets keyboards and screen readers go on from where they left the page, or from its top. */
export function focusPage(page: RoutePageState, content: HTMLElement): void {
  const mark = page.focusMark
  const marked = mark && findMarked(content, mark)
  page.focusMark = null
  if (marked) {
    marked.focus({ preventScroll: true })
    return
  }
  focusTop(content)
  if (mark) focusOnceDrawn(content, mark)
}
