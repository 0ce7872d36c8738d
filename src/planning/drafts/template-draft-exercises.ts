import { isPresent } from '@/domain/basics/lists'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { TemplateExerciseChoice } from '@/domain/plans/template-draft-types'
import type { SessionTemplateExercise } from '@/domain/plans/template-types'
import { type TrackingMode, trackingModeForUnit } from '@/domain/units/tracking-types'
import { weightReps } from '@/domain/units/unit-ids'
import { programExerciseDefaultTargets } from './program-draft-exercises'

type CarriedTarget =
  'suggestedWeight' | 'suggestedRepetitions' | 'suggestedMeter' | 'suggestedMinute' | 'suggestedSecond'

const carriedTargets: Readonly<Record<TrackingMode, readonly CarriedTarget[]>> = {
  weight_reps: ['suggestedWeight'],
  time_distance: ['suggestedMeter', 'suggestedMinute', 'suggestedSecond'],
  time_only: ['suggestedMinute', 'suggestedSecond'],
  reps_only: ['suggestedRepetitions'],
  reps_time: ['suggestedRepetitions', 'suggestedWeight', 'suggestedMinute', 'suggestedSecond'],
  weight_distance_time: ['suggestedWeight', 'suggestedMeter', 'suggestedMinute', 'suggestedSecond'],
}

const addedExerciseSets = 3

/** The drill as an exercise of a saved workout, with those targets of `source` that fit how it is tracked. */
export function buildTemplateExercise(
  source: Partial<SessionTemplateExercise>,
  drill: DrillRecord,
  drillLabel: string,
): SessionTemplateExercise {
  const targets = programExerciseDefaultTargets(drill, source)
  const carried = carriedTargets[trackingModeForUnit(drill)]
  const offered = { ...source, suggestedRepetitions: source.suggestedRepetitions ?? source.repMin }
  const carry = (name: CarriedTarget) => (carried.includes(name) ? (offered[name] ?? null) : null)
  return {
    drillId: drill.id,
    drillLabel,
    unitId: drill.unitId,
    ...targets,
    sets: targets.sets ?? 1,
    suggestedWeight: carry('suggestedWeight'),
    suggestedRepetitions: carry('suggestedRepetitions'),
    suggestedMeter: carry('suggestedMeter'),
    suggestedMinute: carry('suggestedMinute'),
    suggestedSecond: carry('suggestedSecond'),
  }
}

/** A drill that the user adds: a strength drill with its default targets, any other with three sets and none. */
export function buildAddedTemplateExercise(drill: DrillRecord, drillLabel: string): SessionTemplateExercise {
  const sets = programExerciseDefaultTargets(drill).sets ?? addedExerciseSets
  return buildTemplateExercise({ sets }, drill, drillLabel)
}

/** The patch that takes every exact load target off an exercise. */
export const noExactLoadTargets = {
  suggestedWeight: null,
  suggestedWeightMin: null,
  suggestedWeightMax: null,
  setTargets: undefined,
  loadConfidence: undefined,
} as const

/** Exact loads hold only for the equipment of one training location. */
export function withoutExactLoadTargets<Exercise extends SessionTemplateExercise>(exercise: Exercise): Exercise {
  const { suggestedWeight, suggestedWeightMin, suggestedWeightMax, setTargets, loadConfidence } = exercise
  const loads = [suggestedWeight, suggestedWeightMin, suggestedWeightMax, setTargets?.[0], loadConfidence]
  if (!loads.some(isPresent)) return exercise
  const stripped: Exercise = { ...exercise, ...noExactLoadTargets }
  delete stripped.setTargets
  delete stripped.loadConfidence
  return stripped
}

export function choiceWithoutExactLoadTargets(choice: TemplateExerciseChoice): TemplateExerciseChoice {
  return {
    ...choice,
    exercise: withoutExactLoadTargets(choice.exercise),
    options: choice.options.map(withoutExactLoadTargets),
  }
}

/** Outside weight and repetitions, a weight that the user enters ends the suggested window. */
export function patchTemplateExercise<Exercise extends SessionTemplateExercise>(
  exercise: Exercise,
  patch: Partial<SessionTemplateExercise>,
): Exercise {
  const endsWindow = exercise.unitId !== weightReps && 'suggestedWeight' in patch
  return { ...exercise, ...(endsWindow && { suggestedWeightMin: null, suggestedWeightMax: null }), ...patch }
}
