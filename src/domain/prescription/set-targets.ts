import { isPresent } from '../basics/lists'
import { clamp } from '../basics/numbers'
import { getEquipmentLoadMeta } from '../catalog/equipment-meta'
import { pickAchievableLoadByMode } from '../equipment/loads/load-picking'
import type { ConfidenceLabel } from '../muscles/muscle-scores'
import { adjustmentRuleText, buildLoadDisplay } from './load-texts'
import type { RepRange, SetLoadTarget, SetTarget, TargetRir, WorkSetRange } from './prescription-types'
import {
  findLoadAboveRange,
  findSetLoadTarget,
  type LoadSource,
  loadSourceOf,
  type PrescribedDrill,
} from './set-load-target'
import { maxSetTargetReps, pickTargetReps, repsForFixedLoad, workSetCounts } from './set-target-reps'

export interface SetTargetsInput extends PrescribedDrill, RepRange, WorkSetRange, TargetRir {
  evidenceOneRm: number
  /** The capacity that the loads aim at. */
  readinessAdjustedOneRm: number
  capacityOneRmMin: number
  capacityOneRmMax: number
  lastCapacityObservationDaysAgo: number | null
  confidenceLabel: ConfidenceLabel
}

const loadWindowWidthKg: Readonly<Record<ConfidenceLabel, number>> = { high: 2.5, moderate: 5, low: 7.5 }

/** Each set's repetitions. With a ramp they fall to the range's minimum over the main sets, so the load rises. */
function layOutReps(input: SetTargetsInput, startReps: number, hasRamp: boolean): number[] {
  const { baseWorkSetCount, totalSetTargetCount } = workSetCounts(input)
  const rampSteps = hasRamp ? baseWorkSetCount - 1 : 0
  return Array.from({ length: totalSetTargetCount }, (_, index) => {
    const fraction = rampSteps > 0 ? Math.min(index, rampSteps) / rampSteps : 0
    const reps = Math.round(startReps - (startReps - input.repMin) * fraction)
    return index >= baseWorkSetCount && reps > input.repMin ? reps - 1 : reps
  })
}

/** When only the body can be lifted, the load is given and the repetitions follow from it. */
function findBodyweightLoads(input: SetTargetsInput): SetLoadTarget[] | null {
  const fixedLoad = input.minimumSuggestedWeight ?? 0
  const startReps = repsForFixedLoad({ ...input, fixedLoad })
  if (startReps === null) return null
  return layOutReps(input, startReps, false).map((reps) => ({
    targetReps: clamp(reps, 1, maxSetTargetReps),
    suggestedWeight: fixedLoad,
    responsibleWeightMin: fixedLoad,
    responsibleWeightMax: fixedLoad,
    adaptedForLightLoad: reps > input.repMax,
  }))
}

function findEquipmentLoads(input: SetTargetsInput, source: LoadSource, hasRamp: boolean): SetLoadTarget[] {
  const startReps = pickTargetReps(
    input.repMin,
    input.repMax,
    input.lastCapacityObservationDaysAgo,
    input.confidenceLabel,
  )
  const loads = layOutReps(input, startReps, hasRamp).map((preferredReps) => {
    const wanted = { ...input, ...source, preferredReps, capacityOneRm: input.readinessAdjustedOneRm }
    return findSetLoadTarget(wanted) ?? findLoadAboveRange(wanted)
  })
  return loads.every(isPresent) ? loads : []
}

function loadWindowAround(load: SetLoadTarget, confidence: ConfidenceLabel, { loadContext, loadModel }: LoadSource) {
  const { suggestedWeight: weight, responsibleWeightMin, responsibleWeightMax } = load
  const reach = loadWindowWidthKg[confidence] / 2
  return {
    suggestedWeightMin:
      pickAchievableLoadByMode(weight - reach, responsibleWeightMin, weight, loadContext, loadModel) ?? weight,
    suggestedWeightMax:
      pickAchievableLoadByMode(weight + reach, weight, responsibleWeightMax, loadContext, loadModel) ?? weight,
  }
}

/** The next session's sets; none at all when one of them finds no load that can be made. */
export function buildSetTargets(input: SetTargetsInput): SetTarget[] {
  const source = loadSourceOf(input)
  const fixedBodyweightLoad =
    !!input.calisthenics && !getEquipmentLoadMeta(input.equipmentKey, input.equipmentCatalog)?.setupKind
  const loads =
    (fixedBodyweightLoad && findBodyweightLoads(input)) || findEquipmentLoads(input, source, !fixedBodyweightLoad)
  const { baseWorkSetCount } = workSetCounts(input)
  let leastKg = 0
  let mostKg = 0
  return loads.map((load, index) => {
    const setNumber = index + 1
    const optional = setNumber > baseWorkSetCount
    const rounded = loadWindowAround(load, input.confidenceLabel, source)
    // Rounding can move either end below that of the set before, which asks for as many repetitions or more.
    leastKg = Math.max(leastKg, rounded.suggestedWeightMin)
    mostKg = Math.max(mostKg, rounded.suggestedWeightMax)
    const loadWindow = { suggestedWeightMin: leastKg, suggestedWeightMax: mostKg }
    return {
      setNumber,
      targetReps: load.targetReps,
      optional,
      ...loadWindow,
      loadDisplay: buildLoadDisplay({ ...input, ...loadWindow }),
      adjustmentRule: adjustmentRuleText({
        setNumber,
        optional,
        adaptedForLightLoad: load.adaptedForLightLoad,
        fixedBodyweightLoad,
      }),
    }
  })
}
