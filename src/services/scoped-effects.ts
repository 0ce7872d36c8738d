import { onScopeDispose } from 'vue'

// Timers and listeners that end with the component, store or effect scope that starts them.

/** One timer: starting it again replaces what it was waiting for. */
export function useTimer() {
  let handle: ReturnType<typeof setTimeout> | undefined

  function cancel(): void {
    clearTimeout(handle)
    handle = undefined
  }

  function start(delayMs: number, task: () => void): void {
    cancel()
    handle = setTimeout(() => {
      handle = undefined
      task()
    }, delayMs)
  }

  onScopeDispose(cancel)
  return { start, cancel, isArmed: (): boolean => handle !== undefined }
}

export function useInterval(intervalMs: number, task: () => void): void {
  const handle = setInterval(task, intervalMs)
  onScopeDispose(() => clearInterval(handle))
}

export function useEventListener(
  target: EventTarget,
  name: string,
  listener: (event: Event) => unknown,
  options?: { capture: boolean },
): void {
  target.addEventListener(name, listener, options)
  onScopeDispose(() => target.removeEventListener(name, listener, options))
}
