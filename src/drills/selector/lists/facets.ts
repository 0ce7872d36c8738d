import { addCount } from '@/domain/basics/lists'
import { translate } from '@/services/i18n/translate'
import type { Facet, FacetId, FilterOptions, ListedDrill } from '../selector-types'
import { facetIds, filterDrillList, type ListCriteria } from './list-filter'

const facetLabelKeys = {
  muscle: 'drill.exerciseGuideFilterFacetMuscle',
  equipment: 'drill.exerciseGuideFilterFacetEquipment',
  movement: 'drill.exerciseGuideFilterFacetMovement',
} as const

/** A facet's own selection is lifted, so that each count says what choosing that option would give. */
function countOptions(items: readonly ListedDrill[], criteria: ListCriteria, facet: FacetId): Map<string, number> {
  const counts = new Map<string, number>()
  for (const item of filterDrillList(items, { ...criteria, filters: { ...criteria.filters, [facet]: [] } })) {
    for (const optionId of item.optionIds[facet]) addCount(counts, optionId)
  }
  return counts
}

export function buildFacets(items: readonly ListedDrill[], criteria: ListCriteria, options: FilterOptions): Facet[] {
  return facetIds.map((id) => {
    const counts = countOptions(items, criteria, id)
    const selectedIds = criteria.filters[id]
    const counted = options[id].map((option) => ({ ...option, count: counts.get(option.id) ?? 0 }))
    return {
      id,
      label: translate(facetLabelKeys[id]),
      options: counted.filter((option) => option.count > 0 || selectedIds.includes(option.id)),
      selectedIds,
    }
  })
}
