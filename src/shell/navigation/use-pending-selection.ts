import { computed, type MaybeRefOrGetter, nextTick, onScopeDispose, shallowRef, toValue } from 'vue'
import { isNavigationFailure, useRouter } from 'vue-router'
import { afterPaint } from '@/services/after-paint'

/** Lets a tab-like control show the newly chosen value at once, while the navigation it starts is still running. */
export function usePendingSelection<Value>(currentValue: MaybeRefOrGetter<Value>) {
  const latest = shallowRef<{ value: Value } | null>(null)
  const isLatest = (selection: object) => latest.value === selection
  const frameWaiters = new Set<() => void>()
  let isGone = false

  function untilPainted(): Promise<void> {
    return new Promise((resolve) => {
      const release = () => {
        frameWaiters.delete(release)
        resolve()
      }
      frameWaiters.add(release)
      afterPaint(release)
    })
  }

  // Building the next page blocks the screen, so the choice is painted first.
  const removeGuard = useRouter().beforeEach(async () => {
    if (!latest.value) return
    await nextTick()
    if (!isGone) await untilPainted()
  })

  /** True when the navigation took place and no later choice has superseded it. */
  async function navigate(value: Value, action: () => unknown): Promise<boolean> {
    if (isGone || (latest.value && latest.value.value === value)) return false
    const selection = { value }
    latest.value = selection
    try {
      const result = await action()
      await nextTick()
      return isLatest(selection) && !isNavigationFailure(result)
    } finally {
      if (isLatest(selection)) latest.value = null
    }
  }

  onScopeDispose(() => {
    isGone = true
    latest.value = null
    removeGuard()
    for (const release of frameWaiters) release()
  })

  return {
    selected: computed(() => (latest.value ? latest.value.value : toValue(currentValue))),
    pendingSelection: computed(() => latest.value?.value ?? null),
    navigate,
  }
}
