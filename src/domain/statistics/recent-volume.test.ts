/*
 * Checks that `recentVolume` limits its window at both ends and takes a day's kilograms from its
 * sets when they are loaded, else from its card.
 */
import { expect, test } from 'vitest'
import { daySet, detailedDay, summaryDay } from '../training-days/training-day.fixture'
import { recentVolume } from './recent-volume'

const daySummary = { metrics: [{ key: 'total_load_kg', value: 70 }], topDrills: [] }
const exercises = [daySet()]

test('the 14 days that end today hold what was lifted, also what the backend has yet to hear of', () => {
  const days = [
    detailedDay({ date: '2026-03-15', exercises }),
    // Its summary lacks the set that is still queued.
    detailedDay({ date: '2026-03-14', exercises, daySummary }),
    summaryDay({ date: '2026-03-01', daySummary, cardMetrics: { workSetCount: 1 } }),
    detailedDay({ date: '2026-03-01', exercises: [daySet({ unitId: 2, load: null, repetitions: null, meter: 5000 })] }),
    detailedDay({ date: '2026-02-28', exercises }),
  ]
  // The window opens on 2026-03-01, 13 days before today. The summary gives 70 and the set of
  // 2026-03-14 gives 500; the run adds neither kilograms nor a workout.
  expect(recentVolume(days, '2026-03-14')).toEqual({ liftedKg: 570, workoutCount: 2 })
})
