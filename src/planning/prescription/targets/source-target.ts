import { isPositiveNumber } from '@/domain/basics/unknown-values'
import type { ConfidenceLabel } from '@/domain/muscles/muscle-scores'
import { prescriptionLoadSpace } from '@/domain/units/load-modes'
import { capacityBasedLoad } from '@/planning/programs/program-loads'
import { drillLoadingOf } from '../drill-loading'
import { convertLoadWindow, hasAnyLoad, singleLoadWindow } from '../load-target'
import type { ExercisePrescriptionInput, PrescriptionSource } from '../prescription-input-types'
import type { CapacityState, PrescriptionReasonCode, PrescriptionTarget } from '../prescription-types'
import { type FittedLoads, fitLoadsToEquipment, isSameLoadWindow } from './equipment-fit'
import { loadsFromCapacity } from './loads-from-capacity'
import {
  completeRirRange,
  isDeload,
  loadTargetStateOf,
  plannedLoadWindow,
  plannedRepRange,
  type SourceTarget,
  setsLeftOf,
  spanOfRepetitions,
  suggestionBasisOf,
  validFreeSessionSetTargets,
} from './planned-exercise'

const fallbackDeloadRir = 4

function plannedRirOf(source: PrescriptionSource): Pick<PrescriptionTarget, 'targetRirMin' | 'targetRirMax'> {
  if (source.kind === 'program') {
    return { targetRirMin: source.plannedExercise.targetRirMin, targetRirMax: source.plannedExercise.targetRirMax }
  }
  const targetRir = source.plannedExercise?.targetRir ?? null
  return { targetRirMin: targetRir, targetRirMax: targetRir }
}

function confidenceOf(source: PrescriptionSource, target: PrescriptionTarget): ConfidenceLabel {
  const loadConfidence = source.kind === 'free_session' ? source.plannedExercise?.loadConfidence : null
  if (target.manualStartLoadRequired || loadConfidence === 'low') return 'low'
  return loadConfidence === 'medium' ? 'moderate' : 'high'
}

function fittingCodes(wanted: FittedLoads, fitted: FittedLoads): PrescriptionReasonCode[] {
  const codes: PrescriptionReasonCode[] = []
  if (!isSameLoadWindow(wanted.loads, fitted.loads)) codes.push('source_load_snapped_to_equipment')
  if (wanted.reps.repMin !== fitted.reps.repMin || wanted.reps.repMax !== fitted.reps.repMax) {
    codes.push('source_reps_adjusted_to_equipment')
  }
  return codes
}

/** The target of a drill that is tracked by weight and repetitions; null when the plan lacks sets or repetitions. */
export function buildStrengthSourceTarget(
  input: ExercisePrescriptionInput,
  capacity: CapacityState,
): SourceTarget | null {
  const { source } = input
  const planned = source.plannedExercise
  if (!planned) return null
  const setTargets = validFreeSessionSetTargets(source)
  // A target beyond the planned sets is optional: it waits, with its own load, for a lifter who asks for more.
  const plannedCount = Math.min(planned.sets, setTargets.length || planned.sets)
  const reps = spanOfRepetitions(setTargets.map((set) => set.targetReps)) ?? plannedRepRange(planned)
  if (!isPositiveNumber(plannedCount) || !reps) return null

  const loading = drillLoadingOf(input)
  const plannedRir = plannedRirOf(source)
  const rir = completeRirRange(plannedRir)
  const storedSpace = prescriptionLoadSpace(source.kind, loading.model.mode)
  const plannedLoads = convertLoadWindow(plannedLoadWindow(planned), storedSpace, loading.workingSpace, loading.model)
  const authored = { loads: plannedLoads, reps }
  const fromCapacity = loadsFromCapacity(source, capacity, authored, rir, loading)
  const wanted = fromCapacity ?? authored
  const fitted = fitLoadsToEquipment(wanted, rir?.targetRirCenter ?? null, loading)

  const hasLoad = hasAnyLoad(fitted.loads)
  const target: PrescriptionTarget = {
    kind: 'weight_reps',
    plannedWorkSetCount: setsLeftOf(plannedCount, planned),
    ...fitted.reps,
    ...plannedRir,
    load: hasLoad ? loading.targetOf(fitted.loads) : null,
    manualStartLoadRequired: !hasLoad || (loadTargetStateOf(source) === 'manual_required' && !fromCapacity),
  }
  const reasonCodes: PrescriptionReasonCode[] = [`source:${source.kind}`]
  if (fromCapacity && source.kind !== 'free_session') reasonCodes.push(`${source.kind}_load_from_capacity`)
  reasonCodes.push(...fittingCodes(wanted, fitted))
  if (target.manualStartLoadRequired) reasonCodes.push('source_load_target_missing', 'manual_start_load_required')
  return {
    target,
    confidence: confidenceOf(source, target),
    basis: suggestionBasisOf(source, target),
    reasonCodes,
    optionalSetNumbers: new Set(setTargets.filter((set) => set.optional).map((set) => set.setNumber)),
  }
}

/**
 * In a deload, a loaded drill keeps the load that its program has shown. One without, as after a switch, gets the heaviest
 * that today's capacity makes easy enough.
 */
export function withDeloadLoad(
  input: ExercisePrescriptionInput,
  result: SourceTarget,
  capacity: CapacityState,
): SourceTarget {
  const { target } = result
  if (!isDeload(input.source) || target.load || capacity.state !== 'ready') return result
  const loading = drillLoadingOf(input)
  const kg = capacityBasedLoad({
    ...loading.context,
    loadMode: loading.model.mode,
    capacityOneRm: capacity.summary.capacityOneRm,
    repMin: target.repMin,
    repMax: target.repMax,
    targetRir: target.targetRirMin ?? fallbackDeloadRir,
  })
  if (kg === null) return result
  return {
    ...result,
    target: { ...target, load: loading.targetOf(singleLoadWindow(kg)) },
    basis: { ...result.basis, loadGuidance: 'exact' },
    reasonCodes: [...result.reasonCodes, 'deload_load_from_capacity'],
  }
}
