import { beforeEach, expect, test, vi } from 'vitest'
import { nextTick } from 'vue'
import { isoToZonedDateTime } from '@/domain/time/zoned-date-times'
import { detailedDay } from '@/domain/training-days/training-day.fixture'
import { validateBodyweightKg } from '@/domain/units/body-weight'
import { deviceTimeZone } from '@/services/device-time-zone'
import { startWithEmptyQueues } from '@/training-log/days/day-queue.fixture'
import { useBodyMetricsStore } from '@/training-log/health/body-metrics-store'
import { saveUserProfile } from '@/training-log/profile/save-profile'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { startBackend } from '../../../tests/support/backend'
import { useBodyweightLog } from './use-bodyweight-log'

startWithEmptyQueues()
beforeEach(() => void vi.spyOn(console, 'error').mockImplementation(() => {}))

function opened(context: Partial<Parameters<typeof useBodyweightLog>[0]> = {}) {
  const form = useBodyweightLog({ contextDayId: null, initialMeasuredAt: null, initialValueKg: null, ...context })
  form.preset()
  return form
}

function saved(weight: number, form = opened()) {
  form.weight.value = weight
  return form.save()
}

test('pounds are kept as they were typed, and the profile gets them on a tenth of a kilogram', async () => {
  saveUserProfile(useTrainingLogStore().sharedState(), {
    bodyVariant: 'male',
    birthYear: 1990,
    preferredWeightUnit: 'lb',
  })

  expect(await saved(151.6)).toBe(68.8)
  expect(useBodyMetricsStore().entriesForMetric('bodyweight')[0]?.value).toEqual({ value: 151.6, unit: 'lb' })
  expect(validateBodyweightKg(useTrainingLogStore().userProfile?.ownWeight)).toBe(68.8)
  expect(opened().weight.value).toBe(151.6)
})

test('typed kilograms stay kilograms when another phone changes the unit meanwhile', async () => {
  const form = opened()
  saveUserProfile(useTrainingLogStore().sharedState(), {
    bodyVariant: 'male',
    birthYear: 1990,
    preferredWeightUnit: 'lb',
  })

  expect(await saved(84, form)).toBe(84)
})

test.each([2.9, 817])('%d kg is refused', async (weight) => {
  const form = opened()

  expect([await saved(weight, form), form.hasFailed.value, form.isFirstLog.value]).toEqual([null, true, true])
})

test('a weighing entered afterwards leaves the profile its newest weight', async () => {
  await saved(80)
  await saved(85, opened({ initialMeasuredAt: '2020-01-01T08:00:00Z' }))

  expect(useBodyMetricsStore().entriesForMetric('bodyweight')[1]?.measuredAt).toBe('2020-01-01T08:00:00.000Z')
  expect(useTrainingLogStore().currentOwnWeight).toBe(80)
})

test('a weighing is dated as it is saved, also when the form stayed open over night, unless a time was chosen', async () => {
  const [untouched, dated] = [opened(), opened()]
  dated.details.date = '2020-01-01'
  const morningMs = Date.now() + 86_400_000
  const clock = vi.spyOn(Date, 'now').mockReturnValue(morningMs)
  dispatchEvent(new Event('focus'))
  await nextTick()
  clock.mockRestore()

  expect(untouched.details).toMatchObject(isoToZonedDateTime(morningMs, deviceTimeZone()))
  expect(dated.details.date).toBe('2020-01-01')
})

test("a workout's weight goes to its day and comes back with its note; an unknown day fails", async () => {
  const log = useTrainingLogStore()
  log.mergeFetchedDays([detailedDay()])
  // As a workout of a phone whose clock is fast.
  const initialMeasuredAt = new Date(Date.now() + 120_000).toISOString()
  const form = opened({ contextDayId: 'day-1', initialValueKg: 80, initialMeasuredAt })
  form.details.note = ' After lunch '
  await saved(82.4, form)

  const reopened = opened({ contextDayId: 'day-1', initialValueKg: 80 })
  expect([log.getDayById('day-1')?.ownWeight.value, reopened.weight.value, reopened.details.note]).toEqual([
    82.4,
    82.4,
    'After lunch',
  ])

  const unknown = opened({ contextDayId: 'gone' })
  expect([await saved(80, unknown), unknown.hasFailed.value, unknown.isSaving.value]).toEqual([null, true, false])
})

test('a weight logged offline with a double tap reaches the backend once', async () => {
  const backend = await startBackend()
  const { credential } = backend.signIn()
  const online = vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(false)
  const form = opened()
  expect(await Promise.all([saved(82.4, form), form.save()])).toEqual([82.4, null])

  online.mockRestore()
  await useBodyMetricsStore().retryPendingMutations(credential)
  await useBodyMetricsStore().retryPendingMutations(credential)
  expect(backend.requestedPaths.filter((path) => path.includes('body_metric'))).toHaveLength(1)
})
