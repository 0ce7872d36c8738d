import { roundToAchievableLoad } from '@/domain/equipment/loads/achievable-loads'
import { loadToleranceKg } from '@/domain/units/load-value'
import { drillLoadingOf } from '../drill-loading'
import { convertLoadWindow, type LoadRangeKg, loadTargetRange, singleLoadWindow } from '../load-target'
import { effectiveLoadKg, performedSetsOf, performedSetsOfExercise } from '../performed-sets'
import type { ExercisePrescriptionInput } from '../prescription-input-types'
import type { PrescriptionReasonCode, PrescriptionTarget, WarmupStep, WorkStep } from '../prescription-types'
import { completeRirRange } from '../targets/planned-exercise'
import { buildWarmupDrillContext } from './warmup-context'
import { assessWarmupNeed } from './warmup-need'
import type { FirstWorkSet, WarmupSet } from './warmup-ramp'

/** A step's load range, when the drill's equipment can make a load for its middle. */
function achievableStepLoadRange(input: ExercisePrescriptionInput, step: WorkStep | undefined): LoadRangeKg | null {
  const range = loadTargetRange(step?.load)
  if (!range) return null
  return roundToAchievableLoad((range.min + range.max) / 2, drillLoadingOf(input).context) === null ? null : range
}

/** With its loads in effective space; null while the work load is not set. */
function firstWorkSetOf(
  input: ExercisePrescriptionInput,
  target: PrescriptionTarget,
  firstStep: WorkStep | undefined,
): FirstWorkSet | null {
  // What hangs on the body may be known of the step alone.
  const workLoad = target.load?.mode === 'bodyweight_addon' ? (firstStep?.load ?? target.load) : target.load
  const range = loadTargetRange(workLoad) ?? achievableStepLoadRange(input, firstStep)
  if (!range) return null
  const { workingSpace, model } = drillLoadingOf(input)
  const window = { minimumKg: range.min, maximumKg: range.max, suggestedKg: null }
  const { minimumKg, maximumKg } = convertLoadWindow(window, workingSpace, 'effective', model)
  if (minimumKg === null || maximumKg === null) return null
  return {
    setNumber: 1,
    targetReps: firstStep?.repMin ?? target.repMin,
    suggestedWeightMin: minimumKg,
    suggestedWeightMax: maximumKg,
  }
}

/**
 * The warm-ups that are still to do before the first work set, none of them lighter than what was lifted already. Adds
 * its reasons to `reasonCodes`.
 */
export function buildRemainingWarmupSteps(
  input: ExercisePrescriptionInput,
  target: PrescriptionTarget,
  plannedSteps: readonly WorkStep[],
  blocked: boolean,
  reasonCodes: PrescriptionReasonCode[],
): WarmupStep[] {
  if (blocked || target.kind !== 'weight_reps' || target.plannedWorkSetCount === 0 || !completeRirRange(target))
    return []
  const firstWorkSet = firstWorkSetOf(input, target, plannedSteps[0])
  if (!firstWorkSet) reasonCodes.push('warmup:work_load_not_set')
  const drill = buildWarmupDrillContext(input)
  if (!drill.warmupProfileKey) reasonCodes.push('catalog_warmup_profile_missing')

  const loading = drillLoadingOf(input)
  const contextsById = new Map([...input.currentDayDrillContexts, drill].map((context) => [context.drillId, context]))
  const assessment = assessWarmupNeed(
    drill,
    performedSetsOf(input),
    contextsById,
    firstWorkSet,
    loading.context.baseLoad ?? 0,
  )
  if (!assessment) return []
  reasonCodes.push(...assessment.reasonCodes.map((code) => `warmup:${code}` as const))
  const doneKg = Math.max(0, ...performedSetsOfExercise(input).map((set) => effectiveLoadKg(set, input, loading)))
  const isStillOfUse = (set: WarmupSet) => !firstWorkSet || set.suggestedWeightMin >= doneKg - loadToleranceKg
  return assessment.warmupSets.filter(isStillOfUse).map(({ setNumber, targetReps, suggestedWeightMin: kg }) => ({
    id: `warmup:${setNumber}`,
    setNumber,
    targetReps,
    // The body alone warms up for whatever will hang on it.
    load: firstWorkSet || drill.calisthenics ? loading.targetOf(singleLoadWindow(kg), 'effective') : null,
  }))
}
