import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { createApp, nextTick, ref } from 'vue'
import { routePageContextKey } from '../scrolling/route-page-context'
import { useCountUpOnView } from './use-count-up-on-view'

const motion = Object.assign(new EventTarget(), { matches: false })
let reportVisible: (share: number) => void = () => {}

beforeEach(() => {
  motion.matches = false
  reportVisible = () => {}
  vi.useFakeTimers()
  vi.stubGlobal('matchMedia', () => motion)
  vi.stubGlobal(
    'IntersectionObserver',
    class {
      constructor(report: (entries: object[]) => void) {
        reportVisible = (intersectionRatio) => report([{ intersectionRatio }])
      }
      observe() {}
      disconnect() {
        reportVisible = () => {}
      }
    },
  )
})
afterEach(() => void vi.useRealTimers())

function countUp({ hasBeenLeft = false } = {}) {
  const figure = ref(100)
  const isWhole = ref(true)
  const element = ref(document.createElement('p'))
  let read = () => Number.NaN
  const app = createApp({
    setup() {
      const { progress } = useCountUpOnView(
        element,
        () => figure.value > 0,
        () => isWhole.value,
      )
      read = () => progress.value
      return () => null
    },
  })
  app.provide(routePageContextKey, { scrollPositions: new Map(), hasBeenLeft })
  app.mount(document.createElement('div'))
  return { figure, isWhole, read, end: () => app.unmount() }
}

test('counts once, when enough of the figure is in view', async () => {
  const { figure, read, end } = countUp()
  reportVisible(0.1)
  vi.advanceTimersByTime(2000)
  expect(read()).toBe(0)
  reportVisible(0.15)
  vi.advanceTimersByTime(550)
  expect(read()).toBeCloseTo(0.5, 1)
  vi.advanceTimersByTime(600)
  figure.value = 0
  await nextTick()
  figure.value = 200
  await nextTick()
  reportVisible(1)
  expect(read()).toBe(1)
  end()
  expect(vi.getTimerCount()).toBe(0)
})

test('a figure that is partial when it arrives stands, and does not fall to 0 once it is whole', async () => {
  const { figure, isWhole, read } = countUp()
  isWhole.value = false
  figure.value = 40
  await nextTick()
  expect(read()).toBe(1)
  isWhole.value = true
  await nextTick()
  expect(read()).toBe(1)
})

test('nothing runs on a page that is returned to, nor with reduced motion, also when that is chosen meanwhile', () => {
  expect(countUp({ hasBeenLeft: true }).read()).toBe(1)
  const running = countUp()
  motion.matches = true
  motion.dispatchEvent(new Event('change'))
  expect([running.read(), countUp().read()]).toEqual([1, 1])
})
