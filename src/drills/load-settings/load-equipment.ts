/*
 * Answers small questions about one piece of equipment's loads for the dialogs and sections around
 * it. Some functions read the catalogue to tell what kind of equipment a key is, others pick its
 * setups of one kind out of the settings, and the rest put loads and weights into words. They keep
 * no state, and the texts use the locale that is current when they are called.
 */
import type { EquipmentCatalog } from '@/domain/catalog/equipment-catalog'
import { getEquipmentLoadMeta } from '@/domain/catalog/equipment-meta'
import { loadValueLabel } from '@/domain/equipment/edits/value-labels'
import type { EquipmentLoadSettings } from '@/domain/equipment/load-settings'
import type { LoadUnitTarget } from '@/domain/equipment/load-unit-mode'
import { listEquipmentSetups } from '@/domain/equipment/setup-resolution'
import type { LoadValue } from '@/domain/units/load-value'
import { equipmentLabel } from '@/services/catalog/presentation/equipment-metadata'
import { currentLocale, translate } from '@/services/i18n/translate'

export const platesTarget: LoadUnitTarget = { kind: 'plates' }

/** The key that stands for the plates themselves, not for a machine that is loaded with them. */
export function isPlateKey(equipmentKey: string, catalog: EquipmentCatalog): boolean {
  const load = getEquipmentLoadMeta(equipmentKey, catalog)
  // A machine loaded with plates also has the `plate_inventory` kind, but its loading geometry
  // rules it out. A key without load data gives false.
  return load?.setupKind === 'plate_inventory' && !load.plateLoadingGeometry
}

export function unitTargetOf(equipmentKey: string, catalog: EquipmentCatalog): LoadUnitTarget {
  // All plates share one unit choice, while other equipment gets a target with just its own key,
  // such as `['barbell']`.
  return isPlateKey(equipmentKey, catalog) ? platesTarget : { kind: 'equipment', equipmentKeys: [equipmentKey] }
}

export function barsOf(settings: EquipmentLoadSettings, equipmentKey: string) {
  return listEquipmentSetups(settings, equipmentKey).filter((setup) => setup.kind === 'bar')
}

export function machinesOf(settings: EquipmentLoadSettings, equipmentKey: string) {
  return listEquipmentSetups(settings, equipmentKey).filter((setup) => setup.kind === 'fixed_increment')
}

export function selectableWeightsOf(settings: EquipmentLoadSettings, equipmentKey: string): LoadValue[] {
  // Joins the values of several setups into one list: setups with 3 and 4 weights give 7. Equal
  // weights are not merged here.
  return listEquipmentSetups(settings, equipmentKey).flatMap((setup) =>
    setup.kind === 'selectable_values' ? setup.values : [],
  )
}

export function selectableSectionOf(equipmentKey: string, catalog: EquipmentCatalog) {
  // Anything that is neither a dumbbell nor a kettlebell, even a key without load data, ends in
  // `available_weights`.
  const visualKind = getEquipmentLoadMeta(equipmentKey, catalog)?.visualKind
  if (visualKind === 'dumbbell') return 'dumbbells'
  return visualKind === 'kettlebell' ? 'kettlebells' : 'available_weights'
}

/**
 * Keyed by the results of `selectableSectionOf`, so a section added there needs its texts here.
 */
const selectableTexts = {
  dumbbells: { weights: 'drill.dumbbellAvailableWeightsLabel', custom: 'drill.equipmentLoadCustomDumbbell' },
  kettlebells: { weights: 'drill.kettlebellAvailableWeightsLabel', custom: 'drill.equipmentLoadCustomKettlebell' },
  available_weights: {
    weights: 'drill.equipmentAvailableWeightsLabel',
    custom: 'drill.equipmentLoadCustomSelectableWeight',
  },
} as const

/** What the equipment's weights are called ("Dumbbell weights"), or one that is typed in ("Other dumbbell"). */
export function selectableText(text: 'weights' | 'custom', equipmentKey: string, catalog: EquipmentCatalog): string {
  const equipment = equipmentLabel(equipmentKey, currentLocale.value)
  return translate(selectableTexts[selectableSectionOf(equipmentKey, catalog)][text], { equipment })
}

/** A load as it is marked; a machine's missing maximum reads "No limit". */
export function markedLoadText(load: LoadValue | undefined): string {
  // Only a missing load reads as no limit. A load of 0 is still an object and gets its normal
  // label.
  return load ? loadValueLabel(load, currentLocale.value) : translate('drill.equipmentLoadSettingsNoMaximum')
}
