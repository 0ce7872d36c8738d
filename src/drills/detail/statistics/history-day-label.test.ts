/*
 * Checks the labels against a clock held at noon on 20 March 2026, with the year asked for.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { formatHistoryDayLabel } from './history-day-label'

afterEach(() => vi.useRealTimers())

test.each([
  ['2026-03-20', /^Today$/],
  ['2026-03-15', /^Sunday$/],
  ['2026-03-14', /^Saturday.*March.*2026$/],
  ['soon', /^soon$/],
])('%s', (date, label) => {
  // Only `Date` is faked, so timers keep running.
  vi.useFakeTimers({ now: new Date(2026, 2, 20, 12), toFake: ['Date'] })
  expect(formatHistoryDayLabel(date, true)).toMatch(label)
})
