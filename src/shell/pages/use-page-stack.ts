import { computed, onScopeDispose, type Ref, ref, shallowRef, watch } from 'vue'
import { type RouteLocationNormalizedLoaded, useRouter } from 'vue-router'
import { countPlanDraftChanges } from '@/planning/stores/plan-draft-changes'
import { useProgramsStore } from '@/planning/stores/programs-store'
import { useSessionTemplatesStore } from '@/planning/stores/session-templates-store'
import { whenIdle } from '@/services/after-paint'
import { useLanguageStore } from '@/services/language/language-store'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { currentHistoryPosition } from '../navigation/history-entry'
import { isBypassedByPendingRouteReturn } from '../navigation/pending-return'
import { type AppRouteName, isRouteNamed } from '../routes/route-names'
import { readEntryScrollPositions, saveEntryScrollPositions } from './entry-scroll-positions'
import { takePreview } from './page-preview'
import { animatesBetween, slideUpperPage } from './page-transition'
import { createRoutePageState, findPageFor, type RoutePageState } from './route-page-state'
import { useDoubleTapGuard } from './use-double-tap-guard'

const keptPreviews = 3
const routesWithPlanDraft: readonly AppRouteName[] = [
  'training-program-new-step',
  'training-program-edit',
  'training-template-create',
  'training-template-edit',
]

interface PageTransition {
  leaving: RoutePageState
  isBack: boolean
  /**
   * A page that is returned to shows its copy until the motion ends; building it meanwhile would stutter. After a
   * change of its data it does not: without the set just logged or the exercise just picked, the copy would look as if
   * that was lost.
   */
  showsCopy: boolean
}

/** Gives what a page shows, in parts that are replaced when they change. */
function useShownData() {
  const log = useTrainingLogStore()
  const programs = useProgramsStore()
  const templates = useSessionTemplatesStore()
  const languages = useLanguageStore()
  return ({ route }: RoutePageState): unknown[] => [
    log.days,
    log.userProfile,
    log.pinnedFavoriteDrillIds,
    log.hiddenDrillIds,
    programs.programs,
    templates.templates,
    languages.language,
    languages.drillLanguage,
    isRouteNamed(route, ...routesWithPlanDraft) && countPlanDraftChanges(),
  ]
}

/** Follows the router with a stack of pages, of which only the top one is alive. `root` holds the drawn pages. */
export function usePageStack(root: Readonly<Ref<HTMLElement | null>>) {
  const router = useRouter()
  const shownDataOf = useShownData()
  const pages = shallowRef<readonly RoutePageState[]>([])
  const shownPosition = ref(0)
  const transition = shallowRef<PageTransition | null>(null)
  const isHeld = ref(false)
  const top = computed(() => pages.value.at(-1))
  const isAtLastTap = useDoubleTapGuard(() => transition.value !== null)

  /** The page's own elements serve at first. Their listeners hold on to its components, so a copy follows. */
  function freeze(page: RoutePageState | undefined) {
    const content = root.value?.querySelector<HTMLElement>('.tovrik-route-content')
    if (!page || !content) return
    page.preview = content
    page.previewedData = shownDataOf(page)
    whenIdle(() => {
      if (page.preview === content && pages.value.includes(page)) page.preview = takePreview(content)
    })
  }

  function endTransition() {
    transition.value = null
    if (top.value && !isHeld.value) top.value.preview = null
  }

  /** The copy of a page can take no tap, so the page itself comes as the finger lands: in time for the click. */
  function wakePage(page: RoutePageState, touch: PointerEvent) {
    if (transition.value?.showsCopy && page === top.value && !isAtLastTap(touch)) endTransition()
  }

  function changePage(leaving: RoutePageState, entering: RoutePageState, isBack: boolean) {
    const animates = animatesBetween(leaving.route, entering.route)
    if (animates || pages.value.includes(leaving)) freeze(leaving)
    for (const page of pages.value.slice(0, -1 - keptPreviews)) page.preview = null
    const hasChanged = shownDataOf(entering).some((part, index) => part !== entering.previewedData[index])
    const showsCopy = entering.preview !== null && !hasChanged
    if (animates) transition.value = { leaving, isBack, showsCopy }
    else endTransition()
  }

  function arrive(route: RouteLocationNormalizedLoaded) {
    const leaving = top.value
    const position = currentHistoryPosition(router) ?? shownPosition.value
    const isBack = position < shownPosition.value
    const page =
      findPageFor(pages.value, { route, position, isReplace: position === shownPosition.value }) ??
      createRoutePageState(route, position, readEntryScrollPositions(router, route.path))
    page.position = page.route.path === route.path ? Math.min(page.position, position) : position
    Object.assign(page.route, route)
    pages.value = [...pages.value.filter((below) => below !== page && below.position < page.position), page]
    shownPosition.value = position
    isHeld.value = false
    if (leaving && leaving !== page) changePage(leaving, page, isBack)
  }

  /** A page that a return only passes is never built: the page being left stands still until the target arrives. */
  function follow() {
    const route = router.currentRoute.value
    if (!route.meta.training) return
    if (!isBypassedByPendingRouteReturn(router, route.path)) return arrive(route)
    freeze(top.value)
    isHeld.value = true
  }

  const hooks = [
    router.beforeResolve((to, from) => {
      if (top.value && to.path !== from.path) saveEntryScrollPositions(router, top.value)
    }),
    // The document still shows the page being left when this hook runs, so that is the moment to keep its look.
    router.afterEach((_to, _from, failure) => {
      if (!failure) follow()
    }),
  ]
  onScopeDispose(() => {
    for (const remove of hooks) remove()
  })
  follow()

  watch(
    () => isHeld.value && !isBypassedByPendingRouteReturn(router, router.currentRoute.value.path),
    (isReleased) => isReleased && follow(),
  )

  /** In percent: a page that is left while it still comes in turns round where it is. */
  let start = 0
  watch(
    transition,
    (running, _previous, onCleanup) => {
      if (!running || !root.value) return
      const { isBack } = running
      const easing = 'cubic-bezier(0.36, 0.66, 0.04, 1)'
      const slide = slideUpperPage(root.value, isBack ? 'off' : 'in', easing, isBack ? start : 0)
      if (slide[0]) slide[0].onfinish = endTransition
      onCleanup(() => {
        start = isBack ? 0 : 100 - 100 * (slide[0]?.effect?.getComputedTiming().progress ?? 1)
        for (const animation of slide) animation.cancel()
      })
    },
    { flush: 'post' },
  )

  return {
    /** The top page, and during a transition the one that leaves; the upper of the two comes last. */
    visiblePages: computed(() => {
      if (!top.value) return []
      if (!transition.value) return [top.value]
      const { leaving, isBack } = transition.value
      return isBack ? [top.value, leaving] : [leaving, top.value]
    }),
    livePage: computed(() => (isHeld.value || transition.value?.showsCopy ? undefined : top.value)),
    /** The page that one step back would show, while the stack is at rest. */
    pageBehind: computed(() => {
      const isAtRest = !transition.value && !isHeld.value
      return isAtRest && top.value?.position === shownPosition.value ? pages.value.at(-2) : undefined
    }),
    endTransition,
    wakePage,
  }
}
