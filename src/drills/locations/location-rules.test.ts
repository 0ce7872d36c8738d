/*
 * Covers the rules for locations that work without a mounted component: names, copies, combined
 * cards, taps on cards and the impacts of a removal. Stores are replaced by small literals and
 * catalog fixtures, so each expectation can be worked out from the values beside it.
 */
import { expect, test, vi } from 'vitest'
import { buildTestDrill, testEquipmentCatalog } from '@/domain/catalog/catalog.fixture'
import { normalizeEquipmentProfile } from '@/domain/equipment/equipment-profile'
import { combineCards, type EquipmentCard, keysAfterCardTap } from './equipment/equipment-cards'
import { findRemovalImpacts, type SavedPlans } from './equipment/removal-impacts'
import { isLocationNameTaken, uniqueLocationName } from './naming/location-names'
import { buildNewLocation } from './naming/new-location'

/**
 * The id equals the name, so a test can pass a name where an own id is expected.
 */
const named = (...names: string[]) => names.map((name) => ({ id: name, name }))
/**
 * 40 characters long. Making room for " 2" cuts it to 38, which ends in the space after the 37
 * letters; the trimmed result shows that no double space is left before the number.
 */
const longName = `${'x'.repeat(37)} yz`

// "Home" clashes with "home" because capitals do not count, and "Home 2" is taken, so the search
// ends at 3. A blank proposal starts from the fallback, which gets a number in the same way.
test.each([
  [' My   gym ', [], 'My gym'],
  ['Home', ['home', 'Home 2'], 'Home 3'],
  [longName, [longName], `${'x'.repeat(37)} 2`],
  [' ', ['My equipment'], 'My equipment 2'],
])('"%s" beside %j is proposed as "%s"', (proposed, names, expected) => {
  expect(uniqueLocationName(proposed, named(...names), 'My equipment')).toBe(expected)
})

test('a location may take its own name with other capitals, but not another’s', () => {
  expect(['Home', 'Work'].map((ownId) => isLocationNameTaken('HOME', named('Home', 'Work'), ownId))).toEqual([
    false,
    true,
  ])
})

test('a copy keeps the equipment and loses the review', () => {
  const location = normalizeEquipmentProfile({
    selectedEquipmentKeys: ['band'],
    reviewedAt: 'once',
    reviewedSections: ['bars'],
  })
  const copy = buildNewLocation({
    name: 'Cabin',
    source: { kind: 'copy', location },
    unit: 'kg',
    catalog: null,
    nowMs: 36,
  })
  // The id is the time in base 36, so 36 milliseconds become "10".
  expect(copy).toEqual({ ...location, id: 'profile_10', name: 'Cabin', reviewedAt: null, reviewedSections: [] })
})

const card = (key: string, selected: boolean): EquipmentCard => ({
  key,
  equipmentKeys: [key],
  label: key,
  imageUrl: null,
  imageScale: 1,
  selected,
  partiallySelected: false,
  inlineSettingsSection: null,
  fullWidth: false,
  sortOrder: 0,
})

test('machines become one card only when all of them are there', () => {
  const definitions = [
    ['a', 'x'],
    ['a', 'c'],
  ].map((equipmentKeys) => ({ equipmentKeys, title: 'Both', imageUrl: null }))
  // No card has the key x, so the first definition is skipped and a remains free for the second.
  // With c selected and a not, the joint card is both selected and partly selected.
  expect(combineCards([card('a', false), card('b', false), card('c', true)], definitions)).toMatchObject([
    { label: 'Both', equipmentKeys: ['a', 'c'], selected: true, partiallySelected: true },
    { label: 'b' },
  ])
})

test.each([
  ['completes a partly selected card', ['band', 'bench'], ['band'], ['band', 'bench']],
  ['empties a full one', ['band', 'bench'], ['band', 'bench', 'cable'], ['cable']],
  ['takes along hidden equipment that needs it', ['weight_plate'], ['barbell', 'weight_plate', 'band'], ['band']],
])('a tap %s', (_, cardKeys, selected, expected) => {
  expect(keysAfterCardTap(cardKeys, selected, testEquipmentCatalog)).toEqual(expected)
})

test('a removal names the live plans of this location that lose something, and those that cannot be read', () => {
  // The program "unread" makes the code log a warning, which is expected here and kept out of the
  // test output.
  vi.spyOn(console, 'warn').mockImplementation(() => {})
  const here = { equipmentProfileIds: ['gym'] }
  const press = { exercises: [{ drillId: 1 }] }
  const plans: SavedPlans = {
    programs: [
      { id: 'running', name: '', status: 'active', ...here },
      { id: 'unread', name: '', status: 'active', ...here },
      { id: 'done', name: '', status: 'completed', ...here },
      { id: 'elsewhere', name: '', status: 'active', equipmentProfileIds: ['home'] },
    ],
    // Session B has no exercises and so can lose nothing; it must be missing from the names even
    // when A and C are affected.
    sessionsOf(id) {
      if (id === 'unread') throw new Error('No sessions')
      return [
        { label: 'A', categoryId: 1, ...press },
        { label: 'B', categoryId: 1, exercises: [] },
        { label: 'C', categoryId: 1, ...press },
      ]
    },
    templates: ['push', 'archived'].map((id) => ({ id, name: '', archivedAt: id === 'push' ? null : 'once', ...here })),
    // The archived workout would get the same exercises as "push", so its absence from the results
    // is due to its archived state alone.
    templateOf: () => press,
  }
  const impacts = (stored: string[], selectedEquipmentKeys: string[]) =>
    findRemovalImpacts(
      {
        location: normalizeEquipmentProfile({ id: 'gym', selectedEquipmentKeys: stored }),
        remaining: { selectedEquipmentKeys, availableVariantFamilyIds: [] },
        // Any drill id yields the same drill, so only the equipment differs between the
        // expectations below.
        findDrill: () => buildTestDrill(),
        catalog: testEquipmentCatalog,
      },
      plans,
    ).map(({ id, detail }) => `${id}: ${detail}`)
  const unread = 'unread: Exercises could not be checked from local data'

  expect(impacts(['barbell', 'bench', 'weight_plate'], ['bench', 'weight_plate'])).toEqual([
    'running: A · C',
    unread,
    'push: null',
  ])
  // The drill does not need the band, so the readable plans drop out. "unread" is still reported,
  // because nobody can tell what its sessions need.
  expect(impacts(['band', 'bench'], ['bench'])).toEqual([unread])
  expect(impacts(['band'], ['band', 'cable'])).toEqual([])
})
