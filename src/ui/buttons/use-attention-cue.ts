import { type MaybeRefOrGetter, type Ref, readonly, ref, toValue, watch } from 'vue'
import { prefersReducedMotion } from '../appearance/reduced-motion'

const cueMs = 1150

/**
 * True during one light sweep in every cycle; the button then carries the class "app-attention-cue".
 * A text enables it too, and another text starts the cycle anew.
 */
export function useAttentionCue(enabled: MaybeRefOrGetter<boolean | string>, cycleMs = 15_000): Readonly<Ref<boolean>> {
  const isOn = ref(false)
  let timer: ReturnType<typeof setTimeout> | undefined

  function flip() {
    isOn.value = !isOn.value
    timer = setTimeout(flip, isOn.value ? cueMs : cycleMs - cueMs)
  }

  watch(
    () => toValue(enabled),
    (isEnabled, _, onCleanup) => {
      if (isEnabled && !prefersReducedMotion()) flip()
      onCleanup(() => {
        clearTimeout(timer)
        isOn.value = false
      })
    },
    { immediate: true },
  )

  return readonly(isOn)
}
