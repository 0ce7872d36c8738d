import { expect, test, vi } from 'vitest'
import { nextTick, shallowReactive } from 'vue'
import { testEquipmentCatalog } from '@/domain/catalog/catalog.fixture'
import { loadValuesIn } from '@/domain/equipment/catalog-defaults'
import { buildTestBar, buildTestLoadSettings, buildTestStack, inKg, inLb } from '@/domain/equipment/equipment.fixture'
import type { EquipmentLoadSettings } from '@/domain/equipment/load-settings'
import { normalizeEquipmentLoadSettings } from '@/domain/equipment/normalize-load-settings'
import { useNotificationStore } from '@/services/notifications/notification-store'
import { barsOf, machinesOf, selectableWeightsOf } from '../load-equipment'
import { useLoadEditing } from '../use-load-editing'
import { entryKeys, freshNumber } from './entry-keys'
import { toggleSelectableWeight } from './load-edits'
import { pairsOfPlate, withPlateLoadingMode, withPlatePairStep } from './plate-supply'
import { useLoadDialogs } from './use-load-dialogs'

function openEditor(changes: Partial<EquipmentLoadSettings> = {}) {
  const before = buildTestLoadSettings('kg', changes)
  // Shallow is enough, because an update replaces modelValue as a whole and nothing inside it is
  // edited in place.
  const props = shallowReactive({
    modelValue: before,
    equipmentCatalog: testEquipmentCatalog,
    preferredWeightUnit: 'kg' as const,
  })
  // Each commit also checks that the settings of that moment can be normalised, so a test that
  // counts a commit has proved them fit to be stored as well.
  const commit = vi.fn(() =>
    expect(normalizeEquipmentLoadSettings(props.modelValue, testEquipmentCatalog)).not.toBeNull(),
  )
  const removeEquipment = vi.fn()
  const editing = useLoadEditing(props, {
    update: (modelValue) => Object.assign(props, { modelValue }),
    commit,
    removeEquipment,
  })
  const dialogs = useLoadDialogs(editing)
  const { entry } = dialogs
  function type(keys: string) {
    for (const key of keys) {
      if (key === ',') entry.typeDecimal()
      else entry.typeDigit(key)
    }
  }
  // Waits for a tick before counting, so that a commit made in Vue's next flush isn't missed.
  const commits = () => nextTick().then(() => commit.mock.calls.length)
  return { before, settings: editing.settings, dialogs, entry, type, commits, removeEquipment }
}

test.each([
  ['the first digit replaces', entryKeys.digit(freshNumber(20), '5'), '5'],
  ['a zero leads nothing', entryKeys.digit({ text: '0', isFresh: false }, '7'), '7'],
  ['a comma alone gets its zero', entryKeys.decimal(freshNumber(2.5)), '0,'],
  ['one comma only', entryKeys.decimal({ text: '2,5', isFresh: false }), '2,5'],
  ['backspace clears a fresh value', entryKeys.backspace(freshNumber(20)), ''],
  ['a step stops at nothing', entryKeys.step(freshNumber(0.5), -1), ''],
  ['a step adds exactly', entryKeys.step(freshNumber(0.07), 0.5), '0,57'],
])('%s', (_, { text }, expected) => {
  expect(text).toBe(expected)
})

test('a new bar is saved once, in the unit chosen for it, with the plates’ unit', async () => {
  // The new bar starts at weight 0, which is why the entry isn't valid until something is typed.
  const { settings, dialogs, entry, type, commits } = openEditor()
  dialogs.addBar('barbell')
  expect(entry.isValid.value).toBe(false)
  type('32,5')
  entry.chooseUnit('lb')
  expect(await commits()).toBe(0)
  entry.save()
  // Index 1, since the starting settings already hold one barbell bar. The new bar begins at
  // revision 1, and typing, choosing the unit and saving together raise it once. The 32,5 keeps
  // its digits when the unit becomes lb; it isn't converted.
  expect(barsOf(settings.value, 'barbell')[1]).toMatchObject({ emptyWeight: inLb(32.5), plateUnit: 'kg', revision: 2 })
  expect(await commits()).toBe(1)
})

// The starting settings hold a 20 kg bar already, so saving another one is treated like
// cancelling: the bar goes, the entry closes and nothing is committed.
test.each(['cancel', 'save'] as const)('a second 20 kg bar is gone after %s', async (end) => {
  const { before, settings, dialogs, entry, type, commits } = openEditor()
  dialogs.addBar('barbell')
  type('20')
  entry[end]()
  expect([settings.value, entry.current.value, await commits()]).toEqual([before, null, 0])
})

