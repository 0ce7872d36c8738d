import { isPositiveNumber, isPositiveSafeInteger } from '@/domain/basics/unknown-values'
import type { ConfidenceLabel } from '@/domain/muscles/muscle-scores'
import type {
  ActiveProgramExercise,
  ActiveTemplateExercise,
  LoadTargetState,
} from '@/domain/plans/planned-exercise-types'
import type { RepRange, SetTarget, TargetRir } from '@/domain/prescription/prescription-types'
import { enteredLoadWindow, type LoadWindow } from '../load-target'
import type { PrescriptionSource } from '../prescription-input-types'
import type { PrescriptionReasonCode, PrescriptionTarget, SuggestionBasis, WorkSetGoal } from '../prescription-types'

/** The figures of a planned exercise, whichever plan it comes from. */
export type PlannedFigures = Partial<ActiveProgramExercise> & Partial<ActiveTemplateExercise>

/** What the day's plan asks of a drill, fitted to the equipment. */
export interface SourceTarget {
  target: PrescriptionTarget
  confidence: ConfidenceLabel
  basis: SuggestionBasis
  reasonCodes: PrescriptionReasonCode[]
  optionalSetNumbers: ReadonlySet<number>
}

const basisKinds = {
  program: 'authoritative_program',
  template: 'authoritative_template',
  free_session: 'authoritative_suggestion',
} as const

export function validFreeSessionSetTargets(source: PrescriptionSource): SetTarget[] {
  if (source.kind !== 'free_session') return []
  return (source.plannedExercise?.setTargets ?? [])
    .filter(
      ({ setNumber, targetReps, suggestedWeightMin, suggestedWeightMax }) =>
        isPositiveSafeInteger(setNumber) &&
        [targetReps, suggestedWeightMin, suggestedWeightMax].every(isPositiveNumber),
    )
    .sort((first, second) => first.setNumber - second.setNumber)
}

/** From the least to the greatest of the counts that are known; null when none is. */
export function spanOfRepetitions(counts: readonly (number | null | undefined)[]): RepRange | null {
  const known = counts.filter(isPositiveNumber)
  return known.length > 0 ? { repMin: Math.min(...known), repMax: Math.max(...known) } : null
}

export function plannedRepRange(planned: PlannedFigures): RepRange | null {
  const low = [planned.nextRepMin, planned.repMin, planned.suggestedRepetitions].find(isPositiveNumber)
  const high = [planned.nextRepMax, planned.repMax, planned.suggestedRepetitions].find(isPositiveNumber)
  return low && high ? spanOfRepetitions([low, high]) : null
}

/** In the space in which the plan stores its loads. */
export function plannedLoadWindow(planned: PlannedFigures): LoadWindow {
  const suggestedKg = planned.nextSuggestedWeight ?? planned.suggestedWeight ?? null
  return {
    minimumKg: planned.suggestedWeightMin ?? suggestedKg,
    maximumKg: planned.suggestedWeightMax ?? suggestedKg,
    suggestedKg,
  }
}

/** The sets of the plan that were not done on an earlier day. */
export function setsLeftOf(plannedCount: number, planned: PlannedFigures): number {
  return Math.max(0, plannedCount - Math.max(0, Math.round(planned.carriedCompletedWorkSetCount ?? 0)))
}

export function isDeload(source: PrescriptionSource): boolean {
  return source.kind === 'program' && source.session.phase === 'deload'
}

export function loadTargetStateOf(source: PrescriptionSource): LoadTargetState {
  return source.kind === 'free_session' ? 'authoritative' : source.loadTargetState
}

/** The RIR range with its centre; null when either end is missing. */
export function completeRirRange({
  targetRirMin,
  targetRirMax,
}: Pick<WorkSetGoal, 'targetRirMin' | 'targetRirMax'>): TargetRir | null {
  if (targetRirMin === null || targetRirMax === null) return null
  return { targetRirMin, targetRirMax, targetRirCenter: Math.round((targetRirMin + targetRirMax) / 2) }
}

function loadGuidanceOf({ load, manualStartLoadRequired }: PrescriptionTarget): SuggestionBasis['loadGuidance'] {
  if (manualStartLoadRequired) return 'manual'
  if (!load) return 'not_applicable'
  return enteredLoadWindow(load).suggestedKg === null ? 'narrow_range' : 'exact'
}

export function suggestionBasisOf(source: PrescriptionSource, target: PrescriptionTarget): SuggestionBasis {
  return { kind: basisKinds[source.kind], supportingSessionCount: null, loadGuidance: loadGuidanceOf(target) }
}
