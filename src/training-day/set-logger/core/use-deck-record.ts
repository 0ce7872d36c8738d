import { computed, shallowReadonly, shallowRef, watch } from 'vue'
import type { LoggerDrill } from './use-logger-drill'
import {
  type LiveDeckViewState,
  normalizeWorkSetTarget,
  persistLiveDeckViewState,
  readLiveDeckViewState,
  resetLiveDeckViewState,
  storeLiveDeckChanges,
} from './view-state'

export type DeckRecord = ReturnType<typeof useDeckRecord>

/** What the device keeps of the deck for the exercise in hand. */
export function useDeckRecord({ liveDeckContextKey }: LoggerDrill) {
  const record = shallowRef(readLiveDeckViewState(liveDeckContextKey.value))

  // Synchronous, so that nothing writes into the exercise just left.
  watch(
    liveDeckContextKey,
    (key) => {
      record.value = readLiveDeckViewState(key)
    },
    { flush: 'sync' },
  )

  /** Takes over a state that was stored; null is one that the device refused. */
  function adopt(stored: LiveDeckViewState | null): boolean {
    if (stored) record.value = stored
    return stored !== null
  }

  return {
    state: shallowReadonly(record),
    warmupSkipped: computed(() => record.value.warmupSkipped),
    /** The number of work sets aimed for in free training, and wherever nothing is prescribed. */
    freeWorkSetTarget: computed(() => record.value.workSetTarget),
    adopt,
    /** A refused write leaves the change in memory. */
    patch(changes: Partial<LiveDeckViewState>): void {
      record.value = { ...record.value, ...changes, savedAt: Date.now() }
      persistLiveDeckViewState(record.value)
    },
    /** A deck that is not started yet goes by the plan's time for a round. */
    followPlannedDuration(plannedDurationSeconds: number | null): void {
      if (!record.value.started)
        record.value = readLiveDeckViewState(liveDeckContextKey.value, { plannedDurationSeconds })
    },
    setFreeWorkSetTarget: (target: number | null): boolean =>
      adopt(storeLiveDeckChanges(record.value, { workSetTarget: normalizeWorkSetTarget(target) })),
    /** Back to the first card; false when that could not be stored. */
    reset(): boolean {
      const reset = resetLiveDeckViewState(record.value)
      return persistLiveDeckViewState(reset) && adopt(reset)
    },
  }
}
