/*
 * Checks the swipe limits: 56 across with 36 down counts, 55 across doesn't.
 */
import { expect, test } from 'vitest'
import { swipedVisibility } from './use-visibility-swipe'

test.each([
  [-60, 20, 'grouped'],
  [56, -36, 'favorites'],
  [-60, 40, null],
  [55, 0, null],
])('a move of %i across and %i down', (dx, dy, mode) => {
  expect(swipedVisibility(dx, dy)).toBe(mode)
})
