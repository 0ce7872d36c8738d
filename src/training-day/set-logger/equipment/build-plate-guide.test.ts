import { expect, test } from 'vitest'
import { testEquipmentCatalog } from '@/domain/catalog/catalog.fixture'
import { buildTestBar, buildTestLoadSettings } from '@/domain/equipment/equipment.fixture'
import { buildMachinePlateGuide, buildPlateGuide, type PlateGuideInput } from './build-plate-guide'

const input: PlateGuideInput = {
  equipmentKey: 'barbell',
  catalog: testEquipmentCatalog,
  settings: buildTestLoadSettings(),
  bar: buildTestBar(),
  referenceWeight: 80,
  weightUnit: 'kg',
  profileWeightUnit: 'lb',
  equipmentName: 'Barbell',
  equipmentSummary: 'Barbell 20 kg',
  locale: 'en',
}

test.each([
  [60, '20000:1', 'On each side: 20 kg'],
  [null, 'empty', 'On each side: No plates'],
  [15, undefined, 'This weight cannot be built with the plates at your training location'],
])('%s kg on a 20 kg bar', (referenceWeight, bestId, plateLabel) => {
  const guide = buildPlateGuide({ ...input, referenceWeight })
  expect(guide).toMatchObject({ plateLabel, unavailable: !bestId })
  expect(guide?.alternatives[0]?.id).toBe(bestId)
})

test("every plate is offered, with its count and its weight in the user's unit", () => {
  const options = buildPlateGuide({ ...input, referenceWeight: 120 })?.plateOptions
  expect(options?.[0]).toMatchObject({ label: '25 kg', secondaryLabel: '55 lbs', relativeSize: 1, count: 2 })
  expect(options?.at(-1)).toMatchObject({ id: '1250', count: 0 })
})

test('a plate-loaded machine has its own guide, and a missing bar none', () => {
  const guide = buildMachinePlateGuide({ ...input, equipmentKey: 'plate_loaded_machine', referenceWeight: 140 })
  expect(guide).toMatchObject({ combinationLabel: '25 + 25 + 20 kg', id: '25000-0:2|20000-1:1', plateCountPerEnd: 3 })
  const inPounds = { ...input, equipmentKey: 'plate_loaded_machine', referenceWeight: 88.18, weightUnit: 'lb' } as const
  expect(buildMachinePlateGuide(inPounds)).toMatchObject({ combinationLabel: '20 kg' })
  expect([buildMachinePlateGuide(input), buildPlateGuide({ ...input, bar: null })]).toEqual([null, null])
})
