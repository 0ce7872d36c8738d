import { type ComputedRef, computed, onScopeDispose, ref } from 'vue'
import { isIosDevice } from '@/services/native/platform'
import { hasOpenOverlay } from '@/ui/overlays/overlay-back-stack'
import { wideViewportQuery } from './page-transition'

/** Whether the edge swipe may go back a page: on a narrow iOS screen, and never under a sheet or dialog. */
export function useSwipeBackGesture(): ComputedRef<boolean> {
  const query = window.matchMedia(wideViewportQuery)
  const isWide = ref(query.matches)
  const follow = () => {
    isWide.value = query.matches
  }
  query.addEventListener('change', follow)
  onScopeDispose(() => query.removeEventListener('change', follow))
  return computed(() => isIosDevice() && !isWide.value && !hasOpenOverlay.value)
}
