import { onScopeDispose, readonly, ref } from 'vue'

export type SinglePickGuard = ReturnType<typeof useSinglePickGuard>

/** Lets one pick through and holds it, so that a double tap can't replace two exercises. */
export function useSinglePickGuard(onPick: (drillId: number) => unknown) {
  const pickedId = ref<number | null>(null)

  function pick(drillId: number) {
    if (pickedId.value !== null) return
    pickedId.value = drillId
    onPick(drillId)
  }

  function cancel() {
    pickedId.value = null
  }

  onScopeDispose(cancel)
  return { pickedId: readonly(pickedId), pick, cancel }
}
