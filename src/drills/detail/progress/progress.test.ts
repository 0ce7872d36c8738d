import { expect, test } from 'vitest'
import { nextTick, ref } from 'vue'
import { buildTestDrill } from '@/domain/catalog/catalog.fixture'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { kgLoad } from '@/domain/sets/logged-set.fixture'
import { daySet } from '@/domain/training-days/training-day.fixture'
import { currentWording } from '@/services/i18n/translate'
import { createDrillWeightTexts } from '@/widgets/drills/drill-weight-texts'
import { loggedSetTexts } from '@/widgets/sets/logged-set-texts'
import { deriveWeighedInsights } from '../statistics/weighed-insights'
import { type GraphMetric, graphMetricOf, graphModesOf, isDrawnPerWeight, metricWordingOf } from './graph-metrics'
import { buildGraphRows } from './graph-rows'
import { nearestPointIndex, placeDateLabels, scaleProgressChart } from './progress-scale'
import { changesBetween, formatProgressChange, summarizeProgress } from './progress-series'
import { useWeightChoice, weightOptionLabel } from './use-weight-choice'

const dumbbells = createDrillWeightTexts({ weightDisplayMode: 'per_item', defaultEquipmentCount: 2 }, 'kg', 'en')
const rowsOf = (values: number[]) =>
  values.map((value, index) => ({
    key: `k${index}`,
    date: '',
    dateLabel: '',
    shortDateLabel: '',
    sourceLabel: '',
    value,
  }))

test('a day without an own weight stays in the history and leaves the graph, which reads per dumbbell', () => {
  const { insights, observations } = deriveWeighedInsights({
    drill: { id: 1, unitId: 1, calisthenics: false },
    exercises: [
      daySet({ id: 'a', dayId: 'weighed', date: '2025-02-12', load: kgLoad(44), repetitions: 1 }),
      daySet({ id: 'b', dayId: 'unweighed', date: '2025-03-12' }),
    ],
    daysById: new Map([
      ['weighed', { ownWeight: kgLoad(80) }],
      ['unweighed', {}],
    ]),
    params: { perType: 'week' },
    recordRuntime: null,
    today: '2025-04-01',
  })
  const groups = insights.historyGroups
  expect(groups.map(({ dayId }) => dayId)).toEqual(['unweighed', 'weighed'])
  expect(
    buildGraphRows({
      observations,
      groups,
      metric: 'onerepmax',
      perType: 'week',
      drill: buildTestDrill(),
      weights: dumbbells,
    }),
  ).toMatchObject([{ value: 22, dateLabel: 'Week 7, 2025', sourceLabel: '2×22 kg × 1 rep' }])
})

test.each<[string, GraphMetric, Partial<LoggedSet>[], string[], string]>([
  [
    'of the body weight',
    'relative_own_weight',
    [
      { repetitions: 9, load: kgLoad(65) },
      { repetitions: 8, load: kgLoad(65) },
    ],
    ['1.04×', '1.01×'],
    '−0.03×',
  ],
  [
    'of a pace',
    'total_sec_per_meter',
    [
      { meter: 1970, minute: 12, second: 0 },
      { meter: 2083, minute: 12, second: 0 },
    ],
    ['6:05/km', '5:46/km'],
    '−0:19',
  ],
])('a change %s is the difference of the two figures beside it', (_, metric, logged, figures, change) => {
  const drill = buildTestDrill({ unitId: metric === 'total_sec_per_meter' ? 2 : 1 })
  const { insights, observations } = deriveWeighedInsights({
    drill,
    exercises: logged.map((set, index) =>
      daySet({ id: `s${index}`, dayId: `d${index}`, date: `2026-03-0${index + 1}`, ...set }),
    ),
    daysById: new Map([80.5, 80.3].map((weight, index) => [`d${index}`, { ownWeight: kgLoad(weight) }])),
    params: { perType: 'session' },
    recordRuntime: null,
    today: '2026-04-01',
  })
  const weights = createDrillWeightTexts(drill, 'kg', 'en')
  const rows = buildGraphRows({
    observations,
    groups: insights.historyGroups,
    metric,
    perType: 'session',
    drill,
    weights,
  })
  const { formatValue, formatDifference } = metricWordingOf(metric, weights)
  expect(rows.map(({ value }) => formatValue(value))).toEqual(figures)
  expect(formatProgressChange(changesBetween(rows)[1] ?? null, formatDifference)).toBe(change)
})

