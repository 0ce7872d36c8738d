/*
 * Follows load settings through their life: validating stored records, seeding and pruning
 * defaults, finding the setup for a drill, changing units, and recording a logged set. Several
 * tests also check that the settings passed in stay unchanged, since the functions are expected to
 * return copies. Most expected values follow from the shared test catalogue and the fixture's bar
 * and stack.
 */
import { describe, expect, test } from 'vitest'
import { testEquipmentCatalog as catalog } from '../catalog/catalog.fixture'
import { buildTestBar, buildTestLoadSettings, buildTestStack, inKg, inLb } from './equipment.fixture'
import { pruneEquipmentLoadSettings, seedEquipmentLoadDefaults } from './load-defaults'
import {
  cloneEquipmentLoadSettings,
  type EquipmentLoadSettings,
  emptyEquipmentLoadSettings,
  setupUnit,
} from './load-settings'
import { buildLoadSetupSnapshot, parseLoadSetupSnapshot } from './load-setup-snapshot'
import { applyLoadUnitMode, currentLoadUnitMode } from './load-unit-mode'
import { normalizeEquipmentLoadSettings } from './normalize-load-settings'
import { ensureFixedIncrementSetup } from './required-setups'
import { listEquipmentSettingsSections } from './settings-sections'
import {
  resolveLoadInputUnit,
  resolveLoadSetup,
  restrictSettingsToSetup,
  setScopedSetupSelection,
} from './setup-resolution'
import { locateStackPosition } from './stack-positions'

/**
 * Supplies the two lists so that a row names only what it tests; the row's own fields win.
 */
const normalize = (raw: object) => normalizeEquipmentLoadSettings({ setups: [], plateWeights: [], ...raw }, catalog)
const idsOf = (settings: EquipmentLoadSettings | null) => settings?.setups.map((setup) => setup.id)
/**
 * Has 20 positions, 10 to 200 by 10, just as the fixture's stack has from 5 to 100 by 5. The two
 * scales of a stack must agree in this number.
 */
const poundScale = { minimum: inLb(10), maximum: inLb(200), increment: inLb(10) }
const selection = { scopeKind: 'group', scopeId: 10, equipmentKey: 'barbell', setupId: 'bar' } as const
const pairOf = (weight: object) => ({ weight, quantity: 2 })

describe('validating stored settings', () => {
  // The last column says whether the record is accepted. Repeated plates are allowed in the list
  // of weights, where 40 entries is the limit, but not among the counted ones, where 20 kg and 20
  // lb still differ. The longer second scale fails because 10 to 210 by 10 makes 21 positions
  // against 20.
  test.each([
    ['40 plates', { plateWeights: Array(40).fill(inKg(20)) }, true],
    ['41 plates', { plateWeights: Array(41).fill(inKg(20)) }, false],
    ['a weight given as text', { plateWeights: [{ value: '20', unit: 'kg' }] }, false],
    ['20 kg and 20 lb counted', { plateInventory: [inKg(20), inLb(20)].map(pairOf) }, true],
    ['20 kg counted twice', { plateInventory: [inKg(20), inKg(20)].map(pairOf) }, false],
    ['an unknown mode', { plateLoadingModeByUnit: { kg: 'some' } }, false],
    ['one id twice', { setups: [buildTestBar(), buildTestBar()] }, false],
    ['an over-long label', { setups: [{ ...buildTestBar(), label: 'x'.repeat(81) }] }, true],
    ['a stack from 0', { setups: [buildTestStack({ minimum: inKg(0) })] }, true],
    ['a stack that ends where it starts', { setups: [buildTestStack({ maximum: inKg(5) })] }, false],
    ['a matching second scale', { setups: [buildTestStack({ secondaryScale: poundScale })] }, true],
    [
      'a longer second scale',
      { setups: [buildTestStack({ secondaryScale: { ...poundScale, maximum: inLb(210) } })] },
      false,
    ],
    [
      'a second scale on an open stack',
      { setups: [buildTestStack({ maximum: undefined, secondaryScale: poundScale })] },
      false,
    ],
    ['a machine without a family', { setups: [buildTestStack({ equipmentKey: 'machine' })] }, false],
    ['a selection', { setups: [buildTestBar()], setupSelections: [selection] }, true],
    ['a selection twice', { setups: [buildTestBar()], setupSelections: [selection, selection] }, false],
    ['a selection of nothing', { setupSelections: [selection] }, false],
    [
      'a family selection of a bar',
      { setups: [buildTestBar()], setupSelections: [{ ...selection, scopeKind: 'variant_family' }] },
      false,
    ],
  ])('%s', (_, raw, isValid) => {
    // Only acceptance is checked here, not what the record is turned into, such as what becomes of
    // the over-long label.
    expect(normalize(raw) !== null).toBe(isValid)
  })

  test('an older record is brought up to date', () => {
    // The rack mixes units, which is why it is split in two. Its id is already 80 characters long,
    // so it is cut to 76 before the suffix goes on, giving 79.
    const rack = {
      id: 'r'.repeat(80),
      equipmentKey: 'dumbbell',
      kind: 'selectable_values',
      values: [inKg(10), inLb(20), inKg(12)],
    }
    // Plates are sorted by real weight: 5 lb, about 2.27 kg, comes between 1.25 and 5 kg. The
    // single loading mode is carried over to both units.
    expect(
      normalize({ setups: [rack], plateWeights: [inKg(5), inLb(5), inKg(1.25)], plateLoadingMode: 'limited' }),
    ).toMatchObject({
      setups: [
        { id: `${'r'.repeat(76)}:kg`, revision: 1, values: [inKg(10), inKg(12)] },
        { id: `${'r'.repeat(76)}:lb`, values: [inLb(20)] },
      ],
      plateWeights: [inKg(1.25), inLb(5), inKg(5)],
      minimumPlateWeight: inKg(1.25),
      plateLoadingModeByUnit: { kg: 'limited', lb: 'limited' },
    })
  })
})

