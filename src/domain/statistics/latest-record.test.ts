import { expect, test } from 'vitest'
import type { LoggedSet } from '../sets/logged-set'
import { loggedSetFixture } from '../sets/logged-set.fixture'
import { pickLatestRecordSet } from './latest-record'

const record = (id: string, fields: Partial<LoggedSet> = {}) =>
  loggedSetFixture({ id, personalRecord: true, ...fields })
const at = (hour: string) => ({ registered: `2026-03-10T${hour}:00:00Z` })

test.each<[string, [date: string, ...sets: LoggedSet[]][], string | undefined]>([
  ['no record', [['2026-03-10', loggedSetFixture({ id: 'plain' })]], undefined],
  [
    'the newest day that has one',
    [
      ['2026-03-10', loggedSetFixture({ id: 'plain' })],
      ['2026-03-09', record('newer')],
      ['2026-03-01', record('older')],
    ],
    'newer',
  ],
  [
    'none of tomorrow',
    [
      ['2026-03-11', record('tomorrow')],
      ['2026-03-10', record('today')],
    ],
    'today',
  ],
  [
    'the later of two workouts of a day',
    [
      ['2026-03-10', record('morning', at('08'))],
      ['2026-03-10', record('evening', at('18'))],
    ],
    'evening',
  ],
  ['the higher set number', [['2026-03-10', record('z', { setNumber: 1 }), record('a', { setNumber: 2 })]], 'a'],
])('%s', (_, days, expected) => {
  const held = days.map(([date, ...exercises]) => ({ date, exercises }))
  expect(pickLatestRecordSet(held, '2026-03-10')?.id).toBe(expected)
})
