import { describe, expect, test } from 'vitest'
import { buildTestDrill, testEquipmentCatalog as catalog, equipmentRow } from '@/domain/catalog/catalog.fixture'
import { convertMachineRange, machineRangeFault, machineRangeOrDefault } from '@/domain/equipment/edits/machine-range'
import { togglePlateWeight } from '@/domain/equipment/edits/plate-edits'
import { equipmentRangeLabels, equipmentValueLabels } from '@/domain/equipment/edits/value-labels'
import { buildTestBar, buildTestLoadSettings, buildTestStack, inKg, inLb } from '@/domain/equipment/equipment.fixture'
import { normalizeEquipmentProfile } from '@/domain/equipment/equipment-profile'
import type { EquipmentLoadSettings } from '@/domain/equipment/load-settings'
import { normalizeEquipmentLoadSettings } from '@/domain/equipment/normalize-load-settings'
import { listEquipmentSetups } from '@/domain/equipment/setup-resolution'
import { equipmentReviewRequirements, equipmentReviewState } from './review-requirements'
import { rebuildSetupsFromReviewedValues } from './review-values'
import {
  addSelectableValue,
  ensureDefaultSelectableSetup,
  removeEquipmentLoadSetup,
  upsertFixedIncrementSetup,
} from './setup-edits'

const rangeOf = (minimum: number, maximum: number, increment: number, load = inKg) => ({
  minimum: load(minimum),
  maximum: load(maximum),
  increment: load(increment),
})
const choiceOf = (equipmentKey: string, setupId: string) => ({
  scopeKind: 'group' as const,
  scopeId: 10,
  equipmentKey,
  setupId,
})

/** Runs an edit, which must leave its input alone and give settings that can be saved. */
function edited(settings: EquipmentLoadSettings, edit: (settings: EquipmentLoadSettings) => EquipmentLoadSettings) {
  const before = structuredClone(settings)
  const result = edit(settings)
  expect(settings).toEqual(before)
  expect(normalizeEquipmentLoadSettings(result, catalog)).not.toBeNull()
  return result
}

describe('labels', () => {
  const wording = { equipmentUnit: 'kg', profileUnit: 'lb', locale: 'en' } as const

  test.each([
    ['converted to the quarter', { value: 20 }, '20 kg · 44 lbs'],
    ['as marked on the second scale', { value: 20, profileMarkedValue: 44.1 }, '20 kg · 44.1 lbs'],
    ['in one unit', { value: 20.41, profileUnit: 'kg', roundEquipmentValueToQuarter: true }, '20.5 kg'],
    ['negative', { value: -1 }, undefined],
  ] as const)('a weight %s', (_, input, label) => {
    expect(equipmentValueLabels({ ...wording, ...input })?.inlineLabel).toBe(label)
  })

  test('a range names each unit once', () => {
    expect(equipmentRangeLabels({ ...wording, minimum: 20, maximum: 40 })?.stackedLabel).toBe('20–40 kg\n44–88.25 lbs')
    expect(equipmentRangeLabels({ ...wording, minimum: 20, maximum: 20 })?.primaryLabel).toBe('20 kg')
  })
})

describe('machine ranges', () => {
  test.each([
    [4.5, 97, 6.8, null],
    [5, 5, 5, 'drill.equipmentLoadMaximumTooLow'],
    [5, 100, 0, 'drill.equipmentLoadIncrementMissing'],
  ])('%d to %d by %d: %s', (minimum, maximum, step, fault) => {
    expect(machineRangeFault(rangeOf(minimum, maximum, step))).toBe(fault)
  })

  test('only an untouched default becomes the default of the other unit', () => {
    expect(convertMachineRange(rangeOf(5, 100, 5), 'cable', 'lb', catalog)).toEqual(rangeOf(10, 200, 10, inLb))
    expect(convertMachineRange(rangeOf(5, 90, 5), 'cable', 'lb', catalog)).toEqual(rangeOf(11.02, 198.42, 11.02, inLb))
  })

  test('a stack without a usable maximum opens with one', () => {
    const open = (minimum: number) =>
      machineRangeOrDefault(buildTestStack({ minimum: inKg(minimum), maximum: undefined }), 'cable', 'lb', catalog)
    expect([open(5), open(120)]).toEqual([rangeOf(5, 100, 5), rangeOf(120, 125, 5)])
  })
})

