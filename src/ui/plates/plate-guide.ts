import { sumOf } from '@/domain/basics/numbers'
import type { PlateGuideLayout } from '@/domain/catalog/equipment-catalog'
import { kgToUnitValue, roundToHundredths, type WeightUnit } from '@/domain/units/load-value'
import { formatQuarterNumber } from '@/domain/units/number-format'
import type { PlateGroup } from './bar-layout'

export interface PlateOption {
  id: string
  weightKg: number
  /** The weight as it is marked on the plate. */
  label: string
  /** The weight in the user's unit, when that is another one. */
  secondaryLabel: string | null
  relativeSize: number
  /** The most of this plate on one end; null when there is no limit. */
  maxCount: number | null
}

/** All that the pad needs to let a bar's load be composed plate by plate. The screen builds it, texts included. */
export interface PlateGuide {
  title: string
  buttonLabel: string
  compactButtonLabel: string
  totalLabel: string
  totalValue: string
  barSetupId: string
  barWeightKg: number
  barLabel: string
  barValue: string
  canSwitchBar: boolean
  switchBarLabel: string
  weightUnit: WeightUnit
  weightUnitLabel: string
  profileWeightUnit: WeightUnit
  profileWeightUnitLabel: string
  maxPlatesPerEnd: number
  singleEnded: boolean
  /** What is on one end now. */
  plates: readonly { id: string; count: number }[]
  /** Heaviest first. */
  plateOptions: readonly PlateOption[]
  /** Stands in for the plate list when there are no options, or none that make the weight. */
  plateLabel: string
  sideLabel: string
  visualAsset: string
  visualLayout: PlateGuideLayout
  plateVisualAsset: string
}

export type CountedPlate = PlateOption & PlateGroup

/** Every plate option with the number of it that the guide starts with. */
export function countedPlatesOf(guide: PlateGuide): CountedPlate[] {
  return guide.plateOptions.map((option) => ({
    ...option,
    count: guide.plates.find(({ id }) => id === option.id)?.count ?? 0,
  }))
}

export function canAddPlate(guide: PlateGuide, plates: readonly CountedPlate[], plate: CountedPlate): boolean {
  const isEndFull = sumOf(plates, ({ count }) => count) >= guide.maxPlatesPerEnd
  return !isEndFull && (plate.maxCount === null || plate.count < plate.maxCount)
}

/** The load in the equipment's unit, and its texts: in that unit, then in the user's when that is another one. */
export function plateGuideTotal(guide: PlateGuide, plates: readonly CountedPlate[], locale: string) {
  const oneEndKg = sumOf(plates, ({ weightKg, count }) => (count > 0 ? weightKg * count : 0))
  const totalKg = guide.barWeightKg + oneEndKg * (guide.singleEnded ? 1 : 2)
  const inUnit = (unit: WeightUnit) => kgToUnitValue(totalKg, unit) ?? 0
  const textIn = (unit: WeightUnit, label: string) => `${formatQuarterNumber(inUnit(unit), locale)} ${label}`

  const text = textIn(guide.weightUnit, guide.weightUnitLabel)
  const secondText =
    guide.profileWeightUnit === guide.weightUnit ? '' : textIn(guide.profileWeightUnit, guide.profileWeightUnitLabel)
  return {
    // As a weight is typed or picked. What the conversion from kilograms leaves over would make it another weight.
    value: roundToHundredths(inUnit(guide.weightUnit)) ?? 0,
    text,
    secondText,
    line: secondText ? `${text} · ${secondText}` : text,
  }
}

/** Whether the plates can't make the weight that the guide was asked for. */
export function isOutOfReach(guide: PlateGuide, locale: string): boolean {
  return guide.plates.length === 0 && plateGuideTotal(guide, [], locale).text !== guide.totalValue
}
