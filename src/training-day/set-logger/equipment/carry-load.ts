import { type EquipmentLoadSetup, setupUnit } from '@/domain/equipment/load-settings'
import { roundToAchievableLoad } from '@/domain/equipment/loads/achievable-loads'
import type { LoadContext } from '@/domain/equipment/loads/load-context'
import { convertLoadSpace, type LoadModel } from '@/domain/units/load-modes'
import { kgToUnitValue, roundToHundredths, unitValueToKg, type WeightUnit } from '@/domain/units/load-value'

/** All that it takes to go between a weight as it is entered and the load that the equipment must make. */
export interface LoggerLoadContext extends LoadContext {
  /** The items that an entered weight is counted for. */
  itemCount: number
}

export interface LoadCarry {
  setup: EquipmentLoadSetup
  loadContext: LoggerLoadContext
  /** The unit that the load was entered in. */
  fromUnit: WeightUnit
}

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

/** An entered load as the setup can make it; null when it can't. */
export function carryLoadToSetup(entered: number | null, { setup, loadContext, fromUnit }: LoadCarry): number | null {
  const toUnit = setupUnit(setup)
  if (!toUnit || entered === null || entered === 0) return entered
  const enteredKg = unitValueToKg(entered, fromUnit) ?? Number.NaN
  const snappedKg = roundToAchievableLoad(inputToEffectiveKg(enteredKg, loadContext), loadContext)
  return snappedKg === null
    ? null
    : roundToHundredths(kgToUnitValue(effectiveToInputKg(snappedKg, loadContext), toUnit))
}
