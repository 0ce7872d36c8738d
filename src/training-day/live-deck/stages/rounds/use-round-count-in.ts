/*
 * Runs a count-in as a small state machine: the phase goes from null through 3, 2 and 1 to
 * 'start', stays there for 600 ms and returns to null. One interval serves both parts by comparing
 * the time with a shared deadline. A changed key, a hidden page or the end of the scope cancels
 * it.
 */
import { computed, onScopeDispose, readonly, ref, watch } from 'vue'

const countInSeconds = 3
const startPhaseMs = 600
const tickMs = 100

/**
 * Counts 3, 2, 1 and then calls `start`, which says whether the clock did start.
 * It counts only while `allowedKey` is truthy and stays the same.
 */
export function useRoundCountIn(allowedKey: () => unknown, start: () => boolean) {
  const phase = ref<number | 'start' | null>(null)
  const active = computed(() => phase.value !== null)
  let deadlineMs = 0
  let timer: ReturnType<typeof setInterval> | undefined

  const isAllowed = () => Boolean(allowedKey()) && !document.hidden

  function cancel() {
    clearInterval(timer)
    phase.value = null
  }

  function startNow() {
    if (phase.value === null || phase.value === 'start') return
    let hasStarted = false
    try {
      hasStarted = isAllowed() && start()
    } finally {
      // Placed in finally so that a start that throws also clears the interval and the phase.
      if (!hasStarted) cancel()
    }
    // start() may change the allowed key, and the sync watcher then cancels at once. Setting
    // 'start' after that would leave a phase that no timer ends.
    if (!active.value) return
    phase.value = 'start'
    deadlineMs = Date.now() + startPhaseMs
  }

  function tick() {
    // Measured against the deadline, not counted in ticks: 2100 ms left shows 3, and 2000 ms shows
    // 2.
    const leftMs = deadlineMs - Date.now()
    if (!allowedKey() || (phase.value === 'start' && leftMs <= 0)) cancel()
    else if (leftMs <= 0) startNow()
    else if (phase.value !== 'start') phase.value = Math.min(countInSeconds, Math.ceil(leftMs / 1000))
  }

  function begin() {
    if (active.value || !isAllowed()) return
    deadlineMs = Date.now() + countInSeconds * 1000
    phase.value = countInSeconds
    timer = setInterval(tick, tickMs)
  }

  function cancelWhenHidden() {
    if (document.hidden) cancel()
  }

  watch(allowedKey, cancel, { flush: 'sync' })
  document.addEventListener('visibilitychange', cancelWhenHidden)
  onScopeDispose(() => {
    cancel()
    document.removeEventListener('visibilitychange', cancelWhenHidden)
  })

  return { phase: readonly(phase), active, begin, startNow }
}