test('the 1RM of a pull-up is drawn to the hundredth of a pound, from what was added to the body', () => {
  const drill = buildTestDrill({ calisthenics: true, percentOwnWeight: 100 })
  const weights = createDrillWeightTexts(drill, 'lb', 'en')
  const added = { load: kgLoad(80), addonLoad: { value: 35, unit: 'lb' as const }, repetitions: 8 }
  const { observations, insights } = deriveWeighedInsights({
    drill,
    exercises: [
      daySet({ id: 'a', ...added }),
      daySet({ id: 'b', load: kgLoad(53), assistanceLoad: { value: 60, unit: 'lb' } }),
    ],
    daysById: new Map([['day-1', { ownWeight: kgLoad(80) }]]),
    params: { perType: 'session' },
    recordRuntime: null,
    today: '2026-04-01',
  })
  const metric = graphMetricOf('oneRepMax', drill)
  const [row] = buildGraphRows({
    observations,
    groups: insights.historyGroups,
    metric,
    perType: 'session',
    drill,
    weights,
  })
  expect(row?.sourceLabel).toBe('BW +35 lbs × 8 reps')
  expect(metricWordingOf(metric, weights).formatValue(row?.value ?? 0)).toBe(
    loggedSetTexts(daySet(added), drill, 'lb', currentWording()).oneRepMax,
  )
  expect(insights.repWeights.map((kg) => weightOptionLabel(kg, true, weights))).toEqual(['−60 lbs', '+35 lbs'])
})

test.each([
  [
    'a carry',
    { unitId: 3, calisthenics: false },
    { load: kgLoad(48), repetitions: 0, meter: 40, minute: 0, second: 30 },
    ['Weight 2×24 kg', 'Distance 80 m', 'Time 1:00'],
  ],
  [
    'an empty sled',
    { unitId: 3, calisthenics: false },
    { load: kgLoad(0), repetitions: 0, meter: 20, minute: 0, second: 15 },
    ['Weight 2×0 kg', 'Distance 40 m', 'Time 0:30'],
  ],
  ['a band', { unitId: 4, calisthenics: false }, { load: null }, ['Reps 12']],
  [
    'a run',
    { unitId: 2, calisthenics: true },
    { load: null, repetitions: 0, meter: 1000, minute: 5, second: 30 },
    ['Pace (min/km) 5:30/km'],
  ],
] as const)('every graph of %s draws what was logged, whatever the weight', (_, tracking, logged, texts) => {
  const drill = buildTestDrill(tracking)
  const sets = [10, 12].map((repetitions, index) =>
    daySet({ id: `s${index}`, dayId: 'day', date: '2025-02-12', repetitions, ...logged }),
  )
  const { observations, insights } = deriveWeighedInsights({
    drill,
    exercises: sets,
    daysById: new Map([['day', { ownWeight: kgLoad(80) }]]),
    params: { perType: 'week' },
    recordRuntime: null,
    today: '2025-04-01',
  })
  const drawn = graphModesOf(drill).map(({ mode }) => {
    const metric = graphMetricOf(mode, drill)
    const { metricLabel, formatValue } = metricWordingOf(metric, dumbbells)
    const rows = buildGraphRows({
      observations,
      groups: insights.historyGroups,
      metric,
      perType: 'week',
      drill,
      weights: dumbbells,
    })
    return [metricLabel, ...rows.map(({ value }) => formatValue(value))].join(' ')
  })
  expect(drawn).toEqual(texts)
  expect(graphModesOf(drill).some(({ mode }) => isDrawnPerWeight(mode, drill))).toBe(false)
})

