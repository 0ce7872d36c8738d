const guardMs = 420
const releaseEvents = ['pointerup', 'touchend', 'click']

let timer: ReturnType<typeof setTimeout> | undefined

function swallow(event: Event) {
  if (event.cancelable) event.preventDefault()
  event.stopPropagation()
}

/**
 * Keeps the finger that pressed an advance key from hitting whatever lies under it once the pad has moved on.
 * It belongs to no pad, because it must outlast one that closes.
 */
export function swallowGhostClicks(): void {
  for (const type of releaseEvents) document.addEventListener(type, swallow, { capture: true, passive: false })
  clearTimeout(timer)
  timer = setTimeout(() => {
    for (const type of releaseEvents) document.removeEventListener(type, swallow, { capture: true })
  }, guardMs)
}
