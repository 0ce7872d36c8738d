import { ref, watch } from 'vue'

const generation = ref(0)

/** Counts the account boundaries (sign-out, switch, reset, deletion) that this page has crossed. Reactive. */
export function currentAccountGeneration(): number {
  return generation.value
}

/** Called by every reset at an account boundary: work that began before it is stale from now on. */
export function raiseAccountGeneration(): void {
  generation.value += 1
}

/** Call before a wait; the test it gives tells afterwards whether the account is still the same. */
export function captureAccountGeneration(): () => boolean {
  const captured = generation.value
  return () => captured === generation.value
}

/** For a store of a screen, in its set-up: `reset` runs at every account boundary, for as long as the store lives. */
export function onAccountBoundary(reset: () => void): void {
  watch(generation, () => reset(), { flush: 'sync' })
}
