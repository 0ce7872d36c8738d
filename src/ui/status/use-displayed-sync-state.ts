/*
 * Copies a state into a displayed ref, holding syncing back for a second and, once shown, keeping
 * it for at least half a second before idle may replace it. A change of state first cancels the
 * pending timer, so an outdated state cannot arrive late.
 */
import { onScopeDispose, type Ref, ref, watch } from 'vue'
import type { ClientReplicaSyncState } from './client-replica-sync-status'

const syncingDelayMs = 1000
const syncingMinimumMs = 500

/** Follows the state without flicker: a quick synchronisation never shows, and one that shows stays long enough to read. */
export function useDisplayedSyncState(state: () => ClientReplicaSyncState): Readonly<Ref<ClientReplicaSyncState>> {
  const displayed = ref<ClientReplicaSyncState>('idle')
  let timer: ReturnType<typeof setTimeout> | undefined
  let shownAt = 0

  function show(next: ClientReplicaSyncState) {
    shownAt = performance.now()
    displayed.value = next
  }

  function follow(next: ClientReplicaSyncState) {
    clearTimeout(timer)
    const showsSyncing = displayed.value === 'syncing'
    const timeLeft = syncingMinimumMs - (performance.now() - shownAt)
    if (next === 'syncing') {
      // The timer just cleared may have been a pending idle, so the display simply stays up, still
      // counted from its first appearance.
      if (showsSyncing) return
      // An earlier failure or offline state gives way to idle during the delay.
      show('idle')
      timer = setTimeout(show, syncingDelayMs, next)
    } else if (next === 'idle' && showsSyncing && timeLeft > 0) timer = setTimeout(show, timeLeft, next)
    else show(next)
  }

  watch(state, follow, { immediate: true })
  onScopeDispose(() => clearTimeout(timer))
  return displayed
}
