import { afterAll, beforeAll, describe, expect, test, vi } from 'vitest'
import { isRetryDue, markMutationAttempt, retryDelayMs } from './retry-backoff'
import { calendarDateInZone } from './time-zones'
import { normalizeIsoTimestamp, toEpochMs } from './timestamps'
import { workoutDurationMinutes, workoutSeconds } from './workout-duration'
import { isoToZonedDateTime, zonedDateTimeToIso } from './zoned-date-times'

// Far from UTC, so that a reading in the device's zone shows.
beforeAll(() => void vi.stubEnv('TZ', 'Pacific/Auckland'))
afterAll(() => void vi.unstubAllEnvs())

describe('timestamps', () => {
  const tenOClock = Date.UTC(2026, 2, 1, 10)

  test.each([
    tenOClock / 1000,
    String(tenOClock),
    new Date(tenOClock),
    { _seconds: tenOClock / 1000, _nanoseconds: 999_999 },
    { toDate: () => new Date(tenOClock) },
    '2026-03-01 10:00:00.750',
    '2026-03-01T10:00',
    '2026-03-01 11:00:00+01:00',
    '2026/03/01 10:00',
    'Sun, 01 Mar 2026 11:00:00 GMT+0100',
  ])('%j is read', (value) => expect(toEpochMs(value)).toBe(tenOClock))

  test.each(['', 'soon', null, true, Number.NaN, {}, Object.create(null)])('%j is none', (value) => {
    expect(toEpochMs(value)).toBeNull()
  })

  test('the stored form is UTC, and needs a "T"', () => {
    expect(['2026-03-01T11:00+01:00', '2026-03-01T10:00:00', '2026-03-01 10:00:00'].map(normalizeIsoTimestamp)).toEqual(
      ['2026-03-01T10:00:00.000Z', '2026-03-01T10:00:00.000Z', null],
    )
  })
})

describe('time zones', () => {
  test.each([
    ['2026-07-01', '00:15', 'Europe/Oslo', '2026-06-30T22:15:00.000Z'],
    ['2026-03-29', '03:30', 'Europe/Oslo', '2026-03-29T01:30:00.000Z'],
    ['2026-10-25', '02:30', 'Europe/Oslo', '2026-10-25T00:30:00.000Z'],
    ['2026-01-01', '00:00', 'Asia/Kathmandu', '2025-12-31T18:15:00.000Z'],
  ])('%s %s in %s, there and back', (date, time, zone, instant) => {
    expect(zonedDateTimeToIso(date, time, zone)).toBe(instant)
    expect(isoToZonedDateTime(instant, zone)).toEqual({ date, time })
  })

  test.each([
    ['2026-03-29', '02:30'],
    ['2026-02-30', '10:00'],
    ['2026-03-01', '24:00'],
    ['2026-03-01', '9:00'],
  ])('no clock in Oslo shows %s %s', (date, time) => expect(zonedDateTimeToIso(date, time, 'Europe/Oslo')).toBeNull())

  test.each(['Mars/Olympus', ''])('the zone "%s" is refused', (zone) => {
    expect(() => calendarDateInZone(0, zone)).toThrow(`Invalid IANA time zone: ${zone}`)
  })
})

describe('durations', () => {
  const at = (time: string) => time && `2026-03-01T${time}Z`

  test.each([
    [['10:00:00'], '', null],
    [['10:00:00', '10:00:20'], '', 1],
    [['19:02:00', '', '18:05:00'], '18:00:00', 62],
    [['18:00:00', '18:30:00'], '21:00:00', 30],
    [[], '18:00:00', null],
    [['08:00:00', '08:40:00', '12:00:00', '12:20:00'], '', 60],
  ])('sets at %j on a day registered at "%s" take %s minutes', (sets, registered, minutes) => {
    expect(workoutDurationMinutes({ exerciseRegisteredAt: sets.map(at), dayRegisteredAt: at(registered) })).toBe(
      minutes,
    )
  })

  test('a workout runs forwards for at most a day', () => {
    expect([1999, -1, 86_400_999, 86_401_000].map((end) => workoutSeconds(0, end, []))).toEqual([1, null, 86_400, null])
  })

  test.each([
    ['a night between two sets', 848, [0, 40, 848], 40],
    ['a break of three hours', 200, [0, 180, 200], 200],
    ['sets that were written down later', 100, [3000, 4000], 100],
  ])('the length with %s', (_, end, sets, minutes) => {
    const inMs = (time: number) => time * 60_000
    const logged = sets.map((time) => ({ registered: inMs(time) }))
    expect(workoutSeconds(0, inMs(end), logged)).toBe(minutes * 60)
  })
})

describe('retries', () => {
  test('the wait doubles up to five minutes', () => {
    expect([0, 1, 6, 7, 5000].map(retryDelayMs)).toEqual([3000, 6000, 192_000, 300_000, 300_000])
    const unsent = { lastAttemptAtMs: null, attemptCount: 0 }
    const sent = markMutationAttempt(unsent, 1000)
    expect([isRetryDue(unsent, 0), isRetryDue(sent, 6999), isRetryDue(sent, 7000)]).toEqual([true, false, true])
  })
})
