/*
 * Tests the trend's points, the height form and the circumference form on top of the stores, which
 * start with empty queues. A form is driven as its sheet would drive it: fields are set, `save` or
 * `remove` is awaited, and the outcome is read from the store or the form's refs. Circumferences
 * are read through `readCircumferences`, so their order and changes are checked along with their
 * values.
 */
import { expect, test } from 'vitest'
import { failLargeCache } from '@/services/queues/queue-journal.fixture'
import { startWithEmptyQueues } from '@/training-log/days/day-queue.fixture'
import { useBodyMetricsStore } from '@/training-log/health/body-metrics-store'
import { saveUserProfile } from '@/training-log/profile/save-profile'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { readCircumferences } from '../measured-entry'
import { placeTrendPoints } from './measurement-trend'
import { useHeightForm } from './use-height-form'
import { useMeasurementForm } from './use-measurement-form'

startWithEmptyQueues()

test('the trend ends on the right with the newest of twelve', () => {
  const newestFirst = Array.from({ length: 20 }, (_, age) => 100 - age)
  const points = placeTrendPoints(newestFirst)
  // Of 100 down to 81, the newest twelve are 100 to 89. The lowest, 89, stands at the left on y
  // 124, and 100 at the right on y 12.
  expect([points.length, points[0], points.at(-1)]).toEqual([12, { x: 8, y: 124 }, { x: 312, y: 12 }])
  expect(placeTrendPoints([80, 80]).map(({ y }) => y)).toEqual([12, 12])
})

test('a height that no body has, or that cannot be stored, stays in its sheet, and a failure is told', async () => {
  const log = useTrainingLogStore()
  await saveUserProfile(log.sharedState(), { bodyVariant: 'male', birthYear: 1990, height: 180 }).localPersistence
  let closings = 0
  const form = useHeightForm(() => closings++)
  form.begin()
  // Outside `heightRange`, so `save` returns before it stores anything or touches `hasFailed`.
  form.entered.value = 1.81
  await form.save()
  expect([closings, form.height.value]).toEqual([0, 180])

  failLargeCache('put')
  form.entered.value = 181
  await form.save()
  expect([closings, form.height.value, form.hasFailed.value]).toEqual([0, 180, true])
})

test('a wrong circumference is corrected, with its date, or deleted; one that is still to come is refused', async () => {
  const waists = () => readCircumferences(useBodyMetricsStore().entriesForMetric('waist'))
  const listed = () => waists().map(({ cm, change, entry }) => [cm, change, entry.measuredAt.slice(0, 10)])
  const measure = async (index: number | null, cm: number, date: string) => {
    const form = useMeasurementForm('waist', index === null ? null : (waists()[index] ?? null), () => {})
    form.entered.value = cm
    form.details.date = date
    await form.save()
    return form
  }
  await measure(null, 84, '2025-03-01')
  // Above the 300 of `girthRangeCm`, so it never reaches the list below.
  await measure(null, 842, '2025-03-08')
  // Entered last but dated a year earlier, so it is listed second, and 84 changes by 84 - 85 = -1.
  await measure(null, 85, '2024-03-08')
  expect((await measure(null, 83, '2999-03-08')).isAhead.value).toBe(true)
  expect(listed()).toEqual([
    [84, -1, '2025-03-01'],
    [85, null, '2024-03-08'],
  ])

  // Index 1 is the 85 of 2024. Its new date makes it the newest, so both changes are worked out
  // anew: 85.5 - 84 = 1.5, and 84 has nothing before it.
  await measure(1, 85.5, '2025-03-08')
  expect(listed()).toEqual([
    [85.5, 1.5, '2025-03-08'],
    [84, null, '2025-03-01'],
  ])
  // Saving the same values again gives a form bound to this entry, and `remove` goes by the id
  // that form was opened with.
  await (await measure(0, 85.5, '2025-03-08')).remove()
  expect(listed()).toEqual([[84, null, '2025-03-01']])
})