describe('the setup that a drill uses', () => {
  const settings = cloneEquipmentLoadSettings({
    setups: [buildTestBar(), buildTestBar(inLb(45), 'lb-bar')],
    plateWeights: [inKg(1.25), inLb(5)],
    minimumPlateWeight: inKg(1.25),
  })
  const drill = { equipmentKey: 'barbell', groupId: 10, equipmentCatalog: catalog }

  test("the set's choice goes before the group's, and that before the unit", () => {
    // Ties group 10 to the kilogram bar, against the preference for pounds in the queries below.
    const chosen = setScopedSetupSelection({ ...drill, settings, setupId: 'bar' })
    const idFor = (query: object) => resolveLoadSetup({ ...drill, settings: chosen, preferredUnit: 'lb', ...query })?.id
    // In turn: the set names its own bar, the group's choice beats the preferred unit, and group
    // 11 has no choice, so the unit decides.
    expect([{ setupId: 'lb-bar' }, {}, { groupId: 11 }].map(idFor)).toEqual(['lb-bar', 'bar', 'lb-bar'])
    // Choosing again for the same group replaces the entry; a second one for the same scope would
    // be refused by validation.
    expect(setScopedSetupSelection({ ...drill, settings: chosen, setupId: 'lb-bar' }).setupSelections).toEqual([
      { ...selection, setupId: 'lb-bar' },
    ])
    expect(settings.setupSelections).toEqual([])
  })

  test('a machine is entered in its own unit, and only by its own family', () => {
    const equipmentLoadSettings = cloneEquipmentLoadSettings({
      setups: [buildTestStack({ ...poundScale, equipmentKey: 'machine', variantFamilyId: 5 })],
    })
    const unitFor = (variantFamilyId: number) =>
      resolveLoadInputUnit({ equipmentLoadSettings, equipmentKey: 'machine', variantFamilyId })
    expect(unitFor(5)).toEqual({ unit: 'lb', source: 'equipment_setup', equipmentLoadSetupId: 'stack' })
    // Family 6 has no stack here, so the lookup names no setup and ends at the default unit
    // instead of borrowing family 5's pounds.
    expect(unitFor(6)).toEqual({ unit: 'kg', source: 'profile_default', equipmentLoadSetupId: null })
  })

  test('what plates alone load is entered in the unit that they are marked in, else in the own', () => {
    const unitWith = (...plateWeights: EquipmentLoadSettings['plateWeights']) =>
      resolveLoadInputUnit({
        equipmentKey: 'plate_loaded_machine',
        equipmentCatalog: catalog,
        equipmentLoadSettings: cloneEquipmentLoadSettings({ plateWeights }),
        profileWeightUnit: 'lb',
      }).unit
    // The user's unit is pounds. Only kilogram plates override it; with plates of both units, or
    // none, it stands.
    expect([unitWith(inKg(5)), unitWith(inKg(5), inLb(5)), unitWith()]).toEqual(['kg', 'lb', 'lb'])
  })

  test('a pound bar leaves only pound plates', () => {
    // The minimum was 1.25 kg, a plate that is now gone, so it has to move to the 5 lb plate.
    expect(restrictSettingsToSetup(settings, 'barbell', null, 'lb-bar')).toMatchObject({
      setups: [{ id: 'lb-bar' }],
      plateWeights: [inLb(5)],
      minimumPlateWeight: inLb(5),
    })
  })
})

