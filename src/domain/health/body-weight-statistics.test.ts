/*
 * Checks how weighings are averaged into buckets, and at which weights the band of the body mass
 * index changes.
 */
import { expect, test } from 'vitest'
import { bodyMassIndex } from './body-mass-index'
import { groupBodyweights } from './bodyweight-buckets'

const weights = [
  { id: 'a', date: '2026-01-31', weight: 80 },
  { id: 'b', date: '2026-02-01', weight: 82 },
  { id: 'c', date: '2026-03-31', weight: 84 },
]

// Each expected text is a bucket's first date and its weight, with '-' for an empty one. The
// shared week gives (80 + 82) / 2 = 81. By session, the period is ignored, so the early start adds
// no buckets.
test.each([
  // The last of January was a Saturday, so the first two weighings share a week.
  ['week', null, '2026-02-15', ['2026-01-26 81', '2026-02-02 -', '2026-02-09 -']],
  ['week', '2026-01-20', '2026-01-31', ['2026-01-19 -', '2026-01-26 81']],
  ['month', null, '2026-04-01', ['2026-01-01 80', '2026-02-01 82', '2026-03-01 84', '2026-04-01 -']],
  ['session', '2025-01-01', '2026-04-01', ['2026-01-31 80', '2026-02-01 82', '2026-03-31 84']],
] as const)('by %s from %s to %s', (grouping, startDate, endDate, expected) => {
  const buckets = groupBodyweights(weights, grouping, { startDate, endDate })
  expect(buckets.map(({ date, weight }) => `${date} ${weight ?? '-'}`)).toEqual(expected)
})

// At 180 cm the divisor is 3.24: 59.9 kg gives about 18.49 and 60 kg about 18.52, on either side
// of 18.5.
test.each([
  [59.9, 180, 'below'],
  [60, 180, 'normal'],
  [80.9, 180, 'normal'],
  [81, 180, 'above'],
  [80, null, undefined],
  [null, 180, undefined],
])('%s kg at %s cm is %s', (kg, heightCm, band) => {
  expect(bodyMassIndex(kg, heightCm)?.band).toBe(band)
})
