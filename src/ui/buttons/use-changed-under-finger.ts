import { type Ref, readonly, ref, watch } from 'vue'
import { useTimer } from '@/services/scoped-effects'

/** From the decision to the touch. Whoever has seen the change, and means what stands there now, takes longer. */
const reachMs = 700

/**
 * True while a finger may still be on its way to what stood here before. Another phone can change the buttons at any moment, and
 * one that does something weighty should not take a press then.
 */
export function useChangedUnderFinger(shown: () => unknown): Readonly<Ref<boolean>> {
  const hasJustChanged = ref(false)
  const { start } = useTimer()

  watch(shown, () => {
    hasJustChanged.value = true
    start(reachMs, () => {
      hasJustChanged.value = false
    })
  })

  return readonly(hasJustChanged)
}
