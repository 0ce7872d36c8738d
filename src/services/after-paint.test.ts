/*
 * Runs the reading and idle paths of background work against a hold on fake timers, once ended by
 * its release and once by the time limit.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { holdBackgroundWork, untilNothingIsHeld, whenIdle } from './after-paint'

afterEach(() => vi.useRealTimers())

test.each([
  ['its release', 100],
  ['two seconds, if nobody releases it', 2000],
])('held work goes on after %s', async (_, heldMs) => {
  vi.useFakeTimers()
  const work: string[] = []
  const release = holdBackgroundWork()
  void untilNothingIsHeld().then(() => work.push('reading'))
  whenIdle(() => work.push('preloading'))

  // A millisecond before the end nothing may have run.
  await vi.advanceTimersByTimeAsync(heldMs - 1)
  expect(work).toEqual([])
  if (heldMs < 2000) release()
  await vi.advanceTimersByTimeAsync(1000)
  expect(work).toEqual(['reading', 'preloading'])
})
