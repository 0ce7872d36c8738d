import { nextTick, onScopeDispose } from 'vue'

/** Returns a trigger that runs `task` on the frame after the next render, once however often it is pulled. */
export function useFrameAfterRender(task: () => void): () => void {
  let frame = 0
  let isDisposed = false

  onScopeDispose(() => {
    isDisposed = true
    cancelAnimationFrame(frame)
  })

  return () => {
    void nextTick().then(() => {
      cancelAnimationFrame(frame)
      if (!isDisposed) frame = requestAnimationFrame(task)
    })
  }
}
