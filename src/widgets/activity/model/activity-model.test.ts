import { beforeEach, expect, test } from 'vitest'
import { roundFixture, runFixture } from '@/domain/activity/activity.fixture'
import { buildActivityGroups, buildDailyActivityTotals } from '@/domain/activity/activity-groups'
import type { DatedSets } from '@/domain/activity/activity-types'
import { buildStrengthVolumeSummary } from '@/domain/activity/strength-volume'
import {
  buildTestDrill,
  equipmentRow,
  muscleRow,
  testEquipmentCatalog,
  testMuscleGroups,
} from '@/domain/catalog/catalog.fixture'
import { kgLoad, loggedSetFixture } from '@/domain/sets/logged-set.fixture'
import { gymLifter } from '@/planning/suggestion/daily-suggestion.fixture'
import { loadLocalCacheJson, saveLocalCacheJson } from '@/services/cache/local-cache'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { buildCategoryRows } from './activity-category-rows'
import { weeklyDrillEntries } from './activity-drill-entries'
import { involvedMusclesOfDrill } from './involved-muscles'
import { rankLandingMuscles } from './muscle-ranking'
import { useExpandedCategories } from './use-expanded-categories'

const [today, lastWeek] = ['2026-03-10', '2026-03-01']

beforeEach(() => {
  const catalog = useCatalogStore()
  catalog.muscleGroups = testMuscleGroups.map((group) => ({ ...group, visibleInMainFeedback: group.id !== 6 }))
  catalog.drills = [1, 2].map((id) => buildTestDrill({ id, muscleGroups: [muscleRow(id, 50)] }))
})

function rowsOf(...days: DatedSets[]) {
  const volume = buildStrengthVolumeSummary(days, today, new Map(), [])
  const strength = volume && { ...volume, topMuscleGroupIds: [] }
  return buildCategoryRows(buildActivityGroups(days, today), buildDailyActivityTotals(days, today), strength)
}

test('an activity that was dropped reads as a fall of 100%', () => {
  const [row] = rowsOf({ date: lastWeek, exercises: [runFixture(5000, 1800)] })

  expect(row).toMatchObject({
    primaryColumn: { currentValue: '0 s', percentTrend: null },
    secondaryColumns: [{ currentValue: '0 m', barPercent: 0 }],
    topMuscles: [],
    ariaLabel:
      'Cardio. Duration: Last 7d 0 s, Previous 7d 30 min, Trend 14d −30 min, Distance: Last 7d 0 m, Previous 7d 5,000 m, Trend 14d −5,000 m',
  })
})

test('strength comes first, and a carry leads with its load-distance', () => {
  const carry = (meter: number) => roundFixture(3, { meter, second: 30, load: kgLoad(20) })
  const [strength, carries] = rowsOf(
    { date: '2026-03-04', exercises: [carry(100), loggedSetFixture({ repetitions: 12 })] },
    { date: '2026-03-09', exercises: [carry(1)] },
  )

  expect(strength?.ariaLabel).toMatch(/^Strength\. Total volume: 1\.2 tonnes\. Last 7d: W: 1\.2 tonnes, T: 0 kg, /)
  expect(carries).toMatchObject({ primaryColumn: { currentValue: '2,020 kg·m' }, topMuscles: [{ name: 'Chest' }] })
  expect(carries?.dailyBars.map(({ heightPercent }) => heightPercent)).toEqual([100, 0, 0, 0, 0, 8, 0])
  expect(carries?.dailyBars.find(({ isLatestActive }) => isLatestActive)?.date).toBe('2026-03-09')
})

test.each([
  [
    'ordered by role, then name',
    [muscleRow(1, 10, 'secondary'), muscleRow(2), muscleRow(3)],
    ['Lats', 'Triceps', 'Chest'],
  ],
  ['a hidden one is skipped', [muscleRow(1), muscleRow(6)], ['Chest']],
  ['an unknown one empties the list', [muscleRow(1), muscleRow(99)], []],
])('the muscles of a drill: %s', (_, muscleGroups, names) => {
  expect(involvedMusclesOfDrill(buildTestDrill({ muscleGroups })).map(({ name }) => name)).toEqual(names)
})

test('a carry with two dumbbells is a total for who enters totals', () => {
  const catalog = useCatalogStore()
  catalog.equipmentCatalog = testEquipmentCatalog
  catalog.drills = [
    buildTestDrill({
      weightDisplayMode: 'per_item',
      defaultEquipmentCount: 2,
      equipmentDetails: [equipmentRow('dumbbell')],
    }),
  ]
  useTrainingLogStore().userProfile = { ...gymLifter, weightDisplayMode: 'total' }
  const exercises = [roundFixture(3, { meter: 20, load: kgLoad(40) })]
  const [carry] = weeklyDrillEntries(buildActivityGroups([{ date: today, exercises }], today))
  expect(carry?.metrics.at(-1)?.loadRows).toMatchObject([{ load: '40 kg' }])
})

test('home and the landing rank muscles by their share of the time, and an unknown drill has a name', () => {
  const exercises = [60, 300, 900].map((second, index) => roundFixture(5, { drillId: index + 1, second }))
  const entries = weeklyDrillEntries(buildActivityGroups([{ date: today, exercises }], today))

  expect(rowsOf({ date: today, exercises })).toMatchObject([{ topMuscles: [{ name: 'Triceps' }, { name: 'Chest' }] }])
  expect(entries[2]?.name).toBe('Exercise 3')
  expect(rankLandingMuscles(5, entries)).toMatchObject({
    basisLabel: 'Total time',
    muscles: [
      { name: 'Triceps', amount: '2 min 30 s' },
      { name: 'Chest', amount: '30 s' },
    ],
  })
})

test.each([
  [['cardio', 'invented', 'strength'], ['strength']],
  [{ cardio: true }, ['cardio']],
])('toggling cardio with %j stored leaves %j', (stored, after) => {
  saveLocalCacheJson('home-activity-expanded-categories', stored)
  useExpandedCategories().toggle('cardio')
  expect(loadLocalCacheJson('home-activity-expanded-categories')).toEqual(after)
})
