import { expect, test } from 'vitest'
import type { AddExerciseRequest } from '@/domain/api/set-wire'
import { ApiClient } from '@/services/api/api-client'
import { useDrillRecords } from '@/training-log/records/use-drill-records'
import { bench, dayPayload, kg, setPayload } from '../backend/training.fixture'
import { startGym, stopTimers, syncUntilSettled } from './device.fixture'

const pushUp = { drillId: 9_001_000_501, load: null }
const assistedPullUp = { drillId: 9_001_003_102, load: null }

/** By the lifter's weight on that day. */
const workouts: [day: number, ownWeightKg: number, sets: Partial<AddExerciseRequest>[]][] = [
  [1, 80, [{}, { ...pushUp, repetitions: 9 }, { ...assistedPullUp, assistanceLoad: kg(20) }]],
  [
    4,
    84,
    [
      { load: kg(105), repetitions: 5 },
      { load: kg(105), repetitions: 5 },
      { ...pushUp, repetitions: 9 },
      { ...pushUp, repetitions: 5, addonLoad: kg(5) },
      { ...assistedPullUp, assistanceLoad: kg(20) },
      { ...assistedPullUp, assistanceLoad: kg(0), repetitions: 4 },
    ],
  ],
  // Written down after the one above.
  [
    2,
    82,
    [
      { load: kg(102), repetitions: 6 },
      { rir: 10, load: kg(200) },
    ],
  ],
]

test('what waits to be sent is a record by the same rule as it will be for the backend', async () => {
  const gym = await startGym()
  stopTimers()
  const app = await gym.openSynced()
  gym.setOnline(false)
  for (const [day, ownWeightKg, sets] of workouts) {
    app.log.queuePendingDayCreate(dayPayload(day, { ownWeight: kg(ownWeightKg) }))
    for (const [index, fields] of sets.entries()) await app.log.addExercise(setPayload(day, index + 1, fields))
  }
  const { runtimes, isRecord } = useDrillRecords()
  const unsent = Object.fromEntries(runtimes.value.map(({ drillId, frontier }) => [drillId, frontier]))
  const listRecords = () => app.log.days.flatMap((day) => day.exercises.filter(isRecord).map(({ id }) => id))
  const unsentRecords = listRecords()

  gym.setOnline(true)
  await syncUntilSettled(app)
  const { drill_records } = await ApiClient.fetchAll(gym.lifter.credential, { includeDrillRecords: 'true' })
  expect(unsent).toEqual(drill_records)
  expect(unsentRecords).toEqual(listRecords())
  expect(unsentRecords).toEqual(['d4-1', 'd4-4', 'd4-6', 'd2-1'])
  expect(drill_records?.[bench]).toHaveLength(3)
})
