/*
 * Checks which sets `countWorkSetsByDrill` counts and which drills get a row.
 */
import { expect, test } from 'vitest'
import { buildTestDrill } from '../catalog/catalog.fixture'
import { loggedSetFixture } from '../sets/logged-set.fixture'
import { countWorkSetsByDrill } from './work-set-counts'

// Drill 1 has two sets on the first day, the painful one included, and one on the second. Drill 3
// has just a warm-up, and drill 9 is not among those asked for.
test('sets with repetitions count, failed ones too, but no warm-ups, and a day counts once', () => {
  const days = [
    { exercises: [{}, { stopReason: 'pain' } as const, { rir: 10 }, { repetitions: 0 }, { drillId: 9 }] },
    { exercises: [{}, { drillId: 2, unitId: 4 }, { drillId: 3, rir: 10 }] },
  ].map(({ exercises }) => ({ exercises: exercises.map(loggedSetFixture) }))
  const drills = [1, 2, 3].map((id) => buildTestDrill({ id }))

  const counts = countWorkSetsByDrill(days, drills)
  expect(counts.map(({ drill, setCount, sessionCount }) => [drill.id, setCount, sessionCount])).toEqual([
    [1, 3, 2],
    [2, 1, 1],
  ])
})
