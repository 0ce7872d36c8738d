import { distinctBy, isPresent } from '@/domain/basics/lists'
import { clamp } from '@/domain/basics/numbers'
import { isPositiveNumber } from '@/domain/basics/unknown-values'
import type { ConfidenceLabel } from '@/domain/muscles/muscle-scores'
import { capacityConfidence, countAgesUpTo, estimateCapacity, readinessFactor } from './capacity-estimate'
import {
  type EvidenceDay,
  type EvidenceHistory,
  isDayBefore,
  isUsableEvidenceDay,
  latestEvidenceDate,
  type SessionPosition,
  sessionPositionOf,
} from './evidence-days'
import { ageInDays, bestEvidenceDayCount, rankEvidenceDays } from './evidence-weights'
import {
  type DefaultRepRange,
  repRangeFromHistory,
  type SourcedWorkSetRange,
  workSetRangeFromHistory,
} from './history-ranges'
import type { LoadPrescriptionSummary, TargetRir } from './prescription-types'
import type { PrescribedDrill } from './set-load-target'
import { maxSetTargets, staleEvidenceAgeDays } from './set-target-reps'
import { buildSetTargets } from './set-targets'

export interface LoadPrescriptionOptions extends PrescribedDrill, DefaultRepRange {
  targetRirMin?: number | null
  targetRirMax?: number | null
  targetRirCenter?: number | null
  totalHistoryDayCount?: number | null
  latestSessionDate?: string | null
  latestCapacityObservationDate?: string | null
  /** The latest session of another drill of the same family. */
  latestRelatedExerciseSessionDate?: string | null
}

export interface LoadPrescriptionAsOfOptions extends LoadPrescriptionOptions {
  excludedDayId?: string | null
  /** Of the sessions on the date itself, only those before this one are seen. */
  referenceSession?: SessionPosition | null
}

/** Fewer sets when the evidence is thin or the lifter has been away. */
export function adjustWorkSetRange(
  { workSetMin, workSetMax, source }: SourcedWorkSetRange,
  observationDaysAgo: number | null,
  confidence: ConfidenceLabel,
): SourcedWorkSetRange {
  const limit = (count: number) => clamp(count, 1, maxSetTargets)
  if (confidence !== 'low' && (observationDaysAgo ?? 0) < staleEvidenceAgeDays) {
    return { workSetMin: limit(workSetMin), workSetMax: limit(workSetMax), source }
  }
  const reduced = limit(Math.round((workSetMin + workSetMax) / 2) - 1)
  return { workSetMin: limit(reduced - 1), workSetMax: reduced, source }
}

function resolveTargetRir(options: LoadPrescriptionOptions): TargetRir {
  const targetRirCenter = clamp(options.targetRirCenter ?? 2, 0, 10)
  return {
    targetRirMin: clamp(options.targetRirMin ?? 1, 0, targetRirCenter),
    targetRirMax: clamp(options.targetRirMax ?? 3, targetRirCenter, 10),
    targetRirCenter,
  }
}

function describeRecency(ages: readonly number[], referenceDate: string, options: LoadPrescriptionOptions) {
  const evidenceDaysAgo = [...ages].sort((first, second) => first - second)
  const youngest = evidenceDaysAgo[0] ?? null
  return {
    lastSessionDaysAgo: ageInDays(referenceDate, options.latestSessionDate) ?? youngest,
    lastCapacityObservationDaysAgo: ageInDays(referenceDate, options.latestCapacityObservationDate) ?? youngest,
    relatedExerciseLastSessionDaysAgo: ageInDays(referenceDate, options.latestRelatedExerciseSessionDate),
    evidenceDaysAgo,
    recentEvidenceDayCount14: countAgesUpTo(ages, 14),
    recentEvidenceDayCount28: countAgesUpTo(ages, 28),
    staleEvidenceDayCount35: ages.filter((age) => age >= staleEvidenceAgeDays).length,
  }
}

/** What the lifter can lift now, and the next session's sets. Only for weight and repetitions, with usable evidence. */
export function buildLoadPrescription(
  days: readonly EvidenceDay[],
  unitId: number | null | undefined,
  referenceDate: string,
  defaultWorkSets: number | null | undefined,
  options: LoadPrescriptionOptions = {},
): LoadPrescriptionSummary | null {
  const usualWorkSets = workSetRangeFromHistory(days, unitId, referenceDate, defaultWorkSets)
  if (!usualWorkSets) return null
  const ranked = distinctBy(rankEvidenceDays(days.filter(isUsableEvidenceDay), referenceDate), ({ day }) => day.dayId)
  const best = ranked.slice(0, bestEvidenceDayCount)
  const reps = repRangeFromHistory(
    best.map(({ day, score, daysAgo }) => ({ reps: day.repetitions, score, daysAgo })),
    options,
  )
  if (best.length === 0 || !reps) return null

  const recency = describeRecency(best.map(({ daysAgo }) => daysAgo).filter(isPresent), referenceDate, options)
  const observationDaysAgo = recency.lastCapacityObservationDaysAgo
  const confidenceLabel = capacityConfidence(best.length, observationDaysAgo, recency.evidenceDaysAgo)
  const readiness = readinessFactor(observationDaysAgo, confidenceLabel, recency.relatedExerciseLastSessionDaysAgo)
  const capacity = estimateCapacity(best, confidenceLabel, readiness)
  const workSets = adjustWorkSetRange(usualWorkSets, observationDaysAgo, confidenceLabel)
  const targetRir = resolveTargetRir(options)
  const floorLoad = options.calisthenics ? options.minimumSuggestedWeight : 0

  return {
    setTargets: buildSetTargets({
      ...options,
      ...reps,
      ...workSets,
      ...capacity,
      ...targetRir,
      readinessAdjustedOneRm: capacity.capacityOneRm,
      lastCapacityObservationDaysAgo: observationDaysAgo,
      confidenceLabel,
      minimumSuggestedWeight: isPositiveNumber(floorLoad) ? floorLoad : 0,
    }),
    ...capacity,
    basedOnDayCount: best.length,
    totalHistoryDayCount: Math.max(ranked.length, options.totalHistoryDayCount ?? 0),
    ...recency,
    confidenceLabel,
    repRangeSource: reps.source,
    workSetRangeSource: workSets.source,
    ...targetRir,
  }
}

/** The prescription as it stood before a day or session, which must not be judged by its own sets or later ones. */
export function buildLoadPrescriptionAsOf(
  evidence: EvidenceHistory,
  unitId: number | null | undefined,
  date: string,
  defaultWorkSets: number | null | undefined,
  { excludedDayId, referenceSession, ...options }: LoadPrescriptionAsOfOptions = {},
): LoadPrescriptionSummary | null {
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
  return buildLoadPrescription(seen, unitId, date, defaultWorkSets, {
    ...options,
    totalHistoryDayCount: isDue(evidence.latestSessionDate)
      ? evidence.totalHistoryDayCount - leftOut.filter(isUsableEvidenceDay).length
      : 0,
    latestSessionDate: latestDate(evidence.latestSessionDate, () => true),
    latestCapacityObservationDate: latestDate(evidence.latestCapacityObservationDate, (day) =>
      isPositiveNumber(day.capacityOneRm),
    ),
  })
}
