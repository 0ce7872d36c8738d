import { describe, expect, test } from 'vitest'
import { advanceDayLifecycle } from './advance-lifecycle'
import { buildDayLifecycle, type DayLifecycle, getDayLifecycleState } from './day-lifecycle'
import { applyDayStatePatch } from './day-state-patch'
import { isLatestWorkoutDay, isPastInactivityClose } from './day-windows'
import { applyDayLifecycleEvent as apply, type DayLifecycleEvent } from './lifecycle-events'
import { newDayEntryDefaults } from './new-day-entry'

const timeZone = 'Europe/Oslo'
const at = (time: string, day = 1) => `2026-03-0${day}T${time}:00.000Z`
const create = { type: 'create', entryMode: 'live', registeredAt: at('09:00'), date: '2026-03-01', timeZone } as const
const goLive = { type: 'set_entry_mode', entryMode: 'live', timeZone } as const

function withSets(day: DayLifecycle, times: string[], options = {}) {
  const exercises = times.map((registered) => ({ id: 'set', registered }))
  return advanceDayLifecycle({ day, exercises, complete: true, activityAt: at('11:00'), ...options })
}

const draft = apply(null, create)
const active = withSets(draft, [at('11:00'), at('10:00')])
const closed = apply(active, { type: 'complete', closedAt: at('11:30'), reason: 'manual' })

describe('a day follows its sets', () => {
  test('from draft to workout and back', () => {
    expect(active).toMatchObject({ startedAt: at('10:00'), endedAt: at('11:00') })
    const states = [draft, active, withSets(active, []), closed].map(getDayLifecycleState)
    expect(states).toEqual(['live_draft', 'live_active', 'live_draft', 'closed'])
  })

  test('the first set dates it, in Oslo when the zone is unknown, also with a blank in its time', () => {
    expect(withSets(draft, ['2026-03-01 23:30:00'], { timeZone: 'Nowhere' }).date).toBe('2026-03-02')
  })

  test.each([
    ['west', '2026-03-02', 'Pacific/Honolulu', '2026-03-02'],
    ['east', '2026-02-28', 'Pacific/Auckland', '2026-02-28'],
  ])('a workout keeps its date when its sets are known only after a flight %s', (_, date, zone, expected) => {
    expect(withSets({ ...draft, date }, [at('11:30')], { timeZone: zone }).date).toBe(expected)
  })

  test.each<[string, DayLifecycle, object, string]>([
    ['a manual start', { ...active, startTimeSource: 'manual' }, {}, '10:30'],
    ['locked timing', { ...active, timingLockedAt: at('11:00') }, {}, '11:00'],
    ['a past workout', { ...active, entryMode: 'historical' }, {}, '11:00'],
    ['an incomplete list', active, { complete: false }, '11:00'],
    ['a replay on a closed day', closed, { replaying: true }, '11:00'],
  ])('but %s holds its start', (_, day, options, end) => {
    expect(withSets(day, [at('10:30')], options)).toMatchObject({ startedAt: at('10:00'), endedAt: at(end) })
  })
})

