/** Whose work a task is. Once `isAlive` is false, none of its tasks ever runs. */
export interface Process {
  isAlive: boolean
  afterTask?(): void
}

export interface Task {
  atMs: number
  run: () => void
  process?: Process
}

export type Clock = ReturnType<typeof createClock>

/** Several times what three apps do in the longest pause. */
const restlessTaskCount = 40_000

/** A turn of the real event loop, by which every promise that a task has settled has run its course. */
const promisesSettled = () => new Promise((resolve) => setImmediate(resolve))

/** The only time there is, and the only way to wait: timers, storage and network all end in its one list of tasks. */
export function createClock(startMs: number) {
  let nowMs = startMs
  const tasks: Task[] = []

  function after(delayMs: number, run: () => void, process?: Process): Task {
    const task = { atMs: nowMs + Math.max(0, Math.round(delayMs)), run, process }
    tasks.splice(tasks.findLastIndex((other) => other.atMs <= task.atMs) + 1, 0, task)
    return task
  }

  function cancel(task: Task | undefined): void {
    const index = task ? tasks.indexOf(task) : -1
    if (index >= 0) tasks.splice(index, 1)
  }

  /** Lets time pass until `isDone`, or for `limitMs` at most. Tells whether it is done. */
  async function pass(limitMs: number, isDone: () => boolean = () => false): Promise<boolean> {
    const endMs = nowMs + limitMs
    await promisesSettled()
    for (let count = 0; !isDone(); count++) {
      if (count > restlessTaskCount) throw new Error('The apps never come to rest')
      const task = tasks[0]
      if (!task || task.atMs > endMs) {
        nowMs = endMs
        return false
      }
      tasks.shift()
      if (task.process?.isAlive === false) continue
      nowMs = task.atMs
      task.run()
      await promisesSettled()
      task.process?.afterTask?.()
    }
    return true
  }

  return { now: () => nowMs, after, cancel, pass }
}
