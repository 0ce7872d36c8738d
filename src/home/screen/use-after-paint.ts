import { type Ref, ref, type WatchSource, watch } from 'vue'
import { afterPaintUnlessStale } from '@/services/after-paint'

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
