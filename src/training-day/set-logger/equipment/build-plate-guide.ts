import { clamp, sumOf } from '@/domain/basics/numbers'
import { isNonNegativeNumber } from '@/domain/basics/unknown-values'
import type { EquipmentCatalog } from '@/domain/catalog/equipment-catalog'
import { getEquipmentLoadMeta, getEquipmentMeta, getPlateLoadingMeta } from '@/domain/catalog/equipment-meta'
import { loadValueLabel } from '@/domain/equipment/edits/value-labels'
import type { BarLoadSetup, EquipmentLoadSettings } from '@/domain/equipment/load-settings'
import { type AvailablePlate, isSingleEnded, listPlatesForLoading } from '@/domain/equipment/plates/available-plates'
import {
  type PlateCombination,
  solveBarPlateCombinations,
  solvePlateCombinations,
} from '@/domain/equipment/plates/plate-solver'
import { kgToUnitValue, loadValueToKg, unitValueToKg, type WeightUnit } from '@/domain/units/load-value'
import { formatNumber, formatQuarterNumber } from '@/domain/units/number-format'
import { weightUnitLabel } from '@/domain/units/weight-format'
import { translate } from '@/services/i18n/translate'
import type { CountedPlate, PlateGuide, PlateOption } from '@/ui/plates/plate-guide'

/** One way to load the weight. */
interface PlateGuideAlternative {
  id: string
  plateLabel: string
  plates: CountedPlate[]
}

/** The pad's guide, with the plates of the best combination and the other ways to the same weight. */
export interface LoggerPlateGuide extends PlateGuide {
  plates: CountedPlate[]
  plateOptions: CountedPlate[]
  /** Best first. */
  alternatives: PlateGuideAlternative[]
  /** The weight can't be built with the location's plates. */
  unavailable: boolean
}

export interface MachinePlateCombination {
  id: string
  plateVisualAsset: string
  singleEnded: boolean
  plateLabel: string
  /** Such as "20 + 10 kg". */
  combinationLabel: string
  plateCountPerEnd: number
  plates: { id: string; count: number; label: string; relativeSize: number }[]
}

/** The best combination for a plate-loaded machine; `alternatives` begins with it. */
export interface MachinePlateGuide extends MachinePlateCombination {
  alternatives: MachinePlateCombination[]
}

export interface MachinePlateGuideInput {
  equipmentKey: string | null
  catalog: EquipmentCatalog | null
  settings: EquipmentLoadSettings
  /** In `weightUnit`. */
  referenceWeight: number | null
  weightUnit: WeightUnit
  locale: string
}

export interface PlateGuideInput extends MachinePlateGuideInput {
  bar: BarLoadSetup | null
  profileWeightUnit: WeightUnit
  equipmentName: string
  equipmentSummary: string
}

type Wording = Pick<MachinePlateGuideInput, 'weightUnit' | 'locale'>

const plateIdOf = (weightKg: number) => String(Math.round(weightKg * 1000))
const relativePlateSize = (weightKg: number) => clamp(Math.sqrt(weightKg / 25), 0.12, 1)
const combinationIdOf = (plates: readonly { id: string; count: number }[]) =>
  plates.map(({ id, count }) => `${id}:${count}`).join('|')

function plateVisualAssetOf(catalog: EquipmentCatalog | null): string | null {
  return getEquipmentMeta('weight_plate', catalog)?.plateLoadingPlateAsset ?? null
}

function weightText(kg: number, { weightUnit, locale }: Wording): string {
  return `${formatQuarterNumber(kgToUnitValue(kg, weightUnit), locale)} ${weightUnitLabel(weightUnit)}`
}

function plateLabelOf({ plates, singleEnded }: PlateCombination, wording: Wording): string {
  const endKg = sumOf(plates, ({ weightKg, countPerEnd }) => weightKg * countPerEnd)
  const text = plates.length > 0 ? weightText(endKg, wording) : translate('drill.plateGuideNoPlates')
  return translate(singleEnded ? 'drill.plateGuideOneSide' : 'drill.plateGuideEachSide', { plates: text })
}

function plateOptionOf(plate: AvailablePlate, { weightUnit, profileWeightUnit, locale }: PlateGuideInput): PlateOption {
  const { weightKg } = plate
  return {
    id: plateIdOf(weightKg),
    weightKg,
    label: loadValueLabel(plate.markedWeight, locale),
    secondaryLabel:
      profileWeightUnit === weightUnit ? null : weightText(weightKg, { weightUnit: profileWeightUnit, locale }),
    relativeSize: relativePlateSize(weightKg),
    maxCount: plate.maxCountPerEnd,
  }
}

function countedIn(options: readonly PlateOption[], combination: PlateCombination | undefined): CountedPlate[] {
  return options.map((option) => ({
    ...option,
    count: combination?.plates.find(({ weightKg }) => plateIdOf(weightKg) === option.id)?.countPerEnd ?? 0,
  }))
}

function plateChoicesOf(options: readonly PlateOption[], combinations: PlateCombination[], wording: Wording) {
  const alternatives = combinations.map((combination) => {
    const plates = countedIn(options, combination).filter(({ count }) => count > 0)
    return { id: combinationIdOf(plates) || 'empty', plateLabel: plateLabelOf(combination, wording), plates }
  })
  const [best] = alternatives
  return {
    plateOptions: countedIn(options, combinations[0]),
    alternatives,
    plateLabel: best?.plateLabel ?? translate('drill.plateGuideUnavailable'),
    plates: best?.plates ?? [],
    unavailable: !best,
  }
}

