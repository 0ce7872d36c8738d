import { afterEach, expect, onTestFinished, test, vi } from 'vitest'
import { computed, effectScope, nextTick, ref } from 'vue'
import { formatNumber } from '@/domain/units/number-format'
import type { NumericField } from './numeric-field'
import { type TouchNumericOptions, useTouchNumericController } from './use-touch-numeric-controller'

type FieldSettings = Partial<NumericField>

afterEach(() => vi.unstubAllGlobals())

function setUp(start: number | null, settings: FieldSettings = {}, options: Partial<TouchNumericOptions<string>> = {}) {
  const first: NumericField = { id: 'first', value: ref(start), ...settings }
  const second: NumericField = { id: 'second', value: ref(8) }
  const scope = effectScope()
  onTestFinished(() => scope.stop())
  const controller = scope.run(() => useTouchNumericController({ fields: [first, second], enabled: true, ...options }))
  if (!controller) throw new Error('The scope has ended')

  const commands: Record<string, () => void> = {
    '@': () => controller.selectField('first'),
    ',': controller.appendDecimal,
    '<': controller.backspaceField,
    C: controller.clearField,
    '+': () => controller.stepField(1),
    '-': () => controller.stepField(-1),
    '^': () => controller.secondaryStepField(1),
    '>': controller.advanceField,
  }
  async function press(keys: string) {
    for (const key of keys) {
      const command = commands[key] ?? (() => controller?.appendDigit(key))
      command()
      await nextTick()
    }
  }
  return { ...controller, first, second, press, display: () => controller.displayFieldMap.value.first }
}

const load: FieldSettings = { allowDecimal: true, step: 0.5, secondaryStep: 1 }
const inEnglish = (value: number | null) => formatNumber(value, 'en')

// @ selects the field, < is backspace, C clears, + and - step, ^ is the secondary step up, > advances.
test.each<[string, number | null, FieldSettings, string, string, number | null]>([
  ['a digit replaces a selected number', 60, load, '@7', '7', 7],
  ['a digit is appended to a field that opened by itself', 60, load, '7', '607', 607],
  ['a lone zero gives way', null, load, '@005', '5', 5],
  ['the comma stays while the value is whole', null, load, '@12,', '12,', 12],
  ['a comma starts with a zero, and only once', 60, load, '@,,5,', '0,5', 0.5],
  ['a third decimal shows but is not kept', null, load, '@,123', '0,123', 0.12],
  ['whole numbers take no comma and no letter', null, {}, '@1,x2', '12', 12],
  ['backspace empties a selected number', 60, load, '@<', '', null],
  ['backspace takes one character', null, load, '@12,5<', '12,', 12],
  ['typing goes on after clear', 60, load, '1C4', '4', 4],
  ['stepping down to zero empties', 0.5, load, '@-', '', null],
  ['stepping up from nothing', null, load, '@+^', '1,5', 1.5],
  ['a step rounds to its own decimals', 62.25, load, '@+', '62,8', 62.8],
  ['or to those of the finer step', 80.6, { allowDecimal: true, step: 1, secondaryStep: 0.1 }, '@+', '81,6', 81.6],
  ['a missing step does nothing', 5, {}, '@+^', '5', 5],
  ['the text passes the maximum, the value does not', null, { max: 59 }, '@75', '75', 59],
  ['a field that is left says what was kept', null, { max: 59 }, '@75>', '59', 59],
  ['and loses a comma that nothing followed', null, load, '@12,>', '12', 12],
  ['the overflow maximum wins', null, { max: 59, overflowMax: 86399 }, '@75', '75', 75],
  ['a number can be typed through its minimum', null, { min: 100 }, '@182', '182', 182],
  ['a synced draft shows the stored value', null, { max: 59, syncDraftFromModel: true }, '@75', '59', 59],
  ['a synced draft keeps its comma', null, { ...load, syncDraftFromModel: true }, '@2,5', '2,5', 2.5],
  ['advancing bounds an untouched value', 75, { max: 59 }, '@>', '59', 59],
  ['advancing fills an empty field', null, { emptyAdvanceValue: 0 }, '@>', '0', 0],
  ['that filling heeds the plain maximum', null, { emptyAdvanceValue: 90, max: 59, overflowMax: 99 }, '@>', '59', 59],
  ['an own reading falls back on null', null, { parse: () => null, step: 1 }, '@4+', '5', 5],
  ['a thousand has no separator that would be read back', 999, { ...load, format: inEnglish }, '@^', '1000', 1000],
])('%s', async (_, start, settings, keys, text, value) => {
  const { press, display, first } = setUp(start, settings)
  await press(keys)
  expect([display()?.value, first.value.value]).toEqual([text, value])
})

