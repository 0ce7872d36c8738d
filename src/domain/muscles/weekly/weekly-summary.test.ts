/*
 * Checks the weekly summary at its edges: which day belongs to which week, what happens to muscles
 * not trained lately, how age moves the status, and that a muscle without a model causes an error.
 */
import { expect, test } from 'vitest'
import { shiftIsoDate } from '../../basics/calendar-dates'
import { sampleMuscleModel } from '../muscles.fixture'
import { summarizeWeeklyMusclesForDate, type WeeklyDayInput } from './weekly-summary'

const today = '2026-03-29'

/**
 * `age` counts days back from `today`; a negative one lies in the future.
 */
const day = (age: number, sessionStimulus: number, sessionHardSetEquivalent = 1, muscle = 'chest'): WeeklyDayInput => ({
  date: shiftIsoDate(today, -age),
  muscles: { [muscle]: { sessionStimulus, sessionHardSetEquivalent, sessionConfidence: 0.9 } },
})

/**
 * The year is fixed, so the lifters' ages do not change as time passes.
 */
const summarize = (days: WeeklyDayInput[], birthYear?: number) =>
  summarizeWeeklyMusclesForDate(days, today, { birthYear }, sampleMuscleModel, 2026)

test('each session falls into its own week, once', () => {
  // This week is 100 + 50 + 200 = 350 and the week before 100 + 200 = 300, a rise of 16.7%. The
  // set equivalent is 0.5 * 6 + 0.5 * 350 / 70 = 5.5. Days -1 and 14 fall outside both weeks.
  expect(
    summarize([day(-1, 999), day(0, 100, 2), day(0, 50), day(6, 200, 3), day(7, 100), day(13, 200), day(14, 999)])
      .chest,
  ).toEqual({
    muscle: 'chest',
    weeklyStimulus: 350,
    previous7dStimulus: 300,
    trendPct: 16.7,
    weeklyHardSetEquivalent: 6,
    weeklySetEquivalent: 5.5,
    weeklyStatus: 'possibly_adequate_but_low',
    weeklyConfidenceLabel: 'high',
    recommendation: 'chest volume is low but may be adequate',
  })
})

test.each([
  [10, -100],
  [20, null],
])('a muscle last trained %i days ago still has a record', (age, trendPct) => {
  // Day 10 lies in the previous week, so the trend is -100; day 20 lies before it, so there is
  // nothing to compare.
  expect(summarize([day(age, 100)]).chest).toMatchObject({
    weeklyStimulus: 0,
    trendPct,
    recommendation: 'chest appears understimulated this week (uncertain — low confidence)',
  })
})

test.each([
  [1990, 'possibly_adequate_but_low'],
  [1981, 'likely_within_practical_hypertrophy_range'],
])('9.5 sets for a lifter born in %i', (birthYear, weeklyStatus) => {
  // The set equivalent is the same for both lifters, since age affects only the choice of status.
  expect(summarize([day(1, 665, 9.5)], birthYear).chest).toMatchObject({ weeklySetEquivalent: 9.5, weeklyStatus })
})

test('a muscle without a model stops the summary', () => {
  // The session is 90 days old and adds to neither week, yet its muscle still gets a record and so
  // needs a model.
  expect(() => summarize([day(90, 100, 1, 'tail')])).toThrow('Missing catalog muscle model: tail')
})
