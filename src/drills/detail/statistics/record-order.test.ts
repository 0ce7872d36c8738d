/*
 * Checks which set is the pace record when paces tie, and when a time or a distance is missing.
 */
import { expect, test } from 'vitest'
import { daySet } from '@/domain/training-days/training-day.fixture'
import { findFastestSet } from './record-order'

test('the pace record is the first of the fastest sets, and needs a time and a distance', () => {
  const run = (id: string, meter: number, minute: number) => daySet({ id, unitId: 2, meter, minute, second: 0 })
  // 50 minutes over 10,000 m and 25 over 5000 m are both 0.3 seconds per metre, so the earlier
  // day, in the later group, wins.
  const groups = [
    [run('equal', 10_000, 50), run('untimed', 9000, 0)],
    [run('record', 5000, 25)],
    [run('slow', 1000, 6)],
  ]
  expect(findFastestSet(groups.map((exercises) => ({ exercises })))?.id).toBe('record')
  expect(findFastestSet([{ exercises: [run('no distance', 0, 30)] }])).toBeUndefined()
})
