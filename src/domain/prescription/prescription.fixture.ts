import { shiftIsoDate } from '../basics/calendar-dates'
import type { AnomalyReview } from '../sets/logged-set'
import type { EvidenceDay } from './evidence-days'

export const evidenceReferenceDate = '2026-03-29'

export const evidenceDate = (age: number) => shiftIsoDate(evidenceReferenceDate, -age)

/** The mark of a set that was logged although its load was far above what the lifter can do. */
export function doubtOf(totalWeightKg: number, repetitions: number): AnomalyReview {
  return {
    source: 'load_sanity',
    reason: 'far_above_capacity',
    severity: 'warning',
    totalWeightKg,
    repetitions,
    possibleReps: null,
    capacityOneRm: 100,
    ratio: null,
    deltaPercent: null,
    createdAt: null,
  }
}

/** Three work sets, the best of them 8 × 75 kg with two in reserve: a maximum of 100 kg. */
export function evidenceDay(age: number, changes: Partial<EvidenceDay> = {}): EvidenceDay {
  return {
    dayId: `day-${age}`,
    date: evidenceDate(age),
    sourceDayRevision: 1,
    repetitions: 8,
    totalWeightKg: 75,
    rir: 2,
    hss: 300,
    capacityOneRm: 100,
    workSetCount: 3,
    ...changes,
  }
}
