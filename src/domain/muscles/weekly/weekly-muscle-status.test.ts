/*
 * Checks how a weekly status becomes a score and a colour, and how sessions around a reference
 * date are split into two seven-day weeks. The sample days use simple set counts, so the expected
 * totals can be worked out by hand.
 */
import { expect, test } from 'vitest'
import { summaryDay } from '../../training-days/training-day.fixture'
import type { MuscleScores } from '../muscle-scores'
import { muscleGroup } from '../muscles.fixture'
import { buildWeeklyMuscleStatus, weeklyStatusColor, weeklyStatusScore } from './weekly-muscle-status'

// The place within the band grows up to 12 sets: 6 sets give 42 + 6 / 12 * 20 = 52, and 30 sets
// count as 12, giving 85 + 0.75 * 20 = 100. The first row sits exactly on the untrained limit.
test.each([
  ['likely_within_practical_hypertrophy_range', 0.05, 0, null],
  ['likely_understimulated', 3, 5, '#64748B'],
  ['possibly_adequate_but_low', 6, 52, '#E69F00'],
  ['likely_within_practical_hypertrophy_range', 12, 88, '#009E73'],
  ['high_volume_possible_diminishing_returns', 30, 100, '#D55E00'],
] as const)('%s at %d sets scores %d', (status, sets, score, colour) => {
  expect([weeklyStatusScore(status, sets), weeklyStatusColor(status, sets)]).toEqual([score, colour])
})

/**
 * With 70 stimulus per set, both halves of the set equivalent agree, so it equals `sets`.
 */
function trained(date: string, muscle: string, sets: number) {
  const scores: unknown = { [muscle]: { sessionStimulus: sets * 70, sessionHardSetEquivalent: sets } }
  return { ...summaryDay({ date }), muscleScoresV2: scores as MuscleScores }
}

const options = {
  userProfile: null,
  muscleGroups: [
    muscleGroup(1, 'chest'),
    muscleGroup(2, 'arms'),
    muscleGroup(3, 'neck', { stimulusAreaRole: 'hidden' }),
  ],
  referenceDate: '2026-03-14',
}

test('adds up both sessions of today and keeps the two weeks apart', () => {
  // The current week runs from 8 to 14 March and the previous one from 1 to 7 March. Chest has 1 +
  // 2 + 3 = 6 sets against 3. With the one set for arms, the totals are 6 * 70 = 420 and 4 * 70 =
  // 280. The hidden and the unknown muscle add nothing.
  const days = [
    trained('2026-02-28', 'chest', 9),
    trained('2026-03-01', 'arms', 1),
    trained('2026-03-07', 'chest', 3),
    trained('2026-03-08', 'chest', 1),
    trained('2026-03-14', 'chest', 2),
    trained('2026-03-14', 'chest', 3),
    trained('2026-03-14', 'neck', 5),
    trained('2026-03-14', 'not in this catalogue', 5),
    trained('2026-03-15', 'chest', 9),
  ]
  expect(buildWeeklyMuscleStatus(days, options)).toMatchObject({
    weeklyData: [
      { muscle: 'chest', weeklySetEquivalent: 6, trendPct: 100 },
      { muscle: 'arms', weeklySetEquivalent: 0, statusKey: 'hypertrophy.weeklyStatusNotTrained' },
    ],
    current7dStimulusTotal: 420,
    previous7dStimulusTotal: 280,
    aggregateTrendPct: 50,
  })
})

test('has no data when only a hidden muscle was trained', () => {
  expect(buildWeeklyMuscleStatus([trained('2026-03-14', 'neck', 5)], options).hasData).toBe(false)
})
