/*
 * Tests the path from the catalogue's onboarding vocabulary to the options and presets on offer,
 * and the rules for selecting among those options. Each test installs the fixture's vocabulary,
 * changed where the case needs it, and then reads through the builders, which take the catalogue
 * from the store.
 */
import { expect, test } from 'vitest'
import { loadLocale } from '@/services/i18n/message-loading'
import { useCatalogStore } from '../catalog-store'
import { installOnboardingEquipment } from './onboarding-equipment.fixture'
import { buildEquipmentPresetOptions, buildEquipmentSignalOptions } from './onboarding-options'
import { isValidSignalSelection, normalizeSignalSelection, toggleSignalOption } from './signal-selection'

/**
 * A function, so that the store is read at each call, after the test has set it up.
 */
const optionsInEnglish = () => buildEquipmentSignalOptions('en', null)

test('options go by sort order, then by the catalogue; a preset keeps its known options in catalogue order', () => {
  expect(optionsInEnglish()).toEqual([])
  installOnboardingEquipment()
  // 'bench' has order 1, 'bar' and 'cable' tie at 2 and keep the order of the key list, and 'none'
  // goes last for want of an order. 'lost' has no record and is left out.
  expect(optionsInEnglish().map(({ id }) => id)).toEqual(['bench', 'bar', 'cable', 'none'])
  // The preset lists 'cable', 'bar', 'unknown', 'bench'. Its result follows the key list and not
  // the sort order, hence 'bar' before 'bench'.
  expect(buildEquipmentPresetOptions('en', null)[0]?.optionKeys).toEqual(['bar', 'bench', 'cable'])
})

test('a preset that the catalogue names in two languages only is called like its location in any other', async () => {
  installOnboardingEquipment()
  const catalog = useCatalogStore().equipmentCatalog
  if (!catalog) throw new Error('No catalogue')
  const preset = { key: 'full_gym', labelEn: 'Full gym', optionKeys: ['bar'], opensCustomizationOnSelect: false }
  // Changes the catalogue in the store in place, replacing the fixture's presets.
  Object.assign(catalog, { onboardingPresetKeys: ['full_gym'], onboardingPresetMetaByKey: { full_gym: preset } })
  // The Polish title comes from the app's messages, so these are loaded first.
  await loadLocale('pl')
  const titles = (['en', 'pl'] as const).map((language) => buildEquipmentPresetOptions(language, null)[0]?.title)
  expect(titles).toEqual(['Full gym', 'Moja siłownia'])
})

// The empty English description doesn't borrow 'Lang'; the title 'bar' stands in for it. German
// takes the English side of the catalogue.
test.each([
  ['no', 'female', { title: 'Stang', description: 'Lang', imageUrl: expect.stringMatching(/\/her\.webp$/) }],
  ['de', 'male', { title: 'bar', description: 'bar', imageUrl: expect.stringMatching(/\/bar\.webp$/) }],
] as const)('an option in %s for the %s figure', (language, figure, expected) => {
  installOnboardingEquipment({
    labelNo: 'Stang',
    descriptionNo: 'Lang',
    descriptionEn: '',
    imagePath: 'bar.png',
    imagePathFemale: 'her.png',
  })
  // Index 1 is 'bar', since 'bench' sorts before it.
  expect(buildEquipmentSignalOptions(language, figure)[1]).toMatchObject(expected)
})

test('an option with equipment and no section is a fault of the catalogue', () => {
  // The section 'nowhere' is not in the selector tree, and 'bar' has equipment, so building the
  // options fails.
  installOnboardingEquipment({ sectionKey: 'nowhere' })
  expect(optionsInEnglish).toThrow('Missing selector group for onboarding option bar')
})

// An unknown id doesn't make a selection invalid as long as a known option with equipment is in
// it. Normalising drops unknown ids and repeats, and drops 'none' beside equipment.
test.each([
  [[], false, []],
  [['none'], true, ['none']],
  [['none', 'bench'], false, ['bench']],
  [['cable', 'unknown', 'bar', 'cable'], true, ['bar', 'cable']],
  [['unknown'], false, []],
])('the selection %j: valid %s, normalised %j', (selection, isValid, normalised) => {
  installOnboardingEquipment()
  expect(isValidSignalSelection(optionsInEnglish(), selection)).toBe(isValid)
  expect(normalizeSignalSelection(selection)).toEqual(normalised)
})

// Picking 'none' clears the rest, picking equipment clears 'none', and picking a selected option
// removes it.
test.each([
  [['bar', 'bench'], 'none', ['none']],
  [['none'], 'bar', ['bar']],
  [['bar', 'bench'], 'bar', ['bench']],
])('%j with %s toggled is %j', (selection, id, expected) => {
  installOnboardingEquipment()
  expect(toggleSignalOption(optionsInEnglish(), selection, id)).toEqual(expected)
})
