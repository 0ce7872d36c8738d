const focusableSelector = 'button:enabled, a[href], input:enabled, select:enabled, textarea:enabled, [tabindex="0"]'

export function focusableElementsOf(root: HTMLElement): HTMLElement[] {
  return [...root.querySelectorAll<HTMLElement>(focusableSelector)].filter(
    (element) => !element.closest('[hidden], [inert]') && element.getClientRects().length > 0,
  )
}