test.each<[string, number | null, FieldSettings, string, object]>([
  ['selected', 60, { suffix: 'kg' }, '@', { caret: 'leading', showSuffix: true, active: true }],
  ['typed into', 60, {}, '@1', { caret: 'trailing' }],
  ['empty', null, { placeholder: 'kg', suffix: 'kg' }, '@', { caret: 'centered', showSuffix: false }],
  ['with a numeric placeholder', null, { placeholder: '00', suffix: 's' }, '@', { caret: 'leading', showSuffix: true }],
  ['empty after a prefix', null, { prefix: '+', placeholder: 'Load' }, '@', { caret: 'leading', placeholder: '' }],
  [
    'previewing',
    null,
    { emptyAdvanceValue: 10, previewEmptyAdvanceValue: true },
    '',
    { caret: 'leading', value: '10' },
  ],
  ['left', 60, {}, '@>', { caret: null, active: false }],
])('what a field shows when %s', async (_, start, settings, keys, expected) => {
  const { press, display } = setUp(start, settings)
  await press(keys)
  expect(display()).toMatchObject(expected)
})

test('advancing walks through the fields and then closes the pad', async () => {
  const { press, activeField, showKeyboard, second } = setUp(60)
  await press('>5')
  expect([activeField.value, second.value.value]).toEqual(['second', 5])
  await press('>')
  expect([activeField.value, showKeyboard.value]).toEqual([null, false])
})

test('a value changed by the screen shows at once, except in the field being typed into', async () => {
  const { press, first, second, displayFields, refreshFieldFromValue } = setUp(null, load)
  const texts = () => displayFields.value.map(({ value }) => value)
  await press('@12,')
  first.value.value = 80
  second.value.value = 10
  await nextTick()
  expect(texts()).toEqual(['12,', '10'])
  refreshFieldFromValue('first')
  expect(texts()).toEqual(['80', '10'])
})

test('a synced draft shows what the screen made of the number, and a whole overflow is typed on', async () => {
  const total = ref<number | null>(null)
  const value = computed({
    get: () => total.value && total.value % 60,
    set: (seconds) => {
      total.value = seconds
    },
  })
  const seconds = { value, max: 59, overflowMax: 86399, syncDraftFromModel: true, overflowIsWhole: true }
  const { press, display } = setUp(null, seconds)
  await press('@75')
  expect([display()?.value, total.value]).toEqual(['15', 75])
  await press('@600')
  expect([display()?.value, total.value]).toEqual(['0', 600])
  const desktop = setUp(null, seconds, { desktopKeyboard: true })
  for (const text of ['6', '60', '05']) desktop.display()?.['onUpdate:value']?.(text)
  expect(total.value).toBe(605)
})

test.each([
  [true, 'second'],
  [false, null],
])('enabling with automatic focus %s opens %s, and disabling closes', async (autoFocusOnEnable, opened) => {
  const enabled = ref(false)
  const { activeField, showKeyboard } = setUp(60, {}, { enabled, autoFocusOnEnable, defaultFieldId: 'second' })
  enabled.value = true
  await nextTick()
  expect([activeField.value, showKeyboard.value]).toEqual([opened, autoFocusOnEnable])
  enabled.value = false
  await nextTick()
  expect([activeField.value, showKeyboard.value]).toEqual([null, false])
})

test.each([
  ['12.5', 12.5],
  [' 12,5', 12.5],
  ['12a', null],
  ['-3', null],
  ['', null],
])('on a desktop "%s" stays as typed and stores %s', (text, value) => {
  vi.stubGlobal('matchMedia', () => Object.assign(new EventTarget(), { matches: true }))
  const { display, first, showKeyboard } = setUp(60, load, { desktopKeyboard: true })
  display()?.['onUpdate:value']?.(text)
  expect([display()?.value, first.value.value, showKeyboard.value]).toEqual([text, value, false])
})
