import { shiftIsoDate } from '@/domain/basics/calendar-dates'
import type { EvidenceDay } from './evidence-days'

export const evidenceReferenceDate = '2026-03-29'

export const evidenceDate = (age: number) => shiftIsoDate(evidenceReferenceDate, -age)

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
