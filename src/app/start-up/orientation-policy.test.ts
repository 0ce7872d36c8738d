import { expect, test, vi } from 'vitest'
import { createOrientationApplier } from './orientation-policy'

test('only the graph may rotate; an unchanged lock is set again when forced, or after a failure', async () => {
  const apply = vi.fn(async (_allowsRotation: boolean) => {})
  const onError = vi.fn()
  const applyFor = createOrientationApplier(apply, onError)

  void applyFor('training-home')
  void applyFor('training-lifted-volume')
  void applyFor('training-graph')
  await applyFor('training-home')
  expect(apply.mock.calls.flat()).toEqual([false, true, false])

  apply.mockClear().mockRejectedValueOnce(new Error('Busy'))
  await applyFor('training-home', true)
  await applyFor('training-stats')
  expect(apply.mock.calls.flat()).toEqual([false, false])
  expect(onError).toHaveBeenCalledOnce()
})
