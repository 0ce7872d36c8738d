/*
 * Checks training locations from stored data to what can be done there: normalising and comparing
 * profiles, looking them up, expanding a selection of equipment, and judging drills against it.
 * The cases run against the shared test catalogue, so the expected keys and their order depend on
 * its contents. Tables hold the cases that differ only in data.
 */
import { describe, expect, test } from 'vitest'
import { buildTestDrill, testEquipmentCatalog as catalog, equipmentRow } from '../catalog/catalog.fixture'
import {
  deriveAvailableVariantFamilyIds,
  evaluateDrillEquipment,
  isDrillAvailable,
  resolveNoEquipmentSupport,
} from './drill-availability'
import { buildTestBar, buildTestLoadSettings, inKg } from './equipment.fixture'
import {
  equipmentProfilesEqual,
  intersectEquipmentProfiles,
  noEquipmentProfile,
  normalizeEquipmentProfile,
} from './equipment-profile'
import { expandEquipmentSelection } from './equipment-selection'
import { normalizeEquipmentLoadSettings } from './normalize-load-settings'
import { resolveOnboardingEquipment } from './onboarding-equipment'
import {
  becomesDefaultLocation,
  findEquipmentProfile,
  listWorkoutLocations,
  pickEquipmentProfile,
  resolveEquipmentProfiles,
} from './profile-lookups'

describe('training locations', () => {
  // Each row pairs raw input with the fields it must lead to. An id with a space and a name of 41
  // characters, one over the limit, both fall back to the defaults. The reviewed "bench" is
  // dropped because it isn't selected, and of the three setups only the complete bar survives.
  test.each([
    [
      { id: 'a b', name: 'x'.repeat(41) },
      { id: 'default', name: 'Standard' },
    ],
    [
      { id: ' home_1 ', name: '  My   gym ' },
      { id: 'home_1', name: 'My gym' },
    ],
    [
      { selectedEquipmentKeys: ['cable', 'band', 'cable'], reviewedEquipmentKeys: ['band', 'bench'] },
      { selectedEquipmentKeys: ['band', 'cable'], reviewedEquipmentKeys: ['band'] },
    ],
    [{ availableVariantFamilyIds: [10, 9, 10] }, { availableVariantFamilyIds: [9, 10] }],
    [
      { equipmentLoadSettings: { setups: [null, { kind: 'bar' }, buildTestBar()], plateWeights: 'x' } },
      { equipmentLoadSettings: { setups: [buildTestBar()], plateWeights: [] } },
    ],
  ])('normalises %j', (raw, expected) => {
    // Only the fields named in the row are compared; the rest of the profile is free.
    expect(normalizeEquipmentProfile(raw)).toMatchObject(expected)
  })

  test('a location equals itself after a round trip, but not with other plates', () => {
    const gym = normalizeEquipmentProfile({
      selectedEquipmentKeys: ['barbell', 'cable'],
      equipmentLoadSettings: buildTestLoadSettings(),
    })
    // Differs in name and in the order of the keys, neither of which may count. The load settings
    // have also been through full validation, which must leave them the same down to the order of
    // their properties, as the comparison is made on JSON text.
    const stored = normalizeEquipmentProfile({
      name: 'Renamed',
      selectedEquipmentKeys: ['cable', 'barbell'],
      equipmentLoadSettings: normalizeEquipmentLoadSettings(gym.equipmentLoadSettings, catalog),
    })
    expect(equipmentProfilesEqual(gym, stored)).toBe(true)
    expect(
      equipmentProfilesEqual(gym, {
        ...gym,
        equipmentLoadSettings: buildTestLoadSettings('kg', { plateWeights: [inKg(5)] }),
      }),
    ).toBe(false)
    // Only the cable is in both lists; the barbell is missing from the second and the band from
    // the first.
    expect(
      intersectEquipmentProfiles([gym, { ...gym, selectedEquipmentKeys: ['cable', 'band'] }]).selectedEquipmentKeys,
    ).toEqual(['cable'])
  })

  test('the built-in location is offered to who has none without equipment', () => {
    const gym = normalizeEquipmentProfile({ id: 'gym', selectedEquipmentKeys: ['barbell'] })
    // Without any selected keys, the park is itself a location without equipment, so the built-in
    // one is not added beside it.
    const park = normalizeEquipmentProfile({ id: 'park' })
    expect(listWorkoutLocations([gym])).toEqual([noEquipmentProfile, gym])
    expect(listWorkoutLocations([gym, park])).toEqual([gym, park])
  })

  test('a workout without equipment leaves the gym the default location', () => {
    const gym = normalizeEquipmentProfile({ id: 'gym', selectedEquipmentKeys: ['barbell'] })
    const park = normalizeEquipmentProfile({ id: 'park' })
    expect(becomesDefaultLocation([gym, park], 'gym')).toBe(true)
    expect(becomesDefaultLocation([gym, park], 'park')).toBe(false)
    // With no equipped location to protect, even the park may become the default.
    expect(becomesDefaultLocation([park], 'park')).toBe(true)
    expect(becomesDefaultLocation([gym], noEquipmentProfile.id)).toBe(false)
  })

  test('an archived location is never found', () => {
    const profiles = [{ id: 'old', archivedAt: '2026-01-01T00:00:00.000Z' }, { id: 'home' }, { id: 'gym' }].map(
      normalizeEquipmentProfile,
    )
    // The archived first choice is passed over for the second. Where that is unknown too, the
    // first location that isn't archived is taken, here "home".
    expect(pickEquipmentProfile(profiles, 'old', 'gym')?.id).toBe('gym')
    expect(pickEquipmentProfile(profiles, 'old', 'gone')?.id).toBe('home')
    // Repeated ids give one location, but a single archived id makes the whole answer null instead
    // of a shorter list.
    expect(resolveEquipmentProfiles(profiles, ['gym', 'gym'])).toEqual([profiles[2]])
    expect(resolveEquipmentProfiles(profiles, ['gym', 'old'])).toBeNull()
    // The built-in location is found although the list doesn't hold it, and toBe demands the
    // shared object itself.
    expect(findEquipmentProfile(profiles, 'builtin_no_equipment')).toBe(noEquipmentProfile)
  })
})

