/*
 * Reduces the equipment behind a drill to one hash, so that two requests can be compared by the
 * loads they allow. The setup is resolved first, because its kind and unit decide which of the
 * location's plates enter the hash.
 */
import { canonicalHash } from '@/domain/basics/canonical-hash'
import { positiveWholeOrNull } from '@/domain/basics/unknown-values'
import { getEquipmentLoadMeta } from '@/domain/catalog/equipment-meta'
import { type EquipmentLoadSetup, setupUnit } from '@/domain/equipment/load-settings'
import { byUnitThenValue } from '@/domain/equipment/load-unit-mode'
import { resolveLoadSetup, type SetupQuery } from '@/domain/equipment/setup-resolution'
import type { LoadValue, WeightUnit } from '@/domain/units/load-value'

export interface EquipmentIdentityRequest extends SetupQuery {
  setupId: string | null
  preferredUnit: WeightUnit
  physicalEquipmentCount: number | null
}

/** What decides the loads of a setup; its label and the order of its values don't. */
function describeLoadSetupIdentity(setup: EquipmentLoadSetup | null) {
  if (!setup) return null
  const identity = { id: setup.id, revision: setup.revision, equipmentKey: setup.equipmentKey, kind: setup.kind }
  switch (setup.kind) {
    case 'bar':
      // An absent plate unit becomes null, so leaving it out and setting it to null describe the
      // same bar.
      return { ...identity, emptyWeight: setup.emptyWeight, plateUnit: setup.plateUnit ?? null }
    case 'fixed_increment': {
      const { variantFamilyId = null, minimum, maximum = null, increment, secondaryScale = null } = setup
      return { ...identity, variantFamilyId, minimum, maximum, increment, secondaryScale }
    }
    case 'selectable_values':
      // Copied first because sort works in place and would reorder the caller's setup. Values
      // entered as 10, 5 or as 5, 10 in one unit end up the same.
      return { ...identity, values: [...setup.values].sort(byUnitThenValue) }
  }
}

/** A hash that changes when the loads that the drill's equipment can make do, and not with the rest of the location. */
export function buildEquipmentIdentity(request: EquipmentIdentityRequest): string {
  const { settings, equipmentKey = null, preferredUnit } = request
  const setup = resolveLoadSetup(request)
  const loadUnit = setupUnit(setup)
  // Plates matter only to a bar, and only in its load unit: for a bar loaded in kg, adding a plate
  // in another unit leaves the hash alone. For other kinds of setup both plate lists are empty.
  const isBarPlate = (plate: LoadValue | null | undefined): plate is LoadValue =>
    setup?.kind === 'bar' && plate?.unit === loadUnit
  // A count that positiveWholeOrNull turns into null is hashed as 1, the same as a single piece.
  // The filters return new arrays, so sorting them leaves the settings untouched.
  return canonicalHash({
    equipmentKey,
    physicalEquipmentCount: positiveWholeOrNull(request.physicalEquipmentCount) ?? 1,
    preferredUnit,
    setup: describeLoadSetupIdentity(setup),
    loadUnit,
    barPlateWeights: (settings?.plateWeights ?? []).filter(isBarPlate).sort(byUnitThenValue),
    barPlateInventory: (settings?.plateInventory ?? [])
      .filter((item) => isBarPlate(item.weight))
      .sort((first, second) => byUnitThenValue(first.weight, second.weight)),
    barPlateLoadingMode: (loadUnit && settings?.plateLoadingModeByUnit[loadUnit]) ?? null,
    minimumPlateWeight: isBarPlate(settings?.minimumPlateWeight) ? settings.minimumPlateWeight : null,
    catalogLoadMeta: getEquipmentLoadMeta(equipmentKey, request.equipmentCatalog),
  })
}
