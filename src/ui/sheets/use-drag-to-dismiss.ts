/*
 * Turns pointer events on a sheet's handle into a downward shift of the panel and, on release,
 * into a call of `onClose`. Pointer down records the pointer and where it started, moves update
 * `translateY`, from which `dragStyle` is computed, and up or cancel resets the drag. A click
 * closes the sheet too, so a release after real movement marks the click that follows it as one to
 * ignore.
 */
import { type CSSProperties, computed, readonly, ref } from 'vue'

export interface DragToDismissOptions {
  closeThreshold?: number
  dragClickThreshold?: number
}

export type DragToDismiss = ReturnType<typeof useDragToDismiss>

/** Lets a sheet's handle be dragged down to close it. When `onClose` leaves the sheet open, it springs back. */
export function useDragToDismiss(
  onClose: () => void,
  { closeThreshold = 96, dragClickThreshold = 8 }: DragToDismissOptions = {},
) {
  const translateY = ref(0)
  const pointerId = ref<number | null>(null)
  let startY = 0
  // Once the drag has reached `dragClickThreshold` this stays true, even if the finger goes back
  // up, so that such a release does not count as a tap.
  let hasMoved = false
  let swallowsClick = false

  const dragStyle = computed<CSSProperties>(() => ({
    // Even a shift of 0 would make the panel the frame of every fixed element inside it.
    transform: translateY.value > 0 ? `translateY(${translateY.value}px)` : undefined,
    transition: pointerId.value === null ? 'transform var(--t-spring) ease' : 'none',
  }))

  function reset() {
    translateY.value = 0
    pointerId.value = null
    hasMoved = false
  }

  // The click of a release follows pointerup directly. When none comes, the timer drops the flag,
  // or the next real tap would be lost.
  function swallowClickOfRelease() {
    swallowsClick = true
    setTimeout(() => {
      swallowsClick = false
    })
  }

  function handlePointerDown(event: PointerEvent) {
    if (!event.isPrimary || event.button !== 0) return
    pointerId.value = event.pointerId
    startY = event.clientY
    hasMoved = false
    // With the pointer captured, its moves and its release still arrive here after the finger has
    // left the handle.
    if (event.currentTarget instanceof Element) event.currentTarget.setPointerCapture(event.pointerId)
  }

  function handlePointerMove(event: PointerEvent) {
    if (event.pointerId !== pointerId.value) return
    translateY.value = Math.max(0, event.clientY - startY)
    hasMoved ||= translateY.value >= dragClickThreshold
  }

  function handlePointerUp(event: PointerEvent) {
    if (event.pointerId !== pointerId.value) return
    if (hasMoved) swallowClickOfRelease()
    // With the default of 96, a drag from 300 to 390 is a shift of 90 and springs back, while one
    // to 400 closes.
    if (translateY.value >= closeThreshold) onClose()
    reset()
  }

  function handlePointerCancel(event: PointerEvent) {
    if (event.pointerId === pointerId.value) reset()
  }

  function handleClick() {
    if (swallowsClick) {
      swallowsClick = false
      return
    }
    onClose()
    reset()
  }

  return {
    dragStyle,
    translateY: readonly(translateY),
    handleClick,
    handlePointerDown,
    handlePointerMove,
    handlePointerUp,
    handlePointerCancel,
  }
}
