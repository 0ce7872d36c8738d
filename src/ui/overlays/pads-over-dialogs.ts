import { computed, onScopeDispose, ref } from 'vue'

const padCount = ref(0)

/** For a number pad, for as long as it is there. */
export function countPad(): void {
  padCount.value++
  onScopeDispose(() => padCount.value--)
}

/**
 * For a dialog's `aria-modal`. On older iPhones that hides all that lies beside the dialog from a screen reader, and so the
 * number pad of its fields. The page behind takes no input anyway.
 */
export const hidesAllElse = computed(() => padCount.value === 0)
