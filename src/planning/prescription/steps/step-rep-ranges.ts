import { clamp } from '@/domain/basics/numbers'
import { isPositiveNumber } from '@/domain/basics/unknown-values'
import { getEquipmentLoadMeta } from '@/domain/catalog/equipment-meta'
import { defaultStrengthPrescription } from '@/domain/plans/default-prescription'
import type {
  CapacityBand,
  LoadPrescriptionSummary,
  RepRange,
  TargetRir,
} from '@/domain/prescription/prescription-types'
import { estimateRepRangeAtLoad, repsToFailure } from '@/domain/prescription/reps-at-load'
import { equipmentSlackReps } from '@/domain/prescription/set-target-reps'
import { maxAskedRepetitions, warmupRir } from '@/domain/sets/rir-scale'
import { convertLoadSpace, type LoadModel } from '@/domain/units/load-modes'
import { drillLoadingOf, isPureBodyweightDrill, resolvePrescriptionEquipmentKey } from '../drill-loading'
import { enteredLoadWindow } from '../load-target'
import type { ExercisePrescriptionInput } from '../prescription-input-types'
import type { SafetyState, WorkStep } from '../prescription-types'
import { completeRirRange, plannedRepRange, validFreeSessionSetTargets } from '../targets/planned-exercise'

/** The band moved to another maximum. */
function bandAround(oneRm: number, band: CapacityBand | null): CapacityBand {
  if (!band || !isPositiveNumber(band.capacityOneRm))
    return { capacityOneRm: oneRm, capacityOneRmMin: oneRm, capacityOneRmMax: oneRm }
  const ratio = oneRm / band.capacityOneRm
  return {
    capacityOneRm: oneRm,
    capacityOneRmMin: band.capacityOneRmMin * ratio,
    capacityOneRmMax: band.capacityOneRmMax * ratio,
  }
}

/**
 * The band that repetition ranges are read from: moved to today's maximum when there is one. A body can't be made
 * lighter after a break, so a drill without loads to choose from goes by the evidence before its allowance for that.
 */
export function scaleCapacityForRepRanges(
  input: ExercisePrescriptionInput,
  summary: (CapacityBand & Pick<LoadPrescriptionSummary, 'evidenceOneRm'>) | null,
  oneRmOverride: number | null,
): CapacityBand | null {
  if (oneRmOverride !== null) return bandAround(oneRmOverride, summary)
  if (!summary) return null
  const isBodyAlone =
    isPureBodyweightDrill(input.drill) &&
    !getEquipmentLoadMeta(resolvePrescriptionEquipmentKey(input), input.equipmentCatalog)?.setupKind
  const oneRm = (isBodyAlone && summary.evidenceOneRm) || summary.capacityOneRm
  return bandAround(oneRm, summary)
}

/** Whether a load is too heavy for a set: one that allows no more than two thirds of the repetitions. */
export const isFarTooFew = (possible: number, asked: number) => 3 * possible <= 2 * asked

const middleOf = ({ repMin, repMax }: RepRange) => (repMin + repMax) / 2

const distanceBetween = (first: RepRange, second: RepRange) =>
  Math.max(0, first.repMin - second.repMax, second.repMin - first.repMax)

function overlapOf(first: RepRange, second: RepRange): RepRange | null {
  const repMin = Math.max(first.repMin, second.repMin)
  const repMax = Math.min(first.repMax, second.repMax)
  return repMin <= repMax ? { repMin, repMax } : null
}

/** What the exercise asks for as a rule, whichever set it is. */
export function usualRepRange({ source, drill }: ExercisePrescriptionInput): RepRange | null {
  const planned = source.plannedExercise && plannedRepRange(source.plannedExercise)
  if (planned && planned.repMin < planned.repMax) return planned
  const usual = defaultStrengthPrescription(drill)
  return usual && { repMin: usual.repMin, repMax: usual.repMax }
}

/** The repetitions that a set is to have, and what they are to leave. */
export type AskedSet = RepRange & TargetRir

/** By the plan's own range: a step may name a single count, or what another load allows. */
export function askedOf(step: WorkStep, input: ExercisePrescriptionInput): AskedSet | null {
  const { kind, plannedExercise } = input.source
  const rir = completeRirRange(step)
  const range = kind === 'free_session' ? usualRepRange(input) : plannedExercise && plannedRepRange(plannedExercise)
  return rir && range && { ...rir, ...range }
}

/** How often a load can be lifted, with nothing left in reserve. */
export const possibleAt = (kg: number, oneRepMax: number) =>
  repsToFailure(oneRepMax, kg, maxAskedRepetitions + warmupRir)

/** What a set can ask for with a load, so that its reserve is left. */
export const repetitionsAt = (kg: number, { targetRirCenter }: TargetRir, oneRepMax: number) =>
  clamp(possibleAt(kg, oneRepMax) - targetRirCenter, 0, maxAskedRepetitions)

