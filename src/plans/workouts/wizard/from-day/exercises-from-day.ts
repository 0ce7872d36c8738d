import { groupBy, isPresent } from '@/domain/basics/lists'
import { isPositiveNumber } from '@/domain/basics/unknown-values'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { ActiveProgramExercise, ActiveTemplateExercise } from '@/domain/plans/planned-exercise-types'
import type { SessionTemplateExercise } from '@/domain/plans/template-types'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { isWarmupSet } from '@/domain/sets/rir-scale'
import { sortLoggedSets } from '@/domain/sets/set-order'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { buildLoadModel, convertLoadSpace, prescriptionLoadSpace, resolveLoadMode } from '@/domain/units/load-modes'
import { loadValueToKg, totalLoadKg } from '@/domain/units/load-value'
import { isUnitId, trackingModeForUnit, type UnitId } from '@/domain/units/tracking-types'
import { normalizeMinuteSecond, templateConditioningGoal } from '@/planning/drafts/conditioning-targets'
import { programExerciseDefaultTargets } from '@/planning/drafts/program-draft-exercises'

type SourceDay = Pick<
  TrainingDay,
  'exercises' | 'ownWeight' | 'freeSessionSuggestion' | 'activeProgramSession' | 'activeTemplateSession'
>
type MaybeDrill = DrillRecord | null
type TargetRange = Pick<SessionTemplateExercise, 'repMin' | 'repMax'>

export interface DrillLookup {
  drillOf: (drillId: number) => MaybeDrill
  nameOf: (drillId: number) => string
}

const noTargets = {
  suggestedWeight: null,
  suggestedRepetitions: null,
  suggestedMeter: null,
  suggestedMinute: null,
  suggestedSecond: null,
} as const

const unitOf = (drill: MaybeDrill, ownUnitId: unknown) => drill?.unitId ?? (isUnitId(ownUnitId) ? ownUnitId : 1)

/** What was done on the day, as a workout to do again; when nothing was, what had been planned. */
export function exercisesFromDay(day: SourceDay, lookup: DrillLookup): SessionTemplateExercise[] {
  const setsByDrill = groupBy(sortLoggedSets(day.exercises), ({ drillId }) => drillId)
  const done = Array.from(setsByDrill, ([drillId, sets]) => fromSets(drillId, sets, day, lookup)).filter(isPresent)
  if (done.length > 0) return done
  const { activeProgramSession: program, activeTemplateSession: template } = day
  if (program) return program.exercises.filter(keepsSets).map((exercise) => fromProgram(exercise, day, lookup))
  return template?.exercises.filter(keepsSets).map((exercise) => fromTemplate(exercise, lookup)) ?? []
}

/** One that was given up for another after its warm-up keeps none. */
const keepsSets = ({ sets }: { sets: number }) => sets > 0

/**
 * Three sets of 8 make no range to aim for: an exercise of weight and repetitions then takes its usual one. Where that asks
 * for 6 or more, five sets of 5 get one of their own, as their load is too heavy for it.
 */
function rangeToAimFor({ repMin, repMax }: TargetRange, unitId: number, drill: MaybeDrill): TargetRange {
  const isRange = isPresent(repMin) && isPresent(repMax) && repMin < repMax
  if (isRange || !drill || trackingModeForUnit({ unitId }) !== 'weight_reps') return { repMin, repMax }
  const usual = programExerciseDefaultTargets(drill)
  const count = repMin ?? repMax
  const isUsual = !isPresent(count) || (count >= (usual.repMin ?? count) && count <= (usual.repMax ?? count))
  return isUsual
    ? { repMin: usual.repMin ?? repMin, repMax: usual.repMax ?? repMax }
    : { repMin: Math.max(1, count - 1), repMax: count + 1 }
}

function timeTarget(time: { minute: number | null; second: number | null }) {
  const { minute, second } = normalizeMinuteSecond(time.minute, time.second)
  return { suggestedMinute: minute, suggestedSecond: second }
}

/** A round's time is no goal where the day's saved workout asked for a distance or repetitions: a stopwatch ran along. */
function isTimeNoGoal(set: LoggedSet, unitId: UnitId, { activeTemplateSession }: SourceDay): boolean {
  const planned = activeTemplateSession?.exercises.find(({ drillId }) => drillId === set.drillId)
  const goal = planned && templateConditioningGoal(planned, trackingModeForUnit({ unitId }))
  return isPositiveNumber(goal === 'distance' ? set.meter : goal === 'repetitions' && set.repetitions)
}

