/*
 * Tests the two rankings of exercises, by amount of training and by progress in strength, on a
 * shared catalogue and a fixed date. Several tests also hold the progress list against the
 * development picked for the overview, since both must tell the same number.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { ref } from 'vue'
import { shiftIsoDate } from '@/domain/basics/calendar-dates'
import { buildTestDrill, muscleRow, testMuscleGroups, testMuscleIds } from '@/domain/catalog/catalog.fixture'
import { kgLoad } from '@/domain/sets/logged-set.fixture'
import { pickBestDevelopment } from '@/domain/statistics/strength-progress'
import { daySet, detailedDay } from '@/domain/training-days/training-day.fixture'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { useTrainingStatsFilterStore } from '@/widgets/statistics/training-stats-filter-store'
import { useWorksChosenMuscle } from '../shared/use-works-chosen-muscle'
import { useExerciseProgressRows } from './use-exercise-progress-rows'
import { useMostTrainedExercises } from './use-most-trained-exercises'

const { chest, lats } = testMuscleIds
const today = '2026-06-30'

/** A workout of each of the drills that long ago. */
function trainedDay(age: number, drillIds: readonly number[], kg = 100) {
  const date = shiftIsoDate(today, -age)
  const sets = drillIds.map((drillId) =>
    daySet({ id: `${age}-${drillId}`, dayId: date, date, drillId, load: kgLoad(kg) }),
  )
  // The date doubles as the day's id, so each date stands for one workout.
  return detailedDay({ dayId: date, date, exercises: sets })
}

beforeEach(() => {
  vi.setSystemTime(`${today}T12:00:00`)
  const catalog = useCatalogStore()
  // Lats loses its key, which leaves its id as the only way to choose it.
  catalog.muscleGroups = testMuscleGroups.map((group) => (group.id === lats ? { ...group, muscleKey: null } : group))
  catalog.drills = [
    buildTestDrill({ id: 1, label: 'Row', muscleGroups: [muscleRow(lats)] }),
    buildTestDrill({ id: 2, label: 'Press', muscleGroups: [muscleRow(chest), muscleRow(lats, 0)] }),
    buildTestDrill({ id: 3, label: 'Press', muscleGroups: [muscleRow(chest)] }),
    buildTestDrill({ id: 4, label: 'Bench press', muscleGroups: [muscleRow(chest)] }),
  ]
  // Vitest runs a function returned from here after each test, so the real clock comes back even
  // when a test fails.
  return () => void vi.useRealTimers()
})

// Drill 3 leads with two sets a workout, and the other three tie and follow by label: Bench press,
// Press, Row. Drill 2 lists lats with a share of 0, so choosing lats leaves only drill 1.
test.each([
  [null, [3, 4, 2, 1]],
  ['chest', [3, 4, 2]],
  // A group without a key is chosen by its id.
  [String(lats), [1]],
  ['unknown', []],
])('with the muscle %s both rankings hold the exercises %j', (muscleKey, expected) => {
  const filters = useTrainingStatsFilterStore()
  filters.selectedMuscleKey = muscleKey
  // Drill 9 isn't in the catalogue and must be missing from both lists.
  useTrainingLogStore().days = [1, 10, 100, 110].map((age) => trainedDay(age, [1, 2, 3, 3, 4, 9]))

  const worksMuscle = useWorksChosenMuscle()
  const mostTrained = useMostTrainedExercises(filters.includesDate, (drill) => worksMuscle.value(drill))
  expect(mostTrained.value.map(({ drill }) => drill.id)).toEqual(expected)
  // The load never changes, so no exercise is ahead in progress and the rows are expected by id.
  expect(useExerciseProgressRows().rows.value.map(({ drill }) => drill.id)).toEqual(expected.toSorted())
})

test('who began within the period has the progress that the overview tells of', () => {
  const log = useTrainingLogStore()
  // The loads rise towards today: 70, 80, 90 and 100 kg. The later two average 95 and the earlier
  // two 75, about 27% more, which clears the 20 asked for below.
  log.days = [2, 5, 12, 20].map((age, index) => trainedDay(age, [3], 100 - 10 * index))
  const [row] = useExerciseProgressRows().rows.value
  const best = pickBestDevelopment(log.days, today, () => true)
  // A period of null days means that the young history was compared as a whole.
  expect([row?.increasePercent, best?.periodDays]).toEqual([best?.progress.increasePercent, null])
  expect(row?.increasePercent).toBeGreaterThan(20)
})

test('after a break, and with a muscle chosen, the list begins with what its card has shown', () => {
  const filters = useTrainingStatsFilterStore()
  filters.setRange('90')
  // Drill 1 works lats, not chest. It is still expected, because a headline period given to the
  // list sets the chosen muscle aside.
  filters.selectedMuscleKey = 'chest'
  const log = useTrainingLogStore()
  log.days = [70, 80, 170, 180, 400].map((age, index) => trainedDay(age, [1], 100 - 10 * index))
  const best = pickBestDevelopment(log.days, today, () => true)
  const { rows, halves } = useExerciseProgressRows(ref(best?.window ?? null))
  expect(rows.value[0]?.increasePercent).toBeCloseTo(best?.progress.increasePercent ?? 0)
  // The window ends with the last workout, 70 days ago, and not today.
  expect(halves.value?.recentEnd).toBe(shiftIsoDate(today, -70))
})

// For "all" the age of the first workout decides, and the limit lies between 1000 and 1100 days.
// With "30" the period stays short however old the history is.
test.each([
  ['all', 1000, true],
  ['all', 1100, false],
  ['all', 10, true],
  ['30', 1100, true],
])('the period "%s" of a history of %d days can be compared: %s', (range, age, isSupported) => {
  useTrainingStatsFilterStore().setRange(range)
  useTrainingLogStore().days = [trainedDay(1, [1]), trainedDay(age, [1])]
  expect(useExerciseProgressRows().halves.value !== null).toBe(isSupported)
})
