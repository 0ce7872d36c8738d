import { afterEach, beforeEach, expect, onTestFinished, test, vi } from 'vitest'
import { effectScope, ref } from 'vue'
import { PullToRefresh } from './pull-to-refresh'
import { localRefreshPresentationEvent, type PullRefreshFunction } from './use-pull-refresh-presentation'

beforeEach(() => vi.useFakeTimers())
afterEach(() => {
  vi.useRealTimers()
  vi.restoreAllMocks()
})

function setUp(outcome: PullRefreshFunction = async () => ({ status: 'success', label: 'Done' })) {
  const container = document.createElement('div')
  const refresh = vi.fn(outcome)
  const scope = effectScope()
  const pull = scope.run(() => PullToRefresh({ scrollContainer: ref(container), refresh }))
  if (!pull) throw new Error('The scope has ended')
  container.addEventListener('touchstart', pull.handleTouchStart)
  container.addEventListener('touchmove', pull.handleTouchMove)

  const announced: boolean[] = []
  const note = (event: Event) => event instanceof CustomEvent && announced.push(event.detail.active)
  window.addEventListener(localRefreshPresentationEvent, note)
  onTestFinished(() => window.removeEventListener(localRefreshPresentationEvent, note))

  const swipe = async ({ down = 200, across = 0, on = 'p', scrollTop = 0 } = {}) => {
    const target = container.appendChild(document.createElement(on))
    const touch = (type: string, clientX: number, clientY: number) =>
      target.dispatchEvent(
        new TouchEvent(type, { bubbles: true, touches: [new Touch({ identifier: 0, target, clientX, clientY })] }),
      )
    container.scrollTop = scrollTop
    touch('touchstart', 0, 0)
    touch('touchmove', across, down)
    pull.handleTouchEnd()
    await vi.advanceTimersByTimeAsync(0)
  }
  return { pull, refresh, swipe, announced, scope }
}

test.each([
  ['131 px down', { down: 131 }, 1],
  ['130 px down', { down: 130 }, 0],
  ['mostly sideways', { across: 201 }, 0],
  ['inside a field', { on: 'input' }, 0],
  ['on a scrolled list', { scrollTop: 1 }, 0],
])('whether a pull refreshes: %s', async (_, gesture, times) => {
  const { refresh, swipe } = setUp()
  await swipe(gesture)
  expect(refresh).toHaveBeenCalledTimes(times)
})

test('a touch that pulls nothing leaves the sync status alone', async () => {
  const { swipe, announced } = setUp()
  for (const gesture of [{ down: 0 }, { across: 201 }]) await swipe(gesture)
  expect(announced).toEqual([])
})

test.each([
  ['succeeds', true, async () => ({ status: 'success', label: 'Done' }) as const, 'Done', 1400],
  ['throws', true, () => Promise.reject(new Error('down')), 'Could not sync', 2600],
  ['is offline', false, () => new Promise<never>(() => {}), 'Offline – showing saved data', 1800],
])('a refresh that %s shows its banner for a while', async (_, isOnline, outcome, label, duration) => {
  vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(isOnline)
  vi.spyOn(console, 'error').mockImplementation(() => {})
  const { pull, swipe, announced } = setUp(outcome)
  await swipe()
  vi.advanceTimersByTime(duration - 1)
  expect([pull.label.value, announced]).toEqual([label, [true]])
  vi.advanceTimersByTime(1)
  expect([pull.visible.value, announced]).toEqual([false, [true, false]])
})

test('a refresh that ends after its page has gone does not hide the sync status again', async () => {
  const { swipe, announced, scope } = setUp(
    () => new Promise((resolve) => setTimeout(resolve, 100, { status: 'success', label: 'Done' })),
  )
  await swipe()
  scope.stop()
  await vi.advanceTimersByTimeAsync(100)
  expect(announced).toEqual([true, false])
})
