/*
 * Builds the load settings and setups that the equipment tests share. The settings come from the
 * real seeding code, so they change with the test catalogue and the defaults.
 */
import { testEquipmentCatalog } from '../catalog/catalog.fixture'
import type { LoadValue, WeightUnit } from '../units/load-value'
import { seedEquipmentLoadDefaults } from './load-defaults'
import type { BarLoadSetup, EquipmentLoadSettings, FixedIncrementLoadSetup } from './load-settings'

export const inKg = (value: number): LoadValue => ({ value, unit: 'kg' })
export const inLb = (value: number): LoadValue => ({ value, unit: 'lb' })

/** A gym with everything in the test catalogue, at its defaults. */
export function buildTestLoadSettings(
  unit: WeightUnit = 'kg',
  overrides: Partial<EquipmentLoadSettings> = {},
): EquipmentLoadSettings {
  // An override replaces a whole field; lists are not merged with the seeded ones.
  return {
    ...seedEquipmentLoadDefaults(null, testEquipmentCatalog.allEquipmentKeys, unit, testEquipmentCatalog),
    ...overrides,
  }
}

export function buildTestBar(emptyWeight = inKg(20), id = 'bar'): BarLoadSetup {
  return { id, revision: 1, equipmentKey: 'barbell', label: null, kind: 'bar', emptyWeight }
}

/** A cable stack from 5 to 100 kg by 5. */
export function buildTestStack(overrides: Partial<FixedIncrementLoadSetup> = {}): FixedIncrementLoadSetup {
  // The overrides are spread last, so an explicit undefined also counts: `maximum: undefined`
  // gives a stack with an open end.
  return {
    id: 'stack',
    revision: 1,
    equipmentKey: 'cable',
    label: null,
    kind: 'fixed_increment',
    minimum: inKg(5),
    maximum: inKg(100),
    increment: inKg(5),
    ...overrides,
  }
}
