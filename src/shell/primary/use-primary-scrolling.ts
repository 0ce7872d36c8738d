import { inject, ref } from 'vue'
import { useRoute } from 'vue-router'
import { routePageContextKey } from '@/ui/scrolling/route-page-context'
import { scrollElementToTop } from '@/ui/scrolling/scroll-to-top'
import { useScrollRetention } from '@/ui/scrolling/use-scroll-retention'
import { usePrimaryTabNavigation } from '../navigation/primary-tabs'

const assumedStripHeight = 44
const smallestShadowThreshold = 24

export interface PrimaryScrollingOptions {
  /** Undefined without a strip of sub-tabs. */
  subTabStripHeight: () => number | undefined
  /** The list moved further down while its top was already under the header. */
  onScrollDown: () => void
}

/** The scroll area of a tab: it keeps its place from visit to visit, and says when the header casts a shadow. */
export function usePrimaryScrolling({ subTabStripHeight, onScrollDown }: PrimaryScrollingOptions) {
  const route = useRoute()
  const tabs = usePrimaryTabNavigation()
  const retainedPositions = () => tabs?.scrollPositions(route)
  const { scrollContainer, onScroll, setSavedScrollPosition } = useScrollRetention({ retainedPositions })
  const showsHeaderShadow = ref(false)
  let lastScrollTop = 0

  // After a reload the tabs remember nothing, but the page's history entry does.
  const remembered = retainedPositions()
  for (const [key, top] of inject(routePageContextKey, null)?.scrollPositions ?? []) {
    if (remembered && !remembered.has(key)) remembered.set(key, top)
  }

  const currentScrollTop = () => Math.max(0, scrollContainer.value?.scrollTop ?? 0)

  function handleScroll() {
    onScroll()
    const scrollTop = currentScrollTop()
    const threshold = Math.max(smallestShadowThreshold, (subTabStripHeight() ?? assumedStripHeight) - 2)
    showsHeaderShadow.value = scrollTop >= threshold
    if (showsHeaderShadow.value && scrollTop > lastScrollTop) onScrollDown()
    lastScrollTop = scrollTop
  }

  function scrollToTop() {
    scrollElementToTop(scrollContainer.value)
    lastScrollTop = 0
    showsHeaderShadow.value = false
    setSavedScrollPosition(0)
  }

  return {
    scrollContainer,
    showsHeaderShadow,
    handleScroll,
    scrollToTop,
    savePosition: () => setSavedScrollPosition(currentScrollTop()),
  }
}
