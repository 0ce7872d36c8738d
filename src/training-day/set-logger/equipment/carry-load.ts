import { type EquipmentLoadSetup, setupUnit } from '@/domain/equipment/load-settings'
import type { LoadContext } from '@/domain/equipment/loads/load-context'
import { maxRepetitionsAtLoad } from '@/domain/prescription/reps-at-load'
import { convertLoadSpace, type LoadModel } from '@/domain/units/load-modes'
import { kgToUnitValue, roundToHundredths, unitValueToKg, type WeightUnit } from '@/domain/units/load-value'
import { type LoadSnapRequest, type SnappedLoad, snapLoadToEquipment } from '@/training-day/prescription/load-snapping'
import type { DraftLoadField, SetDraftValues, SetLoggerDraft } from '../drafts/draft-types'
import { rowDraft } from '../rows/logger-rows'
import type { SetLoggerRow } from '../rows/row-types'
import { rowTargetRirRange } from '../rows/step-guidance'

/** All that it takes to go between a weight as it is entered and the load that the equipment must make. */
export interface LoggerLoadContext extends LoadContext {
  /** The items that an entered weight is counted for. */
  itemCount: number
}

/** "keep_number" reads the number in the new unit; "convert_value" keeps the weight. */
export type UnitChangeMode = 'keep_number' | 'convert_value'

export interface LoadCarry {
  setup: EquipmentLoadSetup
  loadContext: LoggerLoadContext
  loadField: DraftLoadField
  /** The unit that the load was entered in. */
  fromUnit: WeightUnit
  mode: UnitChangeMode
  /** The body-weight share of an assisted drill, whose repetitions rise with the load that is entered. */
  assistanceBaseLoadKg: number | null
}

export const defaultTargetRir = 2

function loadModelOf({ calisthenics, baseLoad }: LoggerLoadContext): LoadModel {
  return { mode: calisthenics ? 'bodyweight' : 'weight', baseLoadKg: baseLoad ?? 0 }
}

/** From kilograms per entered item to the effective total; NaN when that can't be told. */
export function inputToEffectiveKg(kg: number, loadContext: LoggerLoadContext): number {
  return convertLoadSpace(kg * loadContext.itemCount, 'input', 'effective', loadModelOf(loadContext)) ?? Number.NaN
}

/** From the effective total to kilograms per entered item; NaN when that can't be told. */
export function effectiveToInputKg(kg: number, loadContext: LoggerLoadContext): number {
  return (convertLoadSpace(kg, 'effective', 'input', loadModelOf(loadContext)) ?? Number.NaN) / loadContext.itemCount
}

/** The effort to keep when a draft's load moves: its own, else the middle of its suggestion's. */
export function draftTargetRir(draft: SetLoggerDraft, rows: readonly SetLoggerRow[]): number {
  const row = rows.find((candidate) => rowDraft(candidate)?.draftId === draft.draftId)
  const range = row && rowTargetRirRange(row)
  return draft.values.rir ?? (range ? (range.min + range.max) / 2 : defaultTargetRir)
}

/** Typed repetitions stay when the load does, and when they are too many to weigh against a load. */
function snapEnteredSet(load: LoadSnapRequest, repetitions: number | null, targetRir: number): SnappedLoad | null {
  const nearest = snapLoadToEquipment(load)
  const keepsRepetitions = !nearest?.adjustedLoad || (repetitions ?? 0) + targetRir > maxRepetitionsAtLoad
  return keepsRepetitions ? nearest : snapLoadToEquipment({ ...load, repetitions, targetRir })
}

/** The values with a load that the setup can make, and the repetitions that keep the effort at that load. */
export function carryLoadToSetup(
  values: SetDraftValues,
  { setup, loadContext, loadField, fromUnit, mode, assistanceBaseLoadKg }: LoadCarry,
  targetRir: number,
): { values: SetDraftValues; valid: boolean } {
  const toUnit = setupUnit(setup)
  const entered = values[loadField]
  if (!toUnit) return { values, valid: false }
  if (entered === null || entered === 0) return { values, valid: true }

  const enteredKg = unitValueToKg(entered, mode === 'keep_number' ? toUnit : fromUnit) ?? Number.NaN
  const snapped = snapEnteredSet(
    {
      currentTotalLoadKg: inputToEffectiveKg(enteredKg, loadContext),
      targetLoadContext: loadContext,
      assistanceBaseLoadKg,
    },
    values.repetitions,
    targetRir,
  )
  const load = snapped && roundToHundredths(kgToUnitValue(effectiveToInputKg(snapped.totalLoadKg, loadContext), toUnit))
  if (!snapped || load === null) return { values: { ...values, [loadField]: null }, valid: false }
  return {
    values: { ...values, [loadField]: load, repetitions: snapped.repetitions ?? values.repetitions },
    valid: true,
  }
}
