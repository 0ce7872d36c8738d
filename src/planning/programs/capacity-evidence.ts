import { isIsoDate } from '@/domain/basics/calendar-dates'
import { latestText } from '@/domain/basics/lists'
import { findLatestRelatedSessionDate } from '@/domain/catalog/maintenance-family'
import type { DrillCapacityEvidence } from '@/domain/plans/snapshot-types'
import { type ByDrillId, isMap, toDrillIdMap } from './by-drill-id'

export type CapacityEvidenceSource = ByDrillId<DrillCapacityEvidence> | null | undefined

type EvidenceMap = ReadonlyMap<number, DrillCapacityEvidence>

/** The evidence as a map, each entry knowing when a drill of its family was last trained. */
export function normalizeCapacityEvidenceMap(
  evidenceByDrillId: CapacityEvidenceSource,
): Map<number, DrillCapacityEvidence> {
  const all = toDrillIdMap(evidenceByDrillId)
  return new Map([...all].map(([drillId, evidence]) => [drillId, withRelatedSessionDate(drillId, evidence, all)]))
}

/** One drill's entry of `normalizeCapacityEvidenceMap`, without the cost of all the others. */
export function findCapacityEvidence(
  drillId: number,
  evidenceByDrillId: CapacityEvidenceSource,
): DrillCapacityEvidence | null {
  const all = evidenceByDrillId && isMap(evidenceByDrillId) ? evidenceByDrillId : toDrillIdMap(evidenceByDrillId)
  const evidence = all.get(drillId)
  return evidence ? withRelatedSessionDate(drillId, evidence, all) : null
}

function withRelatedSessionDate(
  drillId: number,
  evidence: DrillCapacityEvidence,
  all: EvidenceMap,
): DrillCapacityEvidence {
  const { maintenanceFamilyKey, referenceDate } = evidence
  const related = findLatestRelatedSessionDate(
    drillId,
    maintenanceFamilyKey,
    familySessions(maintenanceFamilyKey, all),
    referenceDate,
  )
  const dates = [evidence.latestRelatedExerciseSessionDate, related].filter(
    (date) => isIsoDate(date) && date <= referenceDate,
  )
  return { ...evidence, latestRelatedExerciseSessionDate: latestText(dates) }
}

function* familySessions(familyKey: string | null, all: EvidenceMap) {
  for (const [drillId, { maintenanceFamilyKey, latestSessionDate }] of all) {
    if (maintenanceFamilyKey === familyKey) yield { drillId, maintenanceFamilyKey, latestSessionDate }
  }
}
