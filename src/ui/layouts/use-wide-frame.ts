import { type ComputedRef, computed, inject } from 'vue'
import { routeLocationKey } from 'vue-router'

/** On large screens a page is as wide as its one column, unless its route asks for the room of two. */
export function useWideFrame(): ComputedRef<boolean> {
  const route = inject(routeLocationKey, null)
  return computed(() => Boolean(route?.meta.wide))
}
