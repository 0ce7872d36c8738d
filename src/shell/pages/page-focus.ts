import { focusableElementsOf } from '@/ui/overlays/focusable-elements'
import { focusTop } from './focus-top'
import type { FocusMark, RoutePageState } from './route-page-state'

const labelOf = (element: Element) => element.getAttribute('aria-label') ?? element.textContent

/** By its place, or by its words where others came or went before it. */
function findMarked(content: HTMLElement, { index, label }: FocusMark): HTMLElement | undefined {
  const controls = focusableElementsOf(content)
  const hasLabel = (control: HTMLElement | undefined) => control !== undefined && labelOf(control) === label
  return hasLabel(controls[index]) ? controls[index] : controls.find(hasLabel)
}

/** For a page that is left: marks the control on which a keyboard stands. A field would open a phone's own keyboard. */
export function markFocus(page: RoutePageState, content: HTMLElement): void {
  const focused = content.querySelector<HTMLElement>(':focus-visible:not(h1, input, textarea, select)')
  page.focusMark = focused && { index: focusableElementsOf(content).indexOf(focused), label: labelOf(focused) }
}

/** Lets keyboards and screen readers go on from where they left the page, or from its top. */
export function focusPage(page: RoutePageState, content: HTMLElement): void {
  const marked = page.focusMark && findMarked(content, page.focusMark)
  page.focusMark = null
  if (marked) marked.focus({ preventScroll: true })
  else focusTop(content)
}
