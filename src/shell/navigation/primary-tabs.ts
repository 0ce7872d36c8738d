import { type InjectionKey, inject, onScopeDispose, provide } from 'vue'
import { type RouteLocationAsPathGeneric, type RouteLocationGeneric, useRouter } from 'vue-router'
import { containerScrollKey } from '@/ui/scrolling/use-scroll-retention'
import { type AppRouteName, isRouteNamed, namedRoute, type RouteTarget } from '../routes/route-names'

const primaryTabs = ['start', 'list', 'stats'] as const
export type PrimaryTab = (typeof primaryTabs)[number]

const primaryTabRouteNames = {
  start: 'training-home',
  list: 'training-all',
  stats: 'training-stats',
} as const satisfies Record<PrimaryTab, AppRouteName>

type Address = Pick<RouteLocationGeneric, 'path' | 'query' | 'hash'>

/** The memory of the three tabs. */
export interface PrimaryTabNavigation {
  /** The location that the tab showed last, or its first page. */
  target(tab: PrimaryTab): RouteTarget
  /** The scroll tops of one location, by state key. */
  scrollPositions(route: Address): Map<string, number>
  /** The tab's first page is shown from its top next time, wherever the lifter left it. */
  startAtTop(tab: PrimaryTab): void
}

const primaryTabNavigationKey: InjectionKey<PrimaryTabNavigation> = Symbol('primary-tab-navigation')

export function primaryTabRoute(tab: PrimaryTab): RouteTarget {
  return namedRoute(primaryTabRouteNames[tab])
}

export function primaryTabOfRoute(route: Pick<RouteLocationGeneric, 'name'>): PrimaryTab | null {
  return primaryTabs.find((tab) => isRouteNamed(route, primaryTabRouteNames[tab])) ?? null
}

/** An open menu is no part of where a tab stands. */
export function withoutOverlay({ path, query: { overlay: _, ...query }, hash }: Address): RouteLocationAsPathGeneric {
  return { path, query, hash }
}

export function providePrimaryTabNavigation(): void {
  const router = useRouter()
  const targets = new Map<PrimaryTab, RouteTarget>()
  const scrollMaps = new Map<string, Map<string, number>>()

  function remember(route: RouteLocationGeneric) {
    const tab = primaryTabOfRoute(route)
    if (tab) targets.set(tab, withoutOverlay(route))
  }

  remember(router.currentRoute.value)
  onScopeDispose(
    router.afterEach((to, _from, failure) => {
      if (!failure) remember(to)
    }),
  )

  function scrollPositions(route: Address) {
    const { fullPath } = router.resolve(withoutOverlay(route))
    const positions = scrollMaps.get(fullPath) ?? new Map<string, number>()
    scrollMaps.set(fullPath, positions)
    return positions
  }

  provide(primaryTabNavigationKey, {
    target: (tab) => targets.get(tab) ?? primaryTabRoute(tab),
    scrollPositions,
    startAtTop: (tab) => void scrollPositions(router.resolve(primaryTabRoute(tab))).set(containerScrollKey, 0),
  })
}

/** Null outside the training outlet. */
export function usePrimaryTabNavigation(): PrimaryTabNavigation | null {
  return inject(primaryTabNavigationKey, null)
}
