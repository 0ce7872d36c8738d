import { computed } from 'vue'
import { drillHitsMuscleGroups } from '@/domain/catalog/drill-muscles'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { useTrainingStatsFilterStore } from '@/widgets/statistics/training-stats-filter-store'
import { statsMuscleKeyOf } from '@/widgets/statistics/use-training-stats-filter'

/** Whether a drill works the muscle group of the shared filter. Without a choice every drill does. */
export function useWorksChosenMuscle() {
  const filters = useTrainingStatsFilterStore()
  const catalog = useCatalogStore()
  return computed<(drill: DrillRecord) => boolean>(() => {
    const key = filters.selectedMuscleKey
    if (!key) return () => true
    const ids = catalog.muscleGroups.filter((group) => statsMuscleKeyOf(group) === key).map(({ id }) => id)
    return (drill) => drillHitsMuscleGroups(drill, ids)
  })
}
