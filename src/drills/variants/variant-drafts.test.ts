/*
 * Checks both draft builders and the list of equipment that a group is offered. onDumbbells is an
 * input that does give a draft, and each failing case changes one field of it, so a null points to
 * that field.
 */
import { expect, test } from 'vitest'
import {
  buildNamedVariantDraft,
  buildOtherEquipmentVariantDraft,
  type OtherEquipmentVariantInput,
  variantEquipmentKeysForGroup,
} from './variant-drafts'
import { barbellPress, pressGroup, variantEquipment } from './variants.fixture'

const onDumbbells: OtherEquipmentVariantInput = {
  group: pressGroup,
  catalog: variantEquipment,
  equipmentKey: 'dumbbell',
  unitId: 1,
  equipmentCount: 2,
  variantName: '',
}

test("a named variant copies its source under its own name, with the description in the lifter's language", () => {
  // The source has a description in two languages, so the result shows which one was taken.
  const source = { ...barbellPress, fulldesc: 'On a bench.', translations: { de: { desc: 'Auf der Bank.' } } }
  expect(buildNamedVariantDraft(source, ' (Paused) ', 'de')).toMatchObject({
    fulldesc: 'Auf der Bank.',
    desc: 'Benkpress · Paused',
    groupedDisplayNameEn: 'Bench press · Paused',
    groupTarget: { kind: 'existing_group', groupId: 10 },
    seedDrillId: 1,
    nameModifiers: [{ modifierType: 'custom', labelEn: 'Paused', labelNo: 'Paused' }],
    equipmentDetails: barbellPress.equipmentDetails,
  })
  // Cleaning leaves nothing of this name, and a named variant without a name gives no draft.
  expect(buildNamedVariantDraft(barbellPress, '( [] )', 'en')).toBeNull()
})

test('only equipment that drills may be created on is offered, in display order', () => {
  expect(variantEquipmentKeysForGroup(pressGroup, variantEquipment)).toEqual(['barbell', 'dumbbell', 'pull_up_bar'])
  // Equipment is matched by movement pattern, so a group without one is offered none.
  expect(variantEquipmentKeysForGroup({ ...pressGroup, movementPattern: null }, variantEquipment)).toEqual([])
})

test('a variant on other equipment needs no name', () => {
  // The English name comes out as the trimmed Norwegian label, which stands in when the group has
  // no English one.
  expect(buildOtherEquipmentVariantDraft(onDumbbells)).toMatchObject({
    groupedDisplayNameEn: 'Benkpress',
    nameModifiers: [],
    defaultEquipmentCount: 2,
    equipmentDetails: [{ equipmentKey: 'dumbbell', role: 'primary' }],
  })
  // The barbell is not counted, so the 2 from the input is dropped.
  expect(buildOtherEquipmentVariantDraft({ ...onDumbbells, equipmentKey: 'barbell' })?.defaultEquipmentCount).toBeNull()
})

// Cable has a movement pattern in the fixture but no selector node of its own.
test.each<[string, Partial<OtherEquipmentVariantInput>]>([
  ['equipment that is not offered', { equipmentKey: 'cable' }],
  ['a missing count', { equipmentCount: null }],
  ['a tracking type that does not fit', { unitId: 2 }],
  ['a group without muscles', { group: { ...pressGroup, defaultMuscleGroups: [] } }],
  ['calisthenics without a body-weight share', { equipmentKey: 'pull_up_bar' }],
])('%s gives no draft', (_, changes) => {
  expect(buildOtherEquipmentVariantDraft({ ...onDumbbells, ...changes })).toBeNull()
})
