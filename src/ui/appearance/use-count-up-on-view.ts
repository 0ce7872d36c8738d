import { computed, onScopeDispose, type Ref, readonly, ref, watch } from 'vue'
import { clamp } from '@/domain/basics/numbers'
import { isPageReturnedTo } from '../scrolling/route-page-context'
import { reducedMotionQuery } from './reduced-motion'

const countUpMs = 1100
const visibleShare = 0.15

/**
 * Runs from 0 to 1 when the element first comes into view, once. Whoever returns to a page saw it run there, and with
 * reduced motion nothing runs: then it is 1 from the start.
 * @param hasFigure False while there is nothing to count up to.
 * @param isWhole False while a part of the figure is still to come: then all that is known shows at once.
 */
export function useCountUpOnView(
  element: Readonly<Ref<Element | null>>,
  hasFigure: () => boolean = () => true,
  isWhole: () => boolean = () => true,
) {
  const reducedMotion = window.matchMedia(reducedMotionQuery)
  const hasStarted = ref(isPageReturnedTo() || reducedMotion.matches)
  const progress = ref(hasStarted.value ? 1 : 0)
  let frame = 0

  function finish(): void {
    hasStarted.value = true
    cancelAnimationFrame(frame)
    progress.value = 1
  }

  function start(): void {
    hasStarted.value = true
    let startMs: number | null = null
    const step = (nowMs: number) => {
      startMs ??= nowMs
      progress.value = clamp((nowMs - startMs) / countUpMs, 0, 1)
      if (progress.value < 1) frame = requestAnimationFrame(step)
    }
    frame = requestAnimationFrame(step)
  }

  watch(
    [() => (hasStarted.value || !hasFigure() ? null : element.value), isWhole],
    ([target, whole], _previous, onCleanup) => {
      if (!target) return
      if (!whole) return finish()
      if (typeof IntersectionObserver === 'undefined') return start()
      const observer = new IntersectionObserver(
        (entries) => entries.some(({ intersectionRatio }) => intersectionRatio >= visibleShare) && start(),
        { threshold: visibleShare },
      )
      observer.observe(target)
      onCleanup(() => observer.disconnect())
    },
    { immediate: true, flush: 'post' },
  )

  const onMotionChange = () => reducedMotion.matches && finish()
  reducedMotion.addEventListener('change', onMotionChange)
  onScopeDispose(() => {
    reducedMotion.removeEventListener('change', onMotionChange)
    cancelAnimationFrame(frame)
  })

  return { progress: readonly(progress), easedProgress: computed(() => 1 - (1 - progress.value) ** 3) }
}
