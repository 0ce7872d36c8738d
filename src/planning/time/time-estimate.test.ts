/*
 * Checks the time estimates by worked numbers: the minutes of one exercise, the warm-ups across a
 * workout, the fill target, and planned rounds in steps of five minutes.
 */
import { expect, test } from 'vitest'
import { buildTestDrill } from '@/domain/catalog/catalog.fixture'
import { plannedMinutes } from './planned-minutes'
import { estimateExerciseMinutes, estimateWorkoutTime, sessionFillTargetMinutes } from './time-estimate'

const timeEstimateProfile = { setupSeconds: 60, workSecondsPerSet: 40, restSecondsBetweenSets: 120 }

// With the profile, 3 sets take 60 + 3 * 40 + 2 * 120 = 420 seconds, or 7 minutes. 2.5 sets round
// to 3, a single set is raised to the minimum of 4 minutes, and 30 repetitions stretch the work by
// no more than 2.25, which gives 9.5 minutes, rounded to 10.
test.each([
  [{ sets: 3 }, 6],
  [{ sets: 3, targetReps: 12 }, 7],
  [{ sets: 1 }, 4],
  [{ sets: 2.5 }, 6],
  [{ sets: 3, timeEstimateProfile }, 7],
  [{ sets: 3, timeEstimateProfile, targetReps: 30 }, 10],
])('%j takes %i minutes', (exercise, minutes) => {
  expect(estimateExerciseMinutes(exercise)).toBe(minutes)
})

test('each main movement is warmed up once, by its first exercise', () => {
  const estimate = estimateWorkoutTime([
    { sets: 3, movementPattern: 'squat', warmupProfileKey: 'barbell_ramp', timeEstimateProfile },
    { sets: 3, movementPattern: 'squat', warmupProfileKey: 'machine_ramp' },
    { sets: 3, warmupProfileKey: 'bodyweight_pull' },
    { sets: 3, movementPattern: 'hinge' },
    { sets: 3, movementPattern: 'isolation', warmupProfileKey: 'dumbbell_ramp' },
  ])
  // The work is 7 + 4 * 6 minutes. The second squat adds no warm-up, the pull without a pattern
  // warms up as `vertical_pull`, and the isolation exercise has none.
  expect(estimate).toEqual({ workMinutes: 31, warmupMinutes: 4 + 3 + 2, totalMinutes: 40, warmupExerciseCount: 3 })
})

test('the fill target by session length', () => {
  // Just past a limit the target drops: 60 minutes give 54, but 61 give 53.
  expect([20, 30, 45, 60, 61, 75, 76, 90].map(sessionFillTargetMinutes)).toEqual([22, 26, 40, 54, 53, 67, 66, 80])
})

test.each([
  ['a run of 55 minutes', { suggestedMinute: 55, suggestedSecond: 19 }, {}, 60],
  ['a run of 10 km', { suggestedMeter: 10_000 }, {}, 70],
  ['a ride of 10 km', { suggestedMeter: 10_000 }, { workSecondsPerKm: 160 }, 30],
])('a workout lasts as long as its planned rounds: %s', (_, goal, pace, minutes) => {
  // The planned round replaces `workSecondsPerSet`: 10 km at 400 seconds each plus 60 of setup are
  // 4060 seconds, so 68 minutes, told as 70.
  const drill = buildTestDrill({ id: 1, unitId: 2, timeEstimateProfile: { ...timeEstimateProfile, ...pace } })
  expect(plannedMinutes([{ drillId: 1, sets: 1, repMin: null, repMax: null, ...goal }], () => drill)).toBe(minutes)
})
