/** An element that takes typing itself, and so brings up the phone's own keyboard. */
export function isTextEntry(target: EventTarget | null): target is HTMLElement {
  return target instanceof HTMLElement && (target.matches('input, textarea, select') || target.isContentEditable)
}

export function blurTextEntry(): void {
  if (isTextEntry(document.activeElement)) document.activeElement.blur()
}
