import './device-globals'
import { createPinia, setActivePinia } from 'pinia'
import { buildTestDrill, muscleRow } from '@/domain/catalog/catalog.fixture'
import { muscleGroup } from '@/domain/muscles/muscles.fixture'
import { kgLoad } from '@/domain/sets/logged-set.fixture'
import { daySet, detailedDay } from '@/domain/training-days/training-day.fixture'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { addExercise } from '@/training-log/sets/log-set'
import { applyPendingExerciseMutationsOverlay } from '@/training-log/sets/queue/set-overlay'
import { editDay } from '@/training-log/store/day-edits'
import { installDays, putDay } from '@/training-log/store/day-list'
import { rebuildIndexesFromDays } from '@/training-log/store/set-indexes'
import { findSet } from '@/training-log/store/set-lookups'
import { createTrainingLogState, type TrainingLogState } from '@/training-log/store/training-log-state'
import { type Figure, percentile, timed } from './figures'
import { dayCount, drillCount, referenceDay, stapleCount } from './reference-days'

/** Logs a workout offline, and lays it over the backend's empty copy of its day. */
async function measureOfflineWorkout(state: TrainingLogState): Promise<Figure[]> {
  setActivePinia(createPinia())
  const catalog = useCatalogStore()
  catalog.muscleGroups = [muscleGroup(1, 'chest')]
  catalog.drills = Array.from({ length: drillCount }, (_, index) =>
    buildTestDrill({ id: index + 1, muscleGroups: [muscleRow(1)] }),
  )
  const emptyDay = () => putDay(state, detailedDay({ dayId: 'today', date: '2026-03-30' }))
  emptyDay()

  const durations: number[] = []
  for (let count = 0; count < 60; count++) {
    const set = { dayId: 'today', drillId: 1 + (count % stapleCount), sourceExerciseInstanceId: 'free' }
    const start = performance.now()
    const stored = addExercise(state, { ...set, repetitions: 8, load: kgLoad(60), rir: 2 })
    durations.push(performance.now() - start)
    if (!(await stored)) throw new Error('The set was not logged')
  }
  return [
    { name: 'logging a set, until it is in the store', value: percentile(durations, 0.5), goal: 5, unit: 'ms' },
    timed('laying 60 offline sets over their day', 50, () => {
      emptyDay()
      applyPendingExerciseMutationsOverlay(state)
    }),
  ]
}

export async function measure(): Promise<Figure[]> {
  const state = createTrainingLogState()
  const days = Array.from({ length: dayCount }, (_, age) => referenceDay(age))
  let logged = 0
  const fileSet = () =>
    editDay(state, 'day-0', (day) =>
      day.exercises.push(daySet({ id: `new-${logged++}`, dayId: day.dayId, date: day.date })),
    )

  return [
    timed('installing 1,500 days with 20,000 sets', 50, () => installDays(state, days, 'drop'), 1),
    timed('building the set indexes, the first time', 100, () => rebuildIndexesFromDays(state), 1),
    timed('building the set indexes again', 100, () => rebuildIndexesFromDays(state)),
    timed('filing a new set in its day and the indexes', 5, fileSet),
    timed('looking through all sets for an id', 1, () => findSet(state, 'unknown')),
    ...(await measureOfflineWorkout(state)),
  ]
}
