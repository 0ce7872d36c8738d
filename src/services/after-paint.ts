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

const longestHoldMs = 2000
let hold: Promise<void> | null = null

/**
 * Has background work wait until the frame after a call of the function that it gives, for example while a page is
 * being opened. The time limit is for a page that turns out to wait for such work itself.
 */
export function holdBackgroundWork(): () => void {
  let release = () => {}
  const current = new Promise<void>((resolve) => {
    release = () => afterPaint(resolve)
    setTimeout(resolve, longestHoldMs)
  })
  hold = current
  void current.then(() => {
    if (hold === current) hold = null
  })
  return release
}

/** Resolves at once, unless background work is held. */
export async function untilNothingIsHeld(): Promise<void> {
  while (hold) await hold
}

/** Runs the task when the page has nothing else to do; unless work is held, within a second and a half at the latest. */
export function whenIdle(task: () => void): void {
  const runUnlessHeld = () => (hold ? void hold.then(() => whenIdle(task)) : task())
  if (typeof requestIdleCallback === 'function') requestIdleCallback(runUnlessHeld, { timeout: 1500 })
  else setTimeout(runUnlessHeld, 250)
}
