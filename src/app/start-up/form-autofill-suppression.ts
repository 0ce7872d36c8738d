const fieldSelector = 'input, textarea, select'
const wantsAutofillSelector = '[autocomplete]:not([autocomplete="off"])'

const formAttributes = { autocomplete: 'off', 'data-form-type': 'other' }
const fieldAttributes = {
  ...formAttributes,
  'data-lpignore': 'true',
  'data-1p-ignore': 'true',
  'data-bwignore': 'true',
  'data-dashlane-ignore': 'true',
}

/** The sign-in fields name what they hold. Marking them, or their form, would lock password managers out. */
const wantsAutofill = (element: Element) =>
  element.matches(wantsAutofillSelector) || element.querySelector(wantsAutofillSelector) !== null

function markAll(root: Element, selector: string, attributes: Record<string, string>): void {
  for (const element of [root, ...root.querySelectorAll(selector)]) {
    if (!element.matches(selector) || wantsAutofill(element)) continue
    for (const [name, value] of Object.entries(attributes))
      if (element.getAttribute(name) !== value) element.setAttribute(name, value)
  }
}

function markTree(root: Element): void {
  markAll(root, 'form', formAttributes)
  markAll(root, fieldSelector, fieldAttributes)
}

/** Keeps browsers and password managers from offering addresses and logins where a weight or a note is typed. */
export function installFormAutofillSuppression(): void {
  if (typeof MutationObserver === 'undefined') return
  markTree(document.documentElement)
  new MutationObserver((changes) => {
    for (const { addedNodes } of changes) for (const node of addedNodes) if (node instanceof Element) markTree(node)
  }).observe(document.documentElement, { childList: true, subtree: true })
}
