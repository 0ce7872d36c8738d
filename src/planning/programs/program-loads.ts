import { isIsoDate } from '@/domain/basics/calendar-dates'
import { isPresent } from '@/domain/basics/lists'
import { clamp, sumOf } from '@/domain/basics/numbers'
import { isPositiveNumber } from '@/domain/basics/unknown-values'
import type { LoadContext } from '@/domain/equipment/loads/load-context'
import { pickAchievableLoad } from '@/domain/equipment/loads/load-picking'
import type { ProgramSessionExercise } from '@/domain/plans/program-types'
import { buildLoadPrescriptionAsOf } from '@/domain/prescription/load-prescription'
import type { RepRange, TargetRir } from '@/domain/prescription/prescription-types'
import { findSetLoadTarget } from '@/domain/prescription/set-load-target'
import { weightForRepMax } from '@/domain/sets/one-rep-max'
import { maxAskedRepetitions } from '@/domain/sets/rir-scale'
import { convertLoadSpace, type LoadModel } from '@/domain/units/load-modes'
import { type LoadedExercise, type LocationLoadOptions, programLoadContext } from '../progression/load-steps'
import { type CapacityEvidenceSource, findCapacityEvidence } from './capacity-evidence'

const defaultPreferredReps = 8
const lightestLoadKg = 0.01

type RepBounds = Pick<ProgramSessionExercise, 'repMin' | 'repMax'>
type PrescribedExercise = LoadedExercise &
  RepBounds &
  Pick<ProgramSessionExercise, 'sets' | 'targetRirMin' | 'targetRirMax'>

export interface ProgramLoadSuggestion {
  /** Kilograms as the user enters them: the added load of a bodyweight drill, the assistance of an assisted one. */
  suggestedWeight: number | null
  /** The repetitions that the load was chosen for. */
  targetReps: number | null
}

export interface ProgramLoadOptions extends LocationLoadOptions {
  /** The exercise's load mode without a body-weight share when absent. */
  loadModel?: LoadModel | null
  targetRirOverride?: number | null
}

export interface CapacityLoadInput extends Omit<LoadContext, 'calisthenics' | 'baseLoad'>, RepBounds {
  capacityOneRm?: number | null
  targetRir: number
}

/** The load that the drill's history supports for the exercise's targets; nulls when it supports none. */
export function suggestProgramLoad(
  exercise: PrescribedExercise,
  evidenceByDrillId: CapacityEvidenceSource,
  options: ProgramLoadOptions = {},
): ProgramLoadSuggestion {
  const loadModel = options.loadModel ?? { mode: exercise.loadMode, baseLoadKg: null }
  const target = takesLoad(loadModel) ? findLoadTarget(exercise, evidenceByDrillId, loadModel, options) : null
  return {
    suggestedWeight: convertLoadSpace(target?.suggestedWeight, 'effective', 'input', loadModel),
    targetReps: target?.targetReps ?? null,
  }
}

/** A drill that moves the body has a known load only when the body's share is known. */
function takesLoad({ mode, baseLoadKg }: LoadModel): boolean {
  return mode === 'bodyweight' || mode === 'assisted' ? isPositiveNumber(baseLoadKg) : mode === 'weight'
}

function findLoadTarget(
  exercise: PrescribedExercise,
  evidenceByDrillId: CapacityEvidenceSource,
  loadModel: LoadModel,
  options: ProgramLoadOptions,
) {
  const evidence = findCapacityEvidence(exercise.drillId, evidenceByDrillId)
  if (!evidence || !isIsoDate(evidence.referenceDate)) return null

  const context = programLoadContext(exercise, options)
  const preferredReps = midpointReps(exercise.repMin, exercise.repMax)
  const capacity = buildLoadPrescriptionAsOf(evidence, 1, evidence.referenceDate, exercise.sets, {
    ...context,
    defaultRepMin: preferredReps,
    defaultRepMax: preferredReps,
    latestRelatedExerciseSessionDate: evidence.latestRelatedExerciseSessionDate,
  })
  if (!capacity) return null

  // A bodyweight drill is loaded on the body, whatever it hangs from or leans on.
  const isBodyweight = loadModel.mode === 'bodyweight'
  const baseLoad = isBodyweight ? loadModel.baseLoadKg : null
  return findSetLoadTarget({
    capacityOneRm: capacity.capacityOneRm,
    capacityOneRmMin: capacity.capacityOneRmMin,
    capacityOneRmMax: capacity.capacityOneRmMax,
    preferredReps,
    repMin: exercise.repMin ?? preferredReps,
    repMax: exercise.repMax ?? preferredReps,
    ...targetRirOf(exercise, options.targetRirOverride),
    minimumSuggestedWeight: baseLoad,
    loadContext: {
      ...context,
      equipmentKey: isBodyweight ? null : context.equipmentKey,
      calisthenics: isBodyweight,
      baseLoad: baseLoad ?? 0,
    },
    loadModel,
  })
}

function targetRirOf(
  { targetRirMin, targetRirMax }: PrescribedExercise,
  override: number | null | undefined,
): TargetRir {
  if (!isPresent(override))
    return { targetRirMin, targetRirMax, targetRirCenter: Math.round((targetRirMin + targetRirMax) / 2) }
  const rir = clamp(Math.round(override), 0, 10)
  return { targetRirMin: rir, targetRirMax: rir, targetRirCenter: rir }
}

export function midpointReps(repMin: number | null | undefined, repMax: number | null | undefined): number {
  const bounds = [repMin, repMax].filter(isPresent)
  return bounds.length === 0
    ? defaultPreferredReps
    : Math.max(1, Math.round(sumOf(bounds, (bound) => bound) / bounds.length))
}

/** The range moved so that its midpoint lies on the repetitions that a load was chosen for. */
export function recenterRepRange(range: RepRange, targetReps: number | null): RepRange
export function recenterRepRange(range: RepBounds, targetReps: number | null): RepBounds
export function recenterRepRange({ repMin, repMax }: RepBounds, targetReps: number | null): RepBounds {
  const midpoint = midpointReps(repMin, repMax)
  if (targetReps === null || repMin === null || repMax === null || targetReps === midpoint) return { repMin, repMax }
  return {
    repMin: Math.max(1, targetReps - Math.max(0, midpoint - repMin)),
    repMax: Math.min(maxAskedRepetitions, targetReps + Math.max(0, repMax - midpoint)),
  }
}

/** The heaviest load that the equipment can make and that leaves `targetRir` in reserve in the middle of the range. */
export function capacityBasedLoad({
  capacityOneRm,
  repMin,
  repMax,
  targetRir,
  ...context
}: CapacityLoadInput): number | null {
  const [lower, upper] = [repMin, repMax].filter(isPositiveNumber)
  if (context.loadMode !== 'weight' || !isPositiveNumber(capacityOneRm) || lower === undefined) return null
  const weight = weightForRepMax(midpointReps(lower, upper) + targetRir, capacityOneRm)
  return pickAchievableLoad(weight, lightestLoadKg, weight, context)
}
