/** What each open dialog holds. Only the last one's is inert, so that dialogs may close in any order. */
const holds: Element[][] = []
let ownOverflow = ''

function markHeld(isHeld: boolean) {
  for (const element of holds.at(-1) ?? []) element.toggleAttribute('inert', isHeld)
}

/** Notices come over open dialogs. If one took no taps, they would hit the backdrop under it, and close the dialog. */
const isLeftAlone = (element: Element) => element.matches('[inert], [data-notices]')

/** Stops everything but the dialog and the notices from scrolling and taking input; returns the release. */
export function holdPageBehind(dialog: HTMLElement | null): () => void {
  const { style, children } = document.body
  if (holds.length === 0) ownOverflow = style.overflow
  style.overflow = 'hidden'
  markHeld(false)
  const held = [...children].filter((element) => !element.contains(dialog) && !isLeftAlone(element))
  holds.push(held)
  markHeld(true)

  return () => {
    if (!holds.includes(held)) return
    markHeld(false)
    holds.splice(holds.indexOf(held), 1)
    markHeld(true)
    if (holds.length === 0) style.overflow = ownOverflow
  }
}
