import { finiteOrNull, isNonNegativeNumber } from '@/domain/basics/unknown-values'
import { roundToAchievableLoad } from '@/domain/equipment/loads/achievable-loads'
import { pickAchievableLoad } from '@/domain/equipment/loads/load-picking'
import { kgToUnitValue, roundToHundredths, type WeightUnit } from '@/domain/units/load-value'
import { effectiveToInputKg, inputToEffectiveKg, type LoggerLoadContext } from '../equipment/carry-load'
import type { StepLoadRange } from '../rows/row-types'
import { suggestedLoadBounds } from '../rows/step-guidance'

/** A step's load as the equipment can make it, or as prescribed where it can't. In kilograms per item. */
export interface SuggestedLoad {
  valueKg: number | null
  minimumKg: number | null
  maximumKg: number | null
}

export const noSuggestedLoad: SuggestedLoad = { valueKg: null, minimumKg: null, maximumKg: null }

/** One bound alone stands for both. */
export function midpointOfBounds(min: number | null | undefined, max: number | null | undefined): number | null {
  const low = min ?? max ?? null
  return low === null ? null : (low + (max ?? low)) / 2
}

export function displayedWeight(kg: number | null | undefined, unit: WeightUnit): number | null {
  return roundToHundredths(kgToUnitValue(finiteOrNull(kg), unit))
}

/** The nearest load that can be made, between the bounds when there are both. All in kilograms per item. */
function snapToAchievableLoad(
  valueKg: number | null,
  { min, max }: { min: number | null; max: number | null },
  loadContext: LoggerLoadContext,
): number | null {
  if (!isNonNegativeNumber(valueKg)) return null
  if (valueKg === 0) return 0
  const totalOf = (kg: number) => inputToEffectiveKg(kg, loadContext)
  const snappedKg =
    min !== null && max !== null && max >= min
      ? pickAchievableLoad(totalOf(valueKg), totalOf(min), totalOf(max), loadContext)
      : roundToAchievableLoad(totalOf(valueKg), loadContext)
  return snappedKg === null ? null : finiteOrNull(effectiveToInputKg(snappedKg, loadContext))
}

export function suggestedLoadOf(range: StepLoadRange | null, loadContext: LoggerLoadContext): SuggestedLoad {
  if (!range) return noSuggestedLoad
  const snap = (kg: number | null) => snapToAchievableLoad(kg, range, loadContext)
  const wantedKg = range.concreteValue ?? midpointOfBounds(range.min, range.max)
  return {
    valueKg: snap(wantedKg) ?? wantedKg,
    ...suggestedLoadBounds(
      { minimumKg: range.min, maximumKg: range.max },
      { minimumKg: snap(range.min), maximumKg: snap(range.max) },
    ),
  }
}

/** What an empty load field is taken to hold: the middle of a range, even one that prefers a value. */
export function suggestedFieldLoadKg(range: StepLoadRange | null, loadContext: LoggerLoadContext): number | null {
  if (!range || range.kind === 'manual') return null
  const wantedKg = range.kind === 'range' ? midpointOfBounds(range.min, range.max) : (range.concreteValue ?? range.min)
  return snapToAchievableLoad(wantedKg, range, loadContext)
}
