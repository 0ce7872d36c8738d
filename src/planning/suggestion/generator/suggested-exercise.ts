/*
 * Turns a picked drill and its normalized history into a prescribed exercise. The usual dose takes
 * its number of sets from the history's targets where there are any, and from the drill's defaults
 * otherwise; the light dose cuts sets and repetitions down by fixed limits. The dose then decides
 * the time estimate, and a usual one with too few sets gets one more. Set targets are copied
 * before they change, so the history stays as it was.
 */
import { clamp } from '@/domain/basics/numbers'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { isMovementPattern } from '@/domain/naming/movement-patterns'
import { defaultStrengthPrescription } from '@/domain/plans/default-prescription'
import type { DrillHistorySummary } from '@/domain/plans/snapshot-types'
import type { SuggestedExercise, SuggestionConfidence } from '@/domain/plans/suggestion-types'
import type { SetTarget } from '@/domain/prescription/prescription-types'
import { weightReps } from '@/domain/units/unit-ids'
import { estimateWorkoutMinutes, type TimedExercise } from '@/planning/time/time-estimate'
import type { SuggestionCandidate } from './candidate-score'
import { hasLoadHistory, normalizeDrillHistorySummary } from './normalized-history'

type PickedDrill = Omit<SuggestionCandidate, 'score' | 'familyKey'>
type Dose = Pick<SuggestedExercise, 'sets' | 'repMin' | 'repMax' | 'targetRir' | 'setTargets'>

export const maxSuggestedSets = 4
/** One is hardly worth its warm-up. Where little is known of a heavy lift yet, its history asks for no more. */
const fewestSets = 2

const reloadLightLimits = { maxSets: 2, repShare: 0.7, minReps: 3, minRir: 5 }

/** An exercise whose drill is unknown is timed by its sets alone. */
export function toTimedExercise(sets: number, drill: DrillRecord | undefined): TimedExercise {
  return {
    sets,
    movementPattern: drill?.movementPattern,
    warmupProfileKey: drill?.warmupProfileKey,
    timeEstimateProfile: drill?.timeEstimateProfile,
  }
}

/** Without a history, which says how many sets there are to do, the drill gets the usual ones, but not above `mostSets`. */
export function buildSuggestedExercise(pick: PickedDrill, mostSets = maxSuggestedSets): SuggestedExercise {
  const { drill, history, reloadLight } = pick
  const dose = reloadLight ? lightDose(pick) : usualDose(pick, mostSets)
  // The dose is spread after the history because it carries the renumbered set targets and the
  // adjusted RIR; the other order would bring back the old ones. The minutes are for this exercise
  // alone, with any warm-up of its own, which a whole workout counts only once per main movement.
  const exercise: SuggestedExercise = {
    drillId: drill.id,
    ...history,
    ...dose,
    recoveryStatus: reloadLight ? 'caution' : pick.recoveryStatus,
    estimatedMinutes: estimateWorkoutMinutes([toTimedExercise(dose.sets, drill)]),
    movementPattern: isMovementPattern(drill.movementPattern) ? drill.movementPattern : null,
    reasonCodes: [...pick.reasonCodes],
    confidence: confidenceOf(pick),
  }
  // A light reload may stay at a single set, which the minimum would otherwise raise to two.
  return reloadLight || exercise.sets >= fewestSets ? exercise : addOneSuggestedSet(exercise, drill)
}

/** One drill prescribed from its history as if it had been suggested; null unless it counts weight and repetitions. */
export function buildSingleDrillSuggestion(
  drill: DrillRecord,
  summary: DrillHistorySummary | null | undefined,
): SuggestedExercise | null {
  if (drill.unitId !== weightReps) return null
  const history = normalizeDrillHistorySummary(summary)
  return buildSuggestedExercise({
    drill,
    history,
    recoveryStatus: 'allowed',
    reloadLight: false,
    reasonCodes: hasLoadHistory({ history }) ? ['history_ready_with_load'] : [],
  })
}

/** The next optional set becomes required; without one the last set is done once more. */
export function addOneSuggestedSet(exercise: SuggestedExercise, drill: DrillRecord): SuggestedExercise {
  const sets = exercise.sets + 1
  const setTargets = [...exercise.setTargets]
  const next = setTargets[exercise.sets]
  const last = setTargets.at(-1)
  // Sets count from one and indexes from zero, so index `exercise.sets` holds the target after the
  // required ones; this relies on required targets standing before optional ones. With 2 of 3
  // required, the third becomes required; a single target is copied as number 2. Without targets
  // only the count grows.
  if (next) setTargets[exercise.sets] = { ...next, optional: false }
  else if (last) setTargets.push({ ...last, setNumber: sets, optional: false })
  return { ...exercise, sets, setTargets, estimatedMinutes: estimateWorkoutMinutes([toTimedExercise(sets, drill)]) }
}

function defaultDose({ drill, history }: PickedDrill): Omit<Dose, 'setTargets'> {
  const defaults = defaultStrengthPrescription(drill)
  return {
    sets: defaults ? clamp(defaults.sets, 1, maxSuggestedSets) : 0,
    repMin: defaults?.repMin ?? 0,
    repMax: defaults?.repMax ?? 0,
    targetRir: history.targetRir ?? defaults?.targetRir ?? null,
  }
}

function usualDose(pick: PickedDrill, mostSets: number): Dose {
  const dose = defaultDose(pick)
  const setTargets = renumbered(pick.history.setTargets)
  const requiredCount = setTargets.filter((target) => !target.optional).length
  // Required targets count first; if all are optional, all of them count. `mostSets` matters only
  // where there are no targets. Two required targets and an optional one give 2 sets.
  return { ...dose, setTargets, sets: requiredCount || setTargets.length || Math.min(mostSets, dose.sets) }
}

function lightDose(pick: PickedDrill): Dose {
  const { maxSets, repShare, minReps, minRir } = reloadLightLimits
  const dose = defaultDose(pick)
  // One set fewer than the default, but from 1 to 2: a default of 3 gives 2, and one of 0 still
  // gives 1.
  const sets = clamp(dose.sets - 1, 1, maxSets)
  const setTargets = renumbered(pick.history.setTargets.slice(0, sets)).map((target) => ({
    ...target,
    optional: false,
  }))
  // The share is rounded and kept at 3 or more, and the upper bound never falls below the lower: 8
  // to 12 repetitions become 6 to 8.
  const repMin = Math.max(minReps, Math.round(repShare * dose.repMin))
  // A history with fewer targets than `sets` lowers the count to match them. An unknown RIR stays
  // null instead of turning into the minimum.
  return {
    sets: setTargets.length || sets,
    setTargets,
    repMin,
    repMax: Math.max(repMin, Math.round(repShare * dose.repMax)),
    targetRir: dose.targetRir === null ? null : Math.max(minRir, dose.targetRir),
  }
}

function renumbered(targets: readonly SetTarget[]): SetTarget[] {
  return targets.map((target, index) => ({ ...target, setNumber: index + 1 }))
}

function confidenceOf({ reloadLight, history: { loadConfidence } }: PickedDrill): SuggestionConfidence {
  return reloadLight || loadConfidence === 'none' ? 'low' : loadConfidence
}
