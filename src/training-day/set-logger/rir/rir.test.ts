import { expect, test } from 'vitest'
import { h } from 'vue'
import { translate } from '@/services/i18n/translate'
import { buttonsNamed, mountInPage } from '../mounted.fixture'
import { type RirGridOptions, rirGridLayout } from './rir-grid-layout'
import { rirTargetLabel } from './rir-target-label'
import TouchRirPad from './touch-rir-pad.vue'

test.each([
  ['hip_extension', 2, 2, 'rirGuidance.profiles.hipExtension.2'],
  ['press', 1, 3, 'rirGuidance.press'],
  ['unheard_of', 2, 2, 'rirGuidance.effort2'],
  [null, 1, 3, ''],
  ['press', 6, 6, 'rirGuidance.highMargin'],
  ['press', 9, 9, 'rirGuidance.warmup'],
  ['press', 2.5, 2.5, ''],
  ['press', 3, 1, ''],
] as const)('the text for %s at RIR %d to %d', (movement, min, max, key) => {
  expect(rirTargetLabel(movement, min, max, translate)).toBe(key && translate(key))
})

const leadingOptions = [{ id: 'unsure', label: 'Not sure', inlineWithRir: true }]

test.each<[RirGridOptions, number, string]>([
  [{ expandRirTwo: true, leadingOptions }, 2, 'unsure 10x2 6 4 3 2x2 1 0'],
  [{ compact: true, compactRirKeypadLayout: true }, 4, '4 6 10x2 0 1 2 3'],
  [{ compact: true, compactColumns: 3, compactRirKeypadLayout: true }, 3, '10x2 6 4 3 2 1 0'],
  [{ compact: true, compactPairInlineWithWarmup: true, leadingOptions }, 6, '10x4 unsurex2 6x2 4x2 3x2 2x2 1x2 0x2'],
])('the grid for %j', (options, columns, order) => {
  const layout = rirGridLayout(options)
  const cells = layout.cells.map(
    (cell) => `${'rir' in cell ? cell.rir : cell.option.id}${cell.span > 1 ? `x${cell.span}` : ''}`,
  )
  expect([layout.columns, cells.join(' ')]).toEqual([columns, order])
})

test('the pad takes digits and Escape, but not from the comment or with a modifier', () => {
  const heard: unknown[] = []
  mountInPage(() =>
    h(TouchRirPad, {
      selectedValue: 5,
      showComment: true,
      onSelect: (rir) => heard.push(rir),
      onClose: () => heard.push('close'),
    }),
  )
  const press = (key: string, target: Element | null = document.body, ctrlKey = false) =>
    target?.dispatchEvent(new KeyboardEvent('keydown', { key, ctrlKey, bubbles: true, cancelable: true }))

  for (const key of ['7', '9', '0', 'x']) press(key)
  press('3', document.querySelector('textarea'))
  press('Escape', document.body, true)
  press('Escape')

  expect(heard).toEqual([6, 10, 0, 'close'])
  expect(buttonsNamed('5–7 reps left')[0]?.getAttribute('aria-pressed')).toBe('true')
})
