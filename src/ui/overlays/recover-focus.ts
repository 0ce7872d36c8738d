import { nextTick } from 'vue'
import { findSurvivor, neighboursOfFocus } from './use-dialog-focus-trap'

/** For a control that goes or is disabled once it is used: after the render, a focus that was lost moves to the target. */
export async function recoverFocus(findTarget: () => HTMLElement | null | undefined): Promise<void> {
  await nextTick()
  if (document.activeElement?.matches('body, :disabled')) findTarget()?.focus({ preventScroll: true })
}

/** For a press that removes its own row: the keyboard goes on beside it. */
export function keepFocusBeside(removeRow: () => void): void {
  const neighbours = neighboursOfFocus()
  removeRow()
  void recoverFocus(() => findSurvivor(neighbours))
}
