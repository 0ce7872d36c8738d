const takeOverEvents = ['pointerdown', 'touchstart', 'wheel', 'keydown'] as const

export interface ScrollRestore {
  target: number
  cancelFirstTry(): void
  end(): void
}

/**
 * Scrolls to `target` as soon as the growing content allows it, unless the user takes over first. A tap beside the
 * container counts: it may be what makes the content grow.
 */
export function startScrollRestore(container: HTMLElement, target: number, onEnd: () => void): ScrollRestore {
  const sizes = new ResizeObserver(tryRestore)
  const children = new MutationObserver(() => {
    observeSizes()
    tryRestore()
  })
  const firstTry = requestAnimationFrame(tryRestore)
  const cancelFirstTry = () => cancelAnimationFrame(firstTry)

  function observeSizes() {
    for (const element of [container, ...container.children]) sizes.observe(element)
  }

  function tryRestore() {
    if (Math.max(0, container.scrollHeight - container.clientHeight) < target - 1) return
    container.scrollTop = target
    if (Math.abs(container.scrollTop - target) <= 1) end()
  }

  function end() {
    cancelFirstTry()
    sizes.disconnect()
    children.disconnect()
    for (const type of takeOverEvents) window.removeEventListener(type, end, true)
    onEnd()
  }

  observeSizes()
  children.observe(container, { childList: true })
  for (const type of takeOverEvents) window.addEventListener(type, end, { passive: true, capture: true })
  return { target, cancelFirstTry, end }
}
