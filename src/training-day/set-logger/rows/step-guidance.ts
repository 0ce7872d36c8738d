import { isFiniteNumber, isPositiveNumber } from '@/domain/basics/unknown-values'
import { adaptRepRangeToLoad, repsToFailure } from '@/domain/prescription/reps-at-load'
import { warmupRir } from '@/domain/sets/rir-scale'
import { convertLoadSpace } from '@/domain/units/load-modes'
import { loadToleranceKg } from '@/domain/units/load-value'
import { displayModeDivisor } from '@/domain/units/weight-display'
import { enteredLoadWindow, mapLoadWindow } from '@/planning/prescription/load-target'
import type { LoadTarget, WarmupStep, WorkStep } from '@/planning/prescription/prescription-types'
import { rangeAround } from '@/planning/prescription/steps/step-rep-ranges'
import type { SuggestionKind } from '../drafts/draft-types'
import type { PrescriptionSnapshot } from '../payloads/payload-types'
import type {
  RepProjection,
  RepProjectionInput,
  SetLoggerRow,
  StepGuidance,
  StepLoadRange,
  ValueRange,
} from './row-types'

type Figure = number | null | undefined

/** The bounds may come in either order, and one alone stands for both. */
export function describeValueRange(a: Figure, b: Figure, concrete: Figure = null): ValueRange {
  const bounds = [a, b].filter(isFiniteNumber)
  if (bounds.length === 0) return { kind: 'manual', min: null, max: null, concreteValue: null }
  const min = Math.min(...bounds)
  const max = Math.max(...bounds)
  const preferred = isFiniteNumber(concrete) ? concrete : null
  if (min === max) return { kind: 'exact', min, max, concreteValue: preferred ?? min }
  const isWithin = preferred !== null && preferred >= min && preferred <= max
  return { kind: 'range', min, max, concreteValue: isWithin ? preferred : null }
}

/** The load per item. Without an item count the load's own display mode decides; assistance is never divided. */
export function stepLoadRange(
  load: LoadTarget | null | undefined,
  itemCount: number | null = null,
): StepLoadRange | null {
  if (!load) return null
  const divisor =
    load.mode === 'assistance' ? 1 : (itemCount ?? displayModeDivisor(load.weightDisplayMode, load.equipmentCount))
  const { minimumKg, maximumKg, suggestedKg } = mapLoadWindow(enteredLoadWindow(load), (kg) => kg / divisor)
  const field = load.mode === 'bodyweight_addon' ? 'addonWeight' : 'weight'
  return { ...describeValueRange(minimumKg, maximumKg, suggestedKg), field, mode: load.mode }
}

export function stepGuidance(
  step: WarmupStep | WorkStep,
  kind: SuggestionKind,
  itemCount: number | null = null,
): StepGuidance {
  const load = stepLoadRange(step.load, itemCount)
  const { targetReps, repMin, repMax, targetRirMin, targetRirMax }: Partial<WarmupStep & WorkStep> = step
  if (kind === 'warmup')
    return { repetitions: describeValueRange(targetReps, null), load, rir: describeValueRange(warmupRir, null) }
  return { repetitions: describeValueRange(repMin, repMax), load, rir: describeValueRange(targetRirMin, targetRirMax) }
}

/** A single count becomes a range that ends on it, so that the lifter has room to stop. */
export function widenedRepetitionRange(
  range: Pick<ValueRange, 'min' | 'max'> | null | undefined,
): [number, number] | [null, null] {
  if (!range || range.min === null || range.max === null) return [null, null]
  const low = Math.max(1, Math.round(Math.min(range.min, range.max)))
  const high = Math.max(low, Math.round(Math.max(range.min, range.max)))
  if (low < high) return [low, high]
  return high === 1 ? [1, 2] : [Math.max(1, high - 2), high]
}

export function rowTargetRirRange(row: SetLoggerRow): { min: number; max: number } | null {
  if (row.rowType !== 'suggestion') return null
  if (row.suggestionKind === 'warmup') return { min: warmupRir, max: warmupRir }
  const { targetRirMin, targetRirMax } = row.guidance
  const min = targetRirMin ?? targetRirMax
  return min === null ? null : { min, max: targetRirMax ?? min }
}

/** The repetitions were suggested for the whole window, so they hold for each of its loads. */
function isWithinSuggestedWindow(input: RepProjectionInput): boolean {
  const { selectedLoadKg, suggestedLoadMinKg, suggestedLoadMaxKg } = input
  return (
    isFiniteNumber(selectedLoadKg) &&
    selectedLoadKg >= (suggestedLoadMinKg ?? Infinity) - loadToleranceKg &&
    selectedLoadKg <= (suggestedLoadMaxKg ?? -Infinity) + loadToleranceKg
  )
}

