import { expect, onTestFinished, test, vi } from 'vitest'
import { installGhostClickGuard } from './ghost-click-guard'

test.each([
  ['a tap that slips 9 px', { moved: 9 }, 1],
  ['a drag of 10 px', { moved: 10 }, 0],
  ['a click long after a drag', { moved: 40, waitMs: 751 }, 1],
  ['a drag with the mouse', { moved: 40, pointerType: 'mouse' }, 1],
  ['a key after a drag', { moved: 40, detail: 0 }, 1],
])('%s', (_, gesture, clicks) => {
  const { moved, waitMs, pointerType, detail } = { waitMs: 1, pointerType: 'touch', detail: 1, ...gesture }
  vi.useFakeTimers()
  onTestFinished(() => void vi.useRealTimers())
  onTestFinished(installGhostClickGuard())
  const button = document.body.appendChild(document.createElement('button'))
  const onClick = vi.fn()
  button.addEventListener('click', onClick)
  const point = (type: string, clientY: number) =>
    button.dispatchEvent(new PointerEvent(type, { bubbles: true, isPrimary: true, pointerId: 1, pointerType, clientY }))

  point('pointerdown', 100)
  point('pointermove', 100 - moved)
  point('pointerup', 100 - moved)
  vi.advanceTimersByTime(waitMs)
  expect(button.style.pointerEvents).toBe('')
  button.dispatchEvent(new MouseEvent('click', { bubbles: true, detail }))
  expect(onClick).toHaveBeenCalledTimes(clicks)
})
