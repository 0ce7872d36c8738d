/*
 * Turns load settings into entries that a screen can show, one per piece of equipment, with
 * weights, ranges and texts ready to print. There is a builder for bars, machines, plates and
 * selectable weights, and each reads the same `LoadSource` and finishes through `entryOf`.
 * Equipment follows the order of `equipmentKeys`, except that all plates share a single entry.
 * Bars and machines without setups are left out, but selectable equipment stays even with no
 * weights.
 */
import { isPositiveNumber } from '@/domain/basics/unknown-values'
import type { EquipmentCatalog } from '@/domain/catalog/equipment-catalog'
import {
  getEquipmentLoadMeta,
  getEquipmentMeta,
  getPlateLoadingMeta,
  supportsEquipmentDefaults,
  usesPlateInventory,
} from '@/domain/catalog/equipment-meta'
import { lightestFirst, weightsInUnit } from '@/domain/equipment/edits/weight-lists'
import { type EquipmentLoadSettings, plateLoadingModeFor } from '@/domain/equipment/load-settings'
import { currentLoadUnitMode, unitsOfLoadUnitMode } from '@/domain/equipment/load-unit-mode'
import type { BodyVariant } from '@/domain/profile/user-profile'
import type { LoadValue, WeightUnit } from '@/domain/units/load-value'
import { formatRange } from '@/domain/units/range-format'
import { weightUnitLabel } from '@/domain/units/weight-format'
import { equipmentImageUrl } from '@/services/catalog/presentation/catalog-pictures'
import { equipmentLabel } from '@/services/catalog/presentation/equipment-metadata'
import { currentLocale, translate } from '@/services/i18n/translate'
import { pairsOfPlate } from '../dialogs/plate-supply'
import {
  barsOf,
  isPlateKey,
  machinesOf,
  markedLoadText,
  platesTarget,
  selectableText,
  selectableWeightsOf,
} from '../load-equipment'

export interface LoadSource {
  settings: EquipmentLoadSettings
  catalog: EquipmentCatalog
  equipmentKeys: readonly string[]
  preferredUnit: WeightUnit
  bodyVariant: BodyVariant | null
}

export interface UnitValues {
  unit: WeightUnit
  values: string[]
  summary: string
}

/** What one piece of equipment can be loaded with, in words. */
export interface LoadEntry {
  equipmentKey: string
  label: string
  imageUrl: string | null
  imageScale: number
  weights: LoadValue[]
  ranges: { range: string; increment: string }[]
  unitSections: UnitValues[]
}

/**
 * The order here decides that kg comes before lb in summaries and unit sections.
 */
const units = ['kg', 'lb'] as const

/**
 * Gives a list of none or one, so that `flatMap` leaves out a unit without weights instead of
 * joining an empty text.
 */
function spanText(weights: readonly LoadValue[], unit: WeightUnit): string[] {
  const values = weightsInUnit(weights, unit).filter(Number.isFinite)
  // Without this, `Math.min` and `Math.max` of nothing would give Infinity and -Infinity as the
  // range.
  if (values.length === 0) return []
  const range = formatRange(Math.min(...values), Math.max(...values), currentLocale.value)
  return [`${range} ${weightUnitLabel(unit)}`]
}

/** "2–40 kg · 20 weights" */
export function weightsSummary(weights: readonly LoadValue[]): string {
  // Counts both units together: three weights in kg and two in lb give two ranges and a count of
  // 5. An empty list leaves just the count of 0.
  const count = translate('drill.equipmentSettingsWeightCount', { count: weights.length })
  return [...units.flatMap((unit) => spanText(weights, unit)), count].join(' · ')
}

/**
 * Splits the weights by the unit they are marked in, each part lightest first. A unit without
 * weights gets no section.
 */
function unitSectionsOf(weights: readonly LoadValue[], textOf: (weight: LoadValue) => string): UnitValues[] {
  return units.flatMap((unit) => {
    const inUnit = lightestFirst(weights.filter((weight) => weight.unit === unit))
    return inUnit.length > 0
      ? { unit, values: inUnit.map((weight) => textOf(weight)), summary: weightsSummary(inUnit) }
      : []
  })
}

