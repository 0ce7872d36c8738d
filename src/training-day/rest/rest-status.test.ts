import { expect, test } from 'vitest'
import type { DaySuperset } from '@/domain/plans/day-plan-types'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { daySet } from '@/domain/training-days/training-day.fixture'
import {
  clockInPlaceOfRest,
  elapsedRestSeconds,
  type RestPeriodInput,
  restBarPercent,
  restClockTexts,
  restPeriodOf,
  restStateOf,
} from './rest-status'

const at = (minute: number) => Date.UTC(2026, 2, 10, 10, minute)
const set = (id: string, drillId: number, minute: number, fields: Partial<LoggedSet> = {}) =>
  daySet({ id, drillId, rir: 2, registered: new Date(at(minute)).toISOString(), ...fields })
const supersets: DaySuperset[] = [
  { id: 's', drillIds: [1, 2], finishedDrillIds: [], createdAt: new Date(at(0)).toISOString() },
]
const stored = { dayId: 'today', timestampMs: at(9), drillId: 2, setType: 'work' } as const

/** Drill 1 rests for 120 s, drill 2 for 30 s. */
function periodOf(sets: LoggedSet[], fields: Partial<RestPeriodInput> = {}, isPaired = false) {
  const { startedAtMs, restSeconds, isBetweenRounds } = restPeriodOf({
    dayId: 'today',
    day: { exercises: sets, pendingDrillIds: [1, 2], supersets: isPaired ? supersets : [] },
    sets,
    stored: { ...stored, dayId: 'yesterday' },
    currentDrillId: null,
    drillOf: (id) => ({
      timeEstimateProfile: { setupSeconds: 0, workSecondsPerSet: 30, restSecondsBetweenSets: id === 1 ? 120 : 30 },
    }),
    preloadOf: () => null,
    ...fields,
  })
  return [startedAtMs, restSeconds, isBetweenRounds]
}

const preloadOf = () => ({ drillId: 1, recommendedWorkRestSeconds: 200, recommendedWarmupRestSeconds: null })

test.each([
  ['nothing on a day without sets', periodOf([]), [0, null, false]],
  ['the latest set, not the last of the list', periodOf([set('a', 1, 5), set('b', 2, 3)]), [at(5), 120, false]],
  ['the later of two sets of one moment', periodOf([set('a', 1, 5), set('b', 2, 5)]), [at(5), 30, false]],
  ['the stored anchor of this day', periodOf([set('a', 1, 5)], { stored }), [at(9), 30, false]],
  ["the plan's rest before the drill's", periodOf([set('a', 1, 5)], { preloadOf }), [at(5), 200, false]],
  [
    'a warm-up, never the work rest of the plan',
    periodOf([set('a', 1, 5, { rir: 10 })], { preloadOf }),
    [at(5), 60, false],
  ],
  ['no rest within a round', periodOf([set('a', 1, 5)], {}, true), [at(5), null, false]],
  ['a finished round', periodOf([set('a', 1, 5), set('b', 2, 6)], {}, true), [at(6), 30, true]],
  [
    'a rest asked for within a round',
    periodOf([set('a', 1, 5)], { restAfterExerciseId: 'a' }, true),
    [at(5), 120, false],
  ],
])('the rest counts from %s', (_, period, expected) => {
  expect(period).toEqual(expected)
})

test.each([
  [30, 90, 'counting', '1:00 / 1:30', 67],
  [90, 90, 'elapsed', '+0:00 / 1:30', 100],
  [95, 90, 'elapsed', '+0:05 / 1:35', 100],
  [0, 0, 'elapsed', '+0:00 / 0:00', 100],
  [599, 90, 'elapsed', '+8:29 / 9:59', 100],
])('%i s into a rest of %i s', (elapsed, rest, state, text, percent) => {
  const { primary, suffix } = restClockTexts(elapsed, rest)
  expect([restStateOf(elapsed, rest), `${primary} ${suffix}`, Math.round(restBarPercent(elapsed, rest))]).toEqual([
    state,
    text,
    percent,
  ])
})

test('nothing shows after ten minutes, before the set, or without a recommended rest', () => {
  const beforeTheSet = elapsedRestSeconds(at(1), at(1) - 1)
  expect([restStateOf(600, 90), restStateOf(beforeTheSet, 90), restStateOf(5, null)]).toEqual([
    'neutral',
    'neutral',
    'neutral',
  ])
})

test.each([
  ['a running clock', {}, 5, true],
  ['a running clock, also after a set of another exercise', {}, 7, true],
  ['a paused clock', { durationTimerPaused: true }, 5, true],
  ['no paused clock after a later set', { durationTimerPaused: true }, 7, false],
])('in the place of the rest stands %s', (_, clock, minuteOfLastSet, isShown) => {
  const updatedAt = new Date(at(6)).toISOString()
  const typed = { draftId: 'd', drillId: 1, confirmedFields: [], createdAt: updatedAt, updatedAt }
  const shown = clockInPlaceOfRest(
    [{ ...typed, durationTimerStartedAtMs: at(6), ...clock }],
    [set('a', 2, minuteOfLastSet)],
  )
  expect(shown !== undefined).toBe(isShown)
})
