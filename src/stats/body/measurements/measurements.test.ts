import { expect, test } from 'vitest'
import { failLargeCache } from '@/services/queues/queue-journal.fixture'
import { startWithEmptyQueues } from '@/training-log/days/day-queue.fixture'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { placeTrendPoints } from './measurement-trend'
import { useHeightForm } from './use-height-form'

startWithEmptyQueues()

test('the trend ends on the right with the newest of twelve', () => {
  const newestFirst = Array.from({ length: 20 }, (_, age) => 100 - age)
  const points = placeTrendPoints(newestFirst)
  expect([points.length, points[0], points.at(-1)]).toEqual([12, { x: 8, y: 124 }, { x: 312, y: 12 }])
  expect(placeTrendPoints([80, 80]).map(({ y }) => y)).toEqual([12, 12])
})

test('a height that no body has, or that cannot be stored, stays in its sheet, and a failure is told', async () => {
  const log = useTrainingLogStore()
  await log.saveUserProfile({ bodyVariant: 'male', birthYear: 1990, height: 180 }).localPersistence
  let closings = 0
  const form = useHeightForm(() => closings++)
  form.begin()
  form.entered.value = 1.81
  await form.save()
  expect([form.accepted.value, closings, form.height.value]).toEqual([null, 0, 180])

  failLargeCache('put')
  form.entered.value = 181
  await form.save()
  expect([closings, form.height.value, form.hasFailed.value]).toEqual([0, 180, true])
})
