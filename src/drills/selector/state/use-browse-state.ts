import { storeToRefs } from 'pinia'
import { computed, proxyRefs, ref } from 'vue'
import { useDrillSelectorUiStore } from '@/services/drill-selector/drill-selector-ui-store'
import type { DrillBrowseTab, DrillVisibilityMode } from '@/services/drill-selector/stored-browse-state'
import { noFilters } from '../lists/list-filter'
import type { SlotMode } from '../selector-types'
import { useKeptFilters } from './use-kept-filters'
import { useSearchText } from './use-search-text'
import type { SelectorContext } from './use-selector-context'

export type BrowseState = ReturnType<typeof useBrowseState>

function useGroupState(onClose: () => void) {
  const store = useDrillSelectorUiStore()
  const { openGroupId, showsAllVariants } = storeToRefs(store)
  const { setOpenGroup, showAllVariants } = store

  function closeGroup() {
    onClose()
    setOpenGroup(null)
  }

  return { openGroupId, showsAllVariants, setOpenGroup, closeGroup, showAllVariants }
}

/** Where the lifter is looking: tab, view, search, filters and open group. Whatever changes the list closes the group. */
export function useBrowseState(context: SelectorContext, onGroupClose: () => void) {
  const store = useDrillSelectorUiStore()
  const group = useGroupState(onGroupClose)
  const search = useSearchText(group.closeGroup)
  const kept = useKeptFilters()
  const tab = ref<DrillBrowseTab>(context.route.programWizard ? 'strength' : store.browseTab)
  const visibility = ref(store.browseVisibilityMode)
  const isFilterSheetOpen = ref(false)

  function switchTab(next: DrillBrowseTab) {
    if (context.route.programWizard && next !== 'strength') return
    tab.value = next
    store.setBrowseTab(next)
    kept.setFilters(noFilters)
    isFilterSheetOpen.value = false
    group.closeGroup()
  }

  function setVisibility(next: DrillVisibilityMode) {
    if (context.modes.standalone || next === visibility.value) return
    visibility.value = next
    store.setBrowseVisibilityMode(next)
    group.closeGroup()
  }

  function toggleSlotMode() {
    store.setShowsAllTypes(!store.showsAllTypes)
    group.closeGroup()
  }

  const offersFavoritesView = computed(() => !context.modes.variantSwap && !context.modes.standalone)
  return proxyRefs({
    ...group,
    ...search,
    ...kept,
    tab,
    offersFavoritesView,
    showsFavorites: computed(() => offersFavoritesView.value && visibility.value === 'favorites'),
    slotMode: computed<SlotMode>(() => (store.showsAllTypes ? 'all' : 'matching')),
    isFilterSheetOpen,
    switchTab,
    setVisibility,
    toggleSlotMode,
  })
}
