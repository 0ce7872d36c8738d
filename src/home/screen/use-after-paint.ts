import { type Ref, ref, type WatchSource, watch } from 'vue'
import { afterPaint } from '@/services/after-paint'

/** Runs the task once the next frame is drawn, unless the watcher that asks for it runs again or ends before. */
export function afterPaintUnlessStale(onCleanup: (cleanup: () => void) => void, task: () => void): void {
  let isStale = false
  onCleanup(() => {
    isStale = true
  })
  afterPaint(() => isStale || task())
}

/** Turns true a frame after the condition does, and false together with it. */
export function useAfterPaint(condition: WatchSource<boolean>): Readonly<Ref<boolean>> {
  const isPainted = ref(false)
  watch(
    condition,
    (holds, _, onCleanup) => {
      isPainted.value = false
      if (holds) afterPaintUnlessStale(onCleanup, () => (isPainted.value = true))
    },
    { immediate: true },
  )
  return isPainted
}
