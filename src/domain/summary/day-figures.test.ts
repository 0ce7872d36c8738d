/*
 * Checks the figures behind a day's verdict: completion of the plan, activity by tracking type,
 * the weekly volume status and the time of a bodyweight.
 */
import { expect, test } from 'vitest'
import { trainingBodyweightTime } from '../health/training-bodyweight'
import { computeProgramDayCompletion } from '../training-days/program-day-completion'
import { resolveWeeklyVolumeStatus, summarizeDayActivity } from './day-figures'

const plan = (id: string, carried = 0) => ({
  sourceExerciseInstanceId: id,
  sets: 3,
  carriedCompletedWorkSetCount: carried,
})
/**
 * Four work sets for A and one for B.
 */
const sets = [...'AAAAB'].map((id) => ({ sourceExerciseInstanceId: id, rir: 2, repetitions: 8 }))

// One set of A was carried over, which leaves 2 and 3 planned, 5 in all. A's four sets count as 2
// and B's as 1, for its warm-up is ignored: 3 of 5 is 60 percent.
test('neither extra sets nor warm-ups make up for missing ones', () => {
  const logged = [...sets, { sourceExerciseInstanceId: 'B', rir: 10, repetitions: 8 }]
  expect(computeProgramDayCompletion('program', [plan('A', 1), plan('B')], logged)).toEqual({
    plannedWorkSets: 5,
    matchedWorkSets: 3,
    remainingWorkSets: 2,
    completionPercent: 60,
    completed: false,
  })
  expect(computeProgramDayCompletion('template', [plan('A')], logged).completed).toBe(true)
})

// In turn: more sets carried than planned, an id used twice, an empty id, and nothing left to do.
test.each([[[plan('A', 4)]], [[plan('A'), plan('A')]], [[plan('A'), plan('')]], [[plan('A', 3)]]])(
  'the plan %j gives no completion',
  (planned) => {
    expect(computeProgramDayCompletion('program', planned, sets)).toMatchObject({
      plannedWorkSets: null,
      completed: false,
    })
  },
)

// The negative minute counts as 0, so 90 and 45 seconds make 135. Drill 1 counts once, with or
// without its unit; unit 4 adds to neither figure.
test('activity is summed by tracking type, strength is counted by drill', () => {
  const logged = [
    { drillId: 1 },
    { unitId: 1, drillId: 1 },
    { unitId: 5, minute: 1, second: 30 },
    { unitId: 5, minute: -2, second: 45 },
    { unitId: 4, drillId: 2 },
  ]
  expect(summarizeDayActivity(logged)).toEqual({ strengthExerciseCount: 1, activityDurationSeconds: { 5: 135 } })
})

test('a deload outranks high volume, which outranks enough', () => {
  const weeklyStatuses = ['likely_within_practical_hypertrophy_range', 'high_volume_possible_diminishing_returns']
  expect(resolveWeeklyVolumeStatus({ programPhase: 'deload', weeklyStatuses }).kind).toBe('weekly_volume_deload')
  expect(resolveWeeklyVolumeStatus({ weeklyStatuses }).kind).toBe('weekly_volume_high')
  expect(resolveWeeklyVolumeStatus({ weeklyStatuses: [] }).kind).toBe('weekly_volume_low')
})

// A start wins even over an earlier set. Among the sets 11 is chosen though listed after 12, and
// the undefined one is passed over.
test('a weighing is dated by the start, the first set or its registration', () => {
  const at = (hour: number) => `2026-03-01T${hour}:00:00.000Z`
  expect(trainingBodyweightTime(at(12), [at(11)], at(10))).toBe(at(12))
  expect(trainingBodyweightTime(null, [at(12), undefined, at(11)], at(10))).toBe(at(11))
  expect(trainingBodyweightTime(null, [], at(10))).toBe(at(10))
  expect(() => trainingBodyweightTime(null, [], '')).toThrow('Training bodyweight requires a valid registration time')
})
