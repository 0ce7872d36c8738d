import { expect, test } from 'vitest'
import { programExerciseFixture } from '@/domain/plans/plans.fixture'
import type { ProgramSessionExercise, SlotPriority } from '@/domain/plans/program-types'
import { expandSessionToMinutes, sessionFeasibility, trimSessionToMinutes } from './fit-to-minutes'

// Every set takes five minutes, and nothing needs a warm-up.
const timeEstimateProfile = { setupSeconds: 0, workSecondsPerSet: 300, restSecondsBetweenSets: 0 }
const session = (...plan: [priority: SlotPriority, sets: number][]) =>
  plan.map(([priority, sets], index) =>
    programExerciseFixture({
      drillId: index + 1,
      priority,
      sets,
      estimatedMinutes: sets * 5,
      timeEstimateProfile,
      movementPattern: null,
    }),
  )
const outline = (exercises: ProgramSessionExercise[]) =>
  exercises.map(({ drillId, sets }) => `${drillId}x${sets}`).join(' ')

test.each([
  ['isolation goes first', 60, 1, [], '1x3 2x3 3x2 4x2 6x2'],
  ['then support, down to three exercises', 40, 1, [], '1x3 2x3 4x2'],
  ['a full-body session keeps four', 40, 3, [], '1x2 2x2 3x2 4x2'],
  ['last, sets below the floor', 20, 1, [], '1x1 2x2 4x1'],
  ['it stops at one set each', 5, 1, [], '1x1 2x1 4x1'],
  ['a protected exercise outlasts the others’ sets', 45, 1, [5], '1x2 2x2 3x2 4x2 5x1'],
  ['but not their floors', 40, 1, [5], '1x2 2x2 3x2 4x2'],
])('trimming: %s', (_, minutes, categoryId, protectedIds, expected) => {
  const full = session([1, 3], [1, 3], [2, 2], [2, 2], [3, 2], [3, 2])
  expect(outline(trimSessionToMinutes(full, minutes, categoryId, new Set(protectedIds)))).toBe(expected)
})

test.each([
  ['main lifts grow in a short session', 45, '1x4 2x2 3x2'],
  ['support first in a long one', 60, '1x5 2x4 3x2'],
  ['never past the minutes', 34, '1x2 2x2 3x2'],
  ['nor past the caps', 120, '1x5 2x4 3x4'],
])('expanding: %s', (_, minutes, expected) => {
  expect(outline(expandSessionToMinutes(session([1, 2], [2, 2], [3, 2]), minutes))).toBe(expected)
})

test('a session may be a quarter of an hour long', () => {
  expect([45, 60, 61].map((estimate) => sessionFeasibility(estimate, 45))).toEqual(['realistic', 'long', 'too_long'])
})
