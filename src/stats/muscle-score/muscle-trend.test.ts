/*
 * Checks text and colour together: 5 and 5.4 both read "+5%", but only the one above the threshold
 * is coloured.
 */
import { expect, test } from 'vitest'
import { describeMuscleTrend } from './muscle-trend'

test.each([
  [null, '—', ''],
  [0.6, '0%', ''],
  [5, '+5%', ''],
  [5.4, '+5%', 'text-positive'],
  [-100, '−100%', 'text-danger'],
])('a change of %s', (percent, text, colour) => {
  expect(describeMuscleTrend(percent)).toEqual({ text, colour })
})
