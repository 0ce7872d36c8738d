import { computed, proxyRefs, ref, watch } from 'vue'
import { isMovementPattern } from '@/domain/naming/movement-patterns'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { useLanguageStore } from '@/services/language/language-store'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { facetIds, noFilters } from '../lists/list-filter'
import { isMuscleFilterKey } from '../lists/muscle-order'
import type { FacetId, FilterOption, FilterOptions } from '../selector-types'
import { buildEquipmentOptions, buildMovementOptions, buildMuscleOptions, type OptionLook } from './filter-options'
import type { BrowseState } from './use-browse-state'
import type { DrillPools } from './use-drill-pools'

export type FilterState = ReturnType<typeof useFilterState>

const chipOrder: readonly FacetId[] = ['muscle', 'movement', 'equipment']
/** The movements come from a short table. The others are worked out only when something shows them. */
const quickestFirst: readonly FacetId[] = ['movement', 'muscle', 'equipment']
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

  // Each facet is built by itself, and only once its sheet or one of its chips shows.
  const offer = (build: (look: OptionLook) => FilterOption[]) =>
    computed(() =>
      browse.tab === 'strength'
        ? build({ language: language.language, bodyVariant: log.userProfile?.bodyVariant })
        : [],
    )
  const options: FilterOptions = proxyRefs({
    muscle: offer((look) => buildMuscleOptions(pools.accessible, look)),
    equipment: offer((look) =>
      buildEquipmentOptions(pools.browsable, pools.showAllEquipmentDrills ? [] : pools.equipmentKeys, look),
    ),
    movement: offer((look) => buildMovementOptions(pools.accessible, look)),
  })

  function chosenOptions(facet: FacetId) {
    return browse.filters[facet].flatMap((id) => options[facet].find((option) => option.id === id) ?? [])
  }

  function dropFiltersWithoutOption() {
    // While the catalogue loads there are no options, which says nothing about the restored filters.
    if (!catalog.isLoaded) return
    for (const facet of facetIds) {
      const offered = chosenOptions(facet).map(({ id }) => id)
      if (offered.length < browse.filters[facet].length) browse.setFilters({ [facet]: offered })
    }
  }
  watch([() => facetIds.map(chosenOptions), () => catalog.isLoaded], dropFiltersWithoutOption, { immediate: true })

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
    hasOptions: computed(() => quickestFirst.some((facet) => options[facet].length > 0)),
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