test('Cancel takes back a number, and nothing that has changed elsewhere since', () => {
  const other = buildTestBar(inKg(15), 'other')
  const { settings, dialogs, entry, type } = openEditor({ setups: [buildTestBar(), other] })
  entry.openField(buildTestBar(), 'emptyWeight')
  // Deleting the other bar must leave this entry open, as it belongs to a different id. If Cancel
  // put back the whole settings from the time of opening, the deleted bar would return.
  dialogs.deleteSetup(other)
  type('9')
  entry.cancel()
  expect(settings.value.setups).toEqual([buildTestBar()])
})

test('a cleared field cannot be saved, and steps count from nothing', async () => {
  const { settings, entry, commits } = openEditor({ setups: [buildTestBar()] })
  entry.openField(buildTestBar(), 'emptyWeight')
  entry.clear()
  // The refused save has to keep the field open, or the step that follows would have nothing to
  // work on. The empty text counts as 0, so a step of 1 gives 1 kg.
  entry.save()
  expect(await commits()).toBe(0)
  entry.step(1)
  entry.save()
  expect(settings.value.setups).toMatchObject([{ emptyWeight: inKg(1), revision: 2 }])
})

// The numbers sit on the edges: a minimum of 100 meets the maximum and a maximum of 5 meets the
// minimum, and both are refused because no range is left. Zero is fine for a minimum but not for
// an increment, which would never get anywhere.
test.each([
  ['minimum', '0', true],
  ['minimum', '100', false],
  ['maximum', '5', false],
  ['increment', '0', false],
] as const)('a stack of 5 to 100 with %s %s is valid: %s', (field, keys, isValid) => {
  const { entry, type } = openEditor({ setups: [buildTestStack()] })
  entry.openField(buildTestStack(), field)
  type(keys)
  expect(entry.isValid.value).toBe(isValid)
})

// In the first case the second scale describes positions that no longer fit a maximum of 150. In
// the second, the field holds no load yet whose unit the new maximum could take over.
test.each([
  [
    'with a second scale',
    buildTestStack({ secondaryScale: { minimum: inLb(10), maximum: inLb(200), increment: inLb(10) } }),
  ],
  ['in pounds without a maximum', buildTestStack({ minimum: inLb(10), maximum: undefined, increment: inLb(10) })],
])('a new maximum leaves a stack %s fit to be saved', async (_, stack) => {
  const { entry, type, commits } = openEditor({ setups: [stack] })
  entry.openField(stack, 'maximum')
  type('150')
  entry.save()
  // The check itself is in the commit mock, which normalises the settings; one commit means they
  // came through.
  expect(await commits()).toBe(1)
})

test('Cancel of a field keeps the new machine, and Cancel of the machine takes its edits along', async () => {
  const { before, settings, dialogs, entry, type, commits } = openEditor()
  // isNew marks a setup that hasn't been saved yet, so saving a field of it makes no commit and
  // leaves its revision at 1.
  const editMaximum = () =>
    dialogs.newMachine.value && entry.openField(dialogs.newMachine.value, 'maximum', { isNew: true })
  dialogs.addMachine('cable')
  editMaximum()
  type('50')
  entry.save()
  editMaximum()
  type('70')
  entry.cancel()
  // The 50 was saved into the new machine and the 70 was cancelled, so only the last edit is
  // undone.
  expect(dialogs.newMachine.value).toMatchObject({ maximum: inKg(50), revision: 1 })
  dialogs.chooseNewMachineUnit('lb')
  // 50 kg is about 110.23 lb, which goes to the nearest half: 110. The edited maximum has made the
  // range differ from the catalogue's default, so it is converted and not replaced.
  expect(dialogs.newMachine.value?.maximum).toEqual(inLb(110))
  dialogs.cancelNewMachine()
  expect([settings.value, await commits()]).toEqual([before, 0])
})

test('an untouched new machine takes the other unit’s default; only the last one’s deletion removes the equipment', async () => {
  const { settings, dialogs, commits, removeEquipment } = openEditor()
  dialogs.addMachine('cable')
  dialogs.chooseNewMachineUnit('lb')
  const [usual] = machinesOf(buildTestLoadSettings('lb'), 'cable')
  expect(dialogs.newMachine.value?.maximum).toEqual(usual?.maximum)
  dialogs.saveNewMachine()
  // The list is read once, before the first deletion, so the loop reaches both machines although
  // the settings shrink meanwhile.
  for (const machine of machinesOf(settings.value, 'cable')) dialogs.deleteSetup(machine)
  // Two commits: one for saving the new machine and one for deleting the first of the two. The
  // last deletion calls removeEquipment instead of committing.
  expect([await commits(), removeEquipment.mock.calls]).toEqual([2, [['cable']]])
})

