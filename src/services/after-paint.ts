/** Runs the task once the next frame is drawn; at once in the next turn where no frame comes, as in a hidden page. */
export function afterPaint(task: () => void): void {
  const schedule = () => void setTimeout(task, 0)
  if (document.hidden) schedule()
  else requestAnimationFrame(schedule)
}
