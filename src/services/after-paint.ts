/** Runs the task once the next frame is drawn; at once in the next turn where no frame comes, as in a hidden page. */
export function afterPaint(task: () => void): void {
  const schedule = () => void setTimeout(task, 0)
  if (document.hidden) schedule()
  else requestAnimationFrame(schedule)
}

export function nextPaint(): Promise<void> {
  return new Promise(afterPaint)
}

/** Runs the task when the page has nothing else to do, and within a second and a half at the latest. */
export function whenIdle(task: () => void): void {
  if (typeof requestIdleCallback === 'function') requestIdleCallback(() => task(), { timeout: 1500 })
  else setTimeout(task, 250)
}
