import { expect, test } from 'vitest'
import { daySet, detailedDay } from '@/domain/training-days/training-day.fixture'
import { openWorkoutTitle } from './open-workout-texts'

const started = { ...detailedDay(), startedAt: '2026-03-10T13:05:00.000Z', exercises: [daySet()] }

test.each([
  [started, '2026-03-10', /^Workout in progress · Today · at 14:05$/],
  [started, '2026-03-11', /· Yesterday ·/],
  [started, '2026-03-13', /· Tuesday ·/],
  [{ ...started, exercises: [] }, '2026-03-10', /^Not started$/],
  // Prepared on the evening before, and its first set is not logged yet.
  [
    { ...started, startedAt: null, registered: '2026-03-09T20:00:00.000Z' },
    '2026-03-10',
    /^Workout in progress · Today$/,
  ],
])("an open workout is dated, with its start in the lifter's zone (%#)", (day, today, title) => {
  expect(openWorkoutTitle(day, 'Europe/Oslo', today)).toMatch(title)
})
