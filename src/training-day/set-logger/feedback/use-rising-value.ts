import { onScopeDispose, readonly, ref } from 'vue'
import { clamp } from '@/domain/basics/numbers'
import { prefersReducedMotion } from '@/ui/appearance/reduced-motion'

const settleMs = 160

/** A shown number that runs up to a higher value, and drops to a lower one at once. */
export function useRisingValue(initial: number, durationMs: number) {
  const value = ref(initial)
  const isRising = ref(false)
  let frame = 0
  let settleTimer: ReturnType<typeof setTimeout> | undefined

  function cancel(): void {
    cancelAnimationFrame(frame)
    clearTimeout(settleTimer)
    isRising.value = false
  }

  function jumpTo(target: number): void {
    cancel()
    value.value = target
  }

  function moveTo(target: number): void {
    if (!Number.isFinite(target)) return
    const from = value.value
    if (target <= from || prefersReducedMotion()) {
      jumpTo(target)
      return
    }

    cancel()
    isRising.value = true
    settleTimer = setTimeout(() => {
      isRising.value = false
    }, durationMs + settleMs)
    const startedAt = performance.now()
    const step = () => {
      const elapsed = clamp((performance.now() - startedAt) / durationMs, 0, 1)
      if (elapsed < 1) frame = requestAnimationFrame(step)
      value.value = target - (target - from) * (1 - elapsed) ** 3
    }
    frame = requestAnimationFrame(step)
  }

  onScopeDispose(cancel)
  return { value: readonly(value), isRising: readonly(isRising), jumpTo, moveTo }
}
