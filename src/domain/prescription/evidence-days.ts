import { compareText } from '../basics/lists'
import { isPositiveNumber } from '../basics/unknown-values'
import { toEpochMs } from '../time/timestamps'

/** How strong the lifter was in one drill on one day. The figures are those of the day's best work set. */
export interface EvidenceDay {
  dayId: string
  date: string
  sourceDayRevision: number
  repetitions: number | null
  totalWeightKg: number | null
  rir: number | null
  hss: number | null
  capacityOneRm: number | null
  workSetCount: number
  sessionStartedAt?: string | null
  sessionRegisteredAt?: string | null
}

export interface UsableEvidenceDay extends EvidenceDay {
  repetitions: number
  totalWeightKg: number
  capacityOneRm: number
}

/** A drill's kept evidence days. The count and the dates cover its whole history, also days no longer listed. */
export interface EvidenceHistory {
  starterEvidenceDays: EvidenceDay[]
  totalHistoryDayCount: number
  latestSessionDate: string | null
  latestCapacityObservationDate: string | null
}

/** What places a session among the others. */
export interface SessionPosition {
  dayId: string
  date: string
  startedAt?: string | null
  registered?: string | null
}

const naturalOrder = new Intl.Collator('en', { numeric: true })

export function isUsableEvidenceDay(day: EvidenceDay): day is UsableEvidenceDay {
  return isPositiveNumber(day.repetitions) && isPositiveNumber(day.totalWeightKg) && isPositiveNumber(day.capacityOneRm)
}

/** Whether the day can say how many work sets the lifter usually does. */
export function hasScoredWorkSets(day: EvidenceDay): boolean {
  return day.workSetCount > 0 && isPositiveNumber(day.repetitions) && isPositiveNumber(day.hss)
}

function compareKnownTimes(first: string | null | undefined, second: string | null | undefined): number {
  return (toEpochMs(first) ?? NaN) - (toEpochMs(second) ?? NaN) || 0
}

/** Oldest first. Times are read only to tell apart sessions of one date. */
export function compareDays(first: SessionPosition, second: SessionPosition): number {
  return (
    compareText(first.date, second.date) ||
    compareKnownTimes(first.startedAt ?? first.registered, second.startedAt ?? second.registered) ||
    compareKnownTimes(first.registered, second.registered) ||
    naturalOrder.compare(first.dayId, second.dayId)
  )
}

export function isDayBefore(first: SessionPosition, second: SessionPosition): boolean {
  return compareDays(first, second) < 0
}

export function sessionPositionOf(day: EvidenceDay): SessionPosition {
  return { dayId: day.dayId, date: day.date, startedAt: day.sessionStartedAt, registered: day.sessionRegisteredAt }
}

/** Most recent first. */
export function compareEvidenceDays(first: EvidenceDay, second: EvidenceDay): number {
  return compareDays(sessionPositionOf(second), sessionPositionOf(first))
}

export function latestEvidenceDate(
  days: readonly EvidenceDay[],
  counts: (day: EvidenceDay) => boolean = () => true,
): string | null {
  let latest: string | null = null
  for (const day of days) if (day.date > (latest ?? '') && counts(day)) latest = day.date
  return latest
}