/** What the set itself asks for: a single count, unless the equipment made it two. */
const ownRepRange = ({ repMin, repMax }: WorkStep): RepRange => ({ repMin: repMin ?? 1, repMax: repMax ?? repMin ?? 1 })

/** As wide as the usual range, with the set's own count in its middle. */
function rangeAroundOwn(own: RepRange, usual: RepRange): RepRange {
  const shift = Math.round((own.repMin + own.repMax - usual.repMin - usual.repMax) / 2)
  return { repMin: usual.repMin + shift, repMax: usual.repMax + shift }
}

/** The same for a set outside the usual range. Around few repetitions it is narrower: one to seven is no goal for four. */
export function rangeAround(repetitions: number, usual: RepRange): RepRange {
  const middle = Math.max(1, repetitions)
  const reach = ((usual.repMax - usual.repMin) / 2) * Math.min(1, (2 * middle) / (usual.repMin + usual.repMax))
  const centre = Math.min(middle, maxAskedRepetitions - reach)
  return { repMin: Math.max(1, Math.round(centre - reach)), repMax: Math.round(centre + reach) }
}

/** The range, unless a load allows fewer or more repetitions: then one around them. */
export function rangeForRepetitions(repetitions: number, range: RepRange): RepRange {
  const distance = distanceBetween({ repMin: repetitions, repMax: repetitions }, range)
  return distance <= equipmentSlackReps ? range : rangeAround(repetitions, range)
}

/** In a ramp the heavier sets ask for fewer, so each has its own part of the usual range. */
function expectedOfSet(own: RepRange, usual: RepRange, { source }: ExercisePrescriptionInput): RepRange {
  const isRamp = new Set(validFreeSessionSetTargets(source).map(({ targetReps }) => targetReps)).size > 1
  return (isRamp && overlapOf(usual, rangeAroundOwn(own, usual))) || usual
}

/** The exercise's usual range, unless the set asks for fewer or more: six pull-ups are no goal for who can do four. */
function fallbackRepRange(input: ExercisePrescriptionInput, step: WorkStep): RepRange {
  const own = ownRepRange(step)
  const usual = usualRepRange(input)
  if (!usual) return own
  if (step.repMin === null) return usual
  return distanceBetween(own, usual) === 0 ? expectedOfSet(own, usual, input) : rangeAround(middleOf(own), usual)
}

/**
 * An estimate narrows what the exercise usually asks for, but never widens it: "3 to 15 reps" helps nobody. A set that
 * asks for fewer or more has as much room around its own count. More, even by one, is only asked where nothing heavier
 * exists.
 */
function narrowedRepRange(estimate: RepRange, input: ExercisePrescriptionInput, step: WorkStep): RepRange | null {
  const own = ownRepRange(step)
  const usual = usualRepRange(input) ?? own
  const isUsual = own.repMin <= usual.repMax && distanceBetween(own, usual) <= equipmentSlackReps
  return (
    (isUsual && overlapOf(estimate, expectedOfSet(own, usual, input))) ||
    overlapOf(estimate, rangeAround(middleOf(own), usual))
  )
}

/** The effective load that a step suggests. */
export function suggestedLoadKg({ load }: WorkStep, model: LoadModel): number | null {
  if (!load) return null
  const enteredKg = enteredLoadWindow(load).suggestedKg ?? (load.mode === 'bodyweight_addon' ? 0 : null)
  return convertLoadSpace(enteredKg, 'input', 'effective', model)
}

function repRangeAtStepLoad(step: WorkStep, band: CapacityBand, model: LoadModel): RepRange | null {
  const range = estimateRepRangeAtLoad({
    capacityOneRmMin: band.capacityOneRmMin,
    capacityOneRmMax: band.capacityOneRmMax,
    selectedLoadKg: suggestedLoadKg(step, model),
    targetRirMin: step.targetRirMin,
    targetRirMax: step.targetRirMax,
  })
  return range && { repMin: range.min, repMax: range.max }
}

/** Turns the single count of a free session's set targets into a range that fits the capacity at each step's load. */
export function refineStepRepRanges(
  input: ExercisePrescriptionInput,
  steps: readonly WorkStep[],
  band: CapacityBand | null,
  safetyState: SafetyState,
): WorkStep[] {
  if (validFreeSessionSetTargets(input.source).length === 0) return [...steps]
  const { model } = drillLoadingOf(input)
  return steps.map((step) => {
    const estimate = band && safetyState === 'clear' ? repRangeAtStepLoad(step, band, model) : null
    return { ...step, ...((estimate && narrowedRepRange(estimate, input, step)) ?? fallbackRepRange(input, step)) }
  })
}