test('repetitions on an empty machine are drawn for 0 kg', () => {
  const drill = buildTestDrill()
  const { observations, insights } = deriveWeighedInsights({
    drill,
    exercises: [daySet({ load: kgLoad(0), repetitions: 10 })],
    daysById: new Map([['day-1', { ownWeight: kgLoad(80) }]]),
    params: { perType: 'session', perWeight: '0' },
    recordRuntime: null,
    today: '2026-04-01',
  })
  const rows = buildGraphRows({
    observations,
    groups: insights.historyGroups,
    metric: 'repetitions',
    perType: 'session',
    drill,
    weights: dumbbells,
  })
  expect(rows).toMatchObject([{ value: 10, sourceLabel: '2×0 kg × 10 reps' }])
  expect(insights.repWeights.map((kg) => weightOptionLabel(kg, false, dumbbells))).toEqual(['2×0 kg'])
})

test.each<[GraphMetric, number, string[]]>([
  ['onerepmax', 22, ['2× kg', '22.00', '2×22.00 kg', '2×22.00 kg']],
  ['total_sec_per_meter', 0.33, ['', '5:30', '5:30/km', '5:30']],
  ['relative_own_weight', 1.256, ['×', '1.26', '1.26×', '1.26×']],
])('%s is worded', (metric, value, texts) => {
  const { unitLabel, formatAxisValue, formatValue, formatDifference } = metricWordingOf(metric, dumbbells)
  expect([unitLabel, formatAxisValue(value), formatValue(value), formatDifference(value)]).toEqual(texts)
})

test('the change is latest less first, whichever way is better', () => {
  expect(summarizeProgress(rowsOf([100, 80, 90.5]), true)).toEqual({
    latest: 90.5,
    best: 80,
    change: -9.5,
    percent: -9.5,
  })
  expect(summarizeProgress(rowsOf([100]))).toEqual({ latest: 100, best: 100, change: null, percent: null })
  expect([null, 0, 10, -9.5].map((change) => formatProgressChange(change, String))).toEqual(['–', '0', '+10', '−9.5'])
  expect(formatProgressChange(-0.004, (size) => `${size.toFixed(2)}×`)).toBe('0.00×')
})

test.each([
  [[50], [198], [101], [50]],
  [[50, 50], [52, 344], [101, 101], [50]],
  [
    [8, 9, 8],
    [52, 198, 344],
    [186, 16, 186],
    [8, 9],
  ],
  [
    [100, 140],
    [52, 344],
    [186, 16],
    [100, 110, 120, 130, 140],
  ],
  [
    [0.5, 0.51],
    [52, 344],
    [186, 16],
    [0.5, 0.51],
  ],
])('the chart of %j', (values, xs, ys, tickValues) => {
  const { points, ticks } = scaleProgressChart(rowsOf(values))
  expect([points.map(({ x }) => x), points.map(({ y }) => y), ticks.map(({ value }) => value)]).toEqual([
    xs,
    ys,
    tickValues,
  ])
})

test('between two points the newer is chosen, no date is written twice, and no label over another', () => {
  const { points } = scaleProgressChart(rowsOf([5, 5]))
  expect(nearestPointIndex(points, 198, 101)).toBe(1)
  const anchorsOf = (count: number, shortDateLabel: string) =>
    placeDateLabels(
      scaleProgressChart(rowsOf(Array(count).fill(5))).points.map((point) => ({ ...point, shortDateLabel })),
    ).map(({ anchor }) => anchor)
  expect(anchorsOf(2, 'Dec 28, 26')).toEqual(['start', 'end'])
  expect(anchorsOf(4, 'Dec 28, 26')).toEqual(['start', 'middle', 'end'])
  expect(anchorsOf(4, 'Week 52, 2026')).toEqual(['start', 'end'])
})

test.each([
  [true, '60', '60'],
  [true, '999', '102.058283'],
  [true, 'all', 'all'],
  [false, '999', 'all'],
] as const)(
  'where a weight is needed is %s, the stored %s becomes %s, also while its request is awaited',
  async (isNeeded, stored, expected) => {
    const selection = ref<string>(stored)
    const isAwaited = ref(false)
    useWeightChoice({
      repWeights: () => (isAwaited.value ? [20] : [60, 102.058283]),
      isProvisional: () => isAwaited.value,
      isNeeded: () => isNeeded,
      selection: () => selection.value,
      select: (value) => {
        selection.value = value
      },
    })
    isAwaited.value = true
    await nextTick()
    expect(selection.value).toBe(expected)
  },
)
