import type { DrillCapacityEvidence } from '@/domain/plans/snapshot-types'
import { evidenceDate, evidenceDay, evidenceReferenceDate } from '@/domain/prescription/prescription.fixture'

/** Three recent days that each show a maximum of 100 kg. */
export function capacityEvidenceFixture(fields: Partial<DrillCapacityEvidence> = {}): DrillCapacityEvidence {
  return {
    starterEvidenceDays: [2, 5, 9].map((age) => evidenceDay(age)),
    totalWorkSetCount: 9,
    totalHistoryDayCount: 3,
    latestSessionDate: evidenceDate(2),
    latestCapacityObservationDate: evidenceDate(2),
    referenceDate: evidenceReferenceDate,
    maintenanceFamilyKey: null,
    ...fields,
  }
}
