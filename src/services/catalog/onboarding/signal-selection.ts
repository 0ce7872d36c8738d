/*
 * Holds the rules for a selection of equipment options, kept as a list of option ids. Its main
 * rule is that the option for having no equipment stands alone. Normalising and comparing look the
 * ids up in the catalogue store, while validating and toggling work on the options passed in.
 * Toggling doesn't normalise, so its result can hold ids in the order they were picked.
 */
import { filterOnboardingOptionKeys } from '@/domain/equipment/onboarding-equipment'
import { useCatalogStore } from '../catalog-store'
import type { EquipmentPresetOption, EquipmentSignalOption } from './onboarding-options'

/**
 * The two fields that the rules need, so that callers needn't build whole options.
 */
type Option = Pick<EquipmentSignalOption, 'id' | 'equipmentKeys'>

export const isEquipmentOption = (option: Option): boolean => option.equipmentKeys.length > 0

/** Known options in catalogue order: some with equipment, or one without, or none. */
export function normalizeSignalSelection(ids: readonly string[]): string[] {
  const catalog = useCatalogStore().equipmentCatalog
  const known = filterOnboardingOptionKeys(catalog, ids)
  // Drops the option without equipment as soon as another is there: 'none' and 'bench' give
  // 'bench'.
  const withEquipment = known.filter((id) => catalog?.onboardingOptionMetaByKey[id]?.equipmentKeys.length)
  // Without any equipment at most one option is left, the first in catalogue order.
  return withEquipment.length > 0 ? withEquipment : known.slice(0, 1)
}

/**
 * Order, repeats and unknown ids make no difference: 'cable', 'bar' equals 'bar', 'cable'.
 */
export function sameSignalSelection(first: readonly string[], second: readonly string[]): boolean {
  const one = normalizeSignalSelection(first)
  const other = normalizeSignalSelection(second)
  return one.length === other.length && one.every((id, index) => id === other[index])
}

/** The selection that says "no equipment"; empty when the catalogue has no such option. */
export function noEquipmentOptionSelection(options: readonly Option[]): string[] {
  const option = options.find((candidate) => !isEquipmentOption(candidate))
  return option ? [option.id] : []
}

export function isValidSignalSelection(options: readonly Option[], selection: readonly string[]): boolean {
  // Counts the raw list, so 'none' beside anything else is invalid, even beside an unknown id.
  if (noEquipmentOptionSelection(options).some((id) => selection.includes(id))) return selection.length === 1
  // An empty selection fails here, as does one of unknown ids only.
  return options.some((option) => isEquipmentOption(option) && selection.includes(option.id))
}

/** Having no equipment and having some exclude each other. */
export function toggleSignalOption(options: readonly Option[], selection: readonly string[], id: string): string[] {
  // Removing the last option leaves an empty selection, which is not valid; 'none' isn't put in
  // its place.
  if (selection.includes(id)) return selection.filter((selected) => selected !== id)
  const withoutEquipment = options.filter((option) => !isEquipmentOption(option)).map((option) => option.id)
  if (withoutEquipment.includes(id)) return [id]
  // The new id goes to the end, and the list passed in stays unchanged.
  return [...selection.filter((selected) => !withoutEquipment.includes(selected)), id]
}

/**
 * Gives a copy, so that editing the selection leaves the preset as it was. An unknown preset gives
 * an empty list.
 */
export function presetOptionKeys(presets: readonly EquipmentPresetOption[], presetId: string): string[] {
  return [...(presets.find((preset) => preset.id === presetId)?.optionKeys ?? [])]
}
