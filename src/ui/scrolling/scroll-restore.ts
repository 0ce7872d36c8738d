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

  /** The touch may come before the first frame, and means what stands at `target`. */
  function takeOver() {
    tryRestore()
    end()
  }

  function end() {
    cancelFirstTry()
    sizes.disconnect()
    children.disconnect()
    for (const type of takeOverEvents) window.removeEventListener(type, takeOver, true)
    onEnd()
  }

  observeSizes()
  children.observe(container, { childList: true })
  for (const type of takeOverEvents) window.addEventListener(type, takeOver, { passive: true, capture: true })
  return { target, cancelFirstTry, end }
}