describe('defaults and pruning', () => {
  test('seeding adds only what is missing', () => {
    const own = cloneEquipmentLoadSettings({ setups: [buildTestBar()], plateWeights: [inKg(10)] })
    const seeded = seedEquipmentLoadDefaults(
      own,
      ['barbell', 'cable', 'cable', 'machine', 'weight_plate'],
      'lb',
      catalog,
    )
    // The bar is kept, the cable named twice gets one setup, and the machine gets none because its
    // range waits for a variant family.
    expect(idsOf(seeded)).toEqual(['bar', 'cable-default'])
    expect(seeded.plateWeights).toEqual([inKg(10)])
    expect(buildTestLoadSettings('lb').minimumPlateWeight).toEqual(inLb(2.5))
    // A plate of 0 kg makes the settings invalid, and seeding throws even with no equipment to
    // seed.
    expect(() => seedEquipmentLoadDefaults({ ...own, plateWeights: [inKg(0)] }, [], 'kg', catalog)).toThrow(
      'Cannot seed',
    )
  })

  test('a new bar is one for the plates that are there, and new plates are for the bar', () => {
    const poundPlates = seedEquipmentLoadDefaults(
      { ...emptyEquipmentLoadSettings, plateWeights: [inLb(45)] },
      ['barbell'],
      'kg',
      catalog,
    )
    // The user's unit is kilograms, but the plates are in pounds, so the new bar and its plate
    // unit follow the plates.
    expect(poundPlates.setups).toMatchObject([{ emptyWeight: inLb(45), plateUnit: 'lb' }])
    const poundBar = seedEquipmentLoadDefaults(
      { ...emptyEquipmentLoadSettings, setups: [buildTestBar(inLb(45))] },
      ['weight_plate'],
      'kg',
      catalog,
    )
    // The other way round: the pound bar decides the unit of the new plates.
    expect(poundBar.plateWeights).toContainEqual(inLb(45))
  })

  test("a family's stack replaces an unscoped one and is made once for each unit", () => {
    const machine = { equipmentKey: 'machine', variantFamilyId: 5, catalog }
    const unscoped = cloneEquipmentLoadSettings({
      setups: [buildTestStack({ equipmentKey: 'machine' })],
      setupSelections: [{ ...selection, equipmentKey: 'machine', setupId: 'stack' }],
    })
    let settings = unscoped
    // Each round works on the last one's result. The third asks for kilograms again and must find
    // the stack of the first, leaving two setups in all.
    for (const unit of ['kg', 'lb', 'kg'] as const)
      settings = ensureFixedIncrementSetup({ ...machine, settings, unit }).settings
    expect(idsOf(settings)).toEqual(['machine-family-5', 'machine-family-5-2'])
    // Also shows that the old selection is gone: one that names a missing setup would make
    // validation return null.
    expect(normalize(settings)).toEqual(settings)
    expect(() => ensureFixedIncrementSetup({ ...machine, settings, unit: 'kg', variantFamilyId: null })).toThrow(
      'requires a valid variant family',
    )
  })

  test('plates go with the loose plates', () => {
    const gym = buildTestLoadSettings()
    expect(pruneEquipmentLoadSettings(gym, ['weight_plate'], catalog)).toEqual({ ...gym, setups: [] })
    // The barbell alone leaves no plates, counts or minimum; its bar is the first of the seeded
    // setups.
    expect(pruneEquipmentLoadSettings(gym, ['barbell'], catalog)).toEqual({
      ...emptyEquipmentLoadSettings,
      setups: [gym.setups[0]],
    })
  })

  test('sections follow the equipment', () => {
    // The order is that of the sections, not of the keys given.
    expect(listEquipmentSettingsSections(['dumbbell', 'weight_plate', 'barbell', 'machine'], catalog)).toEqual([
      'equipment',
      'bars',
      'plates',
      'dumbbells',
    ])
  })
})

