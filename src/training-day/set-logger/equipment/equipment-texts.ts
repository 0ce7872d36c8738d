/*
 * Turns load settings and catalogue defaults into the short texts that describe equipment. Two
 * builders carry the range texts: one spells out minimum, maximum and increment, the other reduces
 * a list of weights to its lightest and heaviest. The plate text and the catalogue text are put
 * together from these. Numbers are formatted with the locale that is passed in, while the
 * surrounding words come from translate, which is not handed one.
 */
import { clamp } from '@/domain/basics/numbers'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { EquipmentCatalog, SelectableValuePreset } from '@/domain/catalog/equipment-catalog'
import { getEquipmentLoadMeta, supportsVariantFamilyDefaults } from '@/domain/catalog/equipment-meta'
import {
  catalogDefaultLoadRange,
  catalogDefaultValues,
  defaultBarSetup,
  loadValuesIn,
  sharedPlateDefaults,
} from '@/domain/equipment/catalog-defaults'
import { equipmentRangeLabels, loadValueLabel } from '@/domain/equipment/edits/value-labels'
import { weightsInUnit } from '@/domain/equipment/edits/weight-lists'
import type { BarLoadSetup, EquipmentLoadSettings, FixedIncrementLoadSetup } from '@/domain/equipment/load-settings'
import { listAvailablePlates } from '@/domain/equipment/plates/available-plates'
import { pickLocalizedPair } from '@/domain/naming/localized-text'
import type { LoadValue, WeightUnit } from '@/domain/units/load-value'
import { formatNumber } from '@/domain/units/number-format'
import { weightUnitLabel } from '@/domain/units/weight-format'
import type { AppLocale } from '@/locales/manifest'
import { equipmentLabel, writtenLabel } from '@/services/catalog/presentation/equipment-metadata'
import { translate } from '@/services/i18n/translate'

/**
 * presetSampleText starts its window 2 places before the closest weight, which centres a window of
 * 5, so the two numbers have to change together.
 */
const presetSampleSize = 5

/** "5–100 kg · steps of 5 kg" */
export function machineRangeText(
  { minimum, maximum, increment }: Pick<FixedIncrementLoadSetup, 'minimum' | 'maximum' | 'increment'>,
  locale: string,
): string {
  // The unit is read from the minimum alone, so all three weights have to share it. Without a
  // maximum the range is open and ends in ∞.
  return translate('drill.cableMachineRangeSummary', {
    minimum: formatNumber(minimum.value, locale),
    maximum: maximum ? formatNumber(maximum.value, locale) : '∞',
    increment: formatNumber(increment.value, locale),
    unit: weightUnitLabel(minimum.unit),
  })
}

/** From the lightest to the heaviest weight, in the first unit that has one; empty without any. */
export function setupValuesRangeLabel(values: readonly LoadValue[], locale: string): string {
  // A zero would otherwise become the lightest weight: 0, 5 and 10 kg give a range that starts at
  // 5.
  const weights = values.filter(({ value }) => value > 0)
  const unit = weights[0]?.unit
  // This also keeps Math.min and Math.max below from running on an empty list, where they return
  // Infinity and -Infinity.
  if (!unit) return ''
  const numbers = weightsInUnit(weights, unit)
  const range = { minimum: Math.min(...numbers), maximum: Math.max(...numbers) }
  return equipmentRangeLabels({ ...range, equipmentUnit: unit, profileUnit: unit, locale })?.primaryLabel ?? ''
}

/** "Weight plates 1.25–25 kg" */
export function plateRangeText(settings: EquipmentLoadSettings, unit: WeightUnit, locale: string): string {
  const plates = listAvailablePlates(false, settings).map(({ markedWeight }) => markedWeight)
  // Filtered here because setupValuesRangeLabel takes its unit from the first weight, and a mixed
  // list could be described in the other unit.
  const range = setupValuesRangeLabel(
    plates.filter((plate) => plate.unit === unit),
    locale,
  )
  // With no plates in this unit the range is empty, and trim removes the space left after the
  // word.
  return `${translate('drill.equipmentLoadPlates')} ${range}`.trim()
}

/** The lifter's own equipment goes by its name where it has weights of its own: elsewhere they are those of the rack. */
export function loadEquipmentName(
  equipmentKey: string,
  drill: DrillRecord | null | undefined,
  catalog: EquipmentCatalog | null,
  locale: AppLocale,
): string {
  const ownName = supportsVariantFamilyDefaults(equipmentKey, catalog) ? drill?.customEquipment?.label : null
  return ownName ?? equipmentLabel(equipmentKey, locale)
}

export function barSummaryText(bar: BarLoadSetup, equipmentName: string, locale: string): string {
  // The || matters: a label of nothing but spaces trims to an empty string, which also gives way
  // to the equipment name.
  return `${bar.label?.trim() || equipmentName} ${loadValueLabel(bar.emptyWeight, locale)}`
}

export function defaultEmptyBarWeight(
  equipmentKey: string | null,
  unit: WeightUnit,
  catalog: EquipmentCatalog | null,
): LoadValue | null {
  return equipmentKey ? (defaultBarSetup(equipmentKey, unit, catalog)?.emptyWeight ?? null) : null
}

/** What the catalogue expects of equipment that the location has not set up. */
export function catalogSetupDetailLabel(
  equipmentKey: string | null,
  unit: WeightUnit,
  catalog: EquipmentCatalog | null,
  locale: string,
): string {
  const meta = getEquipmentLoadMeta(equipmentKey, catalog)
  if (!equipmentKey || !meta) return ''
  const hasRange = unit === 'lb' ? meta.defaultRangeLb : meta.defaultRangeKg
  // A default range in this unit wins over a default bar, and a bar over a list of weights, so the
  // order of these returns decides the text.
  if (hasRange) return machineRangeText(catalogDefaultLoadRange(equipmentKey, unit, catalog), locale)

  const emptyBar = defaultEmptyBarWeight(equipmentKey, unit, catalog)
  if (emptyBar) return loadValueLabel(emptyBar, locale)
  const weights =
    meta.setupKind === 'plate_inventory'
      ? sharedPlateDefaults(unit, catalog)
      : catalogDefaultValues(equipmentKey, unit, catalog)
  return setupValuesRangeLabel(loadValuesIn(unit, weights), locale)
}

export function presetLabel(preset: SelectableValuePreset, language: AppLocale): string {
  const written = writtenLabel('loadPresets', preset.key, language)
  return written ?? pickLocalizedPair(language, preset.labelNo, preset.labelEn)
}

/** Five weights of a progression around the one closest to `weight`. */
export function presetSampleText({ values, unit }: SelectableValuePreset, weight: number, locale: string): string {
  const distances = values.map((value) => Math.abs(value - weight))
  const closest = distances.indexOf(Math.min(...distances))
  // For 2 to 28 in steps of 2 and a weight of 20, the closest index is 9 and the window starts at
  // 7: 16, 18, 20, 22, 24. Around 28 the start would be 11 but is held at 9, so five weights still
  // show. A tie goes to the lower weight, as indexOf finds the first.
  const start = clamp(closest - 2, 0, Math.max(0, values.length - presetSampleSize))
  const sample = values.slice(start, start + presetSampleSize).map((value) => formatNumber(value, locale))
  return `${sample.join(' · ')} ${weightUnitLabel(unit)}`
}