describe('selecting equipment', () => {
  // This is catalogue order, which the results follow whatever the order of the request.
  const full = ['barbell', 'weight_plate', 'bench']

  // Columns are the title, the previous keys, the requested keys and the result. The barbell
  // requires the plates and brings the bench as a companion. In the last row the barbell isn't
  // new, so the plates return but the bench doesn't.
  test.each([
    ['a new key brings requirements and companions', [], ['barbell', 'rope'], full],
    ['a requirement comes back', full, ['barbell', 'bench'], full],
    ['a removed companion stays removed', full, ['barbell'], ['barbell', 'weight_plate']],
  ])('%s', (_, previous, requested, expected) => {
    expect(expandEquipmentSelection(catalog, previous, requested)).toEqual(expected)
  })

  test('companions are followed through keys that cannot be selected', () => {
    // The cable leads to the rope and the rope to the barbell, which requires the plates. The rope
    // can't be selected, so it is followed but left out of the result. The bench is missing
    // because this map replaces the catalogue's own companions.
    const chained = { ...catalog, autoSelectedProfileEquipmentKeysBySource: { cable: ['rope'], rope: ['barbell'] } }
    expect(expandEquipmentSelection(chained, [], ['cable'])).toEqual(['barbell', 'weight_plate', 'cable'])
  })

  test('onboarding needs one known option', () => {
    expect(resolveOnboardingEquipment(catalog, ['barbell', 'unknown'])).toEqual(full)
    expect(() => resolveOnboardingEquipment(catalog, ['unknown'])).toThrow('At least one valid')
  })
})

describe('what can be done at a location', () => {
  const machine = buildTestDrill({ equipmentDetails: [equipmentRow('machine')], variantFamilyId: 5 })
  const withRope = (primary: string) => ({
    equipmentDetails: [equipmentRow(primary), equipmentRow('rope', 'attachment')],
  })

  // The fourth column says whether the drill can be done, the fifth what it lacks. The rope counts
  // with the cable but not with a barbell, even when its key is given. The last row can't be done
  // although nothing is listed as missing, so an empty list alone doesn't mean that a drill is
  // possible.
  test.each([
    [
      'no support',
      { equipmentDetails: [equipmentRow('barbell'), equipmentRow('bench', 'required_support')] },
      ['barbell'],
      false,
      [{ key: 'bench', role: 'required_support' }],
    ],
    ['an included attachment', withRope('cable'), ['cable'], true, []],
    [
      'an attachment selected by itself',
      withRope('barbell'),
      ['barbell', 'rope'],
      false,
      [{ key: 'rope', role: 'attachment' }],
    ],
    [
      'a machine of another family',
      machine,
      ['machine'],
      false,
      [{ key: 'machine', role: 'primary', variantFamilyId: 5 }],
    ],
    [
      'a machine of its family',
      machine,
      { selectedEquipmentKeys: ['machine'], availableVariantFamilyIds: [5] },
      true,
      [],
    ],
    ['no equipment needed', {}, [], true, []],
    ['assistance from nothing', { loadModifier: 'assisted' }, [], false, []],
  ])('%s', (_, drill, source, performable, missing) => {
    expect(evaluateDrillEquipment(drill, source, catalog)).toEqual({ performable, missing })
  })

  test('only strength drills depend on equipment', () => {
    // The same machine drill without any equipment: category 1 depends on it, category 7 doesn't.
    expect([1, 7].map((categoryId) => isDrillAvailable({ ...machine, categoryId }, [], catalog))).toEqual([false, true])
  })

  test('families are the requested ones, or all where the equipment says so', () => {
    const input = {
      drills: [{ ...machine, variantFamilyId: 12 }, machine],
      selectedEquipmentKeys: ['machine'],
      requestedAvailableVariantFamilyIds: [5, 99],
      catalog,
    }
    // A deep copy, because the flag set below would otherwise stay in the shared catalogue for
    // other tests.
    const offeringAll = structuredClone(catalog)
    Object.assign(offeringAll.equipmentMetaByKey.machine ?? {}, { profileSelectsAllVariantFamilies: true })
    // Family 99 is requested but no drill belongs to it. With the flag the request no longer
    // limits the result, so 12 joins; without the machine no family is left.
    expect(deriveAvailableVariantFamilyIds(input)).toEqual([5])
    expect(deriveAvailableVariantFamilyIds({ ...input, catalog: offeringAll })).toEqual([5, 12])
    expect(deriveAvailableVariantFamilyIds({ ...input, selectedEquipmentKeys: [] })).toEqual([])
  })

  // Null means that the drill can't be done without the equipment; a list, that it can with those
  // supports.
  test.each([
    ['pull_up_bar', true, ['hanging']],
    ['cable', true, null],
    ['bench', false, null],
  ])('doing without %s', (key, calisthenics, supports) => {
    expect(resolveNoEquipmentSupport({ calisthenics, equipmentDetails: [equipmentRow(key)] }, catalog)).toEqual(
      supports,
    )
  })
})
