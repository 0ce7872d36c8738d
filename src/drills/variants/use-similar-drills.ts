import { computed } from 'vue'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { isSimilarDrill, rankSimilarDrills } from '@/domain/drill-matching/drill-similarity'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { useInjuriesStore } from '@/training-log/health/injuries-store'
import { createDoableTest, listDoableDrills } from './doable-drills'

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
  const options = computed(() => ({
    excludeDrillIds: excludeDrillIds?.(),
    excludeMuscleGroupIds: [...injuries.blockedMuscleGroupIds],
  }))
  const matches = computed(() => (source.value ? rankSimilarDrills(source.value, pool.value, options.value) : []))

  /** The first one will do, and few of the catalogue's drills are similar. */
  function hasCandidate(original: DrillRecord): boolean {
    const isDoable = createDoableTest()
    return catalog.drills.some((drill) => isSimilarDrill(original, drill, options.value) && isDoable(drill))
  }

  return {
    /** The closest first. */
    matches,
    hasCandidates: computed(() => source.value !== null && hasCandidate(source.value)),
    candidateIds: computed(() => matches.value.map(({ drillId }) => drillId)),
    /** False while the catalogue lacks the source drill. */
    resolved: computed(() => !enabled() || source.value !== null),
  }
}
