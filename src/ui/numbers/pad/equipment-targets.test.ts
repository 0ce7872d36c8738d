import { expect, test } from 'vitest'
import { firstVisibleTargetIndex, isCurrentTarget } from './equipment-targets'

const targets = [10, 20, 30, 40, 50, 60].map((value) => ({ value, label: '', role: value === 30 ? 'suggested' : '' }))

test.each([
  ['near the end', 52, 2, []],
  ['at the start', 10.0000001, 0, [10]],
  ['between two', 25, 0, []],
  ['missing', null, 1, [30]],
])('with the reference %s', (_, reference, firstVisible, current) => {
  expect(firstVisibleTargetIndex(targets, reference)).toBe(firstVisible)
  expect(targets.filter((target) => isCurrentTarget(target, reference)).map(({ value }) => value)).toEqual(current)
})
