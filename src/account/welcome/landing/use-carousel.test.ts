/*
 * Drives the carousel's handlers directly, without a component: six pictures, the first one shown,
 * and a move callback that does nothing. The index is read back after each gesture.
 */
import { expect, test } from 'vitest'
import { ref } from 'vue'
import { useCarousel } from './use-carousel'

function openCarousel() {
  const index = ref(0)
  const { tap, swipeListeners } = useCarousel(
    index,
    () => 6,
    () => {},
  )
  // One point repeated for each finger is enough, as the code reads just the number of touches and
  // the first of them.
  const touches = (x: number, y: number, fingers = 1) => Array<object>(fingers).fill({ clientX: x, clientY: y })
  return {
    index,
    tap: (detail: number) => tap(new MouseEvent('click', { detail }), 'next'),
    swipe(x: number, y: number, fingers?: number) {
      swipeListeners.onTouchstartPassive(
        Object.assign(new TouchEvent('touchstart'), { touches: touches(0, 0, fingers) }),
      )
      swipeListeners.onTouchendPassive(Object.assign(new TouchEvent('touchend'), { changedTouches: touches(x, y) }))
    },
  }
}

// The numbers sit on the limits: 45 px across is enough and 44 is not. At 50 px down a swipe needs
// more than 1.4 × 50 = 70 px across, so exactly 70 fails.
test.each([
  ['to the left', -45, 0, 1, 1],
  ['to the right, from the first to the last', 45, 20, 1, 5],
  ['too short', -44, 0, 1, 0],
  ['too steep', -70, 50, 1, 0],
  ['with two fingers', -90, 0, 2, 0],
])('a swipe %s', (_, x, y, fingers, shown) => {
  const { index, swipe } = openCarousel()
  swipe(x, y, fingers)
  expect(index.value).toBe(shown)
})

// The click follows within 500 ms of the swipe, so a detail of 1 is ignored, while 0 passes.
test('the tap that ends a swipe turns no second page, but a key does', () => {
  const { index, swipe, tap } = openCarousel()
  swipe(-90, 0)
  tap(1)
  expect(index.value).toBe(1)
  tap(0)
  expect(index.value).toBe(2)
})
