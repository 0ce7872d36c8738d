import { distinctBy, isPresent } from '../basics/lists'
import { isPositiveNumber } from '../basics/unknown-values'
import { estimateOneRepMax } from '../sets/one-rep-max'
import { easiestWorkRir } from '../sets/rir-scale'
import { capacityConfidence, countAgesUpTo, estimateCapacity, readinessFactor } from './capacity-estimate'
import {
  compareEvidenceDays,
  type EvidenceDay,
  type EvidenceHistory,
  isDayBefore,
  isUsableEvidenceDay,
  latestEvidenceDate,
  type SessionPosition,
  sessionPositionOf,
  type UsableEvidenceDay,
} from './evidence-days'
import { ageInDays, bestEvidenceDayCount, rankEvidenceDays, staleEvidenceAgeDays } from './evidence-weights'

export interface HistoryFacts {
  totalHistoryDayCount?: number | null
  latestSessionDate?: string | null
  latestCapacityObservationDate?: string | null
  /** The latest session of another drill of the same family. */
  latestRelatedExerciseSessionDate?: string | null
}

export const defaultTargetRir = 2

/** What is asked of a set of the drill. */
export interface AskedEffort {
  defaultRepMin?: number | null
  defaultRepMax?: number | null
  targetRirCenter?: number | null
}

type ProvingSet = Pick<UsableEvidenceDay, 'repetitions' | 'rir' | 'totalWeightKg' | 'capacityOneRm'>

export interface EvidenceCutoff {
  excludedDayId?: string | null
  /** Of the sessions on the date itself, only those before this one are seen. */
  referenceSession?: SessionPosition | null
}

function describeRecency(ages: readonly number[], referenceDate: string, facts: HistoryFacts) {
  const evidenceDaysAgo = [...ages].sort((first, second) => first - second)
  const youngest = evidenceDaysAgo[0] ?? null
  return {
    lastSessionDaysAgo: ageInDays(referenceDate, facts.latestSessionDate) ?? youngest,
    lastCapacityObservationDaysAgo: ageInDays(referenceDate, facts.latestCapacityObservationDate) ?? youngest,
    relatedExerciseLastSessionDaysAgo: ageInDays(referenceDate, facts.latestRelatedExerciseSessionDate),
    evidenceDaysAgo,
    recentEvidenceDayCount14: countAgesUpTo(ages, 14),
    recentEvidenceDayCount28: countAgesUpTo(ages, 28),
    staleEvidenceDayCount35: ages.filter((age) => age >= staleEvidenceAgeDays).length,
  }
}

/**
 * The one-repetition maximum that a set proves, after one that proved `held`. Whoever does the asked repetitions and
 * keeps less in reserve than asked proves neither a loss of strength nor a gain. Only missed repetitions tell of a loss.
 * Else the load would sink without end for somebody who always says "0 left".
 */
export function provenOneRepMax(
  { repetitions, rir, totalWeightKg, capacityOneRm }: ProvingSet,
  held: number | null,
  { defaultRepMin, targetRirCenter }: AskedEffort,
): number {
  // Eight or more may have been far more, as in an easier week.
  if ((rir ?? 0) >= easiestWorkRir) return Math.max(capacityOneRm, held ?? 0)
  const askedRir = targetRirCenter ?? defaultTargetRir
  if (repetitions < (defaultRepMin ?? 1) || (rir ?? 0) >= askedRir) return capacityOneRm
  const withReserve = (reserve: number) => estimateOneRepMax(repetitions + reserve, totalWeightKg)
  const kept = held === null ? withReserve(askedRir) : Math.min(held, withReserve(askedRir + 1))
  return Math.max(capacityOneRm, kept)
}

/** For each workout with all the repetitions, as in a program. */
const gainToTry = 1.025
/** More would make the app doubt the lifter's answers. */
const unseenReserve = 3

/**
 * Whoever does all the repetitions again, and had some left, is trusted with a little more each time. Else somebody who
 * always says "2 left" would get stronger and stay at the same load.
 */