function guideTextsOf(bar: BarLoadSetup | null, singleEnded: boolean, input: PlateGuideInput) {
  const { weightUnit, profileWeightUnit } = input
  return {
    title: translate('drill.plateGuideTitle'),
    buttonLabel: translate('drill.plateGuideButton'),
    compactButtonLabel: translate('drill.plateGuideButtonCompact'),
    totalLabel: translate('drill.plateGuideTotal'),
    switchBarLabel: translate('drill.plateGuideSwitchBar'),
    sideLabel: translate(singleEnded ? 'drill.plateGuideLoadedEnd' : 'drill.plateGuidePerSide'),
    barValue: bar ? loadValueLabel(bar.emptyWeight, input.locale) : `0 ${weightUnitLabel(weightUnit)}`,
    barLabel: bar ? bar.label?.trim() || input.equipmentName : input.equipmentSummary,
    weightUnit,
    weightUnitLabel: weightUnitLabel(weightUnit),
    profileWeightUnit,
    profileWeightUnitLabel: weightUnitLabel(profileWeightUnit),
  }
}

/** Which plates make the weight on the drill's bar; the empty bar when no weight is in focus. */
export function buildPlateGuide(input: PlateGuideInput): LoggerPlateGuide | null {
  const { equipmentKey, catalog, settings, weightUnit } = input
  const plateLoading = getPlateLoadingMeta(equipmentKey, catalog)
  const plateVisualAsset = plateVisualAssetOf(catalog)
  const isPlateInventory = getEquipmentLoadMeta(equipmentKey, catalog)?.setupKind === 'plate_inventory'
  const bar = isPlateInventory ? null : input.bar
  const barWeightKg = isPlateInventory ? 0 : loadValueToKg(bar?.emptyWeight)
  if (!plateLoading || !plateVisualAsset || barWeightKg === null) return null
  if (bar && bar.equipmentKey !== equipmentKey) return null

  const referenceKg = unitValueToKg(input.referenceWeight, weightUnit)
  const targetWeightKg = isNonNegativeNumber(referenceKg) ? referenceKg : barWeightKg
  const combinations = bar
    ? solveBarPlateCombinations({ targetWeightKg, equipmentKey, plateLoading, setup: bar, settings })
    : solvePlateCombinations({ targetWeightKg, geometry: plateLoading.geometry, settings, weightUnit })
  const options = listPlatesForLoading(plateLoading, settings).map((plate) => plateOptionOf(plate, input))
  const singleEnded = isSingleEnded(plateLoading.geometry)
  return {
    ...guideTextsOf(bar, singleEnded, input),
    ...plateChoicesOf(options, combinations, input),
    totalValue: weightText(targetWeightKg, input),
    barSetupId: bar?.id ?? `plate-inventory:${equipmentKey}`,
    barWeightKg,
    canSwitchBar: !isPlateInventory,
    singleEnded,
    visualAsset: plateLoading.guideAsset,
    visualLayout: plateLoading.guideLayout,
    maxPlatesPerEnd: plateLoading.maxPlatesPerEnd,
    plateVisualAsset,
  }
}

function machineCombinationOf(
  combination: PlateCombination,
  plateVisualAsset: string,
  wording: Wording,
): MachinePlateCombination {
  const plates = combination.plates.map(({ weightKg, markedWeight, countPerEnd }, position) => ({
    id: `${plateIdOf(weightKg)}-${position}`,
    count: countPerEnd,
    label: loadValueLabel(markedWeight, wording.locale),
    relativeSize: relativePlateSize(weightKg),
  }))
  const numbers = combination.plates.flatMap(({ markedWeight, countPerEnd }) =>
    Array.from({ length: countPerEnd }, () => formatNumber(markedWeight.value, wording.locale)),
  )
  const unit = combination.plates[0]?.markedWeight.unit ?? wording.weightUnit
  return {
    id: combinationIdOf(plates),
    plateVisualAsset,
    singleEnded: combination.singleEnded,
    plateLabel: plateLabelOf(combination, wording),
    combinationLabel: `${numbers.join(' + ') || '0'} ${weightUnitLabel(unit)}`,
    plateCountPerEnd: combination.plateCountPerEnd,
    plates,
  }
}

/** Which plates make the weight on equipment that takes nothing but plates. */
export function buildMachinePlateGuide(input: MachinePlateGuideInput): MachinePlateGuide | null {
  const { catalog, settings, weightUnit } = input
  const { setupKind, plateLoadingGeometry: geometry } = getEquipmentLoadMeta(input.equipmentKey, catalog) ?? {}
  const plateVisualAsset = plateVisualAssetOf(catalog)
  const targetWeightKg = unitValueToKg(input.referenceWeight, weightUnit)
  if (setupKind !== 'plate_inventory' || !geometry || !plateVisualAsset || targetWeightKg === null) return null

  const alternatives = solvePlateCombinations({ targetWeightKg, geometry, settings, weightUnit }).map((combination) =>
    machineCombinationOf(combination, plateVisualAsset, input),
  )
  const [best] = alternatives
  return best ? { ...best, alternatives } : null
}
