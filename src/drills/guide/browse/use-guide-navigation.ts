/*
 * Carries out the guide's moves by changing the route's query or pushing another page. Moves
 * within the guide resolve their target first, forget the scroll position saved for it and then
 * push it under a pending key. The search text is the exception: it is kept in a local ref,
 * written to the query on each change and overwritten whenever the query's own search changes.
 */
import { inject, ref, watch } from 'vue'
import { type LocationQueryRaw, useRouter } from 'vue-router'
import { ignoringFailure } from '@/shell/navigation/ignoring-failure'
import { pushRoute } from '@/shell/navigation/route-moves'
import { usePendingSelection } from '@/shell/navigation/use-pending-selection'
import { useTrainingNavigation } from '@/shell/navigation/use-training-navigation'
import { routePageContextKey } from '@/ui/scrolling/route-page-context'
import type { GuideRoute } from '../use-guide-route'
import { type GuideView, guideScrollKey, parseGuidePlace } from './guide-query'

/** The names under which a move is pending, so that the pressed control can show it. */
export const pendingKeys = {
  // The prefixes keep kinds apart: group 5 is 'group:5' and drill 5 is 'drill:5'. Controls must
  // build their key here with the same arguments as the move, for example 'view:muscle:12'.
  view: (view: GuideView, filter: string | null = null) => `view:${view}:${filter ?? ''}`,
  group: (groupId: number) => `group:${groupId}`,
  drill: (drillId: number) => `drill:${drillId}`,
}

export function useGuideNavigation(guide: GuideRoute) {
  const { route, place } = guide
  const router = useRouter()
  const navigation = useTrainingNavigation()
  const { pendingSelection, navigate } = usePendingSelection<string | null>(null)
  // Null where no parent provides a page context; there is then no saved position to forget.
  const page = inject(routePageContextKey, null)

  // A copy of the query's search, so the field shows a keystroke without waiting for the router.
  // The watcher brings it back in step when the route changes by other means, such as a move that
  // clears the search.
  const searchText = ref(place.value.search)
  watch(
    () => place.value.search,
    (search) => {
      searchText.value = search
    },
  )

  function setSearchText(text: string) {
    searchText.value = text
    void ignoringFailure(guide.replaceQuery({ guideSearch: text || undefined }))
  }

  /** What is opened anew is read from its top; only a step back finds the place where it was left. */
  function moveWithin(key: string, changes: LocationQueryRaw) {
    // Resolved before the push because the scroll key is built from the parsed target: group 7
    // under muscle '12' gives 'guide:muscle:12:7'. The old position must be gone before the page
    // looks for it.
    const target = router.resolve(guide.withQuery(changes))
    page?.scrollPositions.delete(guideScrollKey(parseGuidePlace(target.query)))
    return ignoringFailure(navigate(key, () => pushRoute(router, target)))
  }

  // Clears the search and the open group, so nothing from the last view narrows the new one. The
  // root is written as no view at all, which parseGuidePlace reads as 'root'.
  function navigateGuideView(view: GuideView, filter: string | null = null) {
    return moveWithin(pendingKeys.view(view, filter), {
      guideView: view === 'root' ? undefined : view,
      guideFilter: filter ?? undefined,
      guideSearch: undefined,
      exerciseGuideGroup: undefined,
    })
  }

  function openDrill(drillId: number) {
    // Wrapped in a function so that the push starts only when navigate calls it.
    const open = () => navigation.pushRouteToDrillInfo(drillId, route, { exerciseGuideReturn: true })
    return ignoringFailure(navigate(pendingKeys.drill(drillId), open))
  }

  return {
    pendingKey: pendingSelection,
    searchText,
    setSearchText,
    navigateGuideView,
    // Changes only the group, leaving view, filter and search out of the changes it passes on.
    openGroup: (groupId: number) => moveWithin(pendingKeys.group(groupId), { exerciseGuideGroup: String(groupId) }),
    openDrill,
    // Doesn't go through navigate, so no pending key is set for it here.
    createVariant: (createGroupId: number) =>
      ignoringFailure(navigation.pushRouteToNewDrill(route, { createGroupId, exerciseGuideReturn: true })),
    goBack: guide.goBackInGuide,
  }
}