test('plates in pounds take the bars along; the unit in force changes nothing', async () => {
  const { settings, dialogs, commits } = openEditor()
  // Plates are in kg already, so this choice makes no commit; the single one counted below belongs
  // to the switch to pounds.
  dialogs.chooseUnitMode('weight_plate', 'kg_only')
  dialogs.chooseUnitMode('weight_plate', 'lb_only')
  // Only the unit of the plates on the bar changes. The bar's own weight stays 20 kg and isn't
  // converted.
  expect(barsOf(settings.value, 'barbell')).toMatchObject([{ emptyWeight: inKg(20), plateUnit: 'lb', revision: 2 }])
  expect([dialogs.unit.value, await commits()]).toEqual(['lb', 1])
})

test.each([
  ['dumbbell', 'weight'],
  ['weight_plate', 'plate'],
] as const)('a look at the other unit costs no %s, unless something is changed there', (equipmentKey, kind) => {
  const { settings, dialogs, entry, type } = openEditor()
  function addWeight(digits: string, unit: 'kg' | 'lb') {
    entry.openCustom({ kind, equipmentKey }, unit)
    type(digits)
    entry.save()
  }
  addWeight('11', 'kg')
  // Kept as the mark to return to: a switch to pounds and straight back has to bring the added 11
  // kg along.
  const entered = settings.value
  dialogs.chooseUnitMode(equipmentKey, 'lb_only')
  expect(settings.value).not.toEqual(entered)
  dialogs.chooseUnitMode(equipmentKey, 'kg_only')
  expect(settings.value).toEqual(entered)

  dialogs.chooseUnitMode(equipmentKey, 'lb_only')
  // A change made in pounds has to outlive the way back, so this time the settings can't simply
  // return to the earlier state.
  addWeight('11', 'lb')
  dialogs.chooseUnitMode(equipmentKey, 'kg_only')
  expect(settings.value).not.toEqual(entered)
})

test('a 41st plate is refused with a message', async () => {
  // Forty different plates, 1 to 40 kg, so that 50 is a new weight and not one already held.
  const plateWeights = loadValuesIn(
    'kg',
    Array.from({ length: 40 }, (_, index) => index + 1),
  )
  const { before, settings, entry, type, commits } = openEditor({ plateWeights })
  entry.openCustom({ kind: 'plate', equipmentKey: 'weight_plate' }, 'kg')
  type('50')
  entry.save()
  expect([settings.value, await commits()]).toEqual([before, 0])
  // The array must match in length too, so this also proves that the message appears just once.
  expect(useNotificationStore().notifications).toMatchObject([{ message: 'Could not save equipment selection.' }])
})

test('a cancelled custom weight waits for the next entry, and saving one that is there keeps it', () => {
  const { before, settings, entry, type } = openEditor()
  const open = () => entry.openCustom({ kind: 'weight', equipmentKey: 'dumbbell' }, 'kg')
  open()
  type('10')
  entry.cancel()
  open()
  expect(entry.current.value?.text).toBe('10')
  // Dumbbells of 10 kg are among the starting weights. A plain toggle would switch them off here,
  // so the equality shows that saving only ever adds.
  entry.save()
  expect(settings.value).toEqual(before)
})

test('the last selectable weight stays', () => {
  // The settings start without setups, so the first toggle has to create one that holds 8 kg; the
  // second finds it the only weight and leaves it.
  const one = toggleSelectableWeight(buildTestLoadSettings('kg', { setups: [] }), 'dumbbell', inKg(8))
  expect(selectableWeightsOf(toggleSelectableWeight(one, 'dumbbell', inKg(8)), 'dumbbell')).toEqual([inKg(8)])
})

test('counted plates: a row at 0 stays but is no plate, also once counting ends, and 100 pairs is the most', () => {
  // Starting to count gives a plate without a row one pair, so a single step down brings 1.25 kg
  // to 0 and takes it off the list of plates.
  let settings = withPlatePairStep(withPlateLoadingMode(buildTestLoadSettings(), 'kg', 'limited'), inKg(1.25), -1)
  // 101 steps would pass 100 pairs even when counted from nothing, so the result rests on the
  // upper limit in withPlatePairStep.
  for (let step = 0; step < 101; step++) settings = withPlatePairStep(settings, inKg(20), 1)
  settings = withPlateLoadingMode(settings, 'kg', 'unlimited')
  expect(settings.plateInventory).toContainEqual({ weight: inKg(1.25), quantity: 0 })
  // With 1.25 kg off the list, 2.5 kg is the lightest plate. The count of the 20 kg plates is
  // still there after counting has ended.
  expect([settings.minimumPlateWeight, pairsOfPlate(settings, inKg(20))]).toEqual([inKg(2.5), 100])
})
