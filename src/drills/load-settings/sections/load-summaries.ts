/*
 * Groups the load entries into the sections of the settings screen, each with a title, an intro, a
 * one-line summary and a filled state. `buildLoadSections` walks the fixed order, fetches the
 * entries for each visible key and drops a section that has none. The other functions supply the
 * parts for a single section and keep no state.
 */
import { distinct } from '@/domain/basics/lists'
import type { EquipmentSettingsSection } from '@/domain/equipment/settings-sections'
import { equipmentLabel } from '@/services/catalog/presentation/equipment-metadata'
import { currentLocale, translate } from '@/services/i18n/translate'
import { markedLoadText, selectableSectionOf } from '../load-equipment'
import {
  barEntries,
  type LoadEntry,
  type LoadSource,
  machineEntries,
  plateEntries,
  selectableEntries,
  weightsSummary,
} from './load-entries'

export type LoadSectionKey = Exclude<EquipmentSettingsSection, 'equipment'>

export interface LoadSection {
  key: LoadSectionKey
  title: string
  intro: string
  summary: string
  /**
   * The type promises at least one entry, which is why `titleOf` can read the first without a
   * check.
   */
  entries: [LoadEntry, ...LoadEntry[]]
  /** Whether it counts as done where no review is asked for. */
  isFilled: boolean
}

/**
 * The title comes first and the intro second; both are read by position.
 */
const sectionTexts = {
  bars: ['drill.equipmentSettingsStepBars', 'drill.equipmentSettingsBarsIntro'],
  plates: ['drill.equipmentSettingsStepPlates', 'drill.equipmentSettingsPlatesIntro'],
  cables: ['drill.equipmentSettingsStepCables', 'drill.equipmentSettingsCablesIntro'],
  dumbbells: [
    'drill.equipmentSettingsAvailableWeightsDumbbellTitle',
    'drill.equipmentLoadDumbbellUnitAvailabilityIntro',
  ],
  kettlebells: [
    'drill.equipmentSettingsAvailableWeightsKettlebellTitle',
    'drill.equipmentLoadKettlebellUnitAvailabilityIntro',
  ],
  available_weights: ['drill.equipmentSettingsStepAvailableWeights', 'drill.equipmentLoadGenericUnitAvailabilityIntro'],
} as const

/**
 * Decides the order on screen. A caller's `visibleSections` only chooses among these and cannot
 * reorder them.
 */
const sectionOrder: readonly LoadSectionKey[] = [
  'bars',
  'plates',
  'cables',
  'dumbbells',
  'kettlebells',
  'available_weights',
]

function entriesOf(key: LoadSectionKey, source: LoadSource): LoadEntry[] {
  if (key === 'bars') return barEntries(source)
  if (key === 'plates') return plateEntries(source)
  if (key === 'cables') return machineEntries(source)
  // The three kinds of rack come from one list, and each entry falls into exactly one of them
  // through `selectableSectionOf`.
  return selectableEntries(source).filter(
    ({ equipmentKey }) => selectableSectionOf(equipmentKey, source.catalog) === key,
  )
}

function titleOf(key: LoadSectionKey, [first, ...others]: LoadSection['entries'], isJoined: boolean): string {
  // Under a single equipment's card the general title would say too little, so the section takes
  // the equipment's own label.
  if (isJoined && (key === 'bars' || key === 'cables')) return first.label
  // With one piece of equipment the title names it; with two or more it falls back to the general
  // text.
  if (key === 'available_weights' && others.length === 0) {
    return translate('drill.equipmentSettingsAvailableWeightsEquipmentTitle', {
      equipment: equipmentLabel(first.equipmentKey, currentLocale.value),
    })
  }
  return translate(sectionTexts[key][0])
}

function summaryOf(key: LoadSectionKey, entries: readonly LoadEntry[]): string {
  const weights = entries.flatMap((entry) => entry.weights)
  // Bars are listed one by one, as a span such as 10–20 kg would suggest weights in between.
  if (key === 'bars') return weights.map(markedLoadText).join(' · ')
  if (key !== 'cables') return weightsSummary(weights)
  const ranges = entries.flatMap((entry) => entry.ranges)
  // Two machines with the same range and steps are written once.
  return distinct(ranges.map((range) => translate('drill.equipmentLoadRangeWithIncrement', range))).join(' · ')
}

/** The sections that have something to show. A joined one stands under a single equipment's card. */
export function buildLoadSections(
  source: LoadSource,
  {
    visibleSections = sectionOrder,
    isJoined = false,
  }: { visibleSections?: readonly LoadSectionKey[]; isJoined?: boolean } = {},
): LoadSection[] {
  return sectionOrder.flatMap((key) => {
    const [first, ...others] = visibleSections.includes(key) ? entriesOf(key, source) : []
    // A hidden section and one without entries both end here.
    if (!first) return []
    const entries: LoadSection['entries'] = [first, ...others]
    // Only racks can be unfilled: one without weights shows "0 weights" and stays open, while one
    // weight in any of its entries is enough to fill it.
    const isAlwaysFilled = key === 'bars' || key === 'plates' || key === 'cables'
    return {
      key,
      title: titleOf(key, entries, isJoined),
      intro: translate(sectionTexts[key][1]),
      summary: summaryOf(key, entries),
      entries,
      isFilled: isAlwaysFilled || entries.some(({ weights }) => weights.length > 0),
    }
  })
}
