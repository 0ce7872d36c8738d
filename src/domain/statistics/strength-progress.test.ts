/*
 * Checks which days `pickBestDevelopment` compares and which it leaves out, and where
 * `firstStrengthDate` finds the beginning.
 */
import { expect, test } from 'vitest'
import { shiftIsoDate } from '../basics/calendar-dates'
import { kgLoad } from '../sets/logged-set.fixture'
import { daySet, detailedDay } from '../training-days/training-day.fixture'
import { firstStrengthDate, pickBestDevelopment } from './strength-progress'

const today = '2026-06-30'

/** A single of that many kilograms on each of the days, given by their age; oldest last, as in the log. */
function daysWith(kgByAge: Record<number, number>, fields = {}) {
  // Keys that are whole numbers are listed in ascending order however they are written, so the
  // youngest day comes first, as the tested functions require.
  return Object.entries(kgByAge).map(([age, kg]) => {
    const [dayId, date] = [`day-${age}`, shiftIsoDate(today, -age)]
    // `fields` comes last and can override the rest, such as the unit.
    const set = daySet({ dayId, date, repetitions: 1, rir: 0, load: kgLoad(kg), ...fields })
    return detailedDay({ dayId, date, exercises: [set] })
  })
}

// In the second row the 300 kg are 699 days older than the last workout, beyond the 365 that are
// measured, so 120 stands against 100. The third has a single day in its older half.
test.each([
  ['a short history is compared as a whole', { 1: 110, 10: 110, 50: 100, 60: 100 }, [null, 10]],
  ['a long one by its last half year', { 1: 120, 10: 120, 150: 100, 160: 100, 700: 300 }, [180, 20]],
  ['one day in a half tells nothing', { 1: 110, 10: 110, 60: 100 }, undefined],
  ['nothing was trained', {}, undefined],
])('%s', (_, kgByAge, expected) => {
  const best = pickBestDevelopment(daysWith(kgByAge), today, () => true)
  expect(best ? [best.periodDays, Math.round(best.progress.increasePercent)] : undefined).toEqual(expected)
})

// Had the 60 kg of the deload counted, the recent loads would no longer be simply 110 against 100,
// which gives the 10 percent.
test('the lighter loads of an easier week are no decline', () => {
  const easierWeek = daysWith({ 2: 60, 4: 60 }).map((day) =>
    detailedDay({ ...day, activeProgramSession: { phase: 'deload' } }),
  )
  const days = [...easierWeek, ...daysWith({ 10: 110, 12: 110, 50: 100, 60: 100 })]
  expect(pickBestDevelopment(days, today, () => true)?.progress.increasePercent).toBeCloseTo(10)
})

// The same loads give 10 percent in the first row above; here just the drill check differs.
test('an exercise that the catalogue lacks is no headline', () => {
  expect(pickBestDevelopment(daysWith({ 1: 110, 10: 110, 50: 100, 60: 100 }), today, () => false)).toBeNull()
})

// The set of 90 days ago has a unit that is not tracked by weight and repetitions, so the search
// stops at 40.
test('all history begins with the first set of weight and repetitions', () => {
  const days = [...daysWith({ 0: 100, 40: 100 }), ...daysWith({ 90: 0 }, { unitId: 2 })]
  expect(firstStrengthDate(days, today)).toBe(shiftIsoDate(today, -40))
  expect(firstStrengthDate([], today)).toBeNull()
})