test.each([
  [0, 2],
  [6, 6],
])('a counted plate of quantity %d is switched on with %d, and off altogether', (quantity, stocked) => {
  const settings = buildTestLoadSettings('kg', {
    plateWeights: [],
    plateLoadingModeByUnit: { kg: 'limited', lb: 'unlimited' },
    plateInventory: [{ weight: inKg(5), quantity }],
  })
  const on = edited(settings, (held) => togglePlateWeight(held, 5, 'kg'))
  expect(on).toMatchObject({ plateInventory: [{ quantity: stocked }], minimumPlateWeight: inKg(5) })
  expect(togglePlateWeight(on, 5, 'kg')).toMatchObject({
    plateWeights: [],
    plateInventory: [],
    minimumPlateWeight: null,
  })
})

describe('review', () => {
  const queryOf = (key: string, drill: object = {}, profile: object = {}) => ({
    profile: normalizeEquipmentProfile({ id: 'gym', selectedEquipmentKeys: catalog.allEquipmentKeys, ...profile }),
    drill: { ...buildTestDrill({ equipmentDetails: [equipmentRow(key)] }), ...drill },
    catalog,
  })

  test.each([
    ['a bar and its plates', queryOf('barbell'), ['barbell bars', 'weight_plate plates']],
    ['only the plates of a plate-loaded machine', queryOf('plate_loaded_machine'), ['weight_plate plates']],
    ['no reviewed section', queryOf('barbell', {}, { reviewedSections: ['bars'] }), ['weight_plate plates']],
    ['no machine without a family', queryOf('machine'), []],
    [
      'a machine despite the cables',
      queryOf('machine', { variantFamilyId: 3 }, { reviewedSections: ['cables'] }),
      ['machine cables'],
    ],
    [
      'nothing of a sandbag filed under the dumbbells',
      queryOf('dumbbell', { customEquipment: { label: 'Sandbag' } }),
      [],
    ],
    ['nothing of calisthenics', queryOf('cable', { calisthenics: true }), []],
    ['an assisting machine', queryOf('cable', { calisthenics: true, loadModifier: 'assisted' }), ['cable cables']],
  ])('asks for %s', (_, query, steps) => {
    expect(equipmentReviewRequirements(query).map((step) => `${step.equipmentKey} ${step.section}`)).toEqual(steps)
  })

  test('a confirmation settles only what the menu shows, also where all is reviewed', () => {
    const query = queryOf('barbell', {}, { reviewedAt: '2026-01-01T00:00:00.000Z' })
    expect(equipmentReviewState({ ...query, showsPlateInventory: true })).toEqual({
      required: false,
      reviewedEquipmentKeys: ['barbell', 'weight_plate'],
      reviewedSections: ['plates'],
    })
    expect(equipmentReviewState({ ...query, showsPlateInventory: false }).reviewedEquipmentKeys).toEqual(['barbell'])
  })

  const rebuild = (settings: EquipmentLoadSettings, equipmentKey: string, values: number[], unit: 'kg' | 'lb' = 'kg') =>
    edited(settings, (held) => rebuildSetupsFromReviewedValues({ settings: held, equipmentKey, unit, values, catalog }))

  test('a bar that is kept keeps its id and its selection, and lighter ones do not take its place', () => {
    const settings = buildTestLoadSettings('kg', { setupSelections: [choiceOf('barbell', 'barbell-default')] })
    const bars = rebuild(settings, 'barbell', [20, 15, 10, 15, 0])
    expect(listEquipmentSetups(bars, 'barbell')).toMatchObject([
      { id: 'barbell-default', emptyWeight: inKg(20) },
      { id: 'barbell-review-kg', emptyWeight: inKg(15) },
      { id: 'barbell-review-kg-2', emptyWeight: inKg(10) },
    ])
    expect(bars.setupSelections).toHaveLength(1)
    expect(rebuild(bars, 'barbell', [15]).setupSelections).toEqual([])
  })

  test('selectable weights are revised only when they change', () => {
    const rack = (settings: EquipmentLoadSettings) => listEquipmentSetups(settings, 'dumbbell')
    const changed = rebuild(buildTestLoadSettings(), 'dumbbell', [10, 5])
    expect(rack(changed)).toMatchObject([{ id: 'dumbbell-default', revision: 2, values: [inKg(5), inKg(10)] }])
    expect(rack(rebuild(changed, 'dumbbell', [5, 10]))).toEqual(rack(changed))
    expect(rack(rebuild(changed, 'dumbbell', []))).toEqual([])
  })

  test('pound plates replace the others, on the bars too', () => {
    const settings = rebuild(buildTestLoadSettings(), 'weight_plate', [45, 55], 'lb')
    expect(settings).toMatchObject({ plateWeights: [inLb(45), inLb(55)], minimumPlateWeight: inLb(45) })
    expect(listEquipmentSetups(settings, 'barbell')).toMatchObject([{ plateUnit: 'lb', revision: 2 }])
  })
})

