/*
 * Picks from a snapshot the evidence needed to choose loads, keyed by drill id. The device's days
 * are first laid over the snapshot, then the entries that still fit their drills are reduced to
 * the fields of the map.
 */
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { getMaintenanceFamilyKey } from '@/domain/catalog/maintenance-family'
import { isValidRecommendationSnapshot } from '@/domain/plans/snapshot-check'
import type { DrillCapacityEvidence, RecommendationSnapshot } from '@/domain/plans/snapshot-types'
import type { Instant } from '@/domain/time/timestamps'
import { listCurrentDrillEvidence } from './drill-evidence'
import { type EvidenceOverlayRequest, overlayLocalRecommendationEvidence } from './evidence-overlay'

/**
 * The reference date always follows from `now`. Without the changed day ids, an incomplete replica
 * can't override a day that the server counts but doesn't list.
 */
export type CapacityEvidenceRequest = Omit<EvidenceOverlayRequest, 'referenceDate' | 'locallyChangedDayIds'>

/** What a program's loads are chosen from, by drill id, as of today. Empty without an intact snapshot. */
export function buildDrillCapacityEvidenceMap(
  { snapshot, drills, days, offlineDayRevisions, deletedDayIds }: CapacityEvidenceRequest,
  now: Instant,
): Map<number, DrillCapacityEvidence> {
  // The check has to come before the overlay, whose result no longer matches its hashes and would
  // fail.
  const overlaid = isValidRecommendationSnapshot(snapshot)
    ? overlayLocalRecommendationEvidence({ snapshot, drills, days, offlineDayRevisions, deletedDayIds }, now)
    : null
  return overlaid ? capacityEvidenceOf(overlaid, drills) : new Map()
}

export function capacityEvidenceOf(
  { manifest, evidence }: RecommendationSnapshot,
  drills: readonly DrillRecord[],
): Map<number, DrillCapacityEvidence> {
  // A drill edited since its evidence was built gets no entry.
  return new Map(
    listCurrentDrillEvidence(evidence.drillEvidence, drills).map(({ drill, entry }) => [
      drill.id,
      {
        starterEvidenceDays: entry.starterEvidenceDays,
        totalWorkSetCount: entry.totalWorkSetCount,
        totalHistoryDayCount: entry.totalHistoryDayCount,
        latestSessionDate: entry.latestSessionDate,
        latestCapacityObservationDate: entry.latestCapacityObservationDate,
        referenceDate: manifest.referenceDate,
        maintenanceFamilyKey: getMaintenanceFamilyKey(drill),
      },
    ]),
  )
}
