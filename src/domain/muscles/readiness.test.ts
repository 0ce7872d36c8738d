/*
 * Checks the path from raw training counts to the readiness level with Vitest. One table drives
 * the whole calculation with the squat set apart from the other five patterns, and two tests cover
 * how a day's sets are tallied and how two sources of counts are merged.
 */
import { expect, test } from 'vitest'
import { buildTovrikReadiness } from './readiness'
import { mergeReadinessPatternStats, tallyReadinessPatternSets, toReadinessPatternStats } from './readiness-patterns'

/**
 * Five quality sets are enough for calibration, but one training day is not; the second day below
 * makes the difference.
 */
const covered = { favoriteDrillCount: 1, workSetCount: 5, qualitySetCount: 5, trainingDayCount: 1 }
const calibrated = { ...covered, trainingDayCount: 2 }

// There are eleven requirements. The five profile facts alone give 5 / 11 = 45%; six half-done
// patterns add 3, so 8 / 11 = 73%. With nothing missing, the next key is the first uncalibrated
// pattern.
test.each([
  ['a new user', false, {}, {}, ['starting', 0, 'own_weight']],
  ['a full profile', true, {}, {}, ['learning', 45, 'movement_pattern:squat']],
  [
    'favourites without work',
    true,
    { favoriteDrillCount: 1 },
    { favoriteDrillCount: 1 },
    ['learning', 73, 'movement_pattern:squat'],
  ],
  ['only the squat calibrated', true, calibrated, covered, ['ready', 100, 'movement_pattern:hinge']],
  ['all calibrated', true, calibrated, calibrated, ['calibrated', 100, null]],
])('%s', (_, isKnown, squat, others, expected) => {
  const readiness = buildTovrikReadiness(
    {
      ownWeightRegistered: isKnown,
      heightRegistered: isKnown,
      birthYearRegistered: isKnown,
      experienceLevelRegistered: isKnown,
      prioritizedMuscleGroupsConfirmed: isKnown,
      patterns: toReadinessPatternStats((pattern) => (pattern === 'squat' ? squat : others)),
    },
    0,
  )
  expect([readiness.level, readiness.completionPercent, readiness.nextRequirementKey]).toEqual(expected)
})

test('warm-ups are no work, and only known efforts near failure are quality', () => {
  const drills = new Map([
    [1, { movementPattern: 'squat' }],
    [2, { movementPattern: 'isolation' }],
  ])
  // Both drills get the same four efforts, but 'isolation' is no readiness pattern. For the squat,
  // 10 is a warm-up, null and 5 are work, and 4 is also quality.
  const sets = [1, 2].flatMap((drillId) => [10, null, 5, 4].map((rir) => ({ drillId, unitId: 1, repetitions: 8, rir })))
  expect(tallyReadinessPatternSets(sets, drills)).toEqual({
    squat: { workSetCount: 3, qualitySetCount: 1, qualityDay: true },
  })
})

test("merging keeps the device's favourites and the larger counts", () => {
  const merged = mergeReadinessPatternStats(
    { squat: { favoriteDrillCount: 0, workSetCount: 8.6, qualitySetCount: -2 } },
    { squat: calibrated },
  )
  // The device's 0 favourites stand, 8.6 rounds to 9 and beats 5, and -2 counts as 0. The two
  // training days come from the other side and complete the calibration.
  expect(merged?.squat).toMatchObject({ favoriteDrillCount: 0, workSetCount: 9, qualitySetCount: 5, calibrated: true })
})
