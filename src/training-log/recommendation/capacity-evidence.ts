import type { DrillCapacityEvidence } from '@/domain/plans/snapshot-types'
import { buildDrillCapacityEvidenceMap } from '@/planning/suggestion/evidence/capacity-evidence-map'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { dayIdsWithQueuedDelete } from '../store/day-lookups'
import { useTrainingLogStore } from '../training-log-store'

/** What the loads of programs are chosen from, by drill id. Reading the whole history is costly: once serves many loads. */
export function readCapacityEvidence(): Map<number, DrillCapacityEvidence> {
  const log = useTrainingLogStore()
  const { homeRecommendationEvidence: snapshot, days, offlineDayRevisions } = log
  const { drills } = useCatalogStore()
  const deletedDayIds = [...dayIdsWithQueuedDelete(log)]
  return buildDrillCapacityEvidenceMap({ snapshot, drills, days, offlineDayRevisions, deletedDayIds }, Date.now())
}
