/*
 * Looks up a weight stack in a copy of the settings and adds one from the catalogue defaults when
 * there is none. The equipment and family are checked before anything is copied, so bad input
 * throws and leaves no half-made result. The returned setup is the very object that sits in the
 * returned settings, so a change to one shows in the other.
 */
import { positiveWholeOrNull } from '../basics/unknown-values'
import type { MaybeCatalog } from '../catalog/equipment-catalog'
import { getEquipmentLoadMeta, supportsVariantFamilyDefaults } from '../catalog/equipment-meta'
import type { WeightUnit } from '../units/load-value'
import { defaultIncrementSetup } from './catalog-defaults'
import { isStackOf, keepSetups } from './load-defaults'
import {
  cloneEquipmentLoadSettings,
  cloneEquipmentLoadSetup,
  type EquipmentLoadSettings,
  type FixedIncrementLoadSetup,
  type MaybeSettings,
} from './load-settings'
import { uniqueSetupIdInSettings } from './setup-ids'

/** A copy of the settings that holds the stack of that key, unit and family, made from the catalogue's range if need be. */
export function ensureFixedIncrementSetup({
  settings,
  equipmentKey,
  variantFamilyId,
  unit,
  catalog,
}: {
  settings: MaybeSettings
  equipmentKey: string
  variantFamilyId?: number | null
  unit: WeightUnit
  catalog: MaybeCatalog
}): { settings: EquipmentLoadSettings; setup: FixedIncrementLoadSetup } {
  const familyId = requireStackFamily(equipmentKey, variantFamilyId, catalog)

  const copy = cloneEquipmentLoadSettings(settings)
  const existing = copy.setups
    .filter((setup) => isStackOf(setup, equipmentKey, familyId))
    .find((setup) => setup.minimum.unit === unit)
  if (existing) return { settings: copy, setup: existing }

  // Adding a stack for a family drops the setups that match this equipment with a null family.
  // Without a family nothing is dropped.
  const next = familyId ? keepSetups(copy, (setup) => !isStackOf(setup, equipmentKey, null)) : copy
  const stack = defaultIncrementSetup(equipmentKey, unit, catalog)
  // The id is chosen against `next`, after that removal and before the push. Family 12 of key
  // `cable` asks for `cable-family-12`.
  const id = uniqueSetupIdInSettings(next, familyId ? `${equipmentKey}-family-${familyId}` : stack.id)
  const setup = cloneEquipmentLoadSetup({ ...stack, id, variantFamilyId: familyId ?? undefined })
  next.setups.push(setup)
  return { settings: next, setup }
}

/** The family that a stack of this equipment belongs to; null when one stack serves every drill. */
function requireStackFamily(
  equipmentKey: string,
  variantFamilyId: number | null | undefined,
  catalog: MaybeCatalog,
): number | null {
  // Equipment without load data ends up here as well.
  if (getEquipmentLoadMeta(equipmentKey, catalog)?.setupKind !== 'fixed_increment') {
    throw new Error(`Equipment '${equipmentKey}' does not use a fixed-increment load setup`)
  }
  // A family id passed for such equipment is ignored, even an invalid one.
  if (!supportsVariantFamilyDefaults(equipmentKey, catalog)) return null
  const familyId = positiveWholeOrNull(variantFamilyId)
  // Returning null instead would tell the caller that one stack serves every drill.
  if (familyId === null) throw new Error(`Equipment '${equipmentKey}' requires a valid variant family`)
  return familyId
}
