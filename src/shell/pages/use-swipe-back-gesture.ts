import { type ComputedRef, computed } from 'vue'
import { isIosDevice } from '@/services/native/platform'
import { isWideViewport } from '@/ui/appearance/wide-viewport'
import { hasOpenOverlay } from '@/ui/overlays/overlay-back-stack'

/** Whether the edge swipe may go back a page: on a narrow iOS screen, and never under a sheet or dialog. */
export function useSwipeBackGesture(): ComputedRef<boolean> {
  return computed(() => isIosDevice() && !isWideViewport.value && !hasOpenOverlay.value)
}
