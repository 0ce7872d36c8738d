import { computed, type MaybeRefOrGetter, onScopeDispose, ref, toValue, watch } from 'vue'

interface OverlayEntry {
  close: () => unknown
}

const entries: OverlayEntry[] = []
const entryCount = ref(0)

export const hasOpenOverlay = computed(() => entryCount.value > 0)

/** How often something has gone that lay over a page. It may have taken the focus with it. */
export const uncoveringCount = ref(0)

/**
 * Puts an overlay on top of the back stack and returns its removal. `close` answers `false` when it closed nothing.
 * The entry has left the stack by the time `close` runs, so an overlay that stays open pushes itself again.
 */
export function pushOverlayBackHandler(close: () => unknown): () => void {
  const entry = { close }
  entryCount.value = entries.push(entry)
  return () => {
    const index = entries.indexOf(entry)
    if (index >= 0) entries.splice(index, 1)
    entryCount.value = entries.length
    uncoveringCount.value++
  }
}

/** Gives a back press to the topmost overlay; false when none took it. */
export function closeTopOverlay(): boolean {
  for (let entry = entries.pop(); entry; entry = entries.pop()) {
    entryCount.value = entries.length
    if (entry.close() !== false) return true
  }
  return false
}

/** Keeps a component's overlay on the back stack while it is open. While it is busy, it takes the presses and stays. */
export function useOverlayBackClose(
  open: MaybeRefOrGetter<boolean>,
  close: () => unknown,
  isBusy: () => boolean = () => false,
): void {
  let unregister: (() => void) | undefined
  function register() {
    unregister = pushOverlayBackHandler(takeBackPress)
  }
  function takeBackPress() {
    if (!isBusy()) close()
    // Also when the press itself has begun a save, after which the overlay may have to stay.
    if (isBusy()) register()
    return true
  }
  watch(
    () => toValue(open),
    (isOpen) => {
      unregister?.()
      unregister = undefined
      if (isOpen) register()
    },
    { immediate: true },
  )
  onScopeDispose(() => unregister?.())
}
