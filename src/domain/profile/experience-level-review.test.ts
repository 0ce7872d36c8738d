import { expect, test } from 'vitest'
import { shiftIsoMonths } from '../basics/calendar-dates'
import type { TrainingDay } from '../training-days/training-day'
import { closedTiming, daySet, detailedDay } from '../training-days/training-day.fixture'
import { type ExperienceLevelReviewInput, suggestExperienceLevelReview } from './experience-level-review'

const today = '2025-08-31'
const workout = (date: string, place = 0) =>
  detailedDay({ dayId: `${date}/${place}`, date, ...closedTiming(), exercises: [daySet()] })

/** Workouts spread over the latest months, and a first one on `firstDate`. */
function history(count: number, months: number, firstDate: string): TrainingDay[] {
  const spread = Array.from({ length: count }, (_, place) => workout(shiftIsoMonths(today, -(place % months)), place))
  return [...spread, workout(firstDate)]
}

const earned = history(23, 3, '2025-02-28')
const withFirstDay = (changes: Partial<TrainingDay>) =>
  earned.map((day, place) => (place === 0 ? { ...day, ...changes } : day))

function review(changes: Partial<ExperienceLevelReviewInput>) {
  const input = { days: earned, historyIndex: {}, snoozedUntil: null, today, nowMs: Date.parse(today) }
  return suggestExperienceLevelReview({ ...input, currentLevel: 'beginner', ...changes })
}

test('24 workouts over four months, the first on the start date, earn the next level', () => {
  expect(review({})).toEqual({
    currentLevel: 'beginner',
    suggestedLevel: 'intermediate',
    completedWorkoutCount: 24,
    periodMonths: 6,
  })
  expect(review({ snoozedUntil: '2025-08-30T00:00:00Z' })).not.toBeNull()
  expect(review({ snoozedUntil: 'soon' })).not.toBeNull()
})

test('the advanced level takes 96 workouts over sixteen months of two years', () => {
  const days = history(96, 16, '2023-01-01')
  expect(review({ currentLevel: 'intermediate', days })).toMatchObject({ suggestedLevel: 'advanced', periodMonths: 24 })
  expect(review({ currentLevel: 'intermediate', days: days.slice(1) })).toBeNull()
  expect(review({ currentLevel: 'advanced', days })).toBeNull()
})

test.each<[string, Partial<ExperienceLevelReviewInput>]>([
  ['three active months', { days: history(24, 3, '2025-02-27') }],
  ['no workout on or before the start', { days: history(24, 4, '2025-03-01') }],
  ['one workout still open', { days: withFirstDay({ closedAt: null }) }],
  ['one workout of warm-ups only', { days: withFirstDay({ exercises: [daySet({ rir: 10 })] }) }],
  ['one workout that is a run', { days: withFirstDay({ exercises: [daySet({ unitId: 2 })] }) }],
  ['a day missing on the device', { historyIndex: { elsewhere: 1 } }],
  ['an unknown history', { historyIndex: null }],
  ['a running snooze', { snoozedUntil: '2025-09-01T00:00:00Z' }],
  ['no level', { currentLevel: null }],
])('nothing is proposed with %s', (_, changes) => {
  expect(review(changes)).toBeNull()
})
