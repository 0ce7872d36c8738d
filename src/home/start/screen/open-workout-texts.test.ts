import { expect, test } from 'vitest'
import { daySet, detailedDay } from '@/domain/training-days/training-day.fixture'
import { openWorkoutTitle } from './open-workout-texts'

const started = { ...detailedDay(), startedAt: '2026-03-10T13:05:00.000Z', exercises: [daySet()] }

test.each([
  [started, '2026-03-10T22:30:00Z', /^Workout in progress · Today · at 02:05\sPM$/],
  [started, '2026-03-10T23:30:00Z', /· Yesterday ·/],
  [started, '2026-03-13T10:00:00Z', /· Tuesday ·/],
  [{ ...started, exercises: [] }, '2026-03-10T22:30:00Z', /^Not started$/],
])("an open workout is dated in the lifter's zone (%#)", (day, now, title) => {
  expect(openWorkoutTitle(day, 'Europe/Oslo', Date.parse(now))).toMatch(title)
})
