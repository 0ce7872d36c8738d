/*
 * Checks which plate unit a bar has after withFormerLoads has put equipment back.
 */
import { expect, test } from 'vitest'
import { buildTestBar, inKg, inLb } from '@/domain/equipment/equipment.fixture'
import { cloneEquipmentLoadSettings } from '@/domain/equipment/load-settings'
import { withFormerLoads } from './former-loads'

test('bars keep their plates beside equipment that is added again, unless there are none of that unit any more', () => {
  const poundBar = { ...buildTestBar(), plateUnit: 'lb' as const }
  const gym = cloneEquipmentLoadSettings({ setups: [poundBar], plateWeights: [inKg(20), inLb(45)] })
  expect(withFormerLoads(gym, gym, 'dumbbell', null).setups).toEqual([poundBar])

  // Only 20 kg plates are left, so the bar that took pound plates returns with kilograms as its
  // unit.
  const metricGym = cloneEquipmentLoadSettings({ plateWeights: [inKg(20)] })
  expect(withFormerLoads(metricGym, gym, 'barbell', null).setups).toMatchObject([{ id: 'bar', plateUnit: 'kg' }])
})
