/*
 * Bounds the evidence kept for one drill and lays days changed on the device over the server's.
 * Both ways end in `retainEvidenceDays`, which sorts a copy most recent first, leaves one day per
 * id and asks `chooseKeptDays` for a set. Filtering the sorted list by that set keeps its order,
 * whatever order the days were chosen in. The counts are taken before the trimming, so they can
 * exceed the length of the list.
 */
import { countLeading, distinctBy, isPresent } from '../basics/lists'
import {
  compareEvidenceDays,
  type EvidenceDay,
  type EvidenceHistory,
  hasScoredWorkSets,
  isUsableEvidenceDay,
  latestEvidenceDate,
} from './evidence-days'
import { ageInDays, bestEvidenceDayCount, recencyWeight, setEvidenceWeight } from './evidence-weights'

const maxEvidenceDays = 256
/**
 * Inclusive: a day of 98 days is still recent, one of 99 must compete with the older ones.
 */
const recentEvidenceAgeDays = 98

export interface RetainedEvidence {
  /** Most recent first. */
  evidenceDays: EvidenceDay[]
  lifetimeEvidenceDayCount: number
  /** The usable days, kept or not. */
  totalHistoryDayCount: number
}

export interface EvidenceOverlay {
  replacementEvidenceDays: readonly EvidenceDay[]
  replacedDayIds: Iterable<string>
  replacedDates?: Iterable<string>
}

/** The best days for capacity and the best for set counts. `days` are most recent first, which settles ties. */
function bestOfEachKind(days: readonly EvidenceDay[], weightOf: (day: EvidenceDay) => number): EvidenceDay[] {
  const ranked = days
    .map((day) => ({ day, weight: weightOf(day) }))
    .sort((first, second) => second.weight - first.weight)
    .map(({ day }) => day)
  return [isUsableEvidenceDay, hasScoredWorkSets].flatMap((isOfKind) =>
    ranked.filter(isOfKind).slice(0, bestEvidenceDayCount),
  )
}

function chooseKeptDays(days: readonly EvidenceDay[], referenceDate: string): Set<EvidenceDay> {
  const ageOf = (day: EvidenceDay) => ageInDays(referenceDate, day.date)
  // The newest day and the newest usable one stay even when they are old and score badly, so a
  // long pause does not hide where the lifter left off.
  const latest = [days[0], days.find(isUsableEvidenceDay)].filter(isPresent)
  // A day without a readable date counts as 0 days old, thus as recent.
  const recentCount = countLeading(days, (day) => (ageOf(day) ?? 0) <= recentEvidenceAgeDays)
  const older = days.slice(recentCount)
  const kept = new Set([...days.slice(0, recentCount), ...bestOfEachKind(older, setEvidenceWeight), ...latest])
  if (kept.size <= maxEvidenceDays) return kept

  // A Set keeps the order of insertion, so this is a ranking. The best by age and quality come
  // first, then the best by quality alone and the latest. At most 34 places go to these before the
  // remaining days fill up, newest first.
  const byPriority = new Set([
    ...bestOfEachKind(days, (day) => recencyWeight(ageOf(day)) * setEvidenceWeight(day)),
    ...bestOfEachKind(days, setEvidenceWeight),
    ...latest,
    ...days,
  ])
  return new Set([...byPriority].slice(0, maxEvidenceDays))
}

/** Bounds a drill's evidence: every recent day and the best older ones. */
export function retainEvidenceDays(days: readonly EvidenceDay[], referenceDate: string): RetainedEvidence {
  const ordered = distinctBy([...days].sort(compareEvidenceDays), (day) => day.dayId)
  const kept = chooseKeptDays(ordered, referenceDate)
  return {
    evidenceDays: ordered.filter((day) => kept.has(day)),
    lifetimeEvidenceDayCount: ordered.length,
    totalHistoryDayCount: ordered.filter(isUsableEvidenceDay).length,
  }
}

/** The server's evidence with the days that changed on the device in place of its own. Other fields pass through. */
export function overlayLocalEvidence<Evidence extends EvidenceHistory>(
  evidence: Evidence,
  overlay: EvidenceOverlay,
  referenceDate: string,
): Omit<Evidence, keyof EvidenceHistory> & EvidenceHistory {
  const isDue = (date: string) => date <= referenceDate
  const replacements = new Map(
    overlay.replacementEvidenceDays.filter((day) => isDue(day.date)).map((day) => [day.dayId, day]),
  )
  // The ids of the replacements are added so that an edited day never stands beside the server's
  // copy of it.
  const replacedIds = new Set([...overlay.replacedDayIds, ...replacements.keys()])
  const replacedDates = new Set(overlay.replacedDates)
  const serverDays = evidence.starterEvidenceDays
  const joined = [...serverDays.filter((day) => !replacedIds.has(day.dayId)), ...replacements.values()]
  const retained = retainEvidenceDays(joined, referenceDate)
  // The server's total also covers days it no longer lists, so only the difference is applied to
  // it: with 40 in total and one of two listed usable days deleted, the change is -1 and the total
  // 39.
  const usableChange = joined.filter(isUsableEvidenceDay).length - serverDays.filter(isUsableEvidenceDay).length

  // A server date stands unless its day was replaced; then the joined days must supply the latest.
  // ISO dates sort as text, so the last one is the newest.
  const latestOf = (serverDate: string | null, joinedDate: string | null) => {
    const standingDate = serverDate && !replacedDates.has(serverDate) ? serverDate : null
    return [standingDate, joinedDate].filter(isPresent).filter(isDue).sort().at(-1) ?? null
  }
  const dueDays = joined.filter((day) => isDue(day.date))
  return {
    ...evidence,
    starterEvidenceDays: retained.evidenceDays,
    totalHistoryDayCount: Math.max(retained.totalHistoryDayCount, evidence.totalHistoryDayCount + usableChange),
    latestSessionDate: latestOf(evidence.latestSessionDate, latestEvidenceDate(dueDays)),
    latestCapacityObservationDate: latestOf(
      evidence.latestCapacityObservationDate,
      latestEvidenceDate(dueDays, isUsableEvidenceDay),
    ),
  }
}
