import { afterEach, expect, test, vi } from 'vitest'
import { openAt } from '@/shell/navigation/navigation.fixture'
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
