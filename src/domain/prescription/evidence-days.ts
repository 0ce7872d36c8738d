import { compareText, groupBy } from '@/domain/basics/lists'
import { isPositiveNumber } from '@/domain/basics/unknown-values'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { estimateSetOneRepMax } from '@/domain/sets/one-rep-max'
import { isWarmupSet } from '@/domain/sets/rir-scale'
import { toEpochMs } from '@/domain/time/timestamps'
import { totalLoadKg } from '@/domain/units/load-value'
import { setEvidenceWeight } from './evidence-weights'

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

export type EvidenceSet = Pick<
  LoggedSet,
  'dayId' | 'date' | 'repetitions' | 'load' | 'addonLoad' | 'setNumber' | 'rir' | 'hss'
>

type BestSet = Pick<EvidenceDay, 'repetitions' | 'totalWeightKg' | 'rir' | 'hss' | 'capacityOneRm'>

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

/** The most trustworthy set, which need not be the heaviest. */
function pickBestSet(workSets: readonly EvidenceSet[]): BestSet {
  let best: BestSet = { repetitions: null, totalWeightKg: null, rir: null, hss: null, capacityOneRm: null }
  for (const set of workSets) {
    const lift = { repetitions: set.repetitions, totalWeightKg: totalLoadKg(set), rir: set.rir, hss: set.hss }
    const capacityOneRm = estimateSetOneRepMax(lift)
    if (capacityOneRm !== null && setEvidenceWeight(lift) > setEvidenceWeight(best)) best = { ...lift, capacityOneRm }
  }
  return best
}

/** One drill's sets as evidence days, most recent first. Leave out sets whose synchronisation failed. */
export function buildEvidenceDays(
  sets: readonly EvidenceSet[],
  dayRevisions?: ReadonlyMap<string, number>,
): EvidenceDay[] {
  const loadedSets = sets.filter((set) => set.date && isPositiveNumber(set.repetitions) && totalLoadKg(set) > 0)
  const days: EvidenceDay[] = []
  for (const [dayId, setsOfDay] of groupBy(loadedSets, (set) => set.dayId)) {
    setsOfDay.sort((first, second) => first.setNumber - second.setNumber)
    const date = setsOfDay[0]?.date
    const workSets = setsOfDay.filter((set) => !isWarmupSet(set))
    if (!dayId || !date || workSets.length === 0) continue
    const sourceDayRevision = Math.max(0, dayRevisions?.get(dayId) ?? 0)
    days.push({ dayId, date, sourceDayRevision, ...pickBestSet(workSets), workSetCount: workSets.length })
  }
  return days.sort(compareEvidenceDays)
}
