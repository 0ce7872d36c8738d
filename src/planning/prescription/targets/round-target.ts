import { isPositiveNumber, isPositiveSafeInteger } from '@/domain/basics/unknown-values'
import { pickAchievableLoad } from '@/domain/equipment/loads/load-picking'
import { type ActiveTemplateExercise, maxPlannedSets } from '@/domain/plans/planned-exercise-types'
import type { RepRange } from '@/domain/prescription/prescription-types'
import { durationSecondsOf } from '@/domain/sets/logged-set'
import { resolveLoadMode } from '@/domain/units/load-modes'
import { type TrackingMode, trackingModeForUnit } from '@/domain/units/tracking-types'
import { drillLoadingOf } from '../drill-loading'
import { buildExternalLoadTarget, hasAnyLoad, mapLoadWindow } from '../load-target'
import type { ExercisePrescriptionInput } from '../prescription-input-types'
import type { LoadTarget, PrescriptionTarget } from '../prescription-types'
import {
  plannedRepRange,
  type SourceTarget,
  setsLeftOf,
  spanOfRepetitions,
  suggestionBasisOf,
} from './planned-exercise'

function roundRepsOf(kind: TrackingMode, planned: ActiveTemplateExercise): RepRange | null {
  if (kind !== 'reps_only' && kind !== 'reps_time') return null
  return spanOfRepetitions([planned.suggestedRepetitions]) ?? plannedRepRange(planned)
}

function roundLoadOf(input: ExercisePrescriptionInput, planned: ActiveTemplateExercise): LoadTarget | null {
  const suggestedKg = planned.suggestedWeight
  if (!isPositiveNumber(suggestedKg)) return null
  const minimumKg = isPositiveNumber(planned.suggestedWeightMin) ? planned.suggestedWeightMin : suggestedKg
  const maximumKg = isPositiveNumber(planned.suggestedWeightMax) ? planned.suggestedWeightMax : suggestedKg

  const { context, weightDisplayMode, equipmentCount } = drillLoadingOf(input)
  const loads = mapLoadWindow({ minimumKg, maximumKg, suggestedKg }, (kg) =>
    pickAchievableLoad(kg, minimumKg, maximumKg, { ...context, calisthenics: false, baseLoad: 0, loadMode: 'weight' }),
  )
  return hasAnyLoad(loads) ? buildExternalLoadTarget(loads, weightDisplayMode, equipmentCount) : null
}

/** The target of a drill that is not tracked by weight and repetitions. Only a saved workout gives one. */
export function buildTemplateRoundTarget(input: ExercisePrescriptionInput): SourceTarget | null {
  const { drill, source } = input
  const kind = trackingModeForUnit(drill)
  if (source.kind !== 'template' || kind === 'weight_reps') return null
  const planned = source.plannedExercise
  if (planned.drillId !== drill.id || planned.unitId !== drill.unitId) return null
  if (!isPositiveSafeInteger(planned.sets) || planned.sets > maxPlannedSets) return null

  const reps = roundRepsOf(kind, planned)
  const seconds = durationSecondsOf({ minute: planned.suggestedMinute, second: planned.suggestedSecond })
  const tracksDistance = kind === 'time_distance' || kind === 'weight_distance_time'
  const carriesLoad = kind === 'weight_distance_time' || (kind === 'reps_time' && resolveLoadMode(drill) === 'weight')
  const load = carriesLoad && source.loadTargetState === 'authoritative' ? roundLoadOf(input, planned) : null
  const target: PrescriptionTarget = {
    kind,
    plannedWorkSetCount: setsLeftOf(planned.sets, planned),
    repMin: reps?.repMin ?? null,
    repMax: reps?.repMax ?? null,
    durationSeconds: kind !== 'reps_only' && seconds > 0 ? seconds : null,
    distanceMeters: tracksDistance && isPositiveNumber(planned.suggestedMeter) ? planned.suggestedMeter : null,
    targetRirMin: null,
    targetRirMax: null,
    load,
    manualStartLoadRequired: carriesLoad && !load,
  }
  return {
    target,
    confidence: 'high',
    basis: suggestionBasisOf(source, target),
    reasonCodes: ['source:template', 'authored_round_target'],
    optionalSetNumbers: new Set(),
  }
}
