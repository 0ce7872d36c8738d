import { expect, test } from 'vitest'
import { inKg } from '@/domain/equipment/equipment.fixture'
import { pastStartInstant, pastWorkoutWeightKg } from './past-workout'
import { parseStartRouteQuery } from './start-route-query'

test.each([
  ['an earlier evening', '2026-03-28', '18:30', '2026-03-28T17:30:00.000Z'],
  ['the hour that summer time skips', '2026-03-29', '02:30', null],
  ['a minute from now', '2026-04-01', '12:01', null],
  ['an emptied time field', '2026-03-28', '', null],
  ['an emptied date field', '', '18:30', null],
])('the start of a past workout: %s', (_, date, time, instant) => {
  expect(pastStartInstant(date, time, 'Europe/Oslo', Date.parse('2026-04-01T10:00:00Z'))).toBe(instant)
})

test.each([
  ['a workout before a weighing of the same date', '2026-03-12', 80],
  ["a late weighing, dated in the lifter's zone", '2026-03-20', 82],
  ['not that weighing on the day before', '2026-03-19', 80],
  ['the oldest weight when all are later', '2026-01-01', 80],
])('a past workout weighs %s', (_, date, kg) => {
  const days = [
    { date: '2026-03-10', ownWeight: inKg(80) },
    { date: '2026-03-11', ownWeight: inKg(0) },
  ]
  const weighings = [
    { measuredAt: '2026-03-10T20:00:00Z', value: 81 },
    { measuredAt: '2026-03-19T23:30:00Z', value: 82 },
  ]
  expect(pastWorkoutWeightKg(date, { days, weighings, timeZone: 'Europe/Oslo' })).toBe(kg)
})

test.each([
  [{ programId: ' ' }, 'Invalid programId route value'],
  [{ free: null }, 'Invalid free route value'],
  [{ sessionDate: '10.03.2026' }, 'Invalid sessionDate route value 10.03.2026'],
  [{ sessionWeight: '2' }, 'Invalid sessionWeight route value 2'],
])('the address %o is refused', (query, message) => {
  expect(() => parseStartRouteQuery(query)).toThrow(message)
})
