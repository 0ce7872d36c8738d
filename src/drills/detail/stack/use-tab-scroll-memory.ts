import { inject, nextTick, onBeforeUnmount, type Ref, watch } from 'vue'
import { prefersReducedMotion } from '@/ui/appearance/reduced-motion'
import { routePageContextKey } from '@/ui/scrolling/route-page-context'
import type { DrillInsightTab } from './insight-tabs'

export interface TabScrollOptions {
  root: Readonly<Ref<HTMLElement | null>>
  tabBar: Readonly<Ref<HTMLElement | null>>
  drillId: () => number
  openTab: Readonly<Ref<DrillInsightTab | null>>
  tabsInFooter: () => boolean
}

const gapAboveTabBar = 14

const keyOf = (drillId: number, tab: DrillInsightTab) => `drill-insight-tab-scroll:${drillId}:${tab}`
const glide = (): ScrollBehavior => (prefersReducedMotion() ? 'auto' : 'smooth')

/** Null when the window scrolls. */
function scrollContainerOf(element: HTMLElement | null): HTMLElement | null {
  for (let parent = element?.parentElement; parent; parent = parent.parentElement) {
    const { overflow, overflowY } = getComputedStyle(parent)
    if (/auto|scroll|overlay/.test(overflowY + overflow) && parent.scrollHeight > parent.clientHeight) return parent
  }
  return null
}

/** Each tab of each drill comes back at the place where it was left. */
export function useTabScrollMemory({ root, tabBar, drillId, openTab, tabsInFooter }: TabScrollOptions) {
  const positions = inject(routePageContextKey, null)?.scrollPositions ?? new Map<string, number>()
  let generation = 0
  let frame = 0

  function cancelScroll() {
    generation += 1
    cancelAnimationFrame(frame)
  }

  async function afterRender(scroll: (container: HTMLElement | null) => void) {
    const startedIn = generation
    await nextTick()
    if (startedIn === generation) frame = requestAnimationFrame(() => scroll(scrollContainerOf(root.value)))
  }

  function remember(id: number, tab: DrillInsightTab | null) {
    const container = scrollContainerOf(root.value)
    if (tab && container) positions.set(keyOf(id, tab), container.scrollTop)
  }

  function restore(container: HTMLElement | null, remembered: number | undefined) {
    const scroller = container ?? window
    if (remembered !== undefined || tabsInFooter()) return scroller.scrollTo({ top: remembered ?? 0 })
    if (!tabBar.value) return
    const contentTop = container ? container.getBoundingClientRect().top - container.scrollTop : -window.scrollY
    const top = Math.max(0, tabBar.value.getBoundingClientRect().top - contentTop - gapAboveTabBar)
    scroller.scrollTo({ top, behavior: glide() })
  }

  /** After a tab was closed. It waits for the change to be noticed, which cancels what was pending before it. */
  async function scrollToTop() {
    await nextTick()
    await afterRender((container) => (container ?? window).scrollTo({ top: 0, behavior: glide() }))
  }

  watch([drillId, openTab], ([id, tab], [previousId, previousTab]) => {
    remember(previousId, previousTab)
    cancelScroll()
    if (tab) void afterRender((container) => restore(container, positions.get(keyOf(id, tab))))
  })

  onBeforeUnmount(() => {
    remember(drillId(), openTab.value)
    cancelScroll()
  })

  return { scrollToTop }
}
