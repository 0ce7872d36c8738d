/*
 * Plays two browser tabs that share local storage but hold separate copies of the module. The
 * server's time is nine hours behind the device's, 12:00 against 21:00, so a lead of nine hours is
 * noted.
 */
import { expect, onTestFinished, test, vi } from 'vitest'
import { millisecondsPerHour } from '@/domain/basics/calendar-dates'

/** The module as another tab of the browser has it. */
async function openTab() {
  // Clearing the module registry gives each import its own in-memory lead; without it both tabs
  // would be one.
  vi.resetModules()
  return import('./server-clock')
}

// Moving the clock back nine hours puts it before the moment of noting, and 24 hours is just past
// the limit, so neither lead counts.
test.each([
  ['every tab goes by it', 1, -9],
  ['it is forgotten once the clock has been put right', -9, 0],
  ['it is not believed for ever', 24, 0],
])('after the server has told one tab that the clock is fast, %s', async (_, hoursLater, expectedHours) => {
  vi.useFakeTimers({ now: Date.parse('2026-03-02T21:00:00.000Z') })
  onTestFinished(() => void vi.useRealTimers())
  const first = await openTab()
  const second = await openTab()
  first.noteServerTime('2026-03-02T12:00:00.000Z')

  vi.setSystemTime(Date.now() + hoursLater * millisecondsPerHour)
  const expected = Date.now() + expectedHours * millisecondsPerHour
  expect([first.serverNowMs(), second.serverNowMs()]).toEqual([expected, expected])
})

test('a tab that has heard of it long ago goes by what another tab has heard since', async () => {
  vi.useFakeTimers({ now: Date.parse('2026-03-02T21:00:00.000Z') })
  onTestFinished(() => void vi.useRealTimers())
  const first = await openTab()
  const second = await openTab()
  first.noteServerTime('2026-03-02T12:00:00.000Z')
  // The first tab's own lead is now 48 hours old and has expired.
  vi.setSystemTime('2026-03-04T21:00:00.000Z')
  second.noteServerTime('2026-03-04T12:00:00.000Z')
  expect(new Date(first.serverNowMs()).toJSON()).toBe('2026-03-04T12:00:00.000Z')
})
