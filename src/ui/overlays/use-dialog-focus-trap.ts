import { nextTick, onBeforeUnmount, onMounted, type Ref, watch } from 'vue'
import { focusInUse } from '../buttons/hand-presses'
import { focusableElementsOf } from './focusable-elements'
import { uncoveringCount } from './overlay-back-stack'
import { holdPageBehind } from './page-hold'

export interface DialogFocusTrapOptions {
  root: Readonly<Ref<HTMLElement | null>>
  findFirstTarget: () => HTMLElement | null
  /** Read once, when the dialog is first shown. */
  manageFocus: boolean
  /** A change moves the focus to the first target again. */
  focusKey: () => string
}

export function indexOfFocused(elements: (Element | null)[]): number {
  return elements.indexOf(document.activeElement)
}

/** Turns a Tab that would leave `root` round to its other end. */
export function keepTabInside(event: KeyboardEvent, root: HTMLElement, fallback: HTMLElement | null): void {
  if (event.key !== 'Tab') return
  const elements = focusableElementsOf(root)
  const index = indexOfFocused(elements)
  const wouldLeave = event.shiftKey ? index <= 0 : index === elements.length - 1
  if (!wouldLeave) return
  event.preventDefault()
  const otherEnd = elements.at(event.shiftKey ? -1 : 0)
  if (otherEnd) otherEnd.focus()
  else fallback?.focus({ preventScroll: true })
}

/**
 * What stands beside the control on which a keyboard or a screen reader is, and around it, nearest first. A finger needs none of
 * it.
 */
export function neighboursOfFocus(): Element[] {
  const neighbours: Element[] = []
  let inner = document.querySelector(focusInUse())
  while (inner?.parentElement && !inner.matches('main, [role="dialog"]')) {
    const siblings = [...inner.parentElement.children]
    const index = siblings.indexOf(inner)
    neighbours.push(...siblings.slice(index + 1), ...siblings.slice(0, index).reverse())
    inner = inner.parentElement
  }
  return neighbours
}

/** The first control in the nearest neighbour that has outlived a deleted row. */
export function findSurvivor(neighbours: readonly Element[]): HTMLElement | undefined {
  for (const neighbour of neighbours) {
    const [control] = neighbour instanceof HTMLElement && neighbour.isConnected ? focusableElementsOf(neighbour) : []
    if (control) return control
  }
}

/**
 * Holds the page for a dialog, as `holdPageBehind`. The release also gives the focus back, after the next render. If the
 * dialog has deleted the row that opened it, a keyboard goes on beside that.
 */
export function borrowFocus(dialog: HTMLElement | null): () => void {
  const opener = document.activeElement
  const neighbours = neighboursOfFocus()
  const releasePage = holdPageBehind(dialog)
  return () => {
    releasePage()
    uncoveringCount.value++
    void nextTick().then(() => {
      const target = opener?.isConnected ? opener : findSurvivor(neighbours)
      if (target instanceof HTMLElement) target.focus({ preventScroll: true })
    })
  }
}

/** Moves the focus into a dialog, keeps it there, and gives it back when the dialog goes. */
export function useDialogFocusTrap({ root, findFirstTarget, manageFocus, focusKey }: DialogFocusTrapOptions) {
  let giveBackFocus: (() => void) | undefined

  function focusFirstTarget() {
    if (manageFocus) findFirstTarget()?.focus({ preventScroll: true })
  }

  function handleTab(event: KeyboardEvent) {
    if (manageFocus && root.value) keepTabInside(event, root.value, findFirstTarget())
  }

  onMounted(() => {
    if (!manageFocus || !root.value) return
    giveBackFocus = borrowFocus(root.value)
    focusFirstTarget()
  })

  watch(focusKey, focusFirstTarget, { flush: 'post' })

  onBeforeUnmount(() => giveBackFocus?.())

  return { handleTab }
}
