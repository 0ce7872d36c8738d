/**
 * Whether a screen reader or a switch has pressed last. Chrome passes that off as a mouse's press, but counts no click in its
 * `mousedown`, and neither does Safari.
 */
let isByReader = false

export function watchPresses(): void {
  const note = (press: MouseEvent) => {
    isByReader = press.detail === 0
  }
  document.addEventListener('mousedown', note, { capture: true })
}

/** Whether a finger or a mouse presses, not a key, a screen reader or a switch. */
export const isByHand = (press: MouseEvent): boolean =>
  !isByReader && (press.type === 'pointerdown' || press.detail > 0)

/**
 * Selects the control on which a keyboard or a screen reader is; a finger needs none. No browser shows the focus that a screen
 * reader's press has moved.
 */
export const focusInUse = () => (isByReader ? ':focus' : ':focus-visible')
