import { canonicalHash } from '@/domain/basics/canonical-hash'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { defaultStrengthPrescription, deloadTargetRir } from '@/domain/plans/default-prescription'
import type {
  ActiveProgramExercise,
  ActiveTemplateExercise,
  FreeSessionSegment,
  PlannedExerciseIdentity,
  PlannedExerciseInstance,
} from '@/domain/plans/planned-exercise-types'
import { isUnitId, type UnitId } from '@/domain/units/tracking-types'
import {
  dividePlannedExercise,
  type PlannedExerciseSplitResult,
  type PlannedExerciseSwapResult,
  splitPlannedExercise,
  swapPlannedExerciseDrill,
} from './planned-exercise-edits'

interface Replacement {
  replacementDrill: Pick<DrillRecord, 'id' | 'unitId' | 'restProfileKey' | 'movementPattern'>
  replacementLabel: string
}

export interface ReplaceDrillInput<Exercise> extends Replacement {
  exercises: readonly Exercise[]
  sourceExerciseInstanceId: string
  sourceDrillId: number
}

export interface ContinueWithDrillInput<Exercise> extends Replacement {
  exercises: readonly Exercise[]
  sourceExerciseInstanceId: string
  /** Work sets logged on the instance today. */
  completedWorkSetCount: number
}

export interface ContinueFreeSegmentInput extends Replacement {
  exercises: readonly FreeSessionSegment[]
  /** Need not be in the list: a drill that was logged freely has no segment yet. */
  source: FreeSessionSegment
  completedWorkSetCount: number
}

type Retarget<Exercise> = (exercise: Exercise, replacement: Replacement) => Exercise

export function requireUnitId(value: unknown): UnitId {
  if (!isUnitId(value)) throw new Error(`Invalid exercise unitId ${String(value)}`)
  return value
}

export function replaceProgramSessionDrill(
  input: ReplaceDrillInput<ActiveProgramExercise>,
): PlannedExerciseSwapResult<ActiveProgramExercise> {
  return replaceDrill(input, withProgramDrill)
}

export function replaceTemplateSessionDrill(
  input: ReplaceDrillInput<ActiveTemplateExercise>,
): PlannedExerciseSwapResult<ActiveTemplateExercise> {
  return replaceDrill(input, withTemplateDrill)
}

export function replaceFreeSegmentDrill(
  input: ReplaceDrillInput<FreeSessionSegment>,
): PlannedExerciseSwapResult<FreeSessionSegment> {
  return replaceDrill(input, withDrill)
}

export function continueProgramExerciseWithDrill(
  input: ContinueWithDrillInput<ActiveProgramExercise>,
): PlannedExerciseSplitResult<ActiveProgramExercise> {
  return continueWithDrill(input, withProgramDrill)
}

export function continueTemplateExerciseWithDrill(
  input: ContinueWithDrillInput<ActiveTemplateExercise>,
): PlannedExerciseSplitResult<ActiveTemplateExercise> {
  return continueWithDrill(input, withTemplateDrill)
}

/** An open-ended segment splits into two open-ended ones. */
export function continueFreeSegmentWithDrill(
  input: ContinueFreeSegmentInput,
): PlannedExerciseSplitResult<FreeSessionSegment> {
  const { source, completedWorkSetCount } = input
  const { sourceExerciseInstanceId, sets } = source
  const isListed = input.exercises.some((segment) => segment.sourceExerciseInstanceId === sourceExerciseInstanceId)
  const exercises = isListed ? input.exercises : [...input.exercises, source]
  const request = {
    exercises,
    sourceExerciseInstanceId,
    completedWorkSetCount,
    replacementDrillId: input.replacementDrill.id,
  }

  return dividePlannedExercise(request, (_, identity) => {
    if (sets !== null && completedWorkSetCount >= sets) return null
    const continuation = withDrill({ ...source, ...identity }, input)
    if (sets === null) return [{ ...source }, continuation]
    return [
      { ...source, sets: completedWorkSetCount },
      { ...continuation, sets: sets - completedWorkSetCount },
    ]
  })
}

function replaceDrill<Exercise extends PlannedExerciseIdentity>(
  input: ReplaceDrillInput<Exercise>,
  retarget: Retarget<Exercise>,
): PlannedExerciseSwapResult<Exercise> {
  return swapPlannedExerciseDrill({
    ...input,
    replacementDrillId: input.replacementDrill.id,
    replace: (source) => retarget(source, input),
  })
}

function continueWithDrill<Exercise extends PlannedExerciseInstance>(
  input: ContinueWithDrillInput<Exercise>,
  retarget: Retarget<Exercise>,
): PlannedExerciseSplitResult<Exercise> {
  return splitPlannedExercise({
    ...input,
    replacementDrillId: input.replacementDrill.id,
    freezeSource: (source, sets) => withFreshRevision({ ...source, sets }),
    buildContinuation: (source, identity, sets) =>
      retarget({ ...source, ...identity, sets, carriedCompletedWorkSetCount: 0 }, input),
  })
}

function withDrill<Exercise extends PlannedExerciseIdentity>(
  exercise: Exercise,
  { replacementDrill, replacementLabel }: Replacement,
): Exercise {
  return {
    ...exercise,
    drillId: replacementDrill.id,
    drillLabel: replacementLabel,
    unitId: requireUnitId(replacementDrill.unitId),
  }
}

/** The repetitions belong to the slot and stay; load and RIR belonged to the old drill. */
export function withProgramDrill(exercise: ActiveProgramExercise, replacement: Replacement): ActiveProgramExercise {
  const replaced = withDrill(exercise, replacement)
  const prescription = defaultStrengthPrescription(replacement.replacementDrill)
  if (!prescription) throw new Error(`Replacement drill ${replaced.drillId} has no strength RIR target`)
  // An easier week stays one, whatever the exercise.
  const isEasierWeek = exercise.targetRirMin === deloadTargetRir && exercise.targetRirMax === deloadTargetRir
  const { targetRirMin, targetRirMax } = isEasierWeek ? exercise : prescription
  return withFreshRevision<ActiveProgramExercise>({
    ...replaced,
    targetRirMin,
    targetRirMax,
    nextSuggestedWeight: null,
    loadTargetState: 'manual_required',
  })
}

/**
 * The loads, what carried them and the history that they came from belonged to the old drill. A lift that takes the place
 * of a round, which has no range of repetitions, gets its usual one: without any it would have no sets to suggest.
 */
export function withTemplateDrill(exercise: ActiveTemplateExercise, replacement: Replacement): ActiveTemplateExercise {
  const usual = defaultStrengthPrescription(replacement.replacementDrill)
  return withFreshRevision<ActiveTemplateExercise>({
    ...withDrill(exercise, replacement),
    repMin: exercise.repMin ?? usual?.repMin ?? null,
    repMax: exercise.repMax ?? usual?.repMax ?? null,
    targetRir: exercise.targetRir ?? usual?.targetRir ?? null,
    optionalLoadEquipmentKey: null,
    suggestedWeight: null,
    suggestedWeightMin: null,
    suggestedWeightMax: null,
    setTargets: [],
    loadConfidence: 'none',
    historyStatus: 'new_to_user',
    reasonCodes: [],
    loadTargetState: 'manual_required',
  })
}

/** The old revision is blanked first, so that equal instances get equal revisions however they came about. */
export function withFreshRevision<Exercise extends PlannedExerciseInstance>(exercise: Exercise): Exercise {
  return { ...exercise, sourceRevision: canonicalHash({ ...exercise, sourceRevision: '' }) }
}
