import { computed } from 'vue'
import { rankSimilarDrills } from '@/domain/drill-matching/drill-similarity'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { useInjuriesStore } from '@/training-log/health/injuries-store'
import { listDoableDrills } from './doable-drills'

export interface SimilarDrillsSubject {
  sourceDrillId: () => number | null | undefined
  enabled?: () => boolean
  excludeDrillIds?: () => readonly number[]
}

/** The drills that can stand in for one drill at the current training location. */
export function useSimilarDrills({ sourceDrillId, enabled = () => true, excludeDrillIds }: SimilarDrillsSubject) {
  const catalog = useCatalogStore()
  const injuries = useInjuriesStore()

  const source = computed(() => (enabled() ? catalog.getDrillById(sourceDrillId()) : null))

  const pool = computed(listDoableDrills)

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
