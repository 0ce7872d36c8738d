/*
 * Turns a drill's evidence days into a one-repetition maximum with bounds and the set targets
 * built from it. The history gives a usual set count, then a capacity assessment, then a
 * repetition range, and a missing result at any of these steps ends in null. After that the set
 * count is cut for weak evidence and the effort targets are put in order, and the same values go
 * to the set builder and into the summary. The as-of variant narrows the history to a cutoff
 * first, then takes the same path.
 */
import { clamp } from '../basics/numbers'
import { isPositiveNumber } from '../basics/unknown-values'
import type { ConfidenceLabel } from '../muscles/muscle-scores'
import {
  type AskedEffort,
  assessCapacity,
  defaultTargetRir,
  type EvidenceCutoff,
  evidenceAsOf,
  type HistoryFacts,
} from './capacity-assessment'
import type { EvidenceDay, EvidenceHistory } from './evidence-days'
import { staleEvidenceAgeDays } from './evidence-weights'
import {
  type DefaultRepRange,
  repRangeFromHistory,
  type SourcedWorkSetRange,
  workSetRangeFromHistory,
} from './history-ranges'
import type { LoadPrescriptionSummary, TargetRir } from './prescription-types'
import type { PrescribedDrill } from './set-load-target'
import { maxSetTargets } from './set-target-reps'
import { buildSetTargets } from './set-targets'

export interface LoadPrescriptionOptions extends PrescribedDrill, DefaultRepRange, HistoryFacts, AskedEffort {
  /**
   * Null or missing falls back to 1; the result is then held between 0 and the centre.
   */
  targetRirMin?: number | null
  targetRirMax?: number | null
}

/** Fewer sets when the evidence is thin or the lifter has been away. */
export function adjustWorkSetRange(
  { workSetMin, workSetMax, source }: SourcedWorkSetRange,
  observationDaysAgo: number | null,
  confidence: ConfidenceLabel,
): SourcedWorkSetRange {
  const limit = (count: number) => clamp(count, 1, maxSetTargets)
  // An unknown age counts as 0 days, so then low confidence alone can reduce the sets.
  if (confidence !== 'low' && (observationDaysAgo ?? 0) < staleEvidenceAgeDays) {
    return { workSetMin: limit(workSetMin), workSetMax: limit(workSetMax), source }
  }
  // A usual 3 to 4 sets has the rounded middle 4, so it becomes 2 to 3. A usual 1 to 1 would fall
  // to 0, and the limit keeps it at 1 to 1.
  const reduced = limit(Math.round((workSetMin + workSetMax) / 2) - 1)
  return { workSetMin: limit(reduced - 1), workSetMax: reduced, source }
}

function resolveTargetRir(options: LoadPrescriptionOptions): TargetRir {
  // The centre is settled first because it bounds the other two: with a centre of 5, the default
  // maximum of 3 is raised to 5, and with a centre of 0, the default minimum of 1 drops to 0.
  const targetRirCenter = clamp(options.targetRirCenter ?? defaultTargetRir, 0, 10)
  return {
    targetRirMin: clamp(options.targetRirMin ?? 1, 0, targetRirCenter),
    targetRirMax: clamp(options.targetRirMax ?? 3, targetRirCenter, 10),
    targetRirCenter,
  }
}

/** More than this in one workout is a reserve that was guessed, or a slip of the finger. */
const mostGainOfWorkout = 1.05

/** What the lifter can lift now, and the next session's sets. Only for weight and repetitions, with usable evidence. */
export function buildLoadPrescription(
  days: readonly EvidenceDay[],
  unitId: number | null | undefined,
  referenceDate: string,
  defaultWorkSets: number | null | undefined,
  options: LoadPrescriptionOptions = {},
): LoadPrescriptionSummary | null {
  const usualWorkSets = workSetRangeFromHistory(days, unitId, referenceDate, defaultWorkSets)
  const assessment = usualWorkSets && assessCapacity(days, referenceDate, options)
  if (!assessment) return null
  const { best, latestOneRm, recency, confidenceLabel, totalHistoryDayCount } = assessment
  const meanOneRm = assessment.capacity.evidenceOneRm
  // The body is no lighter for who has got stronger lately, so its repetitions have to follow.
  const evidenceOneRm = options.calisthenics ? clamp(latestOneRm, meanOneRm, mostGainOfWorkout * meanOneRm) : meanOneRm
  // For calisthenics with a mean of 100 kg, a latest workout of 110 gives 105 here and one of 90
  // gives 100. The capacity and its bounds stay as assessed.
  const capacity = { ...assessment.capacity, evidenceOneRm }
  const reps = repRangeFromHistory(
    best.map(({ day, score, daysAgo }) => ({ reps: day.repetitions, score, daysAgo })),
    options,
  )
  if (!reps) return null

  const observationDaysAgo = recency.lastCapacityObservationDaysAgo
  const workSets = adjustWorkSetRange(usualWorkSets, observationDaysAgo, confidenceLabel)
  const targetRir = resolveTargetRir(options)
  // For other drills a minimum in the options is ignored and the floor is 0.
  const floorLoad = options.calisthenics ? options.minimumSuggestedWeight : 0

  // Later spreads win, so the resolved effort and floor replace the nullable ones in the options.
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
    latestOneRm,
    basedOnDayCount: best.length,
    totalHistoryDayCount,
    ...recency,
    confidenceLabel,
    repRangeSource: reps.source,
    workSetRangeSource: workSets.source,
    ...targetRir,
  }
}

/** The prescription as it stood before a day or session. */
export function buildLoadPrescriptionAsOf(
  evidence: EvidenceHistory,
  unitId: number | null | undefined,
  date: string,
  defaultWorkSets: number | null | undefined,
  { excludedDayId, referenceSession, ...options }: LoadPrescriptionOptions & EvidenceCutoff = {},
): LoadPrescriptionSummary | null {
  const { days, facts } = evidenceAsOf(evidence, date, { excludedDayId, referenceSession })
  // The facts come last, so those of the cutoff override any the caller passed under the same
  // names.
  return buildLoadPrescription(days, unitId, date, defaultWorkSets, { ...options, ...facts })
}
