/** Runs the task once the next frame is drawn; at once in the next turn where no frame comes, as in a hidden page. */
export function afterPaint(task: () => void): void {
  const schedule = () => void setTimeout(task, 0)
  if (document.hidden) schedule()
  else requestAnimationFrame(schedule)
}

/** Runs the task once the next frame is drawn, unless the watcher that asks for it runs again or ends before. */
export function afterPaintUnlessStale(onCleanup: (cleanup: () => void) => void, task: () => void): void {
  let isStale = false
  onCleanup(() => {
    isStale = true
  })
  afterPaint(() => isStale || task())
}

export function nextPaint(): Promise<void> {
  return new Promise(afterPaint)
}

/** Ends the running task, so that a waiting tap or frame goes first. A hidden page has neither, and slow timers. */
export function yieldToInput(): Promise<void> {
  return document.hidden ? Promise.resolve() : new Promise((resolve) => setTimeout(resolve, 0))
}

/** Runs the task when the page has nothing else to do, and within a second and a half at the latest. */
export function whenIdle(task: () => void): void {
  if (typeof requestIdleCallback === 'function') requestIdleCallback(() => task(), { timeout: 1500 })
  else setTimeout(task, 250)
}
