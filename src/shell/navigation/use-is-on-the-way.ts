import { computed, onScopeDispose, type Ref, shallowRef } from 'vue'
import { isNavigationFailure, NavigationFailureType, type RouteLocationNormalized, type Router } from 'vue-router'

/** Whether a move is under way, its page still waiting for code or data. `counts` is asked when a move begins. */
export function useIsOnTheWay(
  router: Router,
  counts: (to: RouteLocationNormalized) => boolean = () => true,
): Readonly<Ref<boolean>> {
  const target = shallowRef<RouteLocationNormalized | null>(null)

  const removals = [
    router.beforeEach((to) => {
      target.value = counts(to) ? to : null
    }),
    router.afterEach((_to, _from, failure) => {
      // A move that was overtaken may end while the next is under way.
      if (!isNavigationFailure(failure, NavigationFailureType.cancelled)) target.value = null
    }),
    router.onError((_, to) => {
      if (target.value === to) target.value = null
    }),
  ]
  for (const remove of removals) onScopeDispose(remove)
  return computed(() => target.value !== null)
}
