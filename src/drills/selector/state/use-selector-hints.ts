import { computed, proxyRefs, ref, watch } from 'vue'
import { useModeStore } from '@/services/mode/mode-store'
import type { BrowseState } from './use-browse-state'
import type { DrillPools } from './use-drill-pools'
import type { SelectorContext } from './use-selector-context'

/** The three explanations for newcomers. A dismissal lasts as long as the screen. */
export function useSelectorHints(context: SelectorContext, browse: BrowseState, pools: DrillPools) {
  const mode = useModeStore()
  const isIntroDismissed = ref(false)
  const isFavoritesHelpDismissed = ref(false)
  const showsStarterNotice = ref(false)

  watch(
    () => mode.pendingStarterFavoritesNotice && !browse.isFilterSheetOpen,
    (isDue) => {
      showsStarterNotice.value ||= isDue
    },
    { immediate: true },
  )

  return proxyRefs({
    showsIntro: computed(() => context.route.onboardingExplore && !isIntroDismissed.value),
    showsFavoritesHelp: computed(
      () =>
        pools.favoriteIds.size === 0 &&
        !context.route.dayId &&
        !browse.showsFavorites &&
        !isFavoritesHelpDismissed.value,
    ),
    showsStarterNotice,
    dismissIntro() {
      isIntroDismissed.value = true
    },
    dismissFavoritesHelp() {
      isFavoritesHelpDismissed.value = true
    },
    dismissStarterNotice() {
      showsStarterNotice.value = false
      mode.consumeStarterFavoritesNotice()
    },
  })
}
