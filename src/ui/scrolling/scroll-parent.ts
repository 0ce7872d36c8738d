/** The nearest ancestor that scrolls vertically; null when it is the page that does. */
export function scrollParentOf(element: Element): Element | null {
  for (let parent = element.parentElement; parent; parent = parent.parentElement) {
    const { overflowY, overflow } = getComputedStyle(parent)
    if (/auto|scroll|overlay/.test(overflowY || overflow)) return parent
  }
  return null
}