describe('events', () => {
  test('a past workout is dated by its start', () => {
    const day = apply(null, { ...create, ...newDayEntryDefaults(timeZone, at('23:30'), true) })
    expect(day).toMatchObject({
      date: '2026-03-02',
      entryMode: 'historical',
      startTimeSource: 'manual',
      endedAt: at('23:30'),
    })
  })

  test('a workout that only changes its mode keeps its date, also in another zone', () => {
    const event = {
      ...goLive,
      entryMode: 'historical',
      timeZone: 'Pacific/Auckland',
      activityAt: at('05:59', 2),
    } as const
    const evening = withSets(draft, [at('20:00')])
    expect(apply(evening, { ...event, startedAt: at('20:00') }).date).toBe('2026-03-01')
    expect(apply(evening, { ...event, startedAt: at('19:00') }).date).toBe('2026-03-02')
  })

  test('a moved workout keeps its length', () => {
    const moved = apply(active, { ...goLive, startedAt: '2026-03-01T13:00:00+01:00', activityAt: at('05:59', 2) })
    expect(moved).toMatchObject({ startedAt: at('12:00'), endedAt: at('13:00'), startTimeSource: 'manual' })
  })

  test('completing twice changes nothing', () => {
    expect(apply(closed, { type: 'complete', closedAt: at('20:00'), reason: 'inactive_timeout' })).toEqual(closed)
  })

  test.each([
    [at('12:00'), true, 'live', null],
    [at('12:00'), false, 'historical', at('11:30')],
    [at('04:00', 2), true, 'historical', at('11:30')],
  ])('reopened at %s (latest: %s) a day is %s', (reopenedAt, isLatestWorkout, entryMode, timingLockedAt) => {
    expect(apply(closed, { type: 'reopen', reopenedAt, isLatestWorkout })).toMatchObject({
      entryMode,
      timingLockedAt,
      closedAt: null,
    })
  })

  test.each<[string, DayLifecycle | null, DayLifecycleEvent]>([
    ['Invalid registration start time', null, { ...create, startedAt: at('08:00') }],
    ['Invalid registration start time', null, { ...create, entryMode: 'historical', startedAt: at('09:01') }],
    ['Invalid day lifecycle registeredAt', null, { ...create, registeredAt: '2026-03-01 09:00:00' }],
    ['Cannot create an existing day lifecycle', draft, create],
    ['Cannot apply activity without a day lifecycle', null, { type: 'activity', activityAt: at('12:00') }],
    ['Workout is too old for live logging', active, { ...goLive, activityAt: at('04:00', 2) }],
    ['Invalid day lifecycle workout range', active, { ...goLive, activityAt: at('12:00'), endedAt: at('09:00') }],
    ['Cannot change entry mode on a closed day', closed, { ...goLive, activityAt: at('12:00') }],
    [
      'Cannot mutate exercises on a closed day',
      closed,
      { type: 'exercise_mutation', activityAt: at('12:00'), registeredAts: [], timeZone },
    ],
    [
      'Only a live workout draft may move to the current date',
      active,
      { type: 'move_draft_date', currentDate: '2026-03-02' },
    ],
  ])('%s', (message, day, event) => expect(() => apply(day, event)).toThrow(message))
})

test.each([
  ['date', { date: '1 March' }],
  ['endedAt', { endedAt: 'late' }],
  ['workout range', { endedAt: null }],
  ['close state', { timingLockedAt: null }],
  ['close reason', { closedReason: 'tired' }],
])('a record with a broken %s is refused', (what, fields) => {
  expect(() => buildDayLifecycle({ ...closed, ...fields })).toThrow(`Invalid day lifecycle ${what}`)
})

test('a patch from the backend replaces what it holds, also with null', () => {
  const day = { ...active, dayId: '7', startTimeSource: 'manual' as const }
  const fields = applyDayStatePatch(day, {
    dayId: '7',
    startTimeSource: null,
    endedAt: at('12:00'),
    activeProgramSession: null,
  })
  expect({ ...day, ...fields }).toEqual({ ...active, dayId: '7', endedAt: at('12:00'), activeProgramSession: null })
  expect(() => applyDayStatePatch(day, { dayId: '8' })).toThrow('Day state patch 8 does not match 7')
  expect(() => applyDayStatePatch(day, { dayId: '7', closedAt: at('12:00') })).toThrow(
    'Invalid day lifecycle close state',
  )
})

test('only an open workout closes by itself, after 18 hours', () => {
  expect(isPastInactivityClose(active, at('04:59', 2))).toBe(false)
  expect([active, draft, closed].map((day) => isPastInactivityClose(day, at('05:00', 2)))).toEqual([true, false, false])
  expect([draft, closed].some((day) => isPastInactivityClose(day, at('05:00', 9)))).toBe(false)
})

test('equal starts are both the latest, and a draft never is', () => {
  const days = [at('09:00'), at('10:00'), at('10:00'), null].map((startedAt, index) => ({
    dayId: `${index}`,
    startedAt,
  }))
  expect(days.map(({ dayId }) => isLatestWorkoutDay(dayId, days))).toEqual([false, true, true, false])
})
