import { expect, test } from 'vitest'
import type { LoggedSet } from '@/domain/sets/logged-set'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { daySet, detailedDay, summaryDay } from '@/domain/training-days/training-day.fixture'
import { dayCardMetricSummary } from './day-card-metrics'
import { dayCardTiles, dayDurationText } from './day-card-texts'

const noCounts = { durationMinutes: null, exerciseCount: 0, workSetCount: 0, warmupSetCount: 0 }
const failed = daySet({ optimisticSyncStatus: 'failed' })
const withSets = (exercises: LoggedSet[], changes: Partial<TrainingDay> = {}) => ({
  ...detailedDay(),
  cardMetrics: noCounts,
  exercises,
  ...changes,
})
const timing = { startedAt: '2026-03-10T10:00:00.000Z', endedAt: '2026-03-10T10:50:59.000Z' }
const tilesOf = (day: TrainingDay) =>
  dayCardTiles(dayCardMetricSummary(day)).map(({ label, text, isWide }) => [label, text, isWide])

test.each([
  ['no sets', withSets([]), 'Not started'],
  ['a running workout', withSets([daySet()], timing), 'In progress'],
  ['one that has lost its sets', withSets([], { ...timing, closedAt: timing.endedAt }), '50 min'],
  ['an ended one', withSets([daySet()], { ...timing, closedAt: timing.endedAt }), '50 min'],
  ['one that was written down afterwards', withSets([daySet()], { entryMode: 'historical' }), null],
])('the duration of %s', (_, day, text) => {
  expect(dayDurationText(day)).toBe(text)
})

test('the lifted weight comes from the sets, and from the backend where those are not on the device', () => {
  expect(tilesOf(withSets([daySet(), daySet({ drillId: 2 }), failed]))).toEqual([
    ['Strength', '2 exercises · 2 sets · 1 tonne', true],
  ])
  const cardMetrics = { ...noCounts, exerciseCount: 1, workSetCount: 3, strengthExerciseCount: 1 }
  const daySummary = { metrics: [{ key: 'total_load_kg', value: 3450 }] }
  expect(tilesOf(summaryDay({ cardMetrics, daySummary }))[0]?.[1]).toBe('1 exercise · 3 sets · 3.45 tonnes')
})

test('activity has a tile for each kind, from the sets or else from the stored figures', () => {
  const rounds = [daySet({ unitId: 5, second: 45 }), daySet({ unitId: 2, minute: 65 })]
  expect(tilesOf(withSets(rounds))).toEqual([
    ['Sets', '2', true],
    ['Cardio', '1 h 5 min', false],
    ['Static work', '45 s', false],
  ])
  const plank = daySet({ drillId: 2, unitId: 5, minute: 1, load: null })
  const pushUps = daySet({ drillId: 3, unitId: 4, load: null })
  expect(tilesOf(withSets([daySet(), plank, pushUps]))).toEqual([
    ['Strength', '2 exercises · 2 sets · 500 kg', true],
    ['Static work', '1 min', true],
  ])
  const cardMetrics = { ...noCounts, activityDurationSeconds: { 2: 90 } }
  expect(tilesOf({ ...summaryDay(), cardMetrics })).toEqual([['Cardio', '1 min 30 s', true]])
})
