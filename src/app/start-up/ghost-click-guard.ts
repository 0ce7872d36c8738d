const ghostClickMoveThresholdPx = 10
const ghostClickWindowMs = 750
const pressableSelector = "button, a[href], [role='button']"

interface Press {
  pointerId: number
  x: number
  y: number
  hasMoved: boolean
  endedAtMs: number | null
  element: HTMLElement | null
  /** Gives the element its pointer events back, while they are taken away. */
  restore: (() => void) | null
}

function mute(press: Press): void {
  const style = press.element?.style
  if (!style) return
  const { pointerEvents } = style
  style.pointerEvents = 'none'
  press.restore = () => {
    style.pointerEvents = pointerEvents
    press.restore = null
  }
}

/** Swallows the click that a finger would fire on a button at the end of a drag. */
export function installGhostClickGuard(): () => void {
  let press: Press | null = null

  function endPress() {
    press?.restore?.()
    press = null
  }

  function onDown({ isPrimary, pointerType, pointerId, clientX: x, clientY: y, target }: PointerEvent) {
    endPress()
    if (!isPrimary || pointerType !== 'touch') return
    const element = target instanceof Element ? target.closest<HTMLElement>(pressableSelector) : null
    press = { pointerId, x, y, element, hasMoved: false, endedAtMs: null, restore: null }
  }

  function onMove({ pointerId, clientX, clientY }: PointerEvent) {
    if (press?.pointerId !== pointerId || press.hasMoved) return
    if (Math.max(Math.abs(clientX - press.x), Math.abs(clientY - press.y)) < ghostClickMoveThresholdPx) return
    press.hasMoved = true
    mute(press)
  }

  function onLift({ pointerId }: PointerEvent) {
    if (press?.pointerId !== pointerId) return
    if (!press.hasMoved) return endPress()
    const drag = press
    drag.endedAtMs = Date.now()
    setTimeout(() => drag.restore?.())
    setTimeout(() => press === drag && endPress(), ghostClickWindowMs)
  }

  function onClick(event: MouseEvent) {
    const endedAtMs = press?.endedAtMs ?? null
    // A click from the keyboard or from a script counts no presses.
    if (event.detail > 0 && endedAtMs !== null && Date.now() - endedAtMs <= ghostClickWindowMs) {
      event.preventDefault()
      event.stopImmediatePropagation()
    }
    endPress()
  }

  const listening = new AbortController()
  const options = { capture: true, signal: listening.signal }
  document.addEventListener('pointerdown', onDown, options)
  document.addEventListener('pointermove', onMove, options)
  document.addEventListener('pointerup', onLift, options)
  document.addEventListener('pointercancel', onLift, options)
  document.addEventListener('click', onClick, options)
  return () => {
    listening.abort()
    endPress()
  }
}
