import { computed, proxyRefs, ref, watch } from 'vue'
import { isMovementPattern } from '@/domain/naming/movement-patterns'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { useLanguageStore } from '@/services/language/language-store'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { facetIds, noFilters } from '../lists/list-filter'
import { isMuscleFilterKey } from '../lists/muscle-order'
import type { FacetId, FilterOptions } from '../selector-types'
import { buildEquipmentOptions, buildMovementOptions, buildMuscleOptions } from './filter-options'
import type { BrowseState } from './use-browse-state'
import type { DrillPools } from './use-drill-pools'

export type FilterState = ReturnType<typeof useFilterState>

const chipOrder: readonly FacetId[] = ['muscle', 'movement', 'equipment']
const acceptsOptionId: Record<FacetId, (id: string) => boolean> = {
  muscle: isMuscleFilterKey,
  equipment: () => true,
  movement: isMovementPattern,
}

/** The filters on offer, and the lifter's choice among them. */
export function useFilterState(browse: BrowseState, pools: DrillPools) {
  const catalog = useCatalogStore()
  const language = useLanguageStore()
  const log = useTrainingLogStore()
  const activeFacetId = ref<FacetId>('muscle')

  const options = computed<FilterOptions>(() => {
    if (browse.tab !== 'strength') return { muscle: [], equipment: [], movement: [] }
    const look = { language: language.language, bodyVariant: log.userProfile?.bodyVariant }
    return {
      muscle: buildMuscleOptions(pools.accessible, look),
      equipment: buildEquipmentOptions(pools.browsable, pools.showAllEquipmentDrills ? [] : pools.equipmentKeys, look),
      movement: buildMovementOptions(pools.accessible, look),
    }
  })

  function chosenOptions(facet: FacetId) {
    return browse.filters[facet].flatMap((id) => options.value[facet].find((option) => option.id === id) ?? [])
  }

  function dropFiltersWithoutOption() {
    // While the catalogue loads there are no options, which says nothing about the restored filters.
    if (!catalog.isLoaded) return
    for (const facet of facetIds) {
      const offered = chosenOptions(facet).map(({ id }) => id)
      if (offered.length < browse.filters[facet].length) browse.setFilters({ [facet]: offered })
    }
  }
  watch([options, () => catalog.isLoaded], dropFiltersWithoutOption, { immediate: true })

  function toggle(facet: FacetId, optionId: string) {
    if (!acceptsOptionId[facet](optionId)) return
    const chosen = browse.filters[facet]
    browse.setFilters({
      [facet]: chosen.includes(optionId) ? chosen.filter((id) => id !== optionId) : [...chosen, optionId],
    })
    browse.closeGroup()
  }

  function reset() {
    browse.setFilters(noFilters)
    browse.closeGroup()
  }

  function setSheetOpen(isOpen: boolean) {
    browse.isFilterSheetOpen = isOpen
  }

  function showFacet(facet: FacetId) {
    activeFacetId.value = facet
  }

  return proxyRefs({
    options,
    hasOptions: computed(() => facetIds.some((facet) => options.value[facet].length > 0)),
    active: computed(() =>
      chipOrder.flatMap((facet) => chosenOptions(facet).map(({ id, label }) => ({ facet, id, label }))),
    ),
    activeFacetId,
    showFacet,
    setSheetOpen,
    toggle,
    reset,
  })
}
