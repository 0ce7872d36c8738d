import { expect, test } from 'vitest'
import { cleanVariantLabel, composeGroupedDisplayName } from './variant-names'

test.each([
  ['Row (cable)', 'Row (cable)'],
  ['(a) and [b]', '(a) and [b]'],
  [' ([ wide   grip ]) ', 'wide grip'],
  ['((wide)', 'wide'],
  ['Row (cable))', 'Row (cable)'],
  ['(wide]', 'wide'],
  ['() [] )(', ''],
])('"%s" is cleaned to "%s"', (label, cleaned) => {
  expect(cleanVariantLabel(label)).toBe(cleaned)
})

test.each([
  ['Press', 'Smith', ['Narrow', '()', 'Paused'], 'Press · Narrow, Paused (Smith)'],
  ['Press', '', [''], 'Press'],
  ['', 'Smith', ['Narrow'], 'Narrow (Smith)'],
])('composed name %#', (base, qualifier, parts, name) => {
  expect(composeGroupedDisplayName(base, qualifier, parts)).toBe(name)
})
