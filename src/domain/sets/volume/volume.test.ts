import { expect, test } from 'vitest'
import { sumOf } from '../../basics/numbers'
import { loggedSetFixture } from '../logged-set.fixture'
import { dayLiftedKg, formatLiftedWeight, liftedKgInLastDays } from './lifted-volume'
import { pickWeightComparison } from './pick-weight-comparison'
import { workoutComparisonObjects } from './weight-comparison'

const exercises = [loggedSetFixture()]

test.each([
  [0, 0],
  [-4, 0],
  [null, 500],
])('a summary total of %s makes a day of %d kg', (value, kg) => {
  expect(dayLiftedKg({ exercises, daySummary: { metrics: [{ key: 'total_load_kg', value }] } })).toBe(kg)
})

test('the window holds both of its ends', () => {
  const days = ['2026-02-28', '2026-03-01', '2026-03-14', '2026-03-15', 'soon'].map((date) => ({ date, exercises }))
  expect(liftedKgInLastDays(days, '2026-03-14')).toBe(1000)
  expect(liftedKgInLastDays(days, 'never')).toBe(0)
})

test.each([
  [999.6, '1,000', 'kg'],
  [1000, '1', 'tonnes'],
  [1234.5, '1.23', 'tonnes'],
  [-3, '0', 'kg'],
])('%d kg reads %s %s', (kg, value, unit) => expect(formatLiftedWeight(kg, 'en')).toEqual({ value, unit }))

test.each([
  [49, undefined],
  [50, ['1 moped']],
  [200, ['2 moped']],
  [400, ['1 moped', '1 piano']],
  [125_000, ['3 plane']],
])('%d kg is pictured as %j', (kg, items) => {
  expect(pickWeightComparison(kg, 'day')?.items.map(({ count, key }) => `${count} ${key}`)).toEqual(items)
})

test('seeds vary the picture within a tenth of the total', () => {
  const weights = new Map(workoutComparisonObjects.map(({ key, weightKg }) => [key, weightKg]))
  const totals = Array.from({ length: 30 }, (_, day) =>
    sumOf(pickWeightComparison(8000, `day-${day}`)?.items ?? [], ({ key, count }) => count * (weights.get(key) ?? 0)),
  )
  expect(totals.filter((kg) => Math.abs(kg - 8000) > 800)).toEqual([])
  expect(new Set(totals).size).toBeGreaterThan(3)
})
