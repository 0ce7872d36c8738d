import { expect, test } from 'vitest'
import { formatDuration, formatDurationSeconds } from './duration-format'

test.each([
  [0, '0 s', '0:00'],
  [53, '53 s', '0:53'],
  [309, '5 min 9 s', '5:09'],
  [2639.6, '44 min', '43:59'],
  [3609, '1 h', '1:00:09'],
  [3960, '1 h 6 min', '1:06:00'],
])('%s seconds last %s, and read %s on a clock', (seconds, length, clock) => {
  expect([formatDuration(seconds, 'en'), formatDurationSeconds(seconds)]).toEqual([length, clock])
})

test('the hour has its own name in the language', () => {
  expect(['no', 'de', 'nl', 'fr'].map((locale) => formatDuration(3960, locale))).toEqual([
    '1 t 6 min',
    '1 Std. 6 min',
    '1 u 6 min',
    '1 h 6 min',
  ])
})
