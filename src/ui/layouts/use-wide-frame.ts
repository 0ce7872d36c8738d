import { type ComputedRef, computed, inject } from 'vue'
import { routeLocationKey } from 'vue-router'

/** Training pages other than the primary tabs take the wide frame on large screens. */
export function useWideFrame(): ComputedRef<boolean> {
  const route = inject(routeLocationKey, null)
  return computed(() => Boolean(route?.meta.training) && !route?.meta.primary)
}
