import { afterEach, expect, test, vi } from 'vitest'
import { effectScope } from 'vue'
import { useEasedNumber } from './use-eased-number'

afterEach(() => void vi.useRealTimers())

test('an eased number slows down towards its target, and stops with its owner', () => {
  vi.useFakeTimers()
  const scope = effectScope()
  scope.run(() => {
    const { value, easeTo } = useEasedNumber(850)
    easeTo(70, 40)
    vi.advanceTimersByTime(430)
    expect(value.value).toBeCloseTo(66, 0)
  })
  scope.stop()
  expect(vi.getTimerCount()).toBe(0)
})
