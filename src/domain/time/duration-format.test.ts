import { expect, test } from 'vitest'
import { formatDurationSeconds } from './duration-format'

test.each([
  [Number.NaN, '0:00', '0s'],
  [309, '5:09', '5m 9s'],
  [3609, '1:00:09', '1h 0m 9s'],
])('%s seconds', (seconds, clock, human) => {
  expect([formatDurationSeconds(seconds), formatDurationSeconds(seconds, 'human')]).toEqual([clock, human])
})
