import { expect, test } from 'vitest'
import { openWorkoutDrillIds } from './open-workout'
import { closedTiming, daySet, detailedDay } from './training-day.fixture'

test('a workout that has ended holds also what it would go on with', () => {
  const day = detailedDay({ ...closedTiming(), exercises: [daySet({ drillId: 1 })], reopenPendingDrillIds: [2] })
  expect(openWorkoutDrillIds(day).sort()).toEqual([1, 2])
})
