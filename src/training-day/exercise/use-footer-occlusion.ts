import { computed, onMounted, onScopeDispose, type Ref, ref } from 'vue'
import { useEventListener } from '@/services/scoped-effects'

/** Less than this is a browser's toolbar coming and going, not a keyboard. */
const minimumKeyboardPx = 80

function keyboardInsetOf(windowHeight: number, viewport: Pick<VisualViewport, 'height' | 'offsetTop'> | null): number {
  const inset = viewport ? Math.ceil(windowHeight - viewport.height - viewport.offsetTop) : 0
  return inset >= minimumKeyboardPx ? inset : 0
}

function useKeyboardInset(): Ref<number> {
  const inset = ref(0)
  let pendingFrame = 0

  function measure(): void {
    pendingFrame = 0
    inset.value = keyboardInsetOf(window.innerHeight, window.visualViewport)
  }

  function measureSoon(): void {
    pendingFrame ||= requestAnimationFrame(measure)
  }

  onMounted(measureSoon)
  useEventListener(window, 'resize', measureSoon)
  if (window.visualViewport) {
    useEventListener(window.visualViewport, 'resize', measureSoon)
    useEventListener(window.visualViewport, 'scroll', measureSoon)
  }
  onScopeDispose(() => cancelAnimationFrame(pendingFrame))
  return inset
}

/** Outlives the page: the next exercise's footer is nearly always as high, and its page then drawn once, not twice. */
const footerHeightPx = ref(0)

/** How far the footer rides above a keyboard or the number pad, and how much of the page it then covers. */
export function useFooterOcclusion(hasFooter: Readonly<Ref<boolean>>, padOcclusionPx: Readonly<Ref<number>>) {
  const keyboardInset = useKeyboardInset()
  const footerLiftPx = computed(() => Math.max(keyboardInset.value, padOcclusionPx.value))
  return {
    footerHeightPx,
    footerLiftPx,
    footerOcclusionPx: computed(() => (hasFooter.value ? footerHeightPx.value + footerLiftPx.value : 0)),
  }
}