describe('changing units', () => {
  test('counted plates get a pair of each default, and bars stay', () => {
    // The six 20 kg plates must keep their count, the single 5 kg plate must become a pair, and
    // the 45 lb plates must go.
    const plateInventory = [
      { weight: inKg(20), quantity: 6 },
      { weight: inKg(5), quantity: 1 },
      { weight: inLb(45), quantity: 4 },
    ]
    const settings = buildTestLoadSettings('lb', {
      plateInventory,
      plateLoadingModeByUnit: { kg: 'limited', lb: 'limited' },
    })
    // Kept to show at the end that the change of unit left its argument alone.
    const before = structuredClone(settings)
    const target = { kind: 'plates' } as const
    const metric = applyLoadUnitMode({ settings, target, mode: 'kg_only', catalog })
    expect(metric.plateInventory.map((item) => item.quantity)).toEqual([2, 2, 2, 2, 2, 6, 2])
    expect(metric).toMatchObject({ setups: settings.setups, minimumPlateWeight: inKg(1.25) })
    // The first is pounds only although kilogram plates are counted in its inventory, so the mode
    // doesn't follow the counts.
    expect([settings, metric].map((each) => currentLoadUnitMode(each, target, 'lb'))).toEqual(['lb_only', 'kg_only'])
    expect(settings).toEqual(before)
  })

  test('racks and stacks are replaced, bars only removed', () => {
    const settings = buildTestLoadSettings('kg', {
      setupSelections: [{ ...selection, equipmentKey: 'cable', setupId: 'cable-default' }],
    })
    const imperial = applyLoadUnitMode({
      settings,
      target: { kind: 'equipment', equipmentKeys: ['dumbbell', 'cable', 'barbell'] },
      mode: 'lb_only',
      catalog,
    })
    // The barbell is in the target too, but its kilogram bar is removed without a pound one in its
    // place.
    expect(imperial.setups.map((setup) => [setup.id, setupUnit(setup)])).toEqual([
      ['dumbbell-default-lb', 'lb'],
      ['cable-default', 'lb'],
    ])
    // The selection is dropped although the new stack has the id that it named, since it was made
    // for the stack that is gone.
    expect(imperial.setupSelections).toEqual([])
  })
})

describe("a logged set's snapshot", () => {
  const stack = buildTestStack({ secondaryScale: poundScale })

  // The index is the number of steps above the minimum: 100 kg is (100 - 5) / 5 = 19. 37.5 kg
  // falls between two positions and 105 kg lies past the end. 50 lb is marked on the second scale,
  // but only the stack's main scale is searched.
  test.each([
    [inKg(5), 0],
    [inKg(100), 19],
    [inKg(37.5), undefined],
    [inKg(105), undefined],
    [inLb(50), undefined],
  ])('%j is position %s', (load, index) => {
    expect(locateStackPosition(stack, load)?.index).toBe(index)
  })

  // 4.5 + 13 × 6.8 = 92.9, and a full step more would be 99.7, past the maximum. So 97 is position
  // 14, only 4.1 above the one before, and 99.7 has no position.
  test.each([
    [4.5, 0],
    [31.7, 4],
    [92.9, 13],
    [97, 14],
    [99.7, undefined],
  ])('on a stack whose last step is shorter, %d kg is position %s', (load, index) => {
    const range = { minimum: inKg(4.5), maximum: inKg(97), increment: inKg(6.8) }
    expect(locateStackPosition(buildTestStack(range), inKg(load))?.index).toBe(index)
  })

  test('reads back as it was built', () => {
    const [onStack, onBar] = [stack, buildTestBar()].map((setup) =>
      buildLoadSetupSnapshot({ setup, markedLoad: inKg(50) }),
    )
    // 50 kg is (50 - 5) / 5 = 9 steps up, and the second scale reads 10 + 9 × 10 = 100 lb there.
    expect(onStack?.selectedPosition).toEqual({ index: 9, markings: [inKg(50), inLb(100)] })
    expect([onStack, onBar].map(parseLoadSetupSnapshot)).toEqual([onStack, onBar])
  })

  // Each change makes the snapshot contradict itself, such as a bar's weight on a stack, or two
  // markings in the same unit.
  test.each([
    { setupKind: 'bar', selectedPosition: null },
    { barEmptyWeight: inKg(20) },
    { setupKind: 'selectable_values' },
    { inputUnit: 'lb' },
    { selectedPosition: { index: 9, markings: [inKg(50), inKg(100)] } },
  ])('is refused with %j', (change) => {
    // Starts from a snapshot that the test above reads back unchanged, so the refusal is due to
    // the change alone.
    expect(
      parseLoadSetupSnapshot({ ...buildLoadSetupSnapshot({ setup: stack, markedLoad: inKg(50) }), ...change }),
    ).toBeNull()
  })
})
