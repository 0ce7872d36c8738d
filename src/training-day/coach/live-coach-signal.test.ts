/*
 * Checks which signal the coach picks for given muscle scores, and the texts made from it. Scores
 * pass through `toLiveMuscleScore`, so ratios and adequacy are worked out and not written by hand.
 * Unless a case says otherwise, lats is the only planned muscle, nothing hurts and no recovery is
 * known.
 */
import { expect, test } from 'vitest'
import type { RecoveryStatus } from '@/domain/muscles/recovery'
import { assessLiveCoachSignal, idleCoachKey, type LiveCoachInput } from './live-coach-signal'
import { liveCoachTexts } from './live-coach-texts'
import { toLiveMuscleScore } from './live-muscle-scores'

/** Muscles as [score, threshold], in their rank. */
function assess(muscles: Record<string, [number, number | null]>, fields: Partial<LiveCoachInput> = {}) {
  // The order of the keys is the rank, and the first three become the top muscles.
  const visibleMuscles = Object.entries(muscles).map(([muscle, values]) => toLiveMuscleScore(muscle, ...values))
  return assessLiveCoachSignal({
    dayId: null,
    dayDate: '2026-03-10',
    visibleMuscles,
    topMuscles: visibleMuscles.slice(0, 3),
    plannedMuscles: new Set(['lats']),
    painTodayMuscles: new Set(),
    recoverySummary: null,
    ...fields,
  })
}

/**
 * The signal reads only `status` and `lastTrainedDate`. The day under test is 2026-03-10, so that
 * date exempts the muscle and the day before does not.
 */
function chestTrained(lastTrainedDate: string, status: RecoveryStatus) {
  const chest = {
    muscle: 'chest',
    hoursSince: 20,
    recoveredAtHours: 48,
    lastNormalizedScore: 50,
    lastTrainedDate,
    status,
  }
  return { recoverySummary: { muscles: { chest } } }
}

// Near begins at a ratio of 0.65: 30 of 40 gives 0.75 and passes, 25 of 40 gives 0.625 and does
// not. In the ties, 0.805 against 0.8 is too close to count, so the score decides; 32.2 against 32
// is too close as well, so the plan does.
test.each([
  ['three quarters of the way', assess({ chest: [30, 40] }), 'near_threshold chest'],
  ['too far away', assess({ chest: [25, 40] }), 'idle_no_smart_advice null'],
  ['at the threshold', assess({ chest: [40, 40] }), 'enough chest'],
  ['near, but ranked fourth', assess({ a: [50, 40], b: [60, 40], c: [45, 40], chest: [30, 40] }), 'enough b'],
  ['enough for a planned muscle', assess({ chest: [60, 40], lats: [45, 40] }), 'enough lats'],
  ['equally near: the higher score', assess({ lats: [32.2, 40], chest: [40, 50] }), 'near_threshold chest'],
  ['equal in all: the planned one', assess({ chest: [32.2, 40], lats: [32, 40] }), 'near_threshold lats'],
  [
    'the nearest is tired',
    assess({ chest: [38, 40], lats: [30, 40] }, chestTrained('2026-03-09', 'fresh')),
    'blocked_by_recovery chest',
  ],
  ['tired from this workout', assess({ chest: [38, 40] }, chestTrained('2026-03-10', 'fresh')), 'near_threshold chest'],
  ['it hurts', assess({ chest: [38, 40] }, { painTodayMuscles: new Set(['chest']) }), 'blocked_by_pain chest'],
])('%s', (_, { copyKey, muscle }, expected) => {
  expect(`${copyKey} ${muscle}`).toBe(expected)
})

test('a day keeps its idle message', () => {
  // Pins the hash and the order of the idle messages together.
  expect(idleCoachKey('client_day_1700000000000_abcd1234')).toBe('idle_keep_going')
})

test.each([
  ['chest', 'Chest is almost there'],
  ['rompe', 'Glutes are almost there'],
])('the verb follows the name of %s', (muscle, title) => {
  expect(liveCoachTexts(assess({ [muscle]: [30, 40] }), 0).title).toBe(title)
})

test('the title names the muscle only when it is the only one with enough', () => {
  // The signal is the same for both counts; the count alone changes the title.
  const signal = assess({ chest: [40, 40] })
  expect([1, 2].map((count) => liveCoachTexts(signal, count).title)).toEqual([
    'Enough stimulus for chest',
    'Several muscle groups have received enough stimulus',
  ])
})
