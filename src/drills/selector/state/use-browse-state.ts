import { computed, proxyRefs, ref, watch } from 'vue'
import { positiveWholeOrNull } from '@/domain/basics/unknown-values'
import { useProgramWizardStore } from '@/planning/stores/program-wizard-store'
import { useSessionTemplateEditorStore } from '@/planning/stores/session-template-editor-store'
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
  const openGroupId = ref(positiveWholeOrNull(store.expandedGroupKeys.at(-1)))
  const showsAllVariants = ref(false)

  function setOpenGroup(groupId: number | null) {
    openGroupId.value = groupId
    showsAllVariants.value = false
    store.closeGroup()
    if (groupId !== null) store.openGroup(String(groupId))
  }

  function closeGroup() {
    onClose()
    setOpenGroup(null)
  }

  function showAllVariants() {
    showsAllVariants.value = true
  }

  return { openGroupId, showsAllVariants, setOpenGroup, closeGroup, showAllVariants }
}

function useSlotMode(context: SelectorContext, onChange: () => void) {
  const wizard = useProgramWizardStore()
  const editor = useSessionTemplateEditorStore()
  const slotMode = ref<SlotMode>('matching')

  watch([() => context.route.contextDrillId, () => wizard.selectorIntent, () => editor.selectorIntent], () => {
    slotMode.value = 'matching'
  })
  watch(slotMode, onChange)

  function toggleSlotMode() {
    slotMode.value = slotMode.value === 'matching' ? 'all' : 'matching'
  }

  return { slotMode, toggleSlotMode }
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

  function setTab(next: DrillBrowseTab) {
    tab.value = next
    store.setBrowseTab(next)
  }

  function switchTab(next: DrillBrowseTab) {
    if (context.route.programWizard && next !== 'strength') return
    setTab(next)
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

  /** A replacement is looked for among all drills, not just the favorites. */
  function showAllDrills() {
    setVisibility('grouped')
    store.setFooterTab('all')
  }

  function whenever(holds: () => boolean, act: () => void) {
    watch(holds, (isHolding) => isHolding && act(), { immediate: true })
  }
  whenever(
    () => context.route.programWizard && tab.value !== 'strength',
    () => switchTab('strength'),
  )
  whenever(() => context.modes.templateReplacing, showAllDrills)
  whenever(
    () => context.modes.programReplace,
    () => {
      switchTab('strength')
      showAllDrills()
    },
  )

  const offersFavoritesView = computed(() => !context.modes.variantSwap && !context.modes.standalone)
  return proxyRefs({
    ...group,
    ...search,
    ...kept,
    ...useSlotMode(context, group.closeGroup),
    tab,
    offersFavoritesView,
    showsFavorites: computed(() => offersFavoritesView.value && visibility.value === 'favorites'),
    isFilterSheetOpen,
    switchTab,
    setVisibility,
  })
}
