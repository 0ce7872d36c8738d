import { inject, ref } from 'vue'
import { useRoute } from 'vue-router'
import { routePageContextKey } from '@/ui/scrolling/route-page-context'
import { scrollElementToTop } from '@/ui/scrolling/scroll-to-top'
import { useScrollRetention } from '@/ui/scrolling/use-scroll-retention'
import { usePrimaryTabNavigation } from '../navigation/primary-tabs'

const shadowThreshold = 42

/**
 * The scroll area of a tab: it keeps its place from visit to visit, and says when the header casts a shadow.
 * `onScrollDown` hears that the list moved further down while its top was already under the header.
 */
export function usePrimaryScrolling(onScrollDown: () => void) {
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
    showsHeaderShadow.value = scrollTop >= shadowThreshold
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
