import { expect, test } from 'vitest'
import type { LoggedSet } from '../sets/logged-set'
import { kgLoad, loggedSetFixture } from '../sets/logged-set.fixture'
import { buildRecordRows } from './record-rows'

test('pull-ups with the most on the belt stay a record when the lifter has gained weight', () => {
  const pullUps = (date: string, repetitions: number, bodyKg: number, addedKg: number): LoggedSet =>
    loggedSetFixture({ dayId: date, date, repetitions, load: kgLoad(bodyKg), addonLoad: kgLoad(addedKg) })
  const sets = [
    pullUps('2026-03-01', 5, 80, 10),
    pullUps('2026-03-01', 8, 80, 7.5),
    pullUps('2026-06-01', 5, 84, 7.5),
    pullUps('2026-07-01', 8, 84, 7.5),
  ]
  const rows = buildRecordRows({ id: 1, unitId: 1, calisthenics: true }, sets)
  expect(rows.map(({ reps, weight }) => [reps, weight])).toEqual([
    [8, 87.5],
    [5, 90],
  ])
})
