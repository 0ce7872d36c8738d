/*
 * Checks the text for a workout's length against days laid out in seconds from one fixed start.
 * The cases cover running, completed and afterwards recorded workouts, long breaks, and timed sets
 * that began before they were logged.
 */
import { expect, test } from 'vitest'
import { closedTiming, daySet, detailedDay, summaryDay } from './training-day.fixture'
import { workoutDurationText } from './workout-duration-text'

const start = '2026-03-10T06:30:00.000Z'
const after = (seconds: number) => Date.parse(start) + seconds * 1000
/**
 * `closedTiming` sets the start to the end as well, so the real start has to come after the
 * spread.
 */
const endedAfter = (seconds: number) => ({
  ...closedTiming(new Date(after(seconds)).toISOString()),
  startedAt: start,
})
const setAfter = (seconds: number) => daySet({ registered: new Date(after(seconds)).toISOString() })

// In the case with the night, 600 seconds lie between the first two sets and 300 between the last
// set and the end: 15 minutes. The run of 1800 seconds was logged at the start, so it adds 30
// minutes to the 10 that follow.
test.each([
  ['a minute at least', detailedDay(endedAfter(40)), '1 min'],
  [
    'from its start to its end, whatever the times of the sets',
    detailedDay({ ...endedAfter(2579), exercises: [0, 90_000].map(setAfter) }),
    '42 min',
  ],
  ['nothing that is known before its sets are', summaryDay(endedAfter(50_000)), null],
  ['until now while it runs', detailedDay({ startedAt: start, endedAt: start }), '1 h 5 min'],
  [
    'as long as its sets tell where its own times lie days apart',
    detailedDay({ ...endedAfter(90_000), registered: start, exercises: [0, 3600].map(setAfter) }),
    '1 h',
  ],
  [
    'unknown once it was written down afterwards',
    detailedDay({ entryMode: 'historical', exercises: [daySet()] }),
    null,
  ],
  [
    'without the night between two of its sets',
    detailedDay({ ...endedAfter(50_000), exercises: [0, 600, 49_700].map(setAfter) }),
    '15 min',
  ],
  [
    'also through the run that it begins with',
    detailedDay({
      ...endedAfter(600),
      exercises: [{ ...setAfter(0), repetitions: null, second: 1800 }, setAfter(600)],
    }),
    '40 min',
  ],
  [
    'as long as the run that it was, also once it was reopened for a correction and got a set more',
    detailedDay({
      ...endedAfter(0),
      entryMode: 'historical',
      exercises: [
        { ...setAfter(0), repetitions: null, minute: 65 },
        { ...setAfter(90_000), repetitions: null, minute: 5000 },
      ],
    }),
    '1 h 5 min',
  ],
  [
    'also through a ride that is longer than any break',
    detailedDay({
      ...endedAfter(14_400),
      exercises: [setAfter(0), { ...setAfter(14_400), repetitions: null, minute: 230 }],
    }),
    '4 h',
  ],
  ['nothing before it begins', detailedDay(), null],
])('a workout lasts %s', (_, day, text) => {
  // Now is 65 minutes after the start, and counts only for a live day that is still open.
  expect(workoutDurationText(day, 'en', after(3900))).toBe(text)
})
