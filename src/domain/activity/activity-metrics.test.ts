import { expect, test } from 'vitest'
import type { Wording } from '@/locales/message-types'
import { buildTestDrill } from '../catalog/catalog.fixture'
import type { DrillRecord } from '../catalog/drill-record'
import type { LoggedSet } from '../sets/logged-set'
import { kgLoad } from '../sets/logged-set.fixture'
import { roundFixture, runFixture } from './activity.fixture'
import { attachActivityChanges } from './activity-changes'
import { formatActivityDistance, formatPacePerKm, formatPercentTrend, paceChange } from './activity-formats'
import { buildActivityMetrics } from './activity-metrics'
import type { ActivityMetric, ActivityUnitId } from './activity-types'

const wording: Wording = {
  locale: 'en',
  translate: (key: string, ..._values: unknown[]) =>
    ['drill.repetitionsShort', 'drill.setTableReps'].includes(key) ? 'reps' : key,
}

function metricsOf(
  unitId: ActivityUnitId,
  rounds: LoggedSet[],
  options: { before?: LoggedSet[]; drill?: Partial<DrillRecord>; showZero?: boolean } = {},
) {
  const group = { drillId: 1, unitId, rounds }
  const comparison = options.before && { ...group, rounds: options.before }
  const drill = options.drill && buildTestDrill(options.drill)
  const metrics = buildActivityMetrics(group, drill, options.showZero ?? false, comparison, wording)
  return attachActivityChanges(metrics, group, comparison, drill, wording)
}

const lines = (metrics: ActivityMetric[]) =>
  metrics.map(({ value, change }) => (change ? `${value} ${change.label} ${change.tone}` : value))
const carry = (kg: number, second = 0) => roundFixture(3, { load: kgLoad(kg), meter: 40, second })

test.each([
  [formatPacePerKm(299.7, 1000), '5:00/km'],
  [formatActivityDistance(999.96, 'en'), '1,000 m'],
  [formatActivityDistance(5230, 'no'), '5,23 km'],
  [paceChange(1502, 5000, 1500, 5000)?.label, '0:00/km'],
  [formatPercentTrend(112.5, 100, 'en')?.label, '↑ 12.5%'],
  [formatPercentTrend(0.1 + 0.2, 0.3, 'en')?.label, '→ 0%'],
  [formatPercentTrend(5, 0, 'en'), null],
  [formatPercentTrend(0, 5, 'en'), null],
])('%s is written as %s', (written, expected) => {
  expect(written).toBe(expected)
})

test('a longer, faster run is better, and its time is not judged', () => {
  expect(lines(metricsOf(2, [runFixture(10_500, 3150)], { before: [runFixture(9000, 2835)] }))).toEqual([
    '10.5 km +1.5 km positive',
    '1 0 neutral',
    '52 min 30 s +5 min 15 s neutral',
    '5:00/km −0:15/km positive',
  ])
})

test('a dropped activity shows its zeros, and its loads', () => {
  expect(lines(metricsOf(2, [], { before: [runFixture(3000, 900)], showZero: true }))).toEqual([
    '0 m −3 km negative',
    '0 −1 negative',
    '0 s −15 min neutral',
  ])
  expect(metricsOf(3, [], { before: [carry(24, 30)], showZero: true })[2]?.loadRows).toMatchObject([
    { load: '24 kg', duration: '0:00', pace: '—', changes: { distance: { label: '−40 m' }, pace: null } },
  ])
})

test.each<[string, LoggedSet[], Partial<DrillRecord>, string]>([
  ['two loads', [carry(24), carry(32), carry(24)], {}, '24 kg: 80 m · 32 kg: 40 m'],
  ['one in each hand', [carry(40)], { weightDisplayMode: 'per_item', defaultEquipmentCount: 2 }, '2×20 kg'],
  ['a load in pounds', [{ ...carry(0), load: { value: 50, unit: 'lb' } }], {}, '50 lbs'],
])('an untimed carry with %s names its loads in a line', (_, rounds, drill, text) => {
  expect(metricsOf(3, rounds, { drill })[2]?.value).toBe(text)
})

test('a load has a pace only when every round with it is timed', () => {
  expect(metricsOf(3, [carry(24, 30), carry(32, 40), carry(32)])[2]?.loadRows).toMatchObject([
    { load: '24 kg', rounds: '1', pace: '12:30/km' },
    { load: '32 kg', rounds: '2', duration: '0:40', pace: '—' },
  ])
  expect(metricsOf(3, [carry(0, 12)])[2]?.loadRows).toMatchObject([{ load: '0 kg', rounds: '1', duration: '0:12' }])
  expect(metricsOf(3, [{ ...carry(24, 30), meter: 0 }])[1]?.loadRows).toMatchObject([
    { load: '24 kg', distance: '—', duration: '0:30', pace: '—' },
  ])
})

test('timed repetitions have a rate; with a weight, their changes stand in the table', () => {
  const swings = (repetitions: number, second = 30) => roundFixture(6, { repetitions, second, load: kgLoad(16) })
  const weighted = metricsOf(6, [swings(25)], { before: [swings(20)], drill: { loadModifier: 'weighted' } })

  expect(lines(metricsOf(6, [swings(25)], { before: [swings(20)] }))[3]).toBe('0.83 reps/s +0.17 reps/s positive')
  expect(metricsOf(6, [swings(25), swings(25, 0)])).toHaveLength(3)
  expect(weighted[0]).toMatchObject({ key: 'activityTotalReps', value: '25 reps', change: null })
  expect(weighted[3]?.loadRows).toMatchObject([
    { repetitionsPerSecond: '0.83', changes: { repetitions: { label: '+5' } } },
  ])
})
