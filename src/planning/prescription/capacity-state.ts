/*
 * Judges how far the evidence for a drill can be used and, if it can, sums it up as a capacity.
 * Gaps in the input end the work early with a state that names the reason. Otherwise today's
 * performed sets are laid over the earlier evidence days and the load prescription is built from
 * both. A summary is handed out only with the states 'ready' and 'tentative'.
 */
import { isPositiveNumber } from '@/domain/basics/unknown-values'
import { defaultStrengthPrescription } from '@/domain/plans/default-prescription'
import { buildEvidenceDays } from '@/domain/prescription/build-evidence-days'
import { overlayLocalEvidence } from '@/domain/prescription/evidence-retention'
import { buildLoadPrescription } from '@/domain/prescription/load-prescription'
import type { LoadPrescriptionSummary } from '@/domain/prescription/prescription-types'
import { maxAskedRepetitions, maxTellingRir } from '@/domain/sets/rir-scale'
import { drillLoadingOf } from './drill-loading'
import { performedSetsOf } from './performed-sets'
import type { DayObservation, ExercisePrescriptionInput } from './prescription-input-types'
import type { CapacityState } from './prescription-types'

/**
 * The first problem found decides the state, so incomplete evidence is reported before a stale
 * source, and the day's own observations come last. Cached data passes only if the input allows
 * it.
 */
function unusableStateOf(input: ExercisePrescriptionInput): 'invalid' | 'missing' | 'stale' | null {
  if (input.evidenceState !== 'complete') return input.evidenceState
  if (input.evidenceDays === null) return 'missing'
  const isAllowedCache = input.sourceFreshness === 'cached' && input.allowCachedCapacityEvidence
  if (input.sourceFreshness !== 'fresh' && !isAllowedCache) return 'stale'
  return input.dayObservationState === 'complete' ? null : input.dayObservationState
}

/** A set that left less than asked may count as if it had left that. A saved workout may ask for less than usual. */
function askedRirOf({ source }: ExercisePrescriptionInput, usualRir: number | undefined): number | undefined {
  // With a usual value of 2, a saved 1 gives 1, while a saved 3 stays at 2. Without a usual value
  // the saved one isn't used.
  const savedRir = source.kind === 'template' ? source.plannedExercise.targetRir : null
  return savedRir === null || usualRir === undefined ? usualRir : Math.min(savedRir, usualRir)
}

function summarizeWithTodaysSets(input: ExercisePrescriptionInput): LoadPrescriptionSummary | null {
  const { drill, dayId, dayDate, referenceDate, evidenceDays } = input
  // The comparison is strict, so evidence from today itself isn't history. When the evidence days
  // are null or hold no earlier date, every set of the drill counts, however light.
  const hasHistory = evidenceDays?.some(({ date }) => date < dayDate)
  // A light set to warm up would outweigh what earlier workouts have shown. Without any, it is better than nothing.
  const isTelling = ({ rir, repetitions }: DayObservation) =>
    !hasHistory || (rir ?? 0) <= maxTellingRir || (repetitions ?? 0) >= maxAskedRepetitions
  // Sets of other drills are left out, and each remaining one gets today's id, the same id that is
  // named as replaced below.
  const todaysSets = performedSetsOf(input)
    .filter((set) => set.drillId === drill.id && isTelling(set))
    .map((set) => ({ ...set, dayId }))
  // Today is given as replaced by both id and date, so that its sets from the input take the place
  // of a stored version of the same day instead of adding to it.
  const { starterEvidenceDays, ...history } = overlayLocalEvidence(
    {
      starterEvidenceDays: evidenceDays ?? [],
      totalHistoryDayCount: input.totalHistoryDayCount,
      latestSessionDate: input.evidenceLatestSessionDate,
      latestCapacityObservationDate: input.evidenceLatestCapacityObservationDate,
    },
    { replacementEvidenceDays: buildEvidenceDays(todaysSets), replacedDayIds: [dayId], replacedDates: [input.dayDate] },
    referenceDate,
  )
  const defaults = defaultStrengthPrescription(drill)
  // Later keys win over the spread ones. A drill without strength defaults passes undefined for
  // the repetition and effort targets.
  return buildLoadPrescription(starterEvidenceDays, drill.unitId, referenceDate, defaults?.sets, {
    ...drillLoadingOf(input).prescribedDrill,
    ...history,
    defaultRepMin: defaults?.repMin,
    defaultRepMax: defaults?.repMax,
    targetRirMin: defaults?.targetRirMin,
    targetRirMax: defaults?.targetRirMax,
    targetRirCenter: askedRirOf(input, defaults?.targetRir),
    latestRelatedExerciseSessionDate: input.evidenceLatestRelatedExerciseSessionDate,
  })
}

/** The drill's one-repetition maximum band from earlier sessions and today's sets, when that evidence can be trusted. */
export function buildCapacityState(input: ExercisePrescriptionInput): CapacityState {
  const { evidenceSnapshotKey, evidenceSourceMutationRevision } = input
  // The snapshot key and revision go into every result, also the unusable ones, so a state can be
  // traced to its evidence.
  const origin = { evidenceSnapshotKey, evidenceSourceMutationRevision }
  const unusableState = unusableStateOf(input)
  if (unusableState) return { ...origin, state: unusableState, summary: null }

  const summary = summarizeWithTodaysSets(input)
  // A capacity of zero counts as no capacity, and the summary is then dropped even though one was
  // built.
  if (!summary || !isPositiveNumber(summary.capacityOneRm))
    return { ...origin, state: 'insufficient_history', summary: null }
  return { ...origin, state: summary.capacitySupport === 'tentative' ? 'tentative' : 'ready', summary }
}
