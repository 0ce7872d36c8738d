import { computed } from 'vue'
import { drillGroupLabel } from '@/domain/naming/drill-labels'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { useLanguageStore } from '@/services/language/language-store'
import type { BrowseState } from '../state/use-browse-state'
import type { DrillPools } from '../state/use-drill-pools'
import { drillsOf } from './listed-drills'
import type { SelectorLists } from './use-selector-lists'
import { buildVariantSections } from './variant-sections'

/** What the variant sheet shows; null while no known group is open. */
export function useOpenGroup(browse: BrowseState, pools: DrillPools, lists: SelectorLists) {
  const catalog = useCatalogStore()
  const language = useLanguageStore()

  return computed(() => {
    const group = catalog.getDrillGroupById(browse.openGroupId)
    if (!group) return null
    const variants = lists.variantsByGroup.get(group.id) ?? []
    const isFavoritesOnly = browse.showsFavorites && !browse.showsAllVariants
    const shown = isFavoritesOnly ? variants.filter(({ id }) => pools.listedFavoriteIds.has(id)) : variants
    const leadingIds = browse.showsFavorites ? pools.favoriteIds : new Set<number>()
    return {
      group,
      label: drillGroupLabel(group, language.drillLanguage),
      drills: drillsOf(pools.accessible.filter(({ drill }) => drill.groupId === group.id)),
      sections: buildVariantSections(shown, leadingIds, language.language),
      hiddenCount: variants.length - shown.length,
    }
  })
}
