import { expect, test } from 'vitest'
import { translate } from '@/services/i18n/translate'
import {
  formatRirLabel,
  formatRirMidpointLabel,
  formatRirRangeLabel,
  goalReserveLabel,
  goalRirLabel,
  rirChoiceLabel,
  rirEstimateRangeLabel,
} from './rir-labels'

const variants = ['compact', 'standard', 'name', 'choice', 'descriptive', 'remaining'] as const

test.each([
  [0, ['0', 'RIR 0', 'RIR 0', '0', '0 reps left', '0 reps left']],
  [1, ['1', 'RIR 1', 'RIR 1', '1', '1 rep left', '1 rep left']],
  [2.5, ['2.5', 'RIR 2.5', 'RIR 2.5', '2.5', '2.5 reps left', '2.5 reps left']],
  [7.5, ['5–7', 'RIR 5–7', 'RIR 5–7', '5–7', '5–7 reps left', '5–7 reps left']],
  [9, ['8+', 'RIR 8+', 'Warm-up', 'Warm-up / RIR 8+', 'Warm-up / RIR 8+', '8+ reps left']],
  [11, ['11', 'RIR 11', 'RIR 11', '11', '11 reps left', '11 reps left']],
])('RIR %s in every variant', (rir, labels) => {
  expect(variants.map((variant) => formatRirLabel(rir, { variant, translate }))).toEqual(labels)
})

test.each([
  [2, 2, '2', '2', 'RIR 2'],
  [6, 6, '5–7', '5–7', 'RIR 5–7'],
  [1.5, 3, '1.5–3', '2', 'RIR 1.5–3'],
  [0, 1, '0–1', '1', 'RIR 0–1'],
  [3, 1, '3–1', '', 'RIR 3–1'],
  [8, 9, '8+', '8+', 'RIR 8+'],
  [6, 10, '6–10', '8+', 'RIR 6–9 or warm-up'],
  [9, 10, '8+', '8+', 'RIR 8+'],
  [10, 10, '8+', '8+', 'RIR 8+'],
])('the range %s to %s, its midpoint and as an estimate', (min, max, range, midpoint, estimate) => {
  expect(formatRirRangeLabel(min, max)).toBe(range)
  expect(formatRirMidpointLabel(min, max)).toBe(midpoint)
  expect(rirEstimateRangeLabel(min, max, translate)).toBe(estimate)
})

test.each([
  [0, '0', '0 reps left'],
  [1, '0–2', '0–2 reps left'],
  [6, '5–7', '5–7 reps left'],
  [10, 'Warm-up / RIR 8+', 'Warm-up / RIR 8+'],
])('the widened choice %s', (rir, compact, full) => {
  expect([rirChoiceLabel(rir, translate, true, true), rirChoiceLabel(rir, translate, false, true)]).toEqual([
    compact,
    full,
  ])
})

test('a goal is explained as a range or as an estimate', () => {
  expect(goalRirLabel(1, 3, translate)).toMatch(/^RIR 1–3 is the target range/)
  expect(goalRirLabel(2, 2, translate)).toMatch(/^RIR is an estimate/)
  expect(goalRirLabel(3, 1, translate)).toBe('')
  expect(goalReserveLabel('1', translate)).toMatch(/^1 repetition with/)
  expect(goalReserveLabel('1–3', translate)).toMatch(/^1–3 repetitions with/)
})
