/*
 * Builds the profile of a new location from a copy or a preset. startingEquipment supplies what is
 * taken over, and buildNewLocation adds identity and name; storing the result is left to the
 * caller.
 */
import type { EquipmentCatalog } from '@/domain/catalog/equipment-catalog'
import { type EquipmentProfile, normalizeEquipmentProfile } from '@/domain/equipment/equipment-profile'
import { seedEquipmentLoadDefaults } from '@/domain/equipment/load-defaults'
import { resolveOnboardingEquipment } from '@/domain/equipment/onboarding-equipment'
import type { WeightUnit } from '@/domain/units/load-value'

/** The choice of a location without equipment, to be filled by hand. */
export const customPresetId = 'custom'

export type LocationSource = { kind: 'copy'; location: EquipmentProfile } | { kind: 'preset'; presetId: string }

interface NewLocation {
  name: string
  source: LocationSource
  unit: WeightUnit
  catalog: EquipmentCatalog | null
  nowMs: number
}

function startingEquipment({ source, unit, catalog }: NewLocation): Partial<EquipmentProfile> {
  if (source.kind === 'copy') return source.location
  // An empty object leaves the equipment to normalizeEquipmentProfile, as for a location that is
  // filled by hand.
  if (!catalog || source.presetId === customPresetId) return {}
  const optionKeys = catalog.onboardingPresetMetaByKey[source.presetId]?.optionKeys ?? []
  const selectedEquipmentKeys = resolveOnboardingEquipment(catalog, optionKeys)
  const equipmentLoadSettings = seedEquipmentLoadDefaults(null, selectedEquipmentKeys, unit, catalog)
  return { selectedEquipmentKeys, equipmentLoadSettings }
}

/** A location that nobody has reviewed yet. Throws for a preset without valid options. */
export function buildNewLocation(request: NewLocation): EquipmentProfile {
  // The spread has to come first: a copy brings along the id, name and review marks of its source,
  // and the fields below replace them. Placed last, it would give two locations the same id.
  return normalizeEquipmentProfile({
    ...startingEquipment(request),
    id: `profile_${request.nowMs.toString(36)}`,
    name: request.name,
    reviewedAt: null,
    reviewedSections: [],
  })
}
