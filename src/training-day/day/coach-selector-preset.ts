import type { MuscleGroupRecord } from '@/domain/catalog/muscle-group-record'
import { muscleLabelKey } from '@/domain/naming/muscle-label-keys'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { useDrillSelectorUiStore } from '@/services/drill-selector/drill-selector-ui-store'

/** A muscle's English and Norwegian keys share their label, and so lead to the same group. */
function findMuscleGroup(groups: readonly MuscleGroupRecord[], muscle: string): MuscleGroupRecord | undefined {
  const labelKey = muscleLabelKey(muscle)
  return (
    groups.find(({ muscleKey }) => muscleKey === muscle) ??
    groups.find(({ muscleKey }) => labelKey !== null && muscleLabelKey(muscleKey) === labelKey)
  )
}

/** Makes the drill selector open on the lifter's favourites for one muscle. */
export function presetSelectorForMuscle(muscle: string): void {
  const selector = useDrillSelectorUiStore()
  const group = findMuscleGroup(useCatalogStore().muscleGroups, muscle)
  selector.setSearchQuery('')
  selector.setSearchMuscleGroupId(null)
  selector.setSearchEquipmentGroupKey(null)
  selector.setSearchEquipmentKey(null)
  selector.setBrowseMuscleFilterKeys(group ? [`muscle-${group.id}`] : [])
  selector.setBrowseModalityFilter(null)
  selector.setBrowseEquipmentKey(null)
  selector.setBrowseCoarseFilterKey(null)
  selector.setBrowseFineFilterId(null)
  selector.setBrowseVisibilityMode('favorites')
  selector.setBrowseTab('strength')
  selector.closeGroup()
  selector.markPreserveNextSelectEntry()
}
