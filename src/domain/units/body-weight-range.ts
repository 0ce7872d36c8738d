import { roundTo } from '../basics/numbers'
import { maxBodyweightKg, minBodyweightKg } from './body-weight'
import { kgPerLb, type WeightUnit } from './load-value'

/** The lightest and the heaviest body weight that is taken, to a tenth of the unit. */
export function bodyWeightRange(unit: WeightUnit, heaviestKg = maxBodyweightKg): [lightest: number, heaviest: number] {
  const inUnit = (kg: number) => roundTo(unit === 'lb' ? kg / kgPerLb : kg, 1)
  return [inUnit(minBodyweightKg), inUnit(heaviestKg)]
}
