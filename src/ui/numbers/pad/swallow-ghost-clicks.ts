import { isInSamePlace, type TapPoint, tapPointOf } from '../../buttons/double-tap'

const guardMs = 420
const releaseEvents = ['pointerup', 'touchend', 'click']

let timer: ReturnType<typeof setTimeout> | undefined
/** Where the finger has left the key. */
let lift: TapPoint | null = null

function swallow(event: Event) {
  if (event instanceof PointerEvent && event.type === 'pointerup') lift = tapPointOf(event)
  if (event.cancelable) event.preventDefault()
  event.stopPropagation()
}

/** A second tap on the key is as stray as the first one's release. One in another place is meant, however soon it comes. */
function endForNextTap(event: PointerEvent) {
  if (lift && !isInSamePlace(lift, event)) end()
}

function end() {
  clearTimeout(timer)
  for (const type of releaseEvents) document.removeEventListener(type, swallow, { capture: true })
  document.removeEventListener('pointerdown', endForNextTap, { capture: true })
}

/**
 * Keeps the finger that pressed an advance key from hitting whatever lies under it once the pad has moved on.
 * It belongs to no pad, because it must outlast one that closes.
 */
export function swallowGhostClicks(): void {
  end()
  lift = null
  for (const type of releaseEvents) document.addEventListener(type, swallow, { capture: true, passive: false })
  document.addEventListener('pointerdown', endForNextTap, { capture: true })
  timer = setTimeout(end, guardMs)
}
