import { distinct } from '../basics/lists'
import { clamp } from '../basics/numbers'
import { isPositiveNumber } from '../basics/unknown-values'
import type { LoadContext } from '../equipment/loads/load-context'
import { pickAchievableLoadByMode } from '../equipment/loads/load-picking'
import { weightForRepMax } from '../sets/one-rep-max'
import type { LoadModel } from '../units/load-modes'
import { loadToleranceKg } from '../units/load-value'
import { buildLoadDisplay } from './load-texts'
import type {
  CapacityBand,
  RepLoadSuggestion,
  RepRange,
  ResponsibleLoad,
  SetLoadTarget,
  TargetRir,
} from './prescription-types'
import { repsAtLoad } from './reps-at-load'
import { equipmentSlackReps, maxSetTargetReps, repSearchOrder, repsForFixedLoad } from './set-target-reps'

/** The drill and the place that loads are prescribed for. */
export interface PrescribedDrill extends Omit<LoadContext, 'loadMode'> {
  loadModel?: LoadModel | null
  /** The body-weight share of a bodyweight drill, below which no load can go. */
  minimumSuggestedWeight?: number | null
}

/** What is needed to find a load that can be made. */
export interface LoadSource extends Pick<PrescribedDrill, 'loadModel' | 'minimumSuggestedWeight'> {
  loadContext: LoadContext
}

export interface SetLoadTargetInput extends LoadSource, CapacityBand, RepRange, TargetRir {
  preferredReps: number
}

export interface RepLoadSuggestionsInput extends PrescribedDrill {
  summary: (CapacityBand & { targetRirCenter?: number | null }) | null | undefined
  repetitions: readonly number[]
  targetRir?: number | null
}

export function loadSourceOf({ loadModel, minimumSuggestedWeight, ...drill }: PrescribedDrill): LoadSource {
  const loadMode = loadModel?.mode ?? (drill.calisthenics ? 'bodyweight' : 'weight')
  return { loadContext: { ...drill, loadMode }, loadModel, minimumSuggestedWeight }
}

function hasCapacity(band: CapacityBand): boolean {
  return [band.capacityOneRm, band.capacityOneRmMin, band.capacityOneRmMax].every(isPositiveNumber)
}

function loadWindowAt(reps: number, rir: TargetRir, band: CapacityBand, source: LoadSource) {
  const floor = Math.max(0, source.minimumSuggestedWeight ?? 0)
  return {
    wanted: Math.max(floor, weightForRepMax(reps + rir.targetRirCenter, band.capacityOneRm)),
    low: Math.max(floor, weightForRepMax(reps + rir.targetRirMax, band.capacityOneRmMin)),
    high: weightForRepMax(reps + rir.targetRirMin, band.capacityOneRmMax),
  }
}

function pickLoad({ wanted, low, high }: ReturnType<typeof loadWindowAt>, source: LoadSource): ResponsibleLoad | null {
  const suggestedWeight = pickAchievableLoadByMode(wanted, low, high, source.loadContext, source.loadModel)
  return suggestedWeight === null ? null : { suggestedWeight, responsibleWeightMin: low, responsibleWeightMax: high }
}

/** Of the loads to go on to. The next kettlebell may be half as heavy again, and allow two repetitions of six. */
function isHeaviest(kg: number, input: SetLoadTargetInput): boolean {
  const fewestReps = Math.round((2 * input.repMin) / 3)
  const mostKg = weightForRepMax(fewestReps + input.targetRirCenter, input.capacityOneRm)
  const heaviestKg = pickAchievableLoadByMode(mostKg, kg, mostKg, input.loadContext, input.loadModel)
  return (heaviestKg ?? 0) <= kg + loadToleranceKg
}

/**
 * The repetitions nearest the preferred count for which the equipment can make a responsible load. Who has outgrown the
 * heaviest is asked for as many as it allows: after a varied history it may still be responsible for far fewer. A load
 * that takes more than a repetition from the range, such as the next dumbbell, is only for want of one that fits it,
 * and asks for no more than one above what it allows.
 */
export function findSetLoadTarget(input: SetLoadTargetInput): SetLoadTarget | null {
  if (!hasCapacity(input)) return null
  const repsCap = clamp(Math.round(input.repMax), 1, maxSetTargetReps)
  let heavy: SetLoadTarget | null = null
  for (const reps of repSearchOrder(input.preferredReps, input.repMin, input.repMax)) {
    if (heavy && reps > repsCap) break
    const range = loadWindowAt(reps, input, input, input)
    const load = range.high >= range.low ? pickLoad(range, input) : null
    if (!load) continue
    const fixedLoad = load.suggestedWeight
    const possible = repsForFixedLoad({ ...input, fixedLoad, evidenceOneRm: input.capacityOneRm }) ?? 0
    const targetReps = possible > repsCap && isHeaviest(fixedLoad, input) ? possible : reps
    const target = { targetReps, ...load, adaptedForLightLoad: targetReps > repsCap }
    if (possible >= Math.min(reps, input.repMin) - equipmentSlackReps) return target
    heavy ??= { ...target, targetReps: Math.min(reps, possible + equipmentSlackReps) }
  }
  return heavy
}

/**
 * Between two loads of which the lighter allows more than anybody is asked for, and the heavier less than the range: the
 * heavier, if that leaves more than half of it.
 */
export function findLoadAboveRange(input: SetLoadTargetInput): SetLoadTarget | null {
  const { repMin, targetRirCenter, capacityOneRm, loadContext, loadModel } = input
  const leastKg = weightForRepMax(repMin + targetRirCenter, capacityOneRm)
  const mostKg = weightForRepMax(Math.floor(repMin / 2) + 1 + targetRirCenter, capacityOneRm)
  const kg = pickAchievableLoadByMode(leastKg, leastKg, mostKg, loadContext, loadModel)
  const targetReps = repsForFixedLoad({ fixedLoad: kg, evidenceOneRm: capacityOneRm, targetRirCenter })
  if (kg === null || targetReps === null) return null
  return {
    targetReps,
    suggestedWeight: kg,
    responsibleWeightMin: kg,
    responsibleWeightMax: kg,
    adaptedForLightLoad: false,
  }
}

/** A load for each repetition count; counts for which none can be made are left out. */
export function buildRepLoadSuggestions({
  summary,
  repetitions,
  targetRir,
  ...drill
}: RepLoadSuggestionsInput): RepLoadSuggestion[] {
  if (!summary || !hasCapacity(summary)) return []
  const rir = clamp(targetRir ?? summary.targetRirCenter ?? 0, 0, 10)
  const exactRir = { targetRirMin: rir, targetRirMax: rir, targetRirCenter: rir }
  const source = loadSourceOf(drill)
  return distinct(repetitions.filter((count) => Number.isInteger(count) && count > 0)).flatMap((count) => {
    const load = pickLoad(loadWindowAt(count, exactRir, summary, source), source)
    if (!load) return []
    const weight = load.suggestedWeight
    return {
      repetitions: count,
      suggestedRepetitions:
        repsAtLoad({ capacityOneRm: summary.capacityOneRm, selectedLoadKg: weight, targetRir: rir }) ?? count,
      ...load,
      loadDisplay: buildLoadDisplay({ ...drill, suggestedWeightMin: weight, suggestedWeightMax: weight }),
    }
  })
}
