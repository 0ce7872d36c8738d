import type { MuscleGroupRecord } from '@/domain/catalog/muscle-group-record'
import { muscleLabelKey } from '@/domain/naming/muscle-label-keys'
import { listDoableDrills } from '@/drills/variants/doable-drills'
import { drillIdsOfDay } from '@/planning/day-plans/day-drill-switch'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { useDrillSelectorUiStore } from '@/services/drill-selector/drill-selector-ui-store'
import { useTrainingLogStore } from '@/training-log/training-log-store'

/** A muscle's English and Norwegian keys share their label, and so lead to the same group. */
function findMuscleGroup(groups: readonly MuscleGroupRecord[], muscle: string): MuscleGroupRecord | undefined {
  const labelKey = muscleLabelKey(muscle)
  return (
    groups.find(({ muscleKey }) => muscleKey === muscle) ??
    groups.find(({ muscleKey }) => labelKey !== null && muscleLabelKey(muscleKey) === labelKey)
  )
}

/** Whether a favourite that the open workout lacks trains the muscle, here and now. */
function hasFavoriteToAdd(group: MuscleGroupRecord): boolean {
  const log = useTrainingLogStore()
  const idsInWorkout = drillIdsOfDay(log.getCurrentDay)
  return listDoableDrills().some(
    ({ id, muscleGroups }) =>
      log.pinnedFavoriteDrillIds.includes(id) &&
      !idsInWorkout.includes(id) &&
      muscleGroups.some(({ muscleGroupId }) => muscleGroupId === group.id),
  )
}

/** Makes the drill selector open on one muscle: on the lifter's favourites, or on all exercises when no favourite helps. */
export function presetSelectorForMuscle(muscle: string): void {
  const selector = useDrillSelectorUiStore()
  const group = findMuscleGroup(useCatalogStore().muscleGroups, muscle)
  selector.resetForSelectEntry()
  selector.setBrowseMuscleFilterKeys(group ? [`muscle-${group.id}`] : [])
  selector.setBrowseVisibilityMode(group && hasFavoriteToAdd(group) ? 'favorites' : 'grouped')
  selector.markPreserveNextSelectEntry()
}
