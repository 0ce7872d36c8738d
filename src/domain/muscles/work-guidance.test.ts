/*
 * Checks how a muscle's target for a session moves from the level's default toward the lifter's
 * habit, and when the history is too thin or incomplete to be used. The sessions come from the
 * real session scoring instead of written-out scores, so the cases also cover how sets are counted
 * as work. A last test covers merging server and device sessions.
 */
import { expect, test } from 'vitest'
import { shiftIsoDate } from '../basics/calendar-dates'
import { noCapacityReferences, sampleMuscleModel, scoringDrill, setToScore } from './muscles.fixture'
import { scoreSessionV2 } from './session-scoring'
import { buildWorkGuidanceHistory, computeWorkGuidance, type WorkGuidanceSession } from './work-guidance'

const today = '2026-03-29'

/**
 * The day id is built from `age`, so two sessions of the same age stand for the same day and the
 * later one replaces the earlier.
 */
function session(age: number, setCount = 3, weight = 100, stimulusFactor = 1): WorkGuidanceSession {
  const drill = scoringDrill({ muscleGroups: [{ muscleGroupId: 1, percentage: 100, stimulusFactor }] })
  const sets = Array.from({ length: setCount }, () => setToScore({ weight }))
  const { muscles } = scoreSessionV2(sets, { 7: drill }, noCapacityReferences, null, sampleMuscleModel, null, 2026)
  return { dayId: `day-${age}`, date: shiftIsoDate(today, -age), muscles }
}

const guidanceAfter = (sessions: WorkGuidanceSession[], complete = true) =>
  computeWorkGuidance('chest', 'intermediate', { currentDayId: 'today', referenceDate: today, complete, sessions })

// Four sessions carry half the weight of eight: 3 * 0.5 + 6 * 0.5 = 4.5 sets, and 24 sets over 3
// weeks make 8 a week. In the fourth case the 7 recent sets exceed the usual 25 / 4 = 6.25, so the
// median of 3 is halved to 1.5. With falling strength, 4 is halved to 2 and then loses 0.5. One
// bad day is not enough, because the last two performances must both be low.
test.each([
  [
    'too few sessions in the window',
    [0, 2, 9, 28, 29].map((age) => session(age)),
    { targetSets: 3, basis: 'experience', historySessions: 3, recentWeeklySets: 3 },
  ],
  [
    'a single week',
    [1, 3, 5, 7].map((age) => session(age, 5)),
    { targetSets: 3, basis: 'experience', recentWeeklySets: 15 },
  ],
  [
    'half way to the habit',
    [8, 12, 16, 20].map((age) => session(age, 6)),
    { targetSets: 4.5, basis: 'history', adjustment: 'none', usualWeeklySets: 8 },
  ],
  [
    "a usual week's work already done",
    [
      session(2, 4),
      session(5, 3),
      session(9, 2),
      session(12, 2),
      session(16, 3),
      session(19, 3),
      session(23, 4),
      session(27, 4),
    ],
    { targetSets: 1.5, adjustment: 'recent_volume', usualWeeklySets: 6.25 },
  ],
  [
    'the same again every week, counted in fractions of sets',
    [2, 5, 9, 12, 16, 19, 23, 26].map((age) => session(age, 2, 100, 0.7)),
    { adjustment: 'recent_volume', recentWeeklySets: 2.8, usualWeeklySets: 2.8 },
  ],
  [
    'falling strength on top of that',
    [2, 5, 9, 12, 16, 19, 23, 27].map((age) => session(age, 4, age < 7 ? 85 : 100)),
    { targetSets: 1.5, adjustment: 'performance_decline' },
  ],
  [
    'one bad day',
    [8, 12, 16, 19, 23].map((age) => session(age, 3, age === 8 ? 80 : 100)),
    { targetSets: 3, adjustment: 'none' },
  ],
])('%s', (_, sessions, expected) => {
  expect(guidanceAfter(sessions)).toMatchObject(expected)
})

test('a history with gaps, or with scores from before work was counted, leaves the level target', () => {
  const sessions = [8, 12, 16, 20].map((age) => session(age, 6))
  // The old score belongs to another muscle, yet it makes the whole history unusable for chest
  // too.
  const outdated = { ...session(3), muscles: JSON.parse('{"arms":{"sessionStimulus":85}}') }
  const byLevel = { targetSets: 3, basis: 'incomplete_history', recentWeeklySets: null }
  expect(guidanceAfter(sessions, false)).toMatchObject(byLevel)
  expect(guidanceAfter([...sessions, outdated])).toMatchObject(byLevel)
})

// The server's sessions reach up to its own reference date, so they are complete for that day but
// not for an earlier one.
test.each([
  [today, true],
  ['2026-03-28', false],
])("the device corrects the server's sessions; for a day on %s complete is %s", (date, complete) => {
  // Shares its day id with a server session, which it replaces; the other server session is
  // removed as deleted.
  const edited = session(2, 5)
  const history = buildWorkGuidanceHistory({
    dayId: 'today',
    date,
    evidence: { referenceDate: today, sessions: [session(2), session(4)] },
    localSessions: [edited],
    localHistoryComplete: false,
    deletedDayIds: ['day-4'],
  })
  expect(history).toMatchObject({ complete, sessions: [edited] })
})
