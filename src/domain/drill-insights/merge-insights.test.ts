import { expect, test } from 'vitest'
import { daySet } from '../training-days/training-day.fixture'
import { buildLocalDrillInsights } from './local-drill-insights'
import { mergeDrillInsights } from './merge-insights'

const record = { dayId: 'd1', date: '2026-03-01', reps: 5, weight: 100, oneRm: 115 }

function insightsOfDays(days: number[], repetitions: number, note?: string) {
  const day = { ownWeight: { value: 80, unit: 'kg' as const }, drillNotes: note ? { 1: note } : undefined }
  const insights = buildLocalDrillInsights({
    drill: { id: 1, unitId: 1, calisthenics: false },
    exercises: days.map((n) => daySet({ id: `s${n}`, dayId: `d${n}`, date: `2026-03-0${n}`, repetitions })),
    daysById: new Map(days.map((n) => [`d${n}`, day])),
    params: {},
    recordRuntime: null,
    today: '2026-04-01',
  })
  return { ...insights, topOneRepMax: [record] }
}

test('the device’s day takes the place of the backend’s, and keeps its note', () => {
  const merged = mergeDrillInsights(insightsOfDays([1, 3], 5, 'Seat 4'), insightsOfDays([3, 4, 5], 8))
  expect(merged.historyGroups.map(({ dayId, note, exercises }) => [dayId, note, exercises[0]?.repetitions])).toEqual([
    ['d5', null, 8],
    ['d4', null, 8],
    ['d3', 'Seat 4', 8],
    ['d1', 'Seat 4', 5],
  ])
  expect(merged).toMatchObject({ countSets: 3, topOneRepMax: [record] })
})

test('a day that the backend numbers is the device’s day of the same text', () => {
  const server = insightsOfDays([1], 5)
  const local = insightsOfDays([1], 8)
  const numbered = server.historyGroups.map((group) => ({ ...group, dayId: 7 as unknown as string }))
  const named = local.historyGroups.map((group) => ({ ...group, dayId: '7' }))
  const merged = mergeDrillInsights({ ...server, historyGroups: numbered }, { ...local, historyGroups: named })
  expect(merged.historyGroups.map(({ exercises }) => exercises[0]?.repetitions)).toEqual([8])
})

test('there are no records until the backend has answered', () => {
  expect(mergeDrillInsights(null, insightsOfDays([1], 5)).topOneRepMax).toEqual([])
})
