import { shallowRef } from 'vue'
import { distinct } from '@/domain/basics/lists'
import { useDrillSelectorUiStore } from '@/services/drill-selector/drill-selector-ui-store'
import { isMuscleFilterKey } from '../lists/muscle-order'
import type { SelectorFilters } from '../selector-types'

/** The chosen filters, restored from the last visit and kept for the next. */
export function useKeptFilters() {
  const store = useDrillSelectorUiStore()

  function initialMuscleKeys(): string[] {
    const kept = distinct(store.browseMuscleFilterKeys.filter(isMuscleFilterKey))
    return kept.length > 0 ? kept : [store.browseCoarseFilterKey].filter(isMuscleFilterKey)
  }

  const filters = shallowRef<SelectorFilters>({
    muscle: initialMuscleKeys(),
    equipment: [...store.browseEquipmentKeys],
    movement: [...store.browseMovementPatterns],
  })

  function setFilters(changes: Partial<SelectorFilters>) {
    filters.value = { ...filters.value, ...changes }
    if (changes.muscle) store.setBrowseMuscleFilterKeys(changes.muscle)
    if (changes.equipment) store.setBrowseEquipmentKeys(changes.equipment)
    if (changes.movement) store.setBrowseMovementPatterns(changes.movement)
  }

  return { filters, setFilters }
}