/**
 * What the capacity allows at a load beyond the suggested ones, with as much room around it as the suggested repetitions
 * have. Weight is added to make those harder, so never more than them.
 */
function repsWithinCapacity(input: RepProjectionInput): RepProjection | null {
  const { capacityOneRm, selectedLoadKg, targetRir, repetitionMin: repMin, repetitionMax: repMax } = input
  if ((selectedLoadKg ?? 0) <= (input.suggestedLoadMaxKg ?? Infinity) + loadToleranceKg) return null
  if (!isPositiveNumber(capacityOneRm) || selectedLoadKg === null || targetRir === null) return null
  if (repMin === null || repMax === null) return null
  const possible = Math.round(repsToFailure(capacityOneRm, selectedLoadKg, repMax + warmupRir) - targetRir)
  if (possible < 1) return { min: null, max: null, state: 'unavailable' }
  const reps = Math.min(possible, (repMin + repMax) / 2)
  const range = rangeAround(reps, { repMin, repMax })
  return { min: range.repMin, max: range.repMax, state: 'adjusted' }
}

/**
 * The suggested repetitions, moved to the chosen load as if they were all that the lifter can do. Null where they tell
 * nothing of it, as from an empty machine.
 */
function repsInProportion(input: RepProjectionInput): RepProjection | null {
  const { repetitionMin, repetitionMax, targetRir, kind, assistanceBaseLoadKg: baseLoadKg } = input
  let { suggestedLoadKg, selectedLoadKg } = input
  if (input.loadMode === 'assisted') {
    if (!isPositiveNumber(baseLoadKg)) return null
    const model = { mode: input.loadMode, baseLoadKg }
    suggestedLoadKg = convertLoadSpace(suggestedLoadKg, 'input', 'effective', model)
    selectedLoadKg = convertLoadSpace(selectedLoadKg, 'input', 'effective', model)
  }

  const adapted = adaptRepRangeToLoad({
    suggestedLoadKg,
    selectedLoadKg,
    repetitionMin,
    repetitionMax,
    targetRir,
    kind,
  })
  if (!adapted) return null
  if (adapted.status === 'unavailable') {
    return isWithinSuggestedWindow(input) ? null : { min: null, max: null, state: 'unavailable' }
  }
  return { min: adapted.min, max: adapted.max, state: adapted.adjusted ? 'adjusted' : 'original' }
}

const middleOf = ({ min, max }: RepProjection) => ((min ?? 0) + (max ?? 0)) / 2

/**
 * The repetitions to aim for once the lifter has chosen another load than the suggested one. That may allow far more than
 * are asked for with it, so a heavier one goes by what the lifter has shown where this is more.
 */
export function projectRepsAfterLoadChange(input: RepProjectionInput): RepProjection {
  const { repetitionMin, repetitionMax, targetRir, kind } = input
  const unchanged: RepProjection = { min: repetitionMin, max: repetitionMax, state: 'original' }
  const needed = [input.suggestedLoadKg, input.selectedLoadKg, repetitionMin, repetitionMax]
  if (!input.loadConfirmed || !needed.every(isFiniteNumber) || (kind === 'work' && targetRir === null)) return unchanged

  const inProportion = repsInProportion(input)
  const withinCapacity = repsWithinCapacity(input)
  if (!inProportion || !withinCapacity) return inProportion ?? withinCapacity ?? unchanged
  return middleOf(withinCapacity) > middleOf(inProportion) ? withinCapacity : inProportion
}

interface LoadBounds {
  minimumKg: number | null
  maximumKg: number | null
}

/** Each bound as the equipment can make it, or as prescribed where it can't. */
export function suggestedLoadBounds(raw: LoadBounds, snapped: Partial<LoadBounds>): LoadBounds {
  return { minimumKg: snapped.minimumKg ?? raw.minimumKg, maximumKg: snapped.maximumKg ?? raw.maximumKg }
}

export function prescriptionSourceKind(source: string | null | undefined): PrescriptionSnapshot['source'] {
  return source === 'program' || source === 'template' ? source : 'suggestion'
}

/** What an empty weight field shows. "VEKT" is the generic placeholder, which the unit replaces. */
export function weightPlaceholderLabel(
  placeholder: string | null | undefined,
  unitSuffix: string,
  calisthenics: boolean,
): string {
  const text = placeholder?.trim() ?? ''
  if (text === '–' || text === '-') return '–'
  const label = text === '' || text === 'VEKT' ? unitSuffix : text
  return calisthenics ? `+ ${label}` : label
}