function oneRepMaxToTry(
  { repetitions, rir, totalWeightKg }: ProvingSet,
  held: number | null,
  { defaultRepMin, defaultRepMax }: AskedEffort,
): number {
  const hasRange = isPositiveNumber(defaultRepMax) && defaultRepMax > (defaultRepMin ?? 1)
  if (held === null || rir === null || rir < 1 || !hasRange || repetitions < defaultRepMax) return 0
  return Math.min(gainToTry * held, estimateOneRepMax(repetitions + rir + unseenReserve, totalWeightKg))
}

function withoutUnprovenLosses(days: readonly UsableEvidenceDay[], asked: AskedEffort): UsableEvidenceDay[] {
  let held: number | null = null
  const oldestFirst = [...days].sort(compareEvidenceDays).reverse()
  return oldestFirst.map((day) => {
    held = Math.max(provenOneRepMax(day, held, asked), oneRepMaxToTry(day, held, asked))
    return { ...day, capacityOneRm: held }
  })
}

/** What the lifter can lift now, with the days that say so; null without usable evidence. */
export function assessCapacity(days: readonly EvidenceDay[], referenceDate: string, facts: HistoryFacts & AskedEffort) {
  const usable = withoutUnprovenLosses(days.filter(isUsableEvidenceDay), facts)
  const ranked = distinctBy(rankEvidenceDays(usable, referenceDate), ({ day }) => day.dayId)
  const best = ranked.slice(0, bestEvidenceDayCount)
  if (best.length === 0) return null

  const recency = describeRecency(best.map(({ daysAgo }) => daysAgo).filter(isPresent), referenceDate, facts)
  const observationDaysAgo = recency.lastCapacityObservationDaysAgo
  const confidenceLabel = capacityConfidence(best.length, observationDaysAgo, recency.evidenceDaysAgo)
  const readiness = readinessFactor(observationDaysAgo, confidenceLabel, recency.relatedExerciseLastSessionDaysAgo)
  const capacity = estimateCapacity(best, confidenceLabel, readiness)
  const totalHistoryDayCount = Math.max(ranked.length, facts.totalHistoryDayCount ?? 0)
  const latestOneRm = usable.at(-1)?.capacityOneRm ?? 0
  return { best, latestOneRm, recency, confidenceLabel, capacity, totalHistoryDayCount }
}

/** The evidence as it stood before a day or session, which must not be judged by its own sets or later ones. */
export function evidenceAsOf(
  evidence: EvidenceHistory,
  date: string,
  { excludedDayId, referenceSession }: EvidenceCutoff,
) {
  const isSeen = (day: EvidenceDay) =>
    day.dayId !== excludedDayId &&
    (day.date < date || !referenceSession || isDayBefore(sessionPositionOf(day), referenceSession))
  const dueDays = evidence.starterEvidenceDays.filter((day) => day.date <= date)
  const seen = dueDays.filter(isSeen)
  const leftOut = dueDays.filter((day) => !isSeen(day))
  const isDue = (stated: string | null) => !!stated && stated <= date

  // The stated date may be that of a day no longer listed, so it holds unless it is known to be a left-out day's.
  const latestDate = (stated: string | null, counts: (day: EvidenceDay) => boolean) => {
    const isOnStatedDate = (day: EvidenceDay) => day.date === stated && counts(day)
    const holds = isDue(stated) && (seen.some(isOnStatedDate) || !leftOut.some(isOnStatedDate))
    return holds ? stated : latestEvidenceDate(seen, counts)
  }
  const facts: HistoryFacts = {
    totalHistoryDayCount: isDue(evidence.latestSessionDate)
      ? evidence.totalHistoryDayCount - leftOut.filter(isUsableEvidenceDay).length
      : 0,
    latestSessionDate: latestDate(evidence.latestSessionDate, () => true),
    latestCapacityObservationDate: latestDate(evidence.latestCapacityObservationDate, (day) =>
      isPositiveNumber(day.capacityOneRm),
    ),
  }
  return { days: seen, facts }
}
