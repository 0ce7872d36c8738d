import { onScopeDispose, ref, watch } from 'vue'
import { useTimer } from '@/services/scoped-effects'

const pulseMs = 520

/** Shows where a starred drill went: a pulse at each change of the count, highlighted when it grew. */
export function useFavoritePulse(favoriteCount: () => number) {
  const isPulsing = ref(false)
  const isHighlighted = ref(false)
  const timer = useTimer()
  let frame = 0

  function settle() {
    isPulsing.value = false
    isHighlighted.value = false
  }

  watch(favoriteCount, (count, previous) => {
    isPulsing.value = false
    isHighlighted.value = count > previous
    timer.cancel()
    cancelAnimationFrame(frame)
    frame = requestAnimationFrame(() => {
      isPulsing.value = true
      timer.start(pulseMs, settle)
    })
  })
  onScopeDispose(() => cancelAnimationFrame(frame))

  return { isPulsing, isHighlighted }
}