/**
 * The last work set says how heavy, how far and how long. A round's repetitions are its own too: with a range beside
 * them, some screens would name the one and some the other.
 */
function fromSets(
  drillId: number,
  sets: readonly LoggedSet[],
  day: SourceDay,
  { drillOf, nameOf }: DrillLookup,
): SessionTemplateExercise | null {
  const workSets = sets.filter((set) => !isWarmupSet(set))
  const last = workSets.at(-1)
  if (!last) return null
  const drill = drillOf(drillId)
  const unitId = unitOf(drill, last.unitId)
  const isStrength = trackingModeForUnit({ unitId }) === 'weight_reps'
  const repetitions = isStrength ? workSets.map((set) => set.repetitions).filter(isPositiveNumber) : []
  const counted = { repMin: Math.min(...repetitions), repMax: Math.max(...repetitions) }
  const suggested = day.freeSessionSuggestion?.exercises.find((exercise) => exercise.drillId === drillId)
  const carrier = isPositiveNumber(last.addonLoad?.value) ? last.equipmentLoadSetupSnapshot?.equipmentKey : null
  return {
    drillId,
    drillLabel: nameOf(drillId),
    unitId,
    sets: workSets.length,
    ...rangeToAimFor(repetitions.length > 0 ? counted : { repMin: null, repMax: null }, unitId, drill),
    targetRir: workSets.findLast(({ rir }) => isPresent(rir))?.rir ?? null,
    suggestedWeight: savedLoadOf(last, drill),
    suggestedRepetitions: isStrength ? null : last.repetitions,
    suggestedMeter: last.meter,
    ...timeTarget(isTimeNoGoal(last, unitId, day) ? { minute: null, second: null } : last),
    optionalLoadEquipmentKey: carrier ?? suggested?.optionalLoadEquipmentKey ?? null,
  }
}

/**
 * A saved workout holds the help of an assisted exercise, and the load that is really moved of any other. The body alone is
 * none: who weighs less by the next time would be asked to add the difference to a push-up.
 */
function savedLoadOf(set: LoggedSet, drill: MaybeDrill): number | null {
  const mode = resolveLoadMode(drill)
  if (mode === 'bodyweight' && !isPositiveNumber(set.addonLoad?.value)) return null
  const kg = mode === 'assisted' ? loadValueToKg(set.assistanceLoad) : totalLoadKg(set)
  return isPositiveNumber(kg) ? kg : null
}

function fromProgram(
  exercise: ActiveProgramExercise,
  { ownWeight }: SourceDay,
  { drillOf }: DrillLookup,
): SessionTemplateExercise {
  const { drillId, drillLabel, sets, targetRirMin, targetRirMax, nextSuggestedWeight } = exercise
  const drill = drillOf(drillId)
  const unitId = unitOf(drill, exercise.unitId)
  const next = { repMin: exercise.nextRepMin ?? exercise.repMin, repMax: exercise.nextRepMax ?? exercise.repMax }
  const loads = buildLoadModel(drill, loadValueToKg(ownWeight))
  return {
    ...noTargets,
    drillId,
    drillLabel,
    unitId,
    sets,
    ...rangeToAimFor(next, unitId, drill),
    targetRir: Math.round((targetRirMin + targetRirMax) / 2),
    suggestedWeight: convertLoadSpace(
      isPositiveNumber(nextSuggestedWeight) ? nextSuggestedWeight : null,
      prescriptionLoadSpace('program', loads.mode),
      prescriptionLoadSpace('template', loads.mode),
      loads,
    ),
  }
}

function fromTemplate(exercise: ActiveTemplateExercise, { drillOf }: DrillLookup): SessionTemplateExercise {
  const {
    sourceExerciseInstanceId: _instance,
    plannedSourceExerciseInstanceId: _slot,
    plannedDrillId: _drill,
    plannedSets: _sets,
    continuedFromSourceExerciseInstanceId: _former,
    sourceRevision: _revision,
    loadTargetState: _state,
    carriedCompletedWorkSetCount: _carried,
    ...saved
  } = exercise
  const drill = drillOf(exercise.drillId)
  const unitId = unitOf(drill, exercise.unitId)
  return {
    ...saved,
    unitId,
    ...rangeToAimFor(saved, unitId, drill),
    suggestedRepetitions: trackingModeForUnit({ unitId }) === 'weight_reps' ? null : saved.suggestedRepetitions,
    ...timeTarget({ minute: saved.suggestedMinute, second: saved.suggestedSecond }),
  }
}
