import { expect, test } from 'vitest'
import { groupStatsSeries } from './stats-series'

// A Saturday, a Sunday and the Monday after it; latest first, as in the log.
const workouts = [
  { key: 'b', date: '2026-06-01', value: 8 },
  { key: 'a', date: '2026-06-01', value: 4 },
  { key: 'c', date: '2026-05-31', value: 2 },
  { key: 'd', date: '2026-05-30', value: 1 },
  { key: 'e', date: '2026-05-01', value: 0 },
]

test.each([
  ['session', ['05-30', 1, '05-31', 2, '06-01', 4, '06-01', 8]],
  ['week', ['05-25', 3, '06-01', 12]],
  ['month', ['05-01', 3, '06-01', 12]],
] as const)('grouped by %s', (grouping, expected) => {
  const points = groupStatsSeries(workouts, grouping)
  expect(points.flatMap(({ date, value }) => [date.slice(5), value])).toEqual(expected)
})
