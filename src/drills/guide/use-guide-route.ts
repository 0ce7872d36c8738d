/*
 * Turns the guide's query into a place and offers the moves that change it. Reading goes through
 * the computed place, while each change builds a whole new address with withQuery, so keys that a
 * change doesn't name survive.
 */
import { computed } from 'vue'
import { type LocationQueryRaw, useRoute, useRouter } from 'vue-router'
import { ignoringFailure } from '@/shell/navigation/ignoring-failure'
import { replaceRoute } from '@/shell/navigation/route-moves'
import { useTrainingNavigation } from '@/shell/navigation/use-training-navigation'
import { isRouteNamed, namedRoute } from '@/shell/routes/route-names'
import { guideOriginPath, parseGuidePlace } from './browse/guide-query'

export type GuideRoute = ReturnType<typeof useGuideRoute>

/** The guide's address: reading it, changing it, and stepping back from it. */
export function useGuideRoute() {
  const route = useRoute()
  const router = useRouter()
  const navigation = useTrainingNavigation()
  const place = computed(() => parseGuidePlace(route.query))

  /** This address with some keys changed; `undefined` removes one. */
  function withQuery(changes: LocationQueryRaw) {
    // Later keys win, and an undefined value drops out here; null passes, as the router writes it
    // as a key without a value.
    const kept = Object.entries({ ...route.query, ...changes }).filter(([, value]) => value !== undefined)
    return namedRoute('training-exercise-guide', {}, Object.fromEntries(kept))
  }

  /** Does nothing once the lifter has left, or it would fetch them back. */
  async function replaceQuery(changes: LocationQueryRaw) {
    if (!isRouteNamed(router.currentRoute.value, 'training-exercise-guide')) return
    return replaceRoute(router, withQuery(changes))
  }

  // Takes off one level at a time, the innermost first. With view muscle, filter 3 and group 9,
  // the first step drops the group, the second the filter, and the third the view.
  function stepBack(): Promise<unknown> {
    const { view, filter, search, groupId } = place.value
    if (groupId !== null) return navigation.returnToPreviousOrReplace(withQuery({ exerciseGuideGroup: undefined }))
    if (view !== 'root' || search) {
      // With a filter set, the view stays and shows its options again; without one, the view goes
      // too.
      const guideView = filter === null ? undefined : view
      return navigation.goBackOneStep(withQuery({ guideView, guideFilter: undefined, guideSearch: undefined }))
    }
    const origin = guideOriginPath(route.query)
    return origin ? navigation.leaveExerciseGuide(origin) : navigation.goBackOneStep(namedRoute('training-home'))
  }

  return { route, place, withQuery, replaceQuery, goBackInGuide: () => ignoringFailure(stepBack()) }
}
