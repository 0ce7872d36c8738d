/*
 * Plays scripted state changes against `useDisplayedSyncState` on fake timers and checks what is
 * displayed after each step. Times add up over the steps of a case.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { effectScope, nextTick, ref } from 'vue'
import type { ClientReplicaSyncState } from './client-replica-sync-status'
import { useDisplayedSyncState } from './use-displayed-sync-state'

/** The state is set, so many milliseconds pass, and this is displayed. */
type Step = [ClientReplicaSyncState, number, ClientReplicaSyncState]

afterEach(() => vi.useRealTimers())

// In the slow run, syncing appears at 1000 ms and has stood for 100 when the state turns idle, so
// 400 are left: after 399 it still shows, and one more ends it. In the second run, the new syncing
// cancels the pending idle, and by the last step the minimum has long passed.
test.each<[string, Step[]]>([
  [
    'a quick run never shows',
    [
      ['syncing', 999, 'idle'],
      ['idle', 5000, 'idle'],
    ],
  ],
  [
    'a slow run stays half a second',
    [
      ['syncing', 1100, 'syncing'],
      ['idle', 399, 'syncing'],
      ['idle', 1, 'idle'],
    ],
  ],
  [
    'a second run keeps it up',
    [
      ['syncing', 1000, 'syncing'],
      ['idle', 100, 'syncing'],
      ['syncing', 600, 'syncing'],
      ['idle', 0, 'idle'],
    ],
  ],
  [
    'a failure shows at once',
    [
      ['syncing', 1000, 'syncing'],
      ['failed', 0, 'failed'],
      ['syncing', 0, 'idle'],
    ],
  ],
])('%s', async (_, steps) => {
  vi.useFakeTimers()
  const state = ref<ClientReplicaSyncState>('idle')
  const displayed = effectScope().run(() => useDisplayedSyncState(() => state.value))
  for (const [next, milliseconds, expected] of steps) {
    state.value = next
    // The watcher runs in this flush. Without it the clock would move before the timer of the new
    // state was set.
    await nextTick()
    vi.advanceTimersByTime(milliseconds)
    expect(displayed?.value).toBe(expected)
  }
})
