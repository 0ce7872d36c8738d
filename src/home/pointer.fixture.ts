/** A finger on the screen. */
export function touchAt(clientX: number, clientY = 0, changes: PointerEventInit = {}): PointerEvent {
  return new PointerEvent('pointer', {
    pointerId: 1,
    isPrimary: true,
    pointerType: 'touch',
    clientX,
    clientY,
    ...changes,
  })
}

export function tapAt(clientX = 0): MouseEvent {
  return new MouseEvent('click', { detail: 1, clientX, cancelable: true })
}
