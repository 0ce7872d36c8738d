/*
 * Runs the graph's composable on filled stores: three trained days, a small catalogue and the
 * shared filter. Each row of the table sets a metric and a muscle key, then checks the values over
 * time, oldest first, and the ids of the ranked muscle groups.
 */
import { expect, test, vi } from 'vitest'
import { shiftIsoDate } from '@/domain/basics/calendar-dates'
import { buildTestDrill, muscleRow, testMuscleGroups, testMuscleIds } from '@/domain/catalog/catalog.fixture'
import { kgLoad } from '@/domain/sets/logged-set.fixture'
import { daySet, detailedDay } from '@/domain/training-days/training-day.fixture'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { useTrainingStatsFilterStore } from '@/widgets/statistics/training-stats-filter-store'
import type { GraphMetric } from './graph-metrics'
import { useTrainingGraph } from './use-training-graph'

const { chest, triceps, lats } = testMuscleIds
const today = '2026-06-30'

/** A set of ten with drill 1, and one with a drill that the catalogue lacks. */
function trainedDay(age: number, kg: number) {
  const [dayId, date] = [`day-${age}`, shiftIsoDate(today, -age)]
  const exercises = [1, 9].map((drillId) => daySet({ id: `${age}-${drillId}`, dayId, date, drillId, load: kgLoad(kg) }))
  // Chest stands under its key and lats under its id, so both ways of finding a group's score are
  // tried.
  const muscleScoresRaw = { _v2: { muscles: { chest: { sessionHss: kg }, [lats]: { sessionHss: 1 } } } }
  return detailedDay({ dayId, date, exercises, muscleScoresRaw })
}

// Without a muscle, the drill that the catalogue lacks counts too: 2 × 10 × 100 kg = 2000. For
// triceps only drill 1 counts, by half: 10 × 100 × 0.5 = 500.
test.each<[GraphMetric, string | null, number[], number[]]>([
  ['volume', null, [1000, 2000], [chest, triceps]],
  ['volume', 'triceps', [250, 500], [triceps]],
  ['volume', 'unknown', [], []],
  ['muscle-score', null, [51, 101], [chest, lats]],
  ['muscle-score', 'chest', [50, 100], [chest]],
  // A group without a key is chosen by its id.
  ['muscle-score', String(lats), [1, 1], [lats]],
])('%s of %s', (metric, muscleKey, values, ranked) => {
  vi.setSystemTime(`${today}T12:00:00`)
  const catalog = useCatalogStore()
  catalog.muscleGroups = testMuscleGroups.map((group) => (group.id === lats ? { ...group, muscleKey: null } : group))
  catalog.drills = [buildTestDrill({ id: 1, muscleGroups: [muscleRow(chest), muscleRow(triceps, 50)] })]
  // The day 30 days back lies just outside the range of 30, so its 999 must show up in no value.
  useTrainingLogStore().days = [trainedDay(1, 100), trainedDay(20, 50), trainedDay(30, 999)]
  const filters = useTrainingStatsFilterStore()
  filters.selectedMuscleKey = muscleKey
  filters.setRange('30')

  const { points, ranking, needsYear } = useTrainingGraph(() => metric)
  expect(points.value.map(({ value }) => value)).toEqual(values)
  expect(ranking.value.map(({ group }) => group.id)).toEqual(ranked)
  expect(needsYear.value).toBe(false)
  vi.useRealTimers()
})