describe('quick edits', () => {
  const [bar, poundBar, lightBar] = [buildTestBar(), buildTestBar(inLb(45), 'pounds'), buildTestBar(inKg(15), 'light')]

  test.each([
    ['the selected bar', [bar, poundBar, lightBar], 'bar', 'light'],
    ['another bar', [lightBar, poundBar, bar], 'pounds', 'bar'],
    ['the only bar', [bar], 'bar', null],
    ['the only machine', [buildTestStack()], 'stack', undefined],
  ])('removing %s', (_, setups, setupId, selected) => {
    const settings = buildTestLoadSettings('kg', { setups, setupSelections: [choiceOf('barbell', setupId)] })
    const result = removeEquipmentLoadSetup({ settings, setups, setupId, selectedSetupId: 'bar', preferredUnit: 'kg' })
    expect(result?.selectedSetupId).toBe(selected)
    if (result) expect(result.settings.setupSelections).toEqual([])
  })

  test('weights of the other unit are made once, and take only new weights of that unit', () => {
    const request = { equipmentKey: 'dumbbell', unit: 'lb', equipmentCatalog: catalog } as const
    const made = ensureDefaultSelectableSetup({ ...request, settings: buildTestLoadSettings() })
    if (!made) throw new Error('No setup was made')
    expect(ensureDefaultSelectableSetup({ ...request, settings: made.settings })).toEqual(made)

    const add = (value: ReturnType<typeof inKg>) =>
      addSelectableValue({ settings: made.settings, setupId: 'dumbbell-default-lb', value })
    expect([add(inKg(23)), add(inLb(0)), add(inLb(20))?.added]).toEqual([null, null, false])
    expect(add(inLb(5))?.setup).toMatchObject({ revision: 2, values: [inLb(5), ...made.setup.values] })
  })

  test("a family's machine replaces the unscoped one, and is revised in place", () => {
    const unscoped = buildTestStack({ equipmentKey: 'machine' })
    const settings = buildTestLoadSettings('kg', {
      setups: [unscoped],
      setupSelections: [choiceOf('machine', 'stack')],
    })
    const request = { equipmentKey: 'machine', variantFamilyId: 7, draft: rangeOf(0, 50, 5), equipmentCatalog: catalog }
    const first = upsertFixedIncrementSetup({ ...request, settings, currentSetup: unscoped })
    expect(first.settings).toMatchObject({
      setups: [{ id: 'machine-family-7', revision: 1, variantFamilyId: 7 }],
      setupSelections: [],
    })

    const currentSetup = { ...first.setup, label: 'By the window' }
    const again = edited(
      first.settings,
      (held) => upsertFixedIncrementSetup({ ...request, settings: held, currentSetup }).settings,
    )
    expect(again.setups).toMatchObject([{ id: 'machine-family-7', revision: 2, label: 'By the window' }])
  })
})
