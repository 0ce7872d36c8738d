import { afterEach, expect, test, vi } from 'vitest'
import { isoToZonedDateTime } from '@/domain/time/zoned-date-times'
import { gymLifter } from '@/planning/suggestion/daily-suggestion.fixture'
import { deviceTimeZone } from '@/services/device-time-zone'
import { openAt } from '@/shell/navigation/navigation.fixture'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { useStartSelection } from './use-start-selection'

afterEach(() => vi.useRealTimers())

test.each([
  ["a workout that starts now is today's", {}, '2026-03-11'],
  ['a past workout keeps the date that stands in its field', { historicalEntry: true }, '2026-03-10'],
])('on a screen left open over night, %s', async (_, props, date) => {
  vi.setSystemTime('2026-03-10T20:00:00Z')
  const { setUp } = await openAt('/training')
  const { sessionDate } = setUp(() => useStartSelection(props, () => {}))
  expect(sessionDate.value).toBe('2026-03-10')

  vi.setSystemTime('2026-03-11T06:00:00Z')
  window.dispatchEvent(new Event('focus'))
  expect(sessionDate.value).toBe(date)
})

test("after a flight, a past workout's time is read by the phone's clock", async () => {
  const { setUp } = await openAt('/training')
  const log = useTrainingLogStore()
  log.userProfile = { ...gymLifter, timeZone: 'Pacific/Kiritimati' }
  const now = '2026-03-10T20:00:00.000Z'
  vi.setSystemTime(now)
  const { startTime, pastStartedAt } = setUp(() => useStartSelection({ historicalEntry: true }, () => {}))
  expect(startTime.value).toBe(isoToZonedDateTime(now, deviceTimeZone()).time)
  expect(pastStartedAt.value).toBe(now)
})
