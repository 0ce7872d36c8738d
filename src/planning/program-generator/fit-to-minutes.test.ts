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
  ['isolation goes first', 60, [], '1x3 2x3 3x2 4x2 6x2'],
  ['then sets, down to two of each', 45, [], '1x2 2x3 3x2 4x2'],
  ['a tenth too long is better than a lift less', 37, [], '1x2 2x2 3x2 4x2'],
  ['beyond that support goes', 36, [], '1x2 2x2 4x2'],
  ['it stops at three exercises', 5, [], '1x2 2x2 4x2'],
  ['a protected exercise stays', 5, [4, 6], '2x2 4x2 6x2'],
])('trimming: %s', (_, minutesPerSession, protectedIds, expected) => {
  const full = session([1, 3], [1, 3], [2, 2], [2, 2], [3, 2], [3, 2])
  const limits = { minutesPerSession, protectedDrillIds: new Set(protectedIds) }
  expect(outline(trimSessionToMinutes(full, limits))).toBe(expected)
})

test('of the main lifts, one that other workouts train too is trimmed first', () => {
  const lifts = session([1, 3], [1, 2], [1, 2], [1, 2]).map((lift, index) => ({ ...lift, slotMuscleGroupIds: [index] }))
  const elsewhere = lifts.slice(1, 2)
  expect(outline(trimSessionToMinutes(lifts, { minutesPerSession: 30, elsewhere }))).toBe('1x2 3x2 4x2')
})

test('no set is cut that saves no time', () => {
  const quick = session([1, 3], [1, 3], [1, 3]).map((exercise) => ({
    ...exercise,
    estimatedMinutes: 4,
    timeEstimateProfile: { setupSeconds: 0, workSecondsPerSet: 60, restSecondsBetweenSets: 0 },
  }))
  expect(outline(trimSessionToMinutes(quick, { minutesPerSession: 5 }))).toBe('1x3 2x3 3x3')
})

test.each([
  ['main lifts grow in a short session', 45, '1x4 2x2 3x2'],
  ['support first in a long one', 60, '1x5 2x4 3x2'],
  ['never past the minutes', 34, '1x2 2x2 3x2'],
  ['nor past the caps', 120, '1x5 2x4 3x4'],
])('expanding: %s', (_, minutes, expected) => {
  expect(outline(expandSessionToMinutes(session([1, 2], [2, 2], [3, 2]), minutes))).toBe(expected)
})

test('of lifts that matter alike, the one with the long rests gets no two sets more than another', () => {
  const longRests = { setupSeconds: 0, workSecondsPerSet: 360, restSecondsBetweenSets: 0 }
  const lifts = session([1, 3], [1, 3], [1, 3]).map((lift, index) =>
    index === 0 ? { ...lift, estimatedMinutes: 18, timeEstimateProfile: longRests } : lift,
  )
  expect(outline(expandSessionToMinutes(lifts, 65))).toBe('1x4 2x4 3x3')
})

test('a session may be a quarter of an hour long', () => {
  expect([45, 60, 61].map((estimate) => sessionFeasibility(estimate, 45))).toEqual(['realistic', 'long', 'too_long'])
})
