import { expect, test } from 'vitest'
import { buildTestBar, buildTestLoadSettings, inKg, inLb } from '@/domain/equipment/equipment.fixture'
import { emptyEquipmentLoadSettings } from '@/domain/equipment/load-settings'
import { normalizeEquipmentLoadSettings } from '@/domain/equipment/normalize-load-settings'
import { withFittingParts } from './merged-loads'

test('a choice goes with its bar, and the other bars and the count take the new plates', () => {
  const merged = {
    ...emptyEquipmentLoadSettings,
    setups: [buildTestBar()],
    setupSelections: [{ scopeKind: 'group' as const, scopeId: 10, equipmentKey: 'barbell', setupId: 'deleted' }],
    plateWeights: [inLb(45)],
    plateLoadingModeByUnit: { kg: 'limited', lb: 'limited' } as const,
    plateInventory: [{ weight: inKg(20), quantity: 4 }],
  }
  expect(normalizeEquipmentLoadSettings(merged, null)).toBeNull()
  const fitting = withFittingParts(merged)
  expect(normalizeEquipmentLoadSettings(fitting, null)).not.toBeNull()
  expect(fitting).toMatchObject({
    setups: [{ id: 'bar', emptyWeight: inKg(20), plateUnit: 'lb', revision: 2 }],
    setupSelections: [],
    plateInventory: [{ weight: inLb(45), quantity: 2 }],
  })
  const gym = buildTestLoadSettings()
  expect(withFittingParts(gym)).toEqual(gym)
})
