// The two taps of a double tap lie no further apart, in place and in time.
const radiusPx = 24
export const doubleTapIntervalMs = 350

/** Not the event itself, which would keep the page that was tapped in memory. */
export type TapPoint = Pick<MouseEvent, 'clientX' | 'clientY' | 'timeStamp'>

export const tapPointOf = ({ clientX, clientY, timeStamp }: MouseEvent): TapPoint => ({ clientX, clientY, timeStamp })

export function isInSamePlace(first: TapPoint, second: TapPoint): boolean {
  return Math.hypot(second.clientX - first.clientX, second.clientY - first.clientY) <= radiusPx
}

/** Not every phone counts taps, so place and time must tell. A mouse counts its clicks, and a key press has none. */
export function isSecondTap(first: TapPoint, tap: MouseEvent): boolean {
  const isMouse = tap instanceof PointerEvent && tap.pointerType === 'mouse'
  if (tap.detail < (isMouse ? 2 : 1)) return false
  return isInSamePlace(first, tap) && Math.abs(tap.timeStamp - first.timeStamp) <= doubleTapIntervalMs
}
