import { computed, onScopeDispose, type Ref, shallowRef } from 'vue'
import type { RouteLocationNormalized, Router } from 'vue-router'

/** Whether a move is under way, its page still waiting for code or data. `counts` is asked when a move begins. */
export function useIsOnTheWay(
  router: Router,
  counts: (to: RouteLocationNormalized) => boolean = () => true,
): Readonly<Ref<boolean>> {
  const target = shallowRef<RouteLocationNormalized | null>(null)

  function end(to: RouteLocationNormalized): void {
    // A move that is redirected to the page it left ends without having begun anew.
    if (target.value === to || target.value === to.redirectedFrom) target.value = null
  }

  const removals = [
    router.beforeEach((to) => {
      target.value = counts(to) ? to : null
    }),
    router.afterEach(end),
    router.onError((_, to) => end(to)),
  ]
  for (const remove of removals) onScopeDispose(remove)
  return computed(() => target.value !== null)
}
