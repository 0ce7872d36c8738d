import { watch } from 'vue'
import { isNativeRuntime } from '@/services/native/platform'
import { closeTopOverlay, hasOpenOverlay } from '@/ui/overlays/overlay-back-stack'

/** The compiler's types for browsers lack it. */
interface CloseWatcher extends EventTarget {
  destroy(): void
}
declare global {
  interface Window {
    CloseWatcher?: new () => CloseWatcher
  }
}

/**
 * Lets Android's back gesture close the topmost overlay also on the app's first page. With no entry to go back to, the
 * router never hears of it, and the browser would close the app. Before that it asks a close watcher, if there is one.
 * Elsewhere that is the Escape key, which has an order of its own.
 */
export function installAndroidBackGesture(): void {
  const { CloseWatcher } = window
  if (!CloseWatcher || isNativeRuntime() || !navigator.userAgent.includes('Android')) return
  let watcher: CloseWatcher | undefined

  function follow() {
    if (!hasOpenOverlay.value) {
      watcher?.destroy()
      watcher = undefined
    } else if (CloseWatcher && !watcher) {
      watcher = new CloseWatcher()
      watcher.addEventListener('close', takeBackGesture)
    }
  }
  /** A watcher serves only once. */
  function takeBackGesture() {
    watcher = undefined
    closeTopOverlay()
    follow()
  }

  // An overlay that stays open leaves the stack for a moment.
  watch(hasOpenOverlay, follow, { immediate: true, flush: 'sync' })
}
