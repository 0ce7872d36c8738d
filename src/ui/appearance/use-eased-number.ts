import { onScopeDispose, readonly, ref } from 'vue'
import { clamp } from '@/domain/basics/numbers'
import { prefersReducedMotion } from './reduced-motion'

/** A number that eases out towards a target, a step each frame. With reduced motion it jumps there. */
export function useEasedNumber(durationMs: number) {
  const value = ref(0)
  let frame = 0

  function easeTo(target: number, from: number): void {
    cancelAnimationFrame(frame)
    const isStill = from === target || durationMs <= 0 || prefersReducedMotion()
    value.value = isStill ? target : from
    if (isStill) return

    const startMs = performance.now()
    const step = () => {
      const elapsed = clamp((performance.now() - startMs) / durationMs, 0, 1)
      value.value = target - (target - from) * (1 - elapsed) ** 3
      if (elapsed < 1) frame = requestAnimationFrame(step)
    }
    frame = requestAnimationFrame(step)
  }

  onScopeDispose(() => cancelAnimationFrame(frame))
  return { value: readonly(value), easeTo }
}
