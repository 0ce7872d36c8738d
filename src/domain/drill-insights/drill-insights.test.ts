import { expect, test } from 'vitest'
import type { LoggedSet } from '../sets/logged-set'
import { daySet, detailedDay } from '../training-days/training-day.fixture'
import {
  buildLocalDrillInsights,
  deriveLocalDrillInsights,
  flattenInsights,
  type LocalDrillInsightsInput,
} from './local-drill-insights'
import { insightRequestKey, parseInsightRequestKey } from './request-key'

const kg = (value: number) => ({ value, unit: 'kg' }) as const
const setOn = (date: string, fields: Partial<LoggedSet> = {}) => daySet({ id: date, dayId: date, date, ...fields })
const exercises = [
  setOn('2024-03-31', { id: 'second', setNumber: 2, load: kg(75), rir: 0, hss: 1.26 }),
  setOn('2024-03-31', { id: 'first', load: kg(75), hss: 2 }),
  setOn('2024-03-02', { addonLoad: kg(10) }),
  setOn('2024-03-01', { repetitions: 12 }),
  setOn('2024-04-01'),
  setOn('2024-03-15', { drillId: 2 }),
]
const input: LocalDrillInsightsInput = {
  drill: { id: 1, unitId: 1, calisthenics: false },
  exercises,
  daysById: new Map(exercises.map(({ dayId }) => [dayId, detailedDay({ drillNotes: { 1: 'Grip' } })])),
  params: {},
  recordRuntime: null,
  today: '2024-03-31',
}

test.each<[LocalDrillInsightsInput['params'], string[]]>([
  [{}, ['2024-W09', '2024-W13']],
  [{ perType: 'month', endDate: '2024-04-01' }, ['2024-03', '2024-04']],
  [{ perType: 'session', perPeriod: '30' }, ['2024-03-02', '2024-03-31']],
  [{ perType: 'day', perPeriod: '30', startDate: '2024-03-03' }, ['2024-03-31']],
  [{ perType: 'day', perPeriod: 'custom', perWeight: '50' }, ['2024-03-01', '2024-03-02']],
])('the filter %j touches only the graph', (params, dates) => {
  const insights = buildLocalDrillInsights({ ...input, params })
  expect(insights.graphPoints.map(({ date }) => date)).toEqual(dates)
  expect(insights).toMatchObject({ countSets: 5, countExercises: 4, repWeights: [50, 75] })
})

test('the best set has the highest 1RM whatever its RIR, or within one weight the most repetitions', () => {
  const bestOf = (perWeight: string) => deriveLocalDrillInsights({ ...input, params: { perWeight } }).observations
  expect(bestOf('all')).toMatchObject([
    { date: '2024-03-01', sourceExerciseId: '2024-03-02' },
    {
      sourceExerciseId: 'first',
      point: { onerepmax: 100, totalonerepmax: 200, relative_own_weight: 1.25, totalHss: 3 },
    },
  ])
  expect(bestOf('50')).toMatchObject([{ sourceExerciseId: '2024-03-01' }])
})

test.each([
  ['a warm-up', { rir: 10 }, {}],
  ['an easier workout', {}, { activeProgramSession: { phase: 'deload' } }],
])('%s is no performance: its weight is not drawn, and the history lists it', (_, set, day) => {
  const exercises = [setOn('2024-03-01'), setOn('2024-03-31', { load: kg(20), ...set })]
  const daysById = new Map([...input.daysById, ['2024-03-31', detailedDay(day)]])
  expect(buildLocalDrillInsights({ ...input, exercises, daysById })).toMatchObject({
    graphPoints: [{ date: '2024-W09' }],
    repWeights: [50],
    historyGroups: [{ date: '2024-03-31' }, { date: '2024-03-01' }],
  })
})

test('the fastest run speaks for its workout', () => {
  const runs = [0, 360, 300, 330].map((second, index) =>
    setOn('2024-03-01', { id: `run-${index}`, repetitions: null, load: null, meter: 1000, second }),
  )
  expect(deriveLocalDrillInsights({ ...input, exercises: runs }).observations).toMatchObject([
    { sourceExerciseId: 'run-2', point: { total_sec_per_meter: 0.3 } },
  ])
})

test('a calisthenics drill is filed under its added load', () => {
  const drill = { ...input.drill, calisthenics: true }
  expect(buildLocalDrillInsights({ ...input, drill, params: { perWeight: '10' } })).toMatchObject({
    repWeights: [0, 10],
    graphPoints: [{ date: '2024-W09' }],
  })
})

test('the history lists days newest first, each with its note and its sets in order', () => {
  const { historyGroups } = flattenInsights(deriveLocalDrillInsights(input)) ?? {}
  expect(historyGroups).toMatchObject([
    { date: '2024-04-01' },
    { note: 'Grip', totalHss: 3, exercises: [{ id: 'first' }, { id: 'second' }] },
    { date: '2024-03-02' },
    { date: '2024-03-01' },
  ])
})

test('of two workouts on one date, the one that began later is the more recent, whichever was written down first', () => {
  const daysById = new Map([
    ['evening', { ...detailedDay(), startedAt: '2024-03-01T18:00:00.000Z' }],
    ['morning', { ...detailedDay(), startedAt: '2024-03-01T08:00:00.000Z' }],
  ])
  const setsInOrder = (...dayIds: string[]) =>
    dayIds.map((dayId, minute) =>
      daySet({ id: dayId, dayId, date: '2024-03-01', registered: `2024-03-09T08:0${minute}:00.000Z` }),
    )
  for (const sets of [setsInOrder('morning', 'evening'), setsInOrder('evening', 'morning')]) {
    const { observations, insights } = deriveLocalDrillInsights({
      ...input,
      exercises: sets,
      daysById,
      params: { perType: 'session' },
    })
    expect(observations.map(({ key }) => key)).toEqual(['morning', 'evening'])
    expect(insights.historyGroups.map(({ dayId }) => dayId)).toEqual(['evening', 'morning'])
  }
})

test('a day without an own weight fails the build, also outside the period', () => {
  const daysById = new Map([...input.daysById, ['2024-04-01', {}]])
  expect(() => buildLocalDrillInsights({ ...input, daysById })).toThrow('Day 2024-04-01: invalid ownWeight')
})

test('a request key gives its params back, to its own drill only', () => {
  const params = { perType: 'month', perPeriod: '90', perWeight: '22.5', endDate: '2024-03-31' } as const
  expect(insightRequestKey(12)).toBe('12:week:all:all::')
  expect(parseInsightRequestKey(12, insightRequestKey(12, params))).toStrictEqual(params)
  expect([parseInsightRequestKey(1, insightRequestKey(12)), parseInsightRequestKey(12, '12:week:all')]).toEqual([
    null,
    null,
  ])
})
