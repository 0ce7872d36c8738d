/*
 * Turns the options chosen at onboarding into equipment keys by way of the catalogue.
 */
import type { MaybeCatalog } from '../catalog/equipment-catalog'
import { expandEquipmentSelection } from './equipment-selection'

/** The given onboarding options that the catalogue lists, in its order. */
export function filterOnboardingOptionKeys(catalog: MaybeCatalog, optionKeys: Iterable<string>): string[] {
  const chosen = new Set(optionKeys)
  // Without a catalogue the set is empty, and so is the result. Repeated options appear once.
  return [...new Set(catalog?.onboardingOptionKeys)].filter((key) => chosen.has(key))
}

export function resolveOnboardingEquipment(catalog: MaybeCatalog, optionKeys: Iterable<string>): string[] {
  if (!catalog) throw new Error('Equipment catalog is required to resolve onboarding equipment')
  const options = filterOnboardingOptionKeys(catalog, optionKeys)
  // Unknown options are dropped silently; only when none is left does this throw.
  if (options.length === 0) throw new Error('At least one valid onboarding equipment option is required')

  // A listed option without metadata is an error in the catalogue, so it throws instead of being
  // skipped.
  const keys = options.flatMap((option) => {
    const meta = catalog.onboardingOptionMetaByKey[option]
    if (!meta) throw new Error(`Missing onboarding equipment option metadata for ${option}`)
    return meta.equipmentKeys
  })
  return expandEquipmentSelection(catalog, [], keys)
}