function entryOf(equipmentKey: string, source: LoadSource, content: Partial<LoadEntry>): LoadEntry {
  const scale = getEquipmentMeta(equipmentKey, source.catalog)?.settingsImageScale
  // The content is spread last, so it replaces the empty lists and, for plates and selectable
  // weights, the usual label. An image scale that is not a positive number becomes 1.
  return {
    equipmentKey,
    label: equipmentLabel(equipmentKey, currentLocale.value),
    imageUrl: equipmentImageUrl(equipmentKey, source.bodyVariant),
    imageScale: isPositiveNumber(scale) ? scale : 1,
    weights: [],
    ranges: [],
    unitSections: [],
    ...content,
  }
}

export function barEntries(source: LoadSource): LoadEntry[] {
  return source.equipmentKeys.flatMap((key) => {
    const weights = barsOf(source.settings, key).map((bar) => bar.emptyWeight)
    // A bar needs plate loading data in the catalogue as well as a setup; without either, the key
    // adds nothing.
    return getPlateLoadingMeta(key, source.catalog) && weights.length > 0 ? entryOf(key, source, { weights }) : []
  })
}

export function machineEntries(source: LoadSource): LoadEntry[] {
  return source.equipmentKeys.flatMap((key) => {
    // With a maximum, both ends share one unit label, as in "5–100 kg". Without one, each end is
    // written by itself: "5 kg–No limit".
    const ranges = machinesOf(source.settings, key).map(({ minimum, maximum, increment }) => ({
      range: maximum
        ? spanText([minimum, maximum], minimum.unit).join()
        : `${markedLoadText(minimum)}–${markedLoadText(maximum)}`,
      increment: markedLoadText(increment),
    }))
    return supportsEquipmentDefaults(key, source.catalog) && ranges.length > 0 ? entryOf(key, source, { ranges }) : []
  })
}

/** One entry or none. Where plates are counted, only whole pairs count. */
export function plateEntries(source: LoadSource): LoadEntry[] {
  const { settings, catalog } = source
  const plateKey = catalog.allEquipmentKeys.find((key) => isPlateKey(key, catalog))
  // The plate entry depends on the chosen equipment, not on the plate key being chosen: one key
  // that uses plates is enough.
  if (!plateKey || !source.equipmentKeys.some((key) => usesPlateInventory(key, catalog))) return []

  // Plates are shown in one unit, the first of the current mode, and weights marked in another are
  // filtered out below.
  const [unit] = unitsOfLoadUnitMode(currentLoadUnitMode(settings, platesTarget, source.preferredUnit))
  const isCounted = plateLoadingModeFor(settings, unit) === 'limited'
  // Of one 5 kg plate, two of 10 kg and four of 20 kg, only 10 and 20 remain. The list is used
  // only when plates are counted; otherwise `plateWeights` supplies the weights.
  const paired = settings.plateInventory
    .map(({ weight }) => weight)
    .filter((plate) => pairsOfPlate(settings, plate) > 0)
  const weights = (isCounted ? paired : settings.plateWeights).filter((plate) => plate.unit === unit)
  const pairsText = (plate: LoadValue) =>
    translate('drill.equipmentLoadPlatePairSummary', {
      weight: markedLoadText(plate),
      count: pairsOfPlate(settings, plate),
    })
  const unitSections = unitSectionsOf(weights, isCounted ? pairsText : markedLoadText)
  // The entry is returned even when no weights are left, so the plates section stays visible with
  // a count of 0.
  return [entryOf(plateKey, source, { label: translate('drill.equipmentLoadPlates'), weights, unitSections })]
}

export function selectableEntries(source: LoadSource): LoadEntry[] {
  // Empty racks are kept on purpose of the count: `buildLoadSections` shows them as not filled
  // instead of hiding them.
  return source.equipmentKeys
    .filter((key) => getEquipmentLoadMeta(key, source.catalog)?.setupKind === 'selectable_values')
    .map((key) => {
      const weights = selectableWeightsOf(source.settings, key)
      const label = selectableText('weights', key, source.catalog)
      return entryOf(key, source, { label, weights, unitSections: unitSectionsOf(weights, markedLoadText) })
    })
}
