/*
 * Decides which of the drill selector's hints are due and how each is put away. The intro and the
 * favorites help are computed from the route, the pools and the store's dismissed list, while the
 * starter notice is a local flag that a watcher raises. proxyRefs unwraps the result, so readers
 * use plain values.
 */
import { computed, proxyRefs, ref, watch } from 'vue'
import { type SelectorHint, useDrillSelectorUiStore } from '@/services/drill-selector/drill-selector-ui-store'
import { useModeStore } from '@/services/mode/mode-store'
import type { BrowseState } from './use-browse-state'
import type { DrillPools } from './use-drill-pools'
import type { SelectorContext } from './use-selector-context'

/** The three explanations for newcomers. A dismissed one stays away until the next visit, also after a look at a drill's page. */
export function useSelectorHints(context: SelectorContext, browse: BrowseState, pools: DrillPools) {
  const mode = useModeStore()
  const store = useDrillSelectorUiStore()
  const showsStarterNotice = ref(false)

  watch(
    () => mode.pendingStarterFavoritesNotice && !browse.isFilterSheetOpen,
    (isDue) => {
      // This only ever raises the flag: opening the filter sheet makes the condition false again,
      // yet a notice already shown stays until dismissStarterNotice.
      showsStarterNotice.value ||= isDue
    },
    { immediate: true },
  )

  const isDismissed = (hint: SelectorHint) => store.dismissedHints.includes(hint)
  return proxyRefs({
    showsIntro: computed(() => context.route.onboardingExplore && !isDismissed('intro')),
    showsFavoritesHelp: computed(
      () => pools.favoriteIds.size === 0 && !context.route.dayId && !browse.showsFavorites && !isDismissed('favorites'),
    ),
    showsStarterNotice,
    dismissIntro: () => store.dismissHint('intro'),
    dismissFavoritesHelp: () => store.dismissHint('favorites'),
    dismissStarterNotice() {
      showsStarterNotice.value = false
      mode.consumeStarterFavoritesNotice()
    },
  })
}
