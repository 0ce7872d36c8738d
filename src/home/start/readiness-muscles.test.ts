/*
 * Checks which muscles a readiness workout aims at and hides, and which the card names as resting.
 * inputOf turns short pairs of status and score into a whole summary, joined by the fixture
 * catalogue and the injured ids.
 */
import { expect, test } from 'vitest'
import { testMuscleGroups, testMuscleIds } from '@/domain/catalog/catalog.fixture'
import type { RecoveryStatus } from '@/domain/muscles/recovery'
import { type MuscleReadinessInput, readinessMuscleIds, restingMuscleLabels } from './readiness-muscles'

const { chest, triceps, lats, biceps, quads, glutes } = testMuscleIds

/**
 * { chest: ['fresh', 40] } becomes an entry for chest with score 40. A muscle left out has no
 * entry, which counts as not trained.
 */
function inputOf(states: Record<string, [RecoveryStatus, number]>, injuredIds: number[] = []): MuscleReadinessInput {
  const entries = Object.entries(states).map(
    ([muscle, [status, lastNormalizedScore]]) =>
      [
        muscle,
        { muscle, status, lastNormalizedScore, hoursSince: 1, recoveredAtHours: 48, lastTrainedDate: '2026-03-10' },
      ] as const,
  )
  const summary = { daysSinceLastSession: 0, lastSessionDate: '2026-03-10', muscles: Object.fromEntries(entries) }
  return { summary, groups: testMuscleGroups, injuredGroupIds: new Set(injuredIds) }
}

/**
 * Covers each outcome: lats is 'possible' and so neither aimed at nor hidden, while biceps is
 * hidden for its injury alone.
 */
const afterPushDay = inputOf(
  { chest: ['fresh', 40], triceps: ['fresh', 70], lats: ['possible', 50], quads: ['recovered', 10] },
  [biceps],
)

test('a readiness workout aims at rested muscles and hides the tired and the injured ones', () => {
  // Glutes is aimed at without an entry. Triceps precedes chest by its score, 70 against 40, and
  // the injured biceps follows the tired ones.
  expect(readinessMuscleIds(afterPushDay)).toEqual({
    targetedIds: [quads, glutes],
    excludedIds: [triceps, chest, biceps],
  })
})

test('a tired muscle that the catalogue cannot filter by is an error', () => {
  // Chest stays in the catalogue but can't be selected, so the lookup of its id has to fail.
  const groups = testMuscleGroups.map((group) => ({ ...group, visibleInSelector: group.id !== chest }))
  expect(() => readinessMuscleIds({ ...inputOf({ chest: ['fresh', 1] }), groups })).toThrow(
    'Muscle chest is missing a selectable catalog group',
  )
})

test.each([
  ['the hardest trained first', afterPushDay, ['triceps', 'chest']],
  ['no injured muscle', inputOf({ chest: ['fresh', 1], lats: ['fresh', 2] }, [lats]), ['chest']],
  ['no muscle that the catalogue hides', inputOf({ wings: ['fresh', 1] }), []],
  ["the summary's own muscles without a catalogue", { ...inputOf({ wings: ['fresh', 1] }), groups: [] }, ['wings']],
  ['nothing without a summary', { ...afterPushDay, summary: null }, []],
])('the card names %s', (_, input, labels) => {
  // Using the key as its own label keeps translations out of the expected lists.
  expect(restingMuscleLabels(input, (key) => key)).toEqual(labels)
})
