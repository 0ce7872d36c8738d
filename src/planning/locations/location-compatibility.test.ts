/*
 * Tests how a plan finds its training location, whether exercises can be done there and what
 * equipment is lacking. The cases share five drills and two locations, one bare and one with
 * cables and a single machine variant.
 */
import { expect, test } from 'vitest'
import { buildTestDrill, equipmentRow, testEquipmentCatalog } from '@/domain/catalog/catalog.fixture'
import { noEquipmentProfile, normalizeEquipmentProfile } from '@/domain/equipment/equipment-profile'
import { exercisesFitProfile, isProfileCompatibleWithExercises } from './location-compatibility'
import { equipmentRequirementKey, missingEquipmentByProfile } from './missing-equipment'
import { pickProgramEquipmentProfileId } from './program-location'

/**
 * Each drill's id equals its position, because the lookup below reads the array by index. Id 9
 * thus stands for an unknown drill.
 */
const drills = [
  buildTestDrill({ id: 0, calisthenics: true, equipmentDetails: [] }),
  buildTestDrill({ id: 1, variantFamilyId: 11, equipmentDetails: [equipmentRow('machine')] }),
  buildTestDrill({ id: 2, variantFamilyId: 12, equipmentDetails: [equipmentRow('machine')] }),
  buildTestDrill({ id: 3, variantFamilyId: 13, equipmentDetails: [equipmentRow('cable')] }),
  buildTestDrill({ id: 4, variantFamilyId: 14, equipmentDetails: [equipmentRow('cable')] }),
]
const findDrill = (id: number) => drills[id]
const home = normalizeEquipmentProfile({ id: 'home' })
/**
 * Having the machine key isn't enough: variant family 11 is available and 12 isn't, which makes
 * drill 2 the one the gym can't offer.
 */
const gym = normalizeEquipmentProfile({
  id: 'gym',
  selectedEquipmentKeys: ['machine', 'cable'],
  availableVariantFamilyIds: [11],
})

// The second row falls back to the first active location because the default isn't listed. In the
// third, the default is listed but not active, so nothing is left.
test.each([
  [['home', 'gym'], ' gym ', 'gym'],
  [['closed', 'home'], 'gym', 'home'],
  [['closed'], 'closed', null],
])('a plan for %j with the default "%s" goes to %s', (listed, defaultId, picked) => {
  expect(pickProgramEquipmentProfileId(listed, ['gym', 'home'], defaultId)).toBe(picked)
})

// The last row separates the two functions: drill 0 fits the built-in location without equipment,
// but that one isn't the user's own.
test.each([
  ['the gym has them', gym, [0, 1, 3], true, true],
  ['the gym lacks a variant', gym, [1, 2], false, false],
  ['a drill is unknown', gym, [9], false, false],
  ['there are none', gym, [], false, false],
  ['the gym is archived', { ...gym, archivedAt: '2026-01-01' }, [1], false, false],
  ['no equipment is needed or had', noEquipmentProfile, [0], true, false],
])('exercises when %s', (_, profile, ids, fits, isCompatible) => {
  const exercises = ids.map((drillId) => ({ drillId }))
  expect(exercisesFitProfile(exercises, profile, findDrill, testEquipmentCatalog)).toBe(fits)
  expect(isProfileCompatibleWithExercises(exercises, profile, findDrill, testEquipmentCatalog)).toBe(isCompatible)
})

test('a machine is missing once for each variant, other equipment once for all its drills', () => {
  // Drill 3 is listed twice and counts once, and the unknown 9 is skipped.
  const issues = missingEquipmentByProfile([0, 1, 2, 3, 4, 3, 9], [home, gym], findDrill, testEquipmentCatalog)
  expect(
    issues.map(({ requirements }) => requirements.map((need) => `${equipmentRequirementKey(need)} ${need.drillIds}`)),
  ).toEqual([['machine:11 1', 'machine:12 2', 'cable:all 3,4'], ['machine:12 2']])
  expect(missingEquipmentByProfile([1], [gym], findDrill, testEquipmentCatalog)).toEqual([])
})
