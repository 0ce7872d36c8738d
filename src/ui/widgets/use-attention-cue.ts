/*
 * Switches a flag by a timer that renews itself: on for 1150 ms, then off for the remaining 13,850
 * of a 15-second cycle. The first sweep starts as soon as the cue is enabled, unless reduced
 * motion is preferred.
 */
import { type MaybeRefOrGetter, type Ref, readonly, ref, toValue, watch } from 'vue'
import { prefersReducedMotion } from '../appearance/reduced-motion'

const cueMs = 1150
const cycleMs = 15_000

/** True during one light sweep in every cycle; the button then carries the class "app-attention-cue". */
export function useAttentionCue(enabled: MaybeRefOrGetter<boolean>): Readonly<Ref<boolean>> {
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
        // `flip` inverts the flag, so a later start must find it false to begin with a sweep.
        isOn.value = false
      })
    },
    { immediate: true },
  )

  return readonly(isOn)
}
