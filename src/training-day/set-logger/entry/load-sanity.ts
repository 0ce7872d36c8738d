import { roundTo } from '@/domain/basics/numbers'
import { isPositiveNumber } from '@/domain/basics/unknown-values'
import { repetitionsText } from '@/domain/naming/counted-words'
import type { AnomalyReview } from '@/domain/sets/logged-set'
import { convertLoadSpace, type LoadModel } from '@/domain/units/load-modes'
import { typedToleranceKg, unitValueToKg, type WeightUnit } from '@/domain/units/load-value'
import { formatWeight } from '@/domain/units/weight-format'
import { convertLoadWindow, enteredLoadWindow } from '@/planning/prescription/load-target'
import type { WorkStep } from '@/planning/prescription/prescription-types'
import { assessRirAlignment, assessSetPlausibility, type CheckedCapacity } from '@/planning/prescription/set-checks'
import { leastLoadKg } from '@/planning/prescription/steps/todays-strength'
import { currentLocale, currentWording, translate } from '@/services/i18n/translate'
import { formatRirLabel, rirEstimateRangeLabel } from '@/widgets/sets/rir-labels'
import type { SetDraftValues } from '../drafts/draft-types'
import { widenedRepetitionRange } from '../rows/step-guidance'

/** A set as it is held against the lifter's history. */
export interface PlausibilityInput {
  /** With the body-weight share, and less any assistance. */
  totalWeightKg: number
  repetitions: number
  rir: number | null
}

export interface LoadSanityNotice {
  /** Absent when it is the RIR that is in doubt. */
  id?: 'far_above_capacity'
  /** The lifter had more left than the history thinks possible. */
  isEasier?: boolean
  parts: { text: string; strong?: boolean }[]
}

export interface LoadEntrySetting {
  loadModel: LoadModel
  weightUnit: WeightUnit
  /** The items that one entered weight stands for. */
  itemCount: number
}

export function plausibilityInputOf(
  { weight, addonWeight, repetitions, rir }: SetDraftValues,
  { loadModel, weightUnit, itemCount }: LoadEntrySetting,
): PlausibilityInput | null {
  const enteredKg = unitValueToKg(loadModel.mode === 'bodyweight' ? (addonWeight ?? 0) : weight, weightUnit)
  if (enteredKg === null || !isPositiveNumber(repetitions)) return null
  const inputKg = loadModel.mode === 'assisted' ? enteredKg : enteredKg * itemCount
  const totalWeightKg = convertLoadSpace(inputKg, 'input', 'effective', loadModel)
  return isPositiveNumber(totalWeightKg) ? { totalWeightKg, repetitions, rir } : null
}

function farAboveCapacityNotice(
  { totalWeightKg, repetitions }: PlausibilityInput,
  weightUnit: WeightUnit,
): LoadSanityNotice {
  const weight = formatWeight(totalWeightKg, weightUnit, currentLocale.value, { roundToQuarter: false })
  const text = `${weight} × ${repetitionsText(repetitions, currentWording())}`
  return {
    id: 'far_above_capacity',
    parts: [{ text, strong: true }, { text: translate('drill.loadSanityFarAboveCapacityBody') }],
  }
}

export function loadSanityNotice(
  input: PlausibilityInput,
  capacity: CheckedCapacity,
  weightUnit: WeightUnit,
): LoadSanityNotice | null {
  const { totalWeightKg, repetitions, rir } = input
  const { farAboveCapacity, rirEstimate, rirConsistency } = assessSetPlausibility(
    capacity,
    totalWeightKg,
    repetitions,
    rir,
  )
  if (farAboveCapacity) return farAboveCapacityNotice(input, weightUnit)
  if (!rirEstimate || !rirConsistency || rir === null) return null

  const isEasier = rirConsistency === 'reported_easier'
  const side = isEasier ? 'Easy' : 'Heavy'
  return {
    isEasier,
    parts: [
      { text: translate(`drill.rirConsistency${side}Prefix`) },
      {
        text: rirEstimateRangeLabel(rirEstimate.estimatedRirMin, rirEstimate.estimatedRirMax, translate),
        strong: true,
      },
      { text: translate(`drill.rirConsistency${side}Suffix`, { rir: formatRirLabel(rir) }) },
    ],
  }
}

function mostLoadKg(step: WorkStep, model: LoadModel): number | null {
  const asked = step.load && convertLoadWindow(enteredLoadWindow(step.load), 'input', 'effective', model)
  return asked?.maximumKg ?? leastLoadKg(step, { model })
}

/** Whether a set is what the step asks for. */
export function isAsAsked(
  { totalWeightKg, repetitions, rir }: PlausibilityInput,
  step: WorkStep,
  model: LoadModel,
  mayBeHeavier: boolean,
): boolean {
  const { targetRirMin, targetRirMax } = step
  const [repMin, repMax] = widenedRepetitionRange({ min: step.repMin, max: step.repMax })
  const mostKg = mayBeHeavier ? Infinity : (mostLoadKg(step, model) ?? 0)
  return (
    totalWeightKg >= (leastLoadKg(step, { model }) ?? Infinity) - typedToleranceKg &&
    totalWeightKg <= mostKg + typedToleranceKg &&
    repetitions >= (repMin ?? Infinity) &&
    repetitions <= (repMax ?? 0) &&
    assessRirAlignment(rir, targetRirMin, targetRirMax)?.alignment === 'on_target'
  )
}

/** Names what the lifter has vouched for. A load that was accepted stays so whichever RIR follows. */
export function loadSanityKey(
  { totalWeightKg, repetitions, rir }: PlausibilityInput,
  notice: LoadSanityNotice,
): string {
  const setKey = `${roundTo(totalWeightKg, 2)}:${repetitions}`
  return notice.id ? setKey : `${setKey}:${rir}`
}

export function anomalyReviewOf(
  { totalWeightKg, repetitions }: PlausibilityInput,
  capacity: CheckedCapacity,
): AnomalyReview {
  return {
    source: 'load_sanity',
    reason: 'far_above_capacity',
    severity: 'warning',
    totalWeightKg: roundTo(totalWeightKg, 3),
    repetitions,
    capacityOneRm: capacity.capacityOneRmMax || capacity.capacityOneRm || null,
    possibleReps: null,
    ratio: null,
    deltaPercent: null,
    createdAt: null,
  }
}
