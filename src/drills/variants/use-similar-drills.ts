import { computed } from 'vue'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { rankSimilarDrills } from '@/domain/drill-matching/drill-similarity'
import { canDoWithoutEquipment, isDrillAvailable } from '@/domain/equipment/drill-availability'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { useInjuriesStore } from '@/training-log/health/injuries-store'
import { useTrainingLogStore } from '@/training-log/training-log-store'

export interface SimilarDrillsSubject {
  sourceDrillId: () => number | null | undefined
  enabled?: () => boolean
  excludeDrillIds?: () => readonly number[]
}

/** The drills that can stand in for one drill at the current training location. */
export function useSimilarDrills({ sourceDrillId, enabled = () => true, excludeDrillIds }: SimilarDrillsSubject) {
  const catalog = useCatalogStore()
  const log = useTrainingLogStore()
  const injuries = useInjuriesStore()

  const source = computed(() => (enabled() ? catalog.getDrillById(sourceDrillId()) : null))

  const pool = computed(() => {
    const { drills, equipmentCatalog } = catalog
    if (!equipmentCatalog) return []
    const location = {
      selectedEquipmentKeys: log.selectedEquipmentKeys,
      availableVariantFamilyIds: log.availableEquipmentVariantFamilyIds,
    }
    const canBeDone = (drill: DrillRecord) =>
      log.isNoEquipmentSession
        ? canDoWithoutEquipment(drill, equipmentCatalog)
        : isDrillAvailable(drill, location, equipmentCatalog)
    return drills.filter((drill) => !log.isDrillHidden(drill.id) && canBeDone(drill))
  })

  const matches = computed(() => {
    if (!source.value) return []
    const options = { excludeDrillIds: excludeDrillIds?.(), excludeMuscleGroupIds: [...injuries.blockedMuscleGroupIds] }
    return rankSimilarDrills(source.value, pool.value, options)
  })

  return {
    /** The closest first. */
    matches,
    hasCandidates: computed(() => matches.value.length > 0),
    candidateIds: computed(() => matches.value.map(({ drillId }) => drillId)),
    /** False while the catalogue lacks the source drill. */
    resolved: computed(() => !enabled() || source.value !== null),
  }
}
